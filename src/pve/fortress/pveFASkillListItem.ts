/*
 * Draws a row of the popup from a supply's id alone, with the same pictures and table as the
 * crates on offer.
 */
import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import { supplyPicture } from './pveFASelectSkillItem';

/** A supply that is on board. */
export class pveFASkillListItem extends DataThor<number> {
  static override readonly className: string = 'pveFASkillListItem';

  protected override show(id: number): void {
    // An id that the table lacks leaves the name and effect empty.
    const row = AppMain.Invoke.Config.get('fb_fort_supply')?.getRowFromColName('id', id);
    AppMain.Invoke.Loader.loadSpriteFrame(supplyPicture(id), this.$ui._picture.$Sprite);
    this.$ui._labName.$i18nLabel.init(row?.getValFromColName('name') ?? '');
    this.$ui._labEffect.$i18nLabel.init(row?.getValFromColName('effect') ?? '');
  }
}
