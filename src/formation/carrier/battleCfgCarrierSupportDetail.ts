import type { Point } from '../../engine/node/matrix';
import type { TouchEvent } from '../../engine/touch/TouchEvent';
import { reinforceHelper } from '../../fleet/reinforceHelper';
import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import type { RobotWithPower } from './battleCfgCarrierSupport';

const skillTip = 'mainScene/prefabs/carrierPrefab/reinforce/reinforceSkillTipPrefab';
const usualTip = 150;

/** What a support robot can do. */
export class battleCfgCarrierSupportDetail extends DataThor<RobotWithPower> {
  static override readonly className: string = 'battleCfgCarrierSupportDetail';

  protected override show(robot: RobotWithPower): void {
    const { $ui } = this;
    const { id, lev, star, line } = robot;
    const { Bag, Card, Config, Loader } = AppMain.Invoke;
    Loader.loadSpriteFrame(`$bundleRes/public/itemInfoColorBg/${line.quality}`, $ui._imgQuality.$Sprite);
    const img = Config.getRowAttr('item', 'id', id, 'img', true) ?? id;
    Loader.loadSpriteFrame(`$bundleRes/public/itemIcon/${img}`, $ui._imgIcon.$Sprite);
    $ui._stars.$starsPrefab.setStar(star);
    $ui._labName.$i18nLabel.init(Card.GetNameById(id));
    $ui._labName.$Label.color = Bag.GetColorValueById(id);
    $ui._labLv.$i18nLabel.init('4_reinforce46', [lev]);
    $ui._labRole.$i18nLabel.init(Card.GetLocationById(id));
    $ui._labAttack.$i18nLabel.init('4_reinforce47', [attackOf(robot)]);
    $ui._labPower.$Label.string = String(Math.floor(reinforceHelper.powerOf(robot)));
    this.showSkill(robot);
  }

  private showSkill({ id, star, lev }: RobotWithPower): void {
    const { $ui } = this;
    const { Config } = AppMain.Invoke;
    const skill = Config.get('reinforce_robot_skill')
      ?.getRowsFrom2ColName('id', id, 'star', star)
      .find((row) => {
        const [from, to] = row.getValFromColName('lev');
        return lev >= from && lev <= to;
      });
    const row = skill && Config.get('skill_desc')?.getRowFromColName('id', skill.getValFromColName('skill'));
    $ui._labCooldown.$i18nLabel.init(skill ? '4_reinforce51' : '', [skill?.getValFromColName('cd') ?? 0]);
    $ui._txtTiming.$i18nLabel.init(row?.getValFromColName('reinforce_ent_desc') ?? '');
    $ui._txtEffect.$i18nLabel.init(row?.getValFromColName('base_desc') ?? '');
  }

  /** A tap on a word that is explained. */
  handler({ point }: TouchEvent, param: string): void {
    AppMain.Invoke.Loader.loadPrefab(skillTip, this.node, (node) => {
      const tip = node.getComponent<DataThor<number> & { setData(skill: number, at: Point): void }>(
        'reinforceSkillTipPrefab',
      );
      tip?.setData(Number(param) || usualTip, point);
      tip?.updateUI();
    });
  }

  _onMaskTouchEnd(): void {
    this.close();
  }
}

function attackOf({ id, star, lev }: RobotWithPower): number {
  const { Config } = AppMain.Invoke;
  const own = Config.getRowAttr('heroGrow', 'heroID', id, 'atk', true) ?? 0;
  const ofStar = Config.getRowAttrByKey2('reinforce_robot_star', 'id', id, 'star', star, 'base_harm', true) ?? 0;
  const ofLevel = Config.getRowAttrByKey2('reinforce_robot_lev', 'id', id, 'lev', lev, 'add_dam', true) ?? 0;
  return Math.floor(own + (ofStar + ofLevel) * reinforceHelper.industryFactor());
}
