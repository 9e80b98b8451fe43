/*
 * Shows the trade money and lets the number pulse when its text changes.
 */
import { tween, tweens } from '../../engine/time/Tween';
import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { tradeHelper } from './tradeHelper';

/** The money of trade, which buys nothing else. */
export class tradeItem1Prefab extends Thor {
  updateUI(): void {
    const { _labMoney } = this.$ui;
    // Before trade has started there is no money in the state, and the plate shows 0.
    const money = tradeHelper.money(tradeHelper.getSerData().money ?? 0);
    // Compares the shown text, not the amount: going from 12510 to 12520 reads 12.5M both times
    // and causes no pulse.
    if (_labMoney.$Label.string === money) return;
    _labMoney.$Label.string = money;
    // Ends a pulse still running, so that two tweens do not pull at the same scale.
    tweens.stop(_labMoney);
    tween(_labMoney).set({ scale: 1.15 }).to(0.25, { scale: 1 }, 'cubicOut').start();
  }
}

export default widget(tradeItem1Prefab, 160, 40, [
  framed('ground', 'ui/panel', whole),
  picture('icon', '$bundleRes/public/itemIconMin/coin_5', { left: 8, width: 30, height: 30 }),
  text('_labMoney', { left: 42, right: 14, size: 21, weight: 600, align: 'right' }),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    tradeItem1Prefab: tradeItem1Prefab;
  }
}
