/*
 * Shows one level of a skill as a row. The title joins the level number with the skill's name,
 * looked up by group in skill_desc, and the text below comes from the level row itself.
 */
import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import { color } from '../../foundation/layout/look';
import { framed, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';

interface SkillLevel {
  row: TableRow<'reform_skill_lev'>;
  /** The skill group. */
  skill: number;
}

/** What a skill does at one level. */
export class torvikReformSkillUpDesPreItem extends DataThor<SkillLevel> {
  protected override show({ row, skill }: SkillLevel): void {
    // The fallback keeps a missing name from turning into the word 'undefined' or 'null' in the
    // title's argument.
    const name = AppMain.Invoke.Config.getRowAttr('skill_desc', 'id', skill, 'name') ?? '';
    this.$ui._title.$i18nLabel.init('6_reform_10026', [row.lev, `LAN.${name}`]);
    this.$ui._desc.$i18nLabel.init(row.desc);
  }
}

export default widget(torvikReformSkillUpDesPreItem, 440, 92, [
  framed('ground', 'ui/row', whole),
  text('_title', { size: 18, weight: 600, left: 16, right: 16, top: 10, color: color.cyan }),
  text('_desc', { size: 18, left: 16, right: 16, top: 38, height: 46, flow: 'fit', valign: 'top', align: 'left' }),
]);
