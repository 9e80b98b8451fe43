/*
 * Fills a small popup with the icon, name and description of one row of `equip_skill_desc`. The
 * row is the whole content: `show` gives its icon to the loader with the sprite of `_icon` as the
 * target, and its name and description to the two language labels. The screen at the end supplies
 * these three nodes under the same names.
 */
import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import { popup } from '../../foundation/layout/controls';
import { picture, screen, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';

/** What one skill of equipment does. */
export class equipSkillTipPrefab extends DataThor<TableRow<'equip_skill_desc'>> {
  protected override show({ icon, name, desc }: TableRow<'equip_skill_desc'>): void {
    const { _icon, _labName, _labDesc } = this.$ui;
    AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/equipSkillIcon/${icon}`, _icon.$Sprite);
    _labName.$i18nLabel.init(name);
    _labDesc.$i18nLabel.init(desc);
  }
}

export default screen(equipSkillTipPrefab, [
  popup('6_reform_10023', { width: 480, height: 190 }, [
    picture('_icon', '', { left: 0, top: 4, width: 84, height: 84 }),
    text('_labName', { size: 24, bold: true, left: 104, right: 0, top: 4 }),
    text('_labDesc', { size: 19, left: 104, right: 0, top: 42, bottom: 0, flow: 'fit', valign: 'top', align: 'left' }),
  ]),
]);
