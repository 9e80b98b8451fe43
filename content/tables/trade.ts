export const tradeCity: { id: string; citySp: string; cityName: string }[] = ['3', '7', '11', '15', '19', '23'].map(
  (id) => ({
    id,
    citySp: `city_${id}`,
    cityName: `city_${id}`,
  }),
);

export interface TradeEventRow {
  id: number;
  label_desc: string;
  desc: string;
  /** 2 = bad news, on red. */
  citySignType: number;
  /** Change of the prices in percent. */
  price: number;
}

export const tradeEvent: TradeEventRow[] = [30, 50, -20, -40].map((price, index) => ({
  id: index + 1,
  label_desc: `trade_event_${index + 1}`,
  desc: `trade_event_${index + 1}_text`,
  citySignType: price > 0 ? 1 : 2,
  price,
}));
