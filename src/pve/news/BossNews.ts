import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import type { Line } from '../../home/items/rewards/claimRow';
import type { TopClear } from '../../net/protocol';
import { enemyLevel } from '../../units/skill/skillLevels';
import skill from '../../units/skill/skillPrefab';

/** What is known of a boss: whom it fears, what it does, and how others have fought it. */
export abstract class BossNews<Place> extends DataThor<Place> {
  /** How many fights are shown; places that nobody has taken say so. */
  protected abstract readonly places: number;

  /** `boss` is the language key of its name, which holds its number, `group` the enemy group that it leads. */
  protected tell(boss: string, group: number, camp: number, bonus: Line): void {
    const { Card, Loader } = AppMain.Invoke;
    const { _camp, _labWeak, _labBonus, _figure, _skills } = this.$ui;
    const bid = Number(boss.replace('monster_', ''));
    Loader.loadSpriteFrame(`$bundleRes/public/preload/raceIcon/${camp}`, _camp.$Sprite);
    Loader.loadSpriteFrame(`$bundleRes/public/heroPicture/${bid}`, _figure.$Sprite);
    _labWeak.$i18nLabel.init('sorties_weakTo', [`LAN.camp_${camp}`]);
    _labBonus.$i18nLabel.init(bonus[0], bonus[1]);
    const skills = Card.GetMonsterSkillArryById(bid);
    fillRows(
      _skills,
      skill,
      skills.map((skillId) => ({
        skillId,
        heroID: bid,
        hero_level: enemyLevel(group),
        isMonster: true,
        showName: true,
      })),
    );
  }

  protected readonly onClears = ({ list }: { list: TopClear[] }): void => this.showClears(list);

  @isComponentValid
  private showClears(clears: TopClear[]): void {
    const shown = Array.from({ length: this.places }, (_, index) => clears[index] ?? {});
    this.$ui._clears.$ScrollViewE.initScrollview(shown, 'pveMAVideotape');
  }
}
