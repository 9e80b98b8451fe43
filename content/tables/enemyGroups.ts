import { ASSAULT, CONTROL, DEFENCE, MOBILITY, SUPPORT } from '../cast';
import {
  BOSSES,
  bossGroup,
  bossLevels,
  courts,
  drilled,
  enemyGroup,
  families,
  storyGroup,
  targetGroup,
} from '../enemies';
import { range } from '../rows';
import { events, type NumberedEvent } from '../story';
import { enemyLevel, shownLevel } from '../story/levels';
import { monster } from './monsters';

/** A monster and the level that it shows, or nothing: one place of the layout. */
export type NpcPlace = [monsterId: number, level: number] | [];

export interface NpcRow {
  group: number;
  formation: number;
  /** They are as strong as monsters of this level, and in percent of that. */
  grown: number;
  strength: number;
  monster1: NpcPlace;
  monster2: NpcPlace;
  monster3: NpcPlace;
  monster4: NpcPlace;
  monster5: NpcPlace;
  monster6: NpcPlace;
}

const npcRow = (
  group: number,
  formation: number,
  level: number,
  bids: number[],
  strength = 100,
  grown = level,
): NpcRow => {
  const place = (index: number): NpcPlace => (bids[index] ? [bids[index], level] : []);
  return {
    group,
    formation,
    grown,
    strength,
    monster1: place(0),
    monster2: place(1),
    monster3: place(2),
    monster4: place(3),
    monster5: place(4),
    monster6: place(5),
  };
};

/** Who stands in front, from the first place of a layout to the last. */
const order = [DEFENCE, ASSAULT, MOBILITY, CONTROL, SUPPORT];
const jobs = new Map(monster.map(({ bid, job }) => [bid, job]));
const inOrder = (bids: readonly number[]) =>
  bids.toSorted((a, b) => order.indexOf(jobs.get(a)!) - order.indexOf(jobs.get(b)!));

type Kinds = readonly number[];
const { vermin, customs, yard, kitchen, farm, fair, house, salvage } = families;
/** Neighbours in level are never the same; salvagers are too strong for beginners. */
const familyAt = (level: number): Kinds => {
  const all = [vermin, yard, customs, kitchen, farm, fair, house, ...(level > 24 ? [salvage] : [])];
  return all[level % all.length];
};

/** The stronger the group, the more there are of them and the better they are equipped. */
const crowd = (level: number, family = familyAt(level)) => {
  const size = Math.min(6, 2 + Math.floor(Math.sqrt(level - 1)));
  const best = Math.min(family.length, 2 + Math.ceil(level / 24));
  return range(0, size - 1).map((index) => family[(level + index) % best]);
};

/** A few stand apart from each other; only a full team tries the other layouts. */
const layoutFor = (size: number, level: number) => (size < 6 ? 1 : (level % 6) + 1);

const partyRow = (group: number, level: number, party: readonly number[], strength?: number) =>
  npcRow(group, layoutFor(party.length, level), level, inOrder(party), strength);

/** In layout 3 the boss stands alone in front, its escort in the corners behind, and later also at its heels. */
const COURT = 3;
const court = (boss: (typeof BOSSES)[number], level: number) => {
  const [first, second, third, fourth] = crowd(level, families[courts[boss]]);
  return level < 20 ? [boss, 0, 0, first, 0, second] : [boss, first, second, third, 0, fourth];
};

/** A boss leads its court: it is worth more than its level. */
const BOSS_SHARE = 0.88;

/** The enemies that a fight of the story names; where a boss is the first of them, the others stay behind it. */
const storyRow = (event: NumberedEvent, party: readonly number[]) => {
  const level = enemyLevel(event);
  const [leader, second, third] = party;
  const row = (layout: number, bids: number[]) =>
    npcRow(storyGroup(event.id), layout, shownLevel(event), bids, 100, level);
  if (event.boss) return row(COURT, court(event.boss as (typeof BOSSES)[number], level));
  if ((BOSSES as readonly number[]).includes(leader)) return row(COURT, [leader, 0, 0, second, 0, third]);
  return row(layoutFor(party.length, level), inOrder(party));
};

export const npc: NpcRow[] = [
  ...range(1, 100).map((level) => partyRow(enemyGroup(level), level, crowd(level), drilled(level))),
  ...BOSSES.flatMap((boss) =>
    bossLevels.flatMap((level) => [
      npcRow(bossGroup(boss, level), COURT, level, court(boss, level), Math.round(drilled(level) * BOSS_SHARE)),
      npcRow(targetGroup(boss, level), COURT, level, court(boss, level)),
    ]),
  ),
  ...events.flatMap((event) => (event.boss || event.enemies ? [storyRow(event, event.enemies ?? [])] : [])),
];
