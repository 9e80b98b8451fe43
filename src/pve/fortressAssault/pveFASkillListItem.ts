/*
 * Draws one supply on board as a row with its picture, name and effect. The data is the bare id;
 * the texts are looked up in "fb_fort_supply" at each show.
 */
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { supplyPicture } from './pveFASelectSkillItem';

/** A supply that is on board. */
export class pveFASkillListItem extends DataThor<number> {
  protected override show(id: number): void {
    // An id that the table doesn't know gives empty names, while the picture is still asked for by
    // its id.
    const row = AppMain.Invoke.Config.get('fb_fort_supply')?.getRowFromColName('id', id);
    AppMain.Invoke.Loader.loadSpriteFrame(supplyPicture(id), this.$ui._picture.$Sprite);
    this.$ui._labName.$i18nLabel.init(row?.name ?? '');
    this.$ui._labEffect.$i18nLabel.init(row?.effect ?? '');
  }
}

export default widget(pveFASkillListItem, 552, 82, [
  framed('ground', 'ui/row', whole),
  picture('_picture', '', { left: 8, width: 86, height: 67 }),
  text('_labName', { left: 110, right: 16, top: 12, size: 21, bold: true }),
  text('_labEffect', { left: 110, right: 16, bottom: 12, size: 18, weight: 600, color: color.synced }),
]);
