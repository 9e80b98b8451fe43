import { DataThor } from '../../foundation/ui/DataThor';
import { placesToEnter } from './EliteCalendar';

/** This one goes on without the player, who can still watch it: its data is the way there. */
export class pvpEliteNotMatch extends DataThor<() => void> {
  static override readonly className: string = 'pvpEliteNotMatch';

  protected override show(): void {
    this.$ui._labPlaces.$i18nLabel.init('5_pvpEliteTip11', [placesToEnter()]);
  }

  _onBtnGoTouchEnd(): void {
    this.data?.();
    this.close();
  }
}
