/*
 * Draws the news of one city as a line. Its data is just the city's key; the event behind it is
 * looked up through tradeHelper at each drawing.
 */
import { color } from '../../foundation/layout/look';
import { fill, framed, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { gainColor } from './heldGoods';
import { tradeHelper } from './tradeHelper';

/** A line of the news: which city, what happened, and what it does to the prices. */
export class tradeEventItemPrefab extends DataThor<string> {
  protected override show(city: string): void {
    const { _sign, _labCity, _labWords, _labChange } = this.$ui;
    const news = tradeHelper.newsOf(city);
    // A city without news, or with an event missing from the table, leaves the line as it was.
    if (!news) return;
    // Zero counts with the falling prices here and gets the red strip.
    _sign.$Sprite.color = news.price > 0 ? color.green : color.red;
    _labCity.$i18nLabel.init(tradeHelper.getTradeCityData(city).cityName);
    _labWords.$i18nLabel.init(news.desc);
    // A minus comes with the number itself, so just the plus is added: 15 gives +15%, -20 gives
    // -20%.
    _labChange.$Label.string = `${news.price > 0 ? '+' : ''}${news.price}%`;
    _labChange.$Label.color = gainColor(news.price);
  }
}

export default widget(tradeEventItemPrefab, 362, 62, [
  framed('ground', 'ui/row', whole),
  fill('_sign', color.green, { left: 1, top: 11, bottom: 1, width: 4 }),
  text('_labCity', { left: 18, right: 104, top: 6, size: 18, bold: true }),
  text('_labWords', { left: 18, right: 104, bottom: 7, size: 16, color: color.dim }),
  text('_labChange', { right: 16, width: 86, size: 26, bold: true }),
]);

/**
 * Adds the class to the names that Component knows; this is for the type checker and does nothing
 * at run time.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    tradeEventItemPrefab: tradeEventItemPrefab;
  }
}
