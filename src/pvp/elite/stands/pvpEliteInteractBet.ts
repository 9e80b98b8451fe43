/*
 * Lets the player bet coins on one fighter of the elite stands and shows what a win would bring
 * while the amount is being chosen. The data handed in names the fighter and the odds; show turns
 * it, with the coin counts from EliteStands, into a limit for the amount picker, and the support
 * button reads the picker again and sends the bet. The popup closes itself once betting is over.
 */
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { amberButton, button, popup } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { placed, screen, text } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import amountPicker from '../../../home/bag/amountPicker';
import { EliteStands } from '../EliteStands';

export interface BetOn {
  userId: number;
  nickname: string;
  /** What a win adds to the coins, in percent. */
  odds: number;
  done(): void;
}

const [least, usual, most] = [10, 100, 500];

/** How many coins the player puts on somebody. */
export class pvpEliteInteractBet extends DataThor<BetOn> {
  override start(): void {
    // The event closes the popup at once; the half-second check also catches an end of betting
    // that no event announces.
    Event.on(EventKeyEnum.pvpEliteInteract_update, this.closeInTime, this);
    this.schedule(this.closeInTime, 0.5);
    super.start();
  }

  /** The gates open: nobody bets any more. */
  private closeInTime(): void {
    if (EliteStands.isBetting()) return;
    TooltipText.i18nShow('5_pvpElite760');
    this.close();
  }

  protected override show({ nickname, odds }: BetOn): void {
    const { _labWho, _labCoins, _labGain, _amount } = this.$ui;
    const coins = EliteStands.getGussCoin();
    // The cap covers what is already bet as well: with 800 coins and 350 bet before, min(800, 500
    // - 350) leaves 150.
    const left = Math.min(coins, most - EliteStands.getGussBetCoin());
    _labWho.$i18nLabel.showPlain(nickname);
    _labCoins.$Label.string = coins;
    // Here coins is the chosen amount, not the purse above. The gain is rounded down: 150 coins at
    // odds of 85 show 127.
    _amount.$amountPicker.onChoice = (coins) => {
      _labGain.$i18nLabel.init('arena_betGain', [Math.floor((coins * odds) / 100)]);
    };
    _amount.$amountPicker.setData(left, '5_pvpEliteInteract7', usual);
  }

  _onBtnSupportTouchEnd(): void {
    const bet = this.$ui._amount.$amountPicker.amount;
    // A smaller amount, zero included, only brings the hint; the popup stays open for another
    // choice.
    if (bet < least) return TooltipText.i18nShow('arena_leastBet', [least]);
    const { userId, done } = this.content;
    // The caller's done and the closing wait for this callback, so until it runs the popup stays
    // as it is.
    EliteStands.guss({ gussUserId: userId, bet }, () => {
      done();
      this.close();
    });
  }
}

export default screen(pvpEliteInteractBet, [
  popup('5_pvpEliteInteract4', { width: 560, height: 350 }, [
    text('_labWho', { left: 0, right: 0, top: 0, size: 24, bold: true, align: 'center' }),
    text('caption', {
      key: '5_pvpEliteInteract8',
      left: 0,
      top: 42,
      width: 250,
      size: 18,
      align: 'right',
      color: color.dim,
    }),
    text('_labCoins', { left: 262, top: 40, width: 240, size: 21, bold: true, color: color.amber }),
    text('_labGain', { left: 0, right: 0, top: 74, size: 19, weight: 600, align: 'center', color: color.synced }),
    placed('_amount', amountPicker, { left: 0, right: 0, bottom: 70 }),
    button('_btnCancel', '3_common1', { left: 0, bottom: 0, width: 246 }),
    amberButton('_btnSupport', '3_common2', { right: 0, bottom: 0, width: 246 }),
  ]),
]);
