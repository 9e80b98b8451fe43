/*
 * Shows the icon, name and description of a skill that comes from an equipment or a chip. The
 * skill number alone does not tell which, so isChip decides both the config table that is searched
 * and the icon folder.
 */
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';

/** A skill of an equipment or a chip: what it is, and what it does. */
export class wornSkill extends DataThor<{ skill: number; isChip: boolean }> {
  protected override show({ skill, isChip }: { skill: number; isChip: boolean }): void {
    const { Config, Loader } = AppMain.Invoke;
    // Chips are matched on the skill column and equipment on id; the lookup that is not wanted
    // stays null.
    const chip = isChip ? Config.get('tactics_chip_skill')?.getRowFromColName('skill', skill) : null;
    const equip = isChip ? null : Config.get('equip_skill_desc')?.getRowFromColName('id', skill);
    // At most one of the two rows exists, so the order of the fallbacks does not matter. With no
    // row at all, each column reads as an empty string.
    const read = (column: 'icon' | 'name' | 'desc') => chip?.[column] ?? equip?.[column] ?? '';
    const folder = isChip ? 'chipSkillIcon' : 'equipSkillIcon';
    Loader.loadSpriteFrame(`$bundleRes/public/${folder}/${read('icon')}`, this.$ui._icon.$Sprite);
    this.$ui._name.$i18nLabel.init(read('name'));
    this.$ui._desc.$i18nLabel.init(read('desc'));
  }
}

export default widget(wornSkill, 340, 68, [
  framed('ground', 'ui/row', whole),
  picture('_icon', '', { left: 8, width: 50, height: 50 }),
  text('_name', { size: 18, weight: 600, left: 70, right: 8, top: 9 }),
  text('_desc', { size: 16, left: 70, right: 8, bottom: 8, color: color.dim }),
]);
