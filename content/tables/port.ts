import {
  ALLOY,
  COMBAT_DATA,
  DIAMOND,
  FINE_ALLOY,
  GOLD,
  INTEL,
  OIL,
  PILOT_LETTER,
  PILOT_TICKET,
  RATION,
  RESEARCH_NOTE,
} from '../itemIds';
import { type ItemEntry, items, range, settings } from '../rows';

// workshop

export const space_station_config = settings('name', 'value', { hook_reward_time: [60], hook_max_time: [43_200] });

export const speed_handup_cost: { time: number; cost: ItemEntry[] }[] = [0, 50, 80, 100, 150, 200, 300, 400].map(
  (price, index) => ({
    time: index + 1,
    cost: price ? items([DIAMOND, price]) : [],
  }),
);

/** What production can find besides, by the floors of the drill. */
export const inv_team: { virtual_drill_floor: [number, number]; reward_show: ItemEntry[] }[] = [
  { virtual_drill_floor: [1, 20], reward_show: items([ALLOY, 1], [OIL, 1]) },
  { virtual_drill_floor: [21, 60], reward_show: items([ALLOY, 2], [OIL, 2], [RATION, 1]) },
  { virtual_drill_floor: [61, 999], reward_show: items([FINE_ALLOY, 1], [OIL, 3], [RATION, 2]) },
];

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
