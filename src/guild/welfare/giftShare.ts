/*
 * Shows one line of who received how much of a gift. The caller supplies names, item id and
 * amount, and show() only places them, looking up the icon by the item id.
 */
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';

interface Share {
  /** Empty where everybody knows who gave. */
  from: string;
  to: string;
  id: number;
  num: number;
}

/** Somebody's part of a gift. */
export class giftShare extends DataThor<Share> {
  protected override show({ from, to, id, num }: Share): void {
    const { $ui } = this;
    $ui._labTo.$i18nLabel.showPlain(to);
    $ui._labFrom.$i18nLabel.showPlain(from);
    AppMain.Invoke.Loader.loadSpriteFrame(AppMain.Invoke.Bag.smallPicture(id), $ui._icon.$Sprite);
    $ui._labNum.$Label.string = num;
  }
}

/**
 * The icon starts at 440, past the end of _labFrom at 416, and leaves 6 before the amount.
 */
export default widget(giftShare, 560, 48, [
  framed('ground', 'ui/row', whole),
  text('_labTo', { left: 16, width: 200, size: 18, weight: 600 }),
  text('_labFrom', { left: 226, width: 190, size: 17, color: color.dim }),
  picture('_icon', '', { right: 92, width: 28, height: 28 }),
  text('_labNum', { right: 16, width: 70, size: 20, bold: true }),
]);
