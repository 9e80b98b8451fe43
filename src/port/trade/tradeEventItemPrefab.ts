import { color } from '../../foundation/layout/look';
import { DataThor } from '../../foundation/ui/DataThor';
import { gainColor } from './heldGoods';
import { tradeHelper } from './tradeHelper';

/** A line of the news: which city, what happened, and what it does to the prices. */
export class tradeEventItemPrefab extends DataThor<string> {
  static override readonly className: string = 'tradeEventItemPrefab';

  protected override show(city: string): void {
    const { _sign, _labCity, _labWords, _labChange } = this.$ui;
    const news = tradeHelper.newsOf(city);
    if (!news) return;
    _sign.$Sprite.color = news.price > 0 ? color.green : color.red;
    _labCity.$i18nLabel.init(tradeHelper.getTradeCityData(city).cityName);
    _labWords.$i18nLabel.init(news.desc);
    _labChange.$Label.string = `${news.price > 0 ? '+' : ''}${news.price}%`;
    _labChange.$Label.color = gainColor(news.price);
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    tradeEventItemPrefab: tradeEventItemPrefab;
  }
}
