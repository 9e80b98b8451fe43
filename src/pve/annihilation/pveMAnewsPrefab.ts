import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { fillRows } from '../../foundation/widgets/fillRows';
import type { TopClear } from '../../net/protocol';
import skill from '../../units/skill/skillPrefab.layout';
import { pveMAHelper } from './pveMAHelper';

interface Place {
  type: number;
  floor: number;
}
const places = 3;

/** What is known of a quarry: whom it fears, what it does, and how others have brought it down. */
export class pveMAnewsPrefab extends DataThor<Place> {
  static override readonly className: string = 'pveMAnewsPrefab';

  protected override show({ type, floor }: Place): void {
    const { Card, Loader, Net } = AppMain.Invoke;
    const { _camp, _labWeak, _labBonus, _figure, _skills } = this.$ui;
    const row = pveMAHelper.floorsOf(type)[floor - 1];
    const camp = row.getValFromColName('camp_weak');
    const boss = Number(row.getValFromColName('boss_name').replace('monster_', ''));
    Loader.loadSpriteFrame(`$bundleRes/public/preload/raceIcon/${camp}`, _camp.$Sprite);
    Loader.loadSpriteFrame(`$bundleRes/public/heroPicture/${boss}`, _figure.$Sprite);
    _labWeak.$i18nLabel.init('sorties_weakTo', [`LAN.camp_${camp}`]);
    _labBonus.$i18nLabel.init(row.getValFromColName('boss_weakdesc_main'));
    const skills = Card.GetMonsterSkillArryById(boss);
    fillRows(
      _skills,
      skill,
      skills.map((skillId) => ({ skillId, heroID: boss, isMonster: true, showName: true })),
    );
    this.showClears([]);
    Net.request('game.annihilationHandler.getTopClears', { type, floor }, ({ code, result }) => {
      if (code === 200) this.showClears(result!.list);
    });
  }

  @isComponentValid
  private showClears(clears: TopClear[]): void {
    const shown = Array.from({ length: places }, (_, index) => clears[index] ?? {});
    this.$ui._clears.$ScrollViewE.initScrollview(shown, 'pveMAVideotape');
  }
}
