/*
 * Tells a player who is not among the entrants how many places there are, and offers the way to
 * the tournament. The caller decides where that way leads by handing over a function as the
 * popup's data; the layout stands below the class.
 */
import { amberButton, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { screen, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { placesToEnter } from './EliteCalendar';

/** This one goes on without the player, who can still watch it: its data is the way there. */
export class pvpEliteNotMatch extends DataThor<() => void> {
  protected override show(): void {
    this.$ui._labPlaces.$i18nLabel.init('5_pvpEliteTip11', [placesToEnter()]);
  }

  _onBtnGoTouchEnd(): void {
    // Without a function as its data the button only closes the popup.
    this.data?.();
    this.close();
  }
}

export default screen(pvpEliteNotMatch, [
  popup('5_pvpElite7', { width: 620, height: 350 }, [
    text('words', { key: '5_pvpEliteTip10', left: 0, right: 0, top: 4, size: 23, bold: true, align: 'center' }),
    text('_labPlaces', { left: 0, right: 0, top: 48, size: 19, align: 'center' }),
    text('more', {
      key: '5_pvpEliteTip12',
      left: 10,
      right: 10,
      top: 86,
      height: 92,
      size: 19,
      flow: 'fit',
      align: 'center',
      color: color.dim,
    }),
    amberButton('_btnGo', '4_guild109', { bottom: 0, width: 240, height: 58 }),
  ]),
]);
