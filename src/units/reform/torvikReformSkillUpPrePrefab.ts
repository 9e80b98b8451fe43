/*
 * Previews what a unit's skills do at the levels that reforms can bring. show fills a column of
 * skill tabs and, for the selected one, a column of level rows. A tap on a tab comes back as an
 * event with its index, which is stored in selected before updateUI draws everything anew.
 */
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { popup, scrollArea } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { column, screen, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { cardHelper } from '../cardHelper';
import torvikReformSkillUpDesPreItem from './torvikReformSkillUpDesPreItem';
import torvikReformSkillUpPreItem from './torvikReformSkillUpPreItem';

/** What the skills of a unit do at each level that reforms can reach. */
export class torvikReformSkillUpPrePrefab extends DataThor<string> {
  /**
   * -1 until the first draw, which picks the first skill with levels: if skills 0 and 1 have none
   * and skill 2 has some, it becomes 2. If no skill has any, the -1 from findIndex is raised to 0.
   * Later draws keep the tapped tab.
   */
  private selected = -1;

  override start(): void {
    Event.on(EventKeyEnum.TORVIKREFORMUPDATE, this.onReformUpdate, this);
    super.start();
  }

  private onReformUpdate(change: string, index?: number): void {
    // The event is shared with other reform changes. Index 0 is a valid choice, hence the test
    // against undefined and not for a falsy value.
    if (change !== 'updateSkillUpPreSel' || index === undefined) return;
    this.selected = index;
    this.updateUI();
  }

  protected override show(idAlias: string): void {
    const { Card, heroData } = AppMain.Invoke;
    const heroInfo = heroData.getDataByIdAlias(idAlias);
    if (!heroInfo) return;
    const skills = Card.GetHeroSkillArryById(heroInfo.id);
    // GetHeroReformSkillUp is given places that count from 1, while the tabs count from 0: tab 2
    // asks for 3.
    const levelsOf = (index: number) => cardHelper.GetHeroReformSkillUp(heroInfo.id, index + 1);
    // The first one that a reform can raise.
    if (this.selected < 0)
      this.selected = Math.max(
        0,
        skills.findIndex((_, index) => levelsOf(index).length > 0),
      );
    const { selected } = this;
    // isSelected is worked out for every tab on each draw, so one tap takes the highlight off the
    // old tab and puts it on the new one.
    fillRows(
      this.$ui._tabs,
      torvikReformSkillUpPreItem,
      skills.map((_, index) => ({ index, heroInfo, isSelected: index === selected })),
    );
    // Empty for a skill without reform levels, such as one the player tapped; the message then
    // takes the place of the rows.
    const levels = levelsOf(selected);
    this.$ui._none.active = levels.length === 0;
    fillRows(
      this.$ui._levels,
      torvikReformSkillUpDesPreItem,
      levels.map((row) => ({ row, skill: skills[selected] })),
    );
  }
}

export default screen(torvikReformSkillUpPrePrefab, [
  popup('6_reform_10025', { width: 760, height: 520 }, [
    scrollArea(
      'skills',
      { left: 0, top: 0, bottom: 0, width: 230 },
      column('_tabs', { width: 230, gap: 8, fit: true }),
    ),
    text('_none', { key: 'ui_noReforms', size: 18, left: 260, right: 0, align: 'center', color: color.dim }),
    scrollArea(
      'levels',
      { right: 0, top: 0, bottom: 0, width: 440 },
      column('_levels', { width: 440, gap: 8, fit: true }),
    ),
  ]),
]);
