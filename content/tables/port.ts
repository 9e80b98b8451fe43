import { COMBAT_DATA, DIAMOND, GOLD, INTEL, PILOT_LETTER, PILOT_TICKET, RATION, RESEARCH_NOTE } from '../itemIds';
import { type ItemEntry, items, range, settings } from '../rows';

// dispatch

export const dispatch_config = settings('name', 'value', {
  dispatch_item: [INTEL],
  refresh_cost: items([INTEL, 50], [DIAMOND, 30]),
  refresh_time_day: [2],
});

export interface DispatchEventRow {
  id: number;
  quality: number;
  name: string;
  /** Seconds. */
  time: number;
  /** Units wanted, and the least star of the first. */
  heroes: number;
  star: number;
  reward: ItemEntry[];
}

const missionRewards = [
  items([GOLD, 20_000]),
  items([RATION, 20], [COMBAT_DATA, 3000]),
  items([RESEARCH_NOTE, 5], [PILOT_TICKET, 1]),
  items([PILOT_LETTER, 1], [DIAMOND, 60]),
];

export const dispatch_event: DispatchEventRow[] = range(1, 12).map((id) => {
  const quality = Math.ceil(id / 3);
  return {
    id,
    quality,
    name: `mission_${id}`,
    time: quality * 7200,
    heroes: quality,
    star: quality + 1,
    reward: missionRewards[quality - 1],
  };
});

export const dispatch_lev: { type: number; name: string; task: number[] }[] = range(1, 5).map((type) => ({
  type,
  name: `dispatch_rank_${type}`,
  task: type === 5 ? [] : [740_000 + type],
}));

// trade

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
