/*
 * Lists the levels of all groups of one type with what each adds, and marks those already reached.
 * The popup's show turns table rows into Step objects with finished words, and the list hands each
 * one to guildReformLabSkillAddItem, which only displays it. The steps are worked out once per
 * show, group after group in the order of the table.
 */
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import { list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, picture, screen, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { attributes, gainOf } from './effects';
import { type GroupType, labGroups } from './groups';

/**
 * What one row of the list needs, so that the row has no table to consult.
 */
interface Step {
  name: string;
  level: number;
  words: string;
  isReached: boolean;
}

/** What each level of the reforms of a type adds to all units. */
export class guildReformLabSkillAddPrefab extends DataThor<GroupType> {
  protected override show(type: GroupType): void {
    // Row 0 is left out because it stands for a group not yet raised. At level 2 the rows with lev
    // 1 and 2 count as reached and lev 3 does not.
    const steps = labGroups(type).flatMap(({ group, level }) =>
      rowsOf(AppMain.Invoke.Config, 'reform', 'group', group)
        .slice(1)
        .map((row): Step => {
          // Drops attributes with a gain of 0, so a row that has 5 atk and nothing else gives a
          // single entry ending in +5. A row without gains ends up with empty words.
          const gains = attributes.filter(([column]) => gainOf(row, column));
          const words = gains.map(([column]) => `${i18nMgr._getLabel(`guild_attr_${column}`)} +${gainOf(row, column)}`);
          const reached = row.lev;
          return {
            name: row.name,
            level: reached,
            words: words.join('   '),
            isReached: reached <= level,
          };
        }),
    );
    this.$ui._list.$ScrollViewE.initScrollview(steps, 'guildReformLabSkillAddItem');
  }
}

export class guildReformLabSkillAddItem extends DataThor<Step> {
  protected override show({ name, level, words, isReached }: Step): void {
    const { $ui, node } = this;
    $ui._labName.$i18nLabel.init(name);
    $ui._labLevel.$i18nLabel.init('6_reform_10016', [level]);
    // Colour, check mark and opacity are set for both cases, so a row used again for another step
    // does not keep the old look.
    $ui._labLevel.$Label.color = isReached ? color.synced : color.dim;
    $ui._labWords.$i18nLabel.showPlain(words);
    $ui._done.active = isReached;
    node.opacity = isReached ? 255 : 170;
  }
}

/**
 * _done starts visible here, and show decides for each step whether it stays.
 */
const step = widget(guildReformLabSkillAddItem, 740, 54, [
  framed('ground', 'ui/row', whole),
  text('_labName', { left: 18, width: 200, size: 19, weight: 600 }),
  text('_labLevel', { left: 226, width: 70, size: 19, bold: true }),
  text('_labWords', { left: 306, right: 52, size: 18, color: color.text }),
  picture('_done', 'ui/check', { right: 16, width: 22, height: 22, color: color.green }),
]);

/**
 * The list takes the popup's full width and reaches 8 below its content area.
 */
export default screen(guildReformLabSkillAddPrefab, [
  popup('guild_labSteps', { width: 790, height: 560 }, [
    list('_list', { left: 0, right: 0, top: 0, bottom: -8, cell: step, gap: 6 }),
  ]),
]);
