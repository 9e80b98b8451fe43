import { text } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import { placesToEnter } from '../EliteCalendar';
import { eliteNotice } from './eliteNotice';

/** This one goes on without the player, who can still watch it: its data is the way there. */
export class pvpEliteNotMatch extends DataThor<() => void> {
  protected override show(): void {
    this.$ui._labPlaces.$i18nLabel.init('5_pvpEliteTip11', [placesToEnter()]);
  }

  _onBtnGoTouchEnd(): void {
    this.data?.();
    this.close();
  }
}

export default eliteNotice(
  pvpEliteNotMatch,
  text('words', { key: '5_pvpEliteTip10', left: 0, right: 0, top: 4, size: 23, bold: true, align: 'center' }),
);
