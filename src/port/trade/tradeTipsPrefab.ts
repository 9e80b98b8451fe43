/*
 * Fills the small note of the trade screen, either with a fixed text about the news or with what a
 * city makes and pays best for. It only sets the two labels; tradeStartPrefab chooses the method,
 * places the note and shows it.
 */
import { maxBy } from 'es-toolkit';
import { framed, text, whole, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { tradeHelper } from './tradeHelper';

/** A note beside what it explains. */
export class tradeTipsPrefab extends Thor {
  /** Why the news change. */
  tellNews(): void {
    this.$ui._labTitle.$i18nLabel.init('7_trade4');
    this.$ui._labText.$i18nLabel.init('7_trade10');
  }

  /** What a city makes, and what it pays well for. */
  tellCity(city: string): void {
    const { market } = tradeHelper.getSerData();
    const nameOf = (good: number | string) => `LAN.${tradeHelper.goods(good).name}`;
    // A city that the rules do not know counts as making nothing.
    const makes = tradeHelper.rules.city(city)?.makes ?? [];
    const usual = (good: string) => tradeHelper.goods(good).price;
    // Compares each price with the good's usual one, not the prices themselves: 150 for a good
    // that usually costs 100 (1.5) beats 1200 for one of 1000 (1.2). The city needs at least one
    // good in its market, or there is no best.
    const best = maxBy(Object.keys(market[city]), (good) => market[city][good] / usual(good))!;
    this.$ui._labTitle.$i18nLabel.init(tradeHelper.getTradeCityData(city).cityName);
    // The goods made come first and the best-paid one last, so its place among the text's
    // parameters shifts with the number of goods made.
    this.$ui._labText.$i18nLabel.init('port_cityTips', [...makes.map(nameOf), nameOf(best)]);
  }
}

export default widget(tradeTipsPrefab, 360, 124, [
  framed('ground', 'ui/panelBigOn', whole, [
    text('_labTitle', { left: 20, right: 20, top: 14, size: 21, bold: true }),
    text('_labText', { left: 20, right: 20, top: 44, bottom: 14, size: 18, flow: 'fit', align: 'left', valign: 'top' }),
  ]),
]);

/**
 * Adds the class to the engine's list of component names. This concerns types only and does
 * nothing at run time.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    tradeTipsPrefab: tradeTipsPrefab;
  }
}
