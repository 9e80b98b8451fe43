import type { BagEntry } from '../../data/BagManager';
import { AppMain } from '../../foundation/AppMain';
import { UseDialog } from './UseDialog';

/** Builds units from their fragments. */
export class itemPiece extends UseDialog {
  static override readonly className: string = 'itemPiece';

  protected override show(item: BagEntry): void {
    super.show(item);
    const { Card, Config, Loader } = AppMain.Invoke;
    const hero = Config.getRowAttr<number | null>('itemPiece', 'id', item.id, 'hero') ?? 0;
    Loader.loadSpriteFrame(`$bundleRes/public/heroPicture/${Card.GetIconById(hero)}`, this.$ui._unit.$Sprite);
    this.$ui._labUnit.$i18nLabel.init(Card.GetNameById(hero));
  }
}
