import * as id from '../itemIds';
import { type ItemEntry, items, range, settings } from '../rows';

export const dimensionWar_config = settings('name', 'value', {
  planes_forever_rock_itemid: items([id.ANCHOR_STONE, 1]),
  planes_start_unixtime: [1_704_085_200],
  planes_update_day: [14],
});

export interface DimensionNodeRow {
  id: number;
  /** 1 battle, 3 repair, 4 revive, 5 support, 7 shop; 0 the first stop and the gate. */
  type: number;
  mapid: string;
  reward_list: ItemEntry[];
}

const stop = (type: number, reward_list: ItemEntry[] = []): Omit<DimensionNodeRow, 'id'> => ({
  type,
  mapid: type === 1 ? 'battle3dMap_007' : '',
  reward_list,
});

const fights = range(2, 9).map((floor) =>
  stop(1, items([id.PHASE_CRYSTAL, 10], [id.RESEARCH_NOTE, 2 + floor], [id.UNIT_DATA[floor % 3], 1])),
);

/** Every kind of stop; fights by their floor, from the second on. */
export const dimensionWar_data: DimensionNodeRow[] = [
  stop(0),
  ...fights,
  ...[3, 4, 5, 7].map((type) => stop(type)),
  stop(0, items([id.PHASE_CRYSTAL, 60], [id.ANCHOR_STONE, 3], [id.DIAMOND, 100])),
].map((row, index) => ({ id: index + 1, ...row }));

/** Star boxes; the last row is the end of the track. */
export const dimensionWar_star: { star: number; reward: ItemEntry[] }[] = [3, 6, 9, 12].map((star) => ({
  star,
  reward: items([id.ANCHOR_STONE, 1], [id.UNIT_DATA_CHEST, star / 3], [id.STAR_CORE_BOX, Math.ceil(star / 6)]),
}));

/** How much stronger invaders get, how much more they pay, and from which power on. */
export const dimensionWar_difficulty = [
  { difficulty: 1, reward: 1, strength: 1, power: 0 },
  { difficulty: 2, reward: 1.5, strength: 1.15, power: 40_000 },
  { difficulty: 3, reward: 2, strength: 1.3, power: 80_000 },
];

/** Each supply strengthens a camp or a role; `value` is what its units get more. */
export const dimensionWar_supply: {
  id: number;
  name: string;
  race: number;
  job: number;
  value: { hp_max_per: number; atk_per: number };
}[] = [...range(1, 6).map((race) => ({ race, job: 0 })), ...range(1, 5).map((job) => ({ race: 0, job }))].map(
  (whom, index) => ({
    id: index + 1,
    name: `plane_supply_${index + 1}`,
    ...whom,
    value: { hp_max_per: 1000, atk_per: 1000 },
  }),
);
