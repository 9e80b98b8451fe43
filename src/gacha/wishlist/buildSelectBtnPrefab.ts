/*
 * Draws a slot that is empty, wished for or already fulfilled, and offers it to other screens as a
 * named piece. The owner calls `initUI` whenever the content changes, and each call sets the slot
 * up afresh.
 */
import { color } from '../../foundation/layout/look';
import { box, fill, framed, type Piece, picture, placed, text, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import itemIcon from '../../home/items/itemIconPrefab';

interface Slot {
  id: number;
  /** It has come already. */
  complete?: boolean;
}

export class buildSelectBtnPrefab extends Thor {
  initUI(slot: Slot | undefined, showTip = true): void {
    const { _itemLayer, _itemMask, _tip, _labTip } = this.$ui;
    // Runs before the check for an empty slot, so an icon from an earlier call never stays behind
    // or piles up.
    _itemLayer.destroyAllChildren();
    // An empty slot has no tag, whatever `showTip` says.
    _tip.active = Boolean(slot) && showTip;
    _itemMask.active = Boolean(slot?.complete);
    if (!slot) return;
    // The tag has one text for a wish that has come and another for one still open.
    _labTip.$i18nLabel.init(slot.complete ? '4_wish63' : '4_wish36');
    const icon = itemIcon();
    _itemLayer.addChild(icon);
    icon.$itemIconPrefab.setData({ id: slot.id });
  }
}

/** A place for somebody who is wished for. */
const slot = widget(buildSelectBtnPrefab, 116, 126, [
  framed('frame', 'ui/cell', { top: 0, width: 108, height: 108 }),
  picture('add', 'ui/icon/add', { top: 34, width: 40, height: 40, color: color.line }),
  box('_itemLayer', { top: 4, width: 100, height: 100 }),
  fill('_itemMask', color.ink, { top: 6, width: 96, height: 84, opacity: 170, active: false }),
  framed('_tip', 'ui/tag', { bottom: 0, width: 104, height: 26, active: false }, [
    text('_labTip', { size: 16, bold: true, left: 4, right: 4, align: 'center', color: color.onAmber }),
  ]),
]);

export const buildSelectBtn = (name: string): Piece => placed(name, slot);
export default slot;

/**
 * Adds the component's name to the shared interface, so that `$buildSelectBtnPrefab` is typed
 * where other screens use it.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    buildSelectBtnPrefab: buildSelectBtnPrefab;
  }
}
