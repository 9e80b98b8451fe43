import { enemyGroup } from '../enemies';
import * as id from '../itemIds';
import { rankBands } from '../rankBands';
import { type ItemEntry, items, range, settings } from '../rows';

export interface RiftRow {
  dun_id: number;
  chapter_id: number;
  lev: number;
  player_lev: number;
  chapter_star_num: number[];
  cond_info: number[];
  first_reward: ItemEntry[];
  /** What each sweep brings. */
  sweep_reward: ItemEntry[];
  mapid: string;
  /** The landmark of the area. */
  pic_type: number;
  /** Where the level lies on the map of the area while another one is chosen. */
  pos: [y: number, x: number];
  unit_id: number;
}

interface Area {
  /** Captain level that opens it. */
  from: number;
  enemies: [first: number, last: number];
  /** Stars of the area before that it asks for. */
  stars: number;
  /** By level. */
  goals: [number, number, number][];
}

/** Each level asks for two things of the fight, and for somebody who wouldn't have come otherwise. */
const areas: Area[] = [
  {
    from: 12,
    enemies: [12, 20],
    stars: 0,
    goals: [
      [1, 3, 6],
      [1, 9, 18],
      [7, 3, 16],
      [1, 4, 10],
      [7, 9, 15],
      [1, 8, 5],
      [7, 3, 14],
      [1, 4, 12],
      [7, 8, 19],
      [2, 4, 11],
    ],
  },
  {
    from: 22,
    enemies: [26, 43],
    stars: 20,
    goals: [
      [7, 3, 18],
      [1, 4, 13],
      [7, 9, 15],
      [1, 8, 12],
      [1, 3, 19],
      [2, 9, 17],
      [1, 4, 14],
      [1, 9, 16],
      [7, 9, 10],
      [1, 8, 5],
    ],
  },
  {
    from: 37,
    enemies: [46, 68],
    stars: 20,
    goals: [
      [7, 9, 16],
      [1, 4, 11],
      [7, 8, 6],
      [1, 3, 14],
      [7, 4, 18],
      [1, 3, 13],
      [7, 9, 19],
      [1, 4, 15],
      [2, 8, 12],
      [7, 4, 17],
    ],
  },
  {
    from: 52,
    enemies: [70, 86],
    stars: 20,
    goals: [
      [7, 3, 5],
      [1, 9, 19],
      [7, 4, 12],
      [1, 8, 18],
      [2, 3, 14],
      [7, 9, 17],
      [1, 4, 6],
      [7, 8, 11],
      [1, 3, 16],
      [2, 4, 13],
    ],
  },
  {
    from: 72,
    enemies: [88, 100],
    stars: 20,
    goals: [
      [7, 9, 10],
      [1, 4, 15],
      [7, 3, 13],
      [2, 9, 16],
      [7, 4, 19],
      [1, 8, 12],
      [2, 3, 17],
      [7, 8, 14],
      [1, 4, 18],
      [2, 4, 5],
    ],
  },
];

const levels = 10;
const splinter = 174;
const plateSway = [-4, 2, -4, 4, -7, 5, 0, 8, -5, 4];

export const fb_cracks_lev: RiftRow[] = areas.flatMap(({ from, enemies: [first, last], stars, goals }, index) =>
  range(1, levels).map((lev) => {
    const chapter_id = index + 1;
    return {
      dun_id: chapter_id * 100 + lev,
      chapter_id,
      lev,
      player_lev: from,
      chapter_star_num: stars && lev === 1 ? [index, stars] : [],
      cond_info: goals[lev - 1],
      first_reward: items([id.RIFT_SHARD, 10 + lev], [id.STAR_CORE, chapter_id * 2]),
      sweep_reward: items([id.RIFT_SHARD, 5], [id.COMBAT_DATA, 3000 * chapter_id]),
      mapid: 'battle3dMap_007',
      pic_type: chapter_id,
      pos: [plateSway[lev - 1], (lev - 0.5) * splinter],
      unit_id: enemyGroup(first + ((last - first) * (lev - 1)) / (levels - 1)),
    };
  }),
);

/**
 * What brings a star: 2 at most so many rounds, 3 at least that share of the hit points left, 4 at most so many units lost,
 * 5 units of a camp, 6 of a role. Levels and records know them by their place in this list.
 */
export const fb_cracks_condition: { id: number; condition: number[]; desc: string }[] = [
  [2, 8],
  [2, 6],
  [3, 50],
  [4, 0],
  [5, 3, 2],
  [6, 5, 1],
  [2, 7],
  [3, 70],
  [4, 1],
  [5, 1, 2],
  [5, 2, 2],
  [5, 4, 2],
  [5, 5, 2],
  [5, 6, 2],
  [6, 1, 2],
  [6, 2, 2],
  [6, 3, 3],
  [6, 4, 2],
  [6, 5, 2],
].map((condition, index) => ({ id: index + 1, condition, desc: `rift_star_${index + 1}` }));

export const fb_cracks_config = settings('name', 'value', { sweep_num: [5], sweep_star: [3] });

export const fb_cracks_chapter: { chapter_id: number; name: string; star: number; star_reward: ItemEntry[] }[] =
  areas.flatMap((_, index) =>
    [10, 20, 30].map((star, box) => ({
      chapter_id: index + 1,
      name: `rift_area_${index + 1}`,
      star,
      // Round the camps, one after the other.
      star_reward: items([id.DIAMOND, star * 10], [id.sealedFrameOf((((index + 1) * 3 + box) % 6) + 1), star / 2]),
    })),
  );

/** The star race of a server's first weeks. */
export const crackDashConfig = settings('name', 'value', { lasts: [14] });
export const crackDashBasic: { day: number; reward: ItemEntry[] }[] = [5, 10, 20, 30, 40, 50, 60].map((day) => ({
  day,
  reward: items([id.DIAMOND, day * 5], [id.BUILD_TICKET, Math.ceil(day / 10)]),
}));
export const crackDashRank: { min_rank: number; max_rank: number; local_items: ItemEntry[] }[] = rankBands.map(
  ([min_rank, max_rank], index) => ({
    min_rank,
    max_rank,
    local_items: items([id.DIAMOND, 1200 - index * 200], [id.ACE_FRAGMENT_CHOOSER, 60 - index * 10]),
  }),
);
