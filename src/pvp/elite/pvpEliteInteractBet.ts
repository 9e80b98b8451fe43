/*
 * Lets the player choose a stake for the person handed over as data and sends it through
 * EliteStands. The caller's done runs, and the popup closes, only in the callback of that request.
 */
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { DataThor } from '../../foundation/ui/DataThor';
import { EliteStands } from './EliteStands';

export interface BetOn {
  userId: number;
  nickname: string;
  done(): void;
}

const [least, usual, most] = [10, 100, 500];

/** How many coins the player puts on somebody. */
export class pvpEliteInteractBet extends DataThor<BetOn> {
  static override readonly className: string = 'pvpEliteInteractBet';

  protected override show({ nickname }: BetOn): void {
    const { _labWho, _labCoins, _amount } = this.$ui;
    const coins = EliteStands.getGussCoin();
    // Coins and what is left of the limit both cap the stake: with 300 coins and 450 already bet,
    // min(300, 500 - 450) offers 50.
    const left = Math.min(coins, most - EliteStands.getGussBetCoin());
    _labWho.$i18nLabel.showPlain(nickname);
    _labCoins.$Label.string = String(coins);
    _amount.$amountPicker.setData(left, '5_pvpEliteInteract7', usual);
  }

  _onBtnSupportTouchEnd(): void {
    const bet = this.$ui._amount.$amountPicker.amount;
    if (bet < least) return TooltipText.i18nShow('arena_leastBet', [least]);
    const { userId, done } = this.data!;
    EliteStands.guss({ gussUserId: userId, bet }, () => {
      done();
      this.close();
    });
  }
}
