import {
  ALLOY,
  BUILD_TICKET,
  COMBAT_DATA,
  DIAMOND,
  DISPATCH_ORDER,
  FINE_ALLOY,
  FINE_OIL,
  FRAGMENT_CRATE,
  GOLD,
  HULL_PLATE,
  INTEL,
  OIL,
  PILOT_LETTER,
  PILOT_TICKET,
  RATION,
  RESEARCH_NOTE,
  ROBOT_CORE,
  ROBOT_PART,
  SOLDER,
  STAR_CHART,
  STAR_CORE,
  TRADE_NOTE,
} from '../itemIds';
import { type ItemEntry, items, settings } from '../rows';

export const dispatch_config = settings('name', 'value', {
  dispatch_item: [INTEL],
  /** In order of preference. */
  refresh_cost: items([DISPATCH_ORDER, 1], [DIAMOND, 50]),
  /** A day's free refreshes, and how many more can be paid for. */
  refresh_time_day: [2],
  refresh_paid_day: [2],
  /** How long points above the cap last. */
  extra_seconds: [86_400],
  /** Missions on the board after a refresh. */
  offers: [6],
});

export interface DispatchEventRow {
  id: number;
  quality: number;
  name: string;
  desc: string;
  icon: string;
  /** Seconds. */
  time: number;
  /** Dispatch energy. */
  cost: number;
  /** Units wanted; one of them must have so many stars, and these camps must be among them. */
  heroes: number;
  star: number;
  races: number[];
  reward: ItemEntry[];
}

/** What missions of a quality ask for: seconds, energy, units, stars of the best one. */
const efforts: [time: number, cost: number, heroes: number, star: number][] = [
  [1800, 20, 1, 2],
  [7200, 30, 2, 3],
  [14_400, 40, 2, 4],
  [25_200, 50, 3, 5],
  [39_600, 60, 4, 6],
];

const missions: [camps: number[], reward: [id: number, num: number][]][][] = [
  [
    [[], [[GOLD, 22_000]]],
    [[], [[COMBAT_DATA, 4500]]],
    [[2], [[RATION, 12]]],
    [[5], [[OIL, 12]]],
  ],
  [
    [
      [1],
      [
        [ALLOY, 18],
        [GOLD, 22_000],
      ],
    ],
    [[3], [[COMBAT_DATA, 12_000]]],
    [
      [4],
      [
        [HULL_PLATE, 9],
        [GOLD, 22_000],
      ],
    ],
    [[], [[ROBOT_PART, 18]]],
  ],
  [
    [
      [2, 5],
      [
        [SOLDER, 4],
        [ALLOY, 24],
      ],
    ],
    [
      [1, 4],
      [
        [RESEARCH_NOTE, 7],
        [GOLD, 75_000],
      ],
    ],
    [
      [6],
      [
        [FINE_ALLOY, 3],
        [TRADE_NOTE, 90],
      ],
    ],
    [
      [3],
      [
        [STAR_CHART, 1],
        [HULL_PLATE, 15],
      ],
    ],
  ],
  [
    [
      [1, 2],
      [
        [PILOT_TICKET, 1],
        [DIAMOND, 40],
      ],
    ],
    [
      [3, 5],
      [
        [FRAGMENT_CRATE, 1],
        [RATION, 20],
      ],
    ],
    [
      [4, 6],
      [
        [FINE_OIL, 2],
        [DIAMOND, 40],
      ],
    ],
    [
      [2, 3],
      [
        [BUILD_TICKET, 1],
        [TRADE_NOTE, 100],
      ],
    ],
  ],
  [
    [
      [1, 3, 5],
      [
        [STAR_CORE, 1],
        [DIAMOND, 80],
      ],
    ],
    [
      [2, 4, 6],
      [
        [PILOT_LETTER, 1],
        [DIAMOND, 80],
      ],
    ],
    [[1, 5, 6], [[BUILD_TICKET, 3]]],
    [
      [2, 3, 4],
      [
        [ROBOT_CORE, 1],
        [FINE_ALLOY, 6],
        [DIAMOND, 60],
      ],
    ],
  ],
];

const icons = [
  ...['mail', 'eye', 'power', 'wrench'],
  ...['tower', 'map', 'shop', 'trophy'],
  ...['target', 'chat', 'food', 'compass'],
  ...['lab', 'radar', 'coin', 'photo'],
  ...['sword', 'gift', 'shield', 'fire'],
];

export const dispatch_event: DispatchEventRow[] = missions.flatMap((ofQuality, index) => {
  const [time, cost, heroes, star] = efforts[index];
  return ofQuality.map(([races, reward], i) => {
    const id = index * 4 + i + 1;
    return {
      id,
      quality: index + 1,
      name: `mission_${id}`,
      desc: `mission_${id}_text`,
      icon: icons[id - 1],
      time,
      cost,
      heroes,
      star,
      races,
      reward: items(...reward),
    };
  });
});

export interface DispatchLevelRow {
  type: number;
  name: string;
  /** All of them done: the next level. */
  task: number[];
  /** Energy recovers up to here; so much more may be held for a while. */
  cap: number;
  extra: number;
  /** Seconds until the next point has recovered. */
  recover: number;
  /** Missions under way at once. */
  crews: number;
  /** How often each quality comes up, the lowest first. */
  chances: number[];
}

const dispatchLevels: [cap: number, recover: number, crews: number, chances: number[]][] = [
  [120, 600, 2, [60, 35, 5, 0, 0]],
  [140, 420, 3, [40, 40, 18, 2, 0]],
  [160, 400, 3, [25, 35, 28, 10, 2]],
  [180, 260, 4, [28, 36, 27, 8, 1]],
  [200, 210, 5, [20, 35, 30, 12, 3]],
];

export const dispatch_lev: DispatchLevelRow[] = dispatchLevels.map(([cap, recover, crews, chances], index) => ({
  type: index + 1,
  name: `dispatch_rank_${index + 1}`,
  task: index + 1 === dispatchLevels.length ? [] : [740_001 + index],
  cap,
  extra: cap,
  recover,
  crews,
  chances,
}));
