import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';

export interface Share {
  /** Empty where everybody knows who gave. */
  from: string;
  to: string;
  id: number;
  num: number;
}

/** Somebody's part of a gift. */
export class giftShare extends DataThor<Share> {
  static override readonly className: string = 'giftShare';

  protected override show({ from, to, id, num }: Share): void {
    const { $ui } = this;
    $ui._labTo.$i18nLabel.showPlain(to);
    $ui._labFrom.$i18nLabel.showPlain(from);
    AppMain.Invoke.Loader.loadSpriteFrame(AppMain.Invoke.Bag.smallPicture(id), $ui._icon.$Sprite);
    $ui._labNum.$Label.string = String(num);
  }
}
