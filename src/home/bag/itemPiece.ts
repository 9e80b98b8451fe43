import type { BagEntry } from '../../data/BagManager';
import { AppMain } from '../../foundation/AppMain';
import { costOfUse, UseDialog } from './UseDialog';

/** Builds units from their fragments. */
export class itemPiece extends UseDialog {
  static override readonly className: string = 'itemPiece';

  protected override readonly amountKey = '3_20009';

  protected override show(item: BagEntry): void {
    super.show(item);
    const { Bag, Card, Config, Loader } = AppMain.Invoke;
    const hero = Config.getRowAttr('itemPiece', 'id', item.id, 'hero') ?? 0;
    Loader.loadSpriteFrame(`$bundleRes/public/heroPicture/${Card.GetIconById(hero)}`, this.$ui._unit.$Sprite);
    this.$ui._labUnit.$i18nLabel.init(Card.GetNameById(hero));
    const [owned, needed] = [Bag.getPropertyCount(item.id), costOfUse(item.id)];
    this.$ui._piecesBar.$ProgressBar.progress = owned / needed;
    this.$ui._labPieces.$Label.string = `${owned}/${needed}`;
  }
}
