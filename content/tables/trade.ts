import { settings } from '../rows';

/** Money of trade counts in thousands. */
export const trade_config = settings('name', 'value', {
  start_money: [3000],
  /** Goods in the warehouse. */
  capacity: [30],
  /** Actions that make one day of trade, and those that a player has in one real day. */
  day_actions: [8],
  daily_actions: [24],
  /** Cities in the news. */
  news: [4],
  /** A trade note for each so much that the player's best fortune has grown. */
  note_step: [150],
  gift_notes: [25],
});

export interface TradeCityRow {
  id: string;
  citySp: string;
  cityName: string;
  /** The middle of its island on the map of 860 x 640, from the upper left corner. */
  x: number;
  y: number;
  /** What is made here, and therefore sold, at a low price. */
  makes: number[];
  /** Cities one leg away. */
  ways: string[];
}

const city = (id: string, x: number, y: number, makes: number[], ways: string[]): TradeCityRow => ({
  id,
  citySp: `city_${id}`,
  cityName: `city_${id}`,
  x,
  y,
  makes,
  ways,
});

export const tradeCity: TradeCityRow[] = [
  city('3', 150, 496, [1, 4, 8], ['19', '7']),
  city('7', 430, 482, [2, 5, 7], ['3', '11', '15']),
  city('11', 430, 160, [1, 3, 6], ['19', '23', '7']),
  city('15', 710, 496, [3, 4, 5], ['7', '23']),
  city('19', 150, 160, [2, 6, 8], ['11', '3']),
  city('23', 710, 160, [1, 5, 7], ['11', '15']),
];

export interface TradeGoodsRow {
  id: number;
  name: string;
  /** An item's picture. */
  img: string;
  price: number;
}

export const tradeGoods: TradeGoodsRow[] = [
  ['food_3', 90],
  ['tin_2', 140],
  ['oil_4', 220],
  ['flower_5', 300],
  ['circuit_3', 420],
  ['speaker_4', 560],
  ['clock_4', 720],
  ['map_5', 900],
].map(([img, price], index) => ({
  id: index + 1,
  name: `trade_goods_${index + 1}`,
  img: String(img),
  price: Number(price),
}));

export interface TradeEventRow {
  id: number;
  label_desc: string;
  desc: string;
  /** 2 = bad news, on red. */
  citySignType: number;
  /** Change of the prices in percent. */
  price: number;
}

export const tradeEvent: TradeEventRow[] = [30, 50, 40, 20, -20, -30, -40, -25].map((price, index) => ({
  id: index + 1,
  label_desc: `trade_event_${index + 1}`,
  desc: `trade_event_${index + 1}_text`,
  citySignType: price > 0 ? 1 : 2,
  price,
}));
