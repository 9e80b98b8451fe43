import { reinforceHelper } from '../../equipment/robots/reinforceHelper';
import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import type { RobotWithPower } from './battleCfgCarrierSupport';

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
    $ui._labAttack.$i18nLabel.init('4_reinforce47', [Math.floor(reinforceHelper.attackOf(robot))]);
    $ui._labPower.$Label.string = String(Math.floor(reinforceHelper.powerOf(robot)));
    this.showSkill(robot);
  }

  private showSkill(robot: RobotWithPower): void {
    const { $ui } = this;
    const { Config } = AppMain.Invoke;
    const skill = reinforceHelper.rules.skillOf(robot);
    const row = skill && Config.get('skill_desc')?.getRowFromColName('id', skill.getValFromColName('skill'));
    $ui._labCooldown.$i18nLabel.init(skill ? '4_reinforce51' : '', [skill?.getValFromColName('cd') ?? 0]);
    $ui._txtTiming.$i18nLabel.init(row?.getValFromColName('reinforce_ent_desc') ?? '');
    $ui._txtEffect.$i18nLabel.init(row?.getValFromColName('base_desc') ?? '');
  }
}
