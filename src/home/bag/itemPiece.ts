/*
 * Shows which unit a fragment builds and how far the owned fragments reach, on top of what the
 * shared use dialog does. `show` runs the base first, then looks the unit up in the item's table
 * row and fills the picture, name and bar that the layout below declares.
 */
import type { BagEntry } from '../../data/bag/BagManager';
import { inThousands } from '../../engine/text/inThousands';
import { AppMain } from '../../foundation/AppMain';
import { picture, text } from '../../foundation/layout/pieces';
import { itemPopup } from '../items/info/itemDialogLayout';
import { piecesCount } from './piecesBar';
import { costOfUse, UseDialog } from './UseDialog';
import { useBar } from './useDialogLayout';

/** Builds units from their fragments. */
export class itemPiece extends UseDialog {
  protected override readonly amountKey = '3_20009';

  protected override show(item: BagEntry): void {
    super.show(item);
    const { Bag, Card, Config, Loader } = AppMain.Invoke;
    // An item without a row gives unit 0 rather than undefined.
    const hero = Config.getRowAttr('itemPiece', 'id', item.id, 'hero') ?? 0;
    Loader.loadSpriteFrame(`$bundleRes/public/heroPicture/${Card.GetIconById(hero)}`, this.$ui._unit.$Sprite);
    this.$ui._labUnit.$i18nLabel.init(Card.GetNameById(hero));
    const [owned, needed] = [Bag.getPropertyCount(item.id), costOfUse(item.id)];
    // 30 owned of 80 needed give 0.375; with more than needed the quotient passes 1.
    this.$ui._piecesBar.$ProgressBar.progress = owned / needed;
    this.$ui._labPieces.$Label.string = `${inThousands(owned)}/${inThousands(needed)}`;
  }
}

export default itemPopup(itemPiece, '3_20004', [
  picture('_unit', '', { top: -10, width: 330, height: 392 }),
  text('_labUnit', { top: 4, right: 8, width: 300, size: 24, bold: true }),
  piecesCount({ top: 40, right: 8, width: 150 }),
  ...useBar,
]);
