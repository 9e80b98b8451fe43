import { Thor } from '../../foundation/ui/Thor';
import type { itemIconPrefab } from '../../home/items/itemIconPrefab';
import itemIcon from '../../home/items/itemIconPrefab.layout';

interface Slot {
  id: number;
  /** It has come already. */
  complete?: boolean;
}

export class buildSelectBtnPrefab extends Thor {
  static override readonly className: string = 'buildSelectBtnPrefab';

  initUI(slot: Slot | undefined, showTip = true): void {
    const { _itemLayer, _itemMask, _tip, _labTip } = this.$ui;
    _itemLayer.destroyAllChildren();
    _tip.active = Boolean(slot) && showTip;
    _itemMask.active = Boolean(slot?.complete);
    if (!slot) return;
    _labTip.$i18nLabel.init(slot.complete ? '4_wish63' : '4_wish36');
    const icon = itemIcon();
    _itemLayer.addChild(icon);
    icon.getComponent<itemIconPrefab>('itemIconPrefab')!.setData({ id: slot.id });
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    buildSelectBtnPrefab: buildSelectBtnPrefab;
  }
}
