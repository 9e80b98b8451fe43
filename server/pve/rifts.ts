/*
 * Lets a player fight the rift levels, sweep one of them a few times a day, and claim chapter
 * boxes and race marks. A mapId is resolved to its content row, and progress lies in
 * `user.pveRiftData`, read through `dataOf` and written through `change`. A won fight hands the
 * goals it met to `win`, which merges them with earlier ones, recounts the stars and opens the
 * next level. At a new day the sweeps start from zero, the way onward is tried again, and
 * unclaimed marks are mailed once the race is over.
 */
import { countBy, sumBy, uniq } from 'es-toolkit';
import { letterOf } from '../../content/letters';
import {
  crackDashBasic,
  crackDashConfig,
  fb_cracks_chapter,
  fb_cracks_lev,
  type RiftRow,
} from '../../content/tables/rifts';
import { hero } from '../../content/tables/units';
import { RIFT_STARS } from '../../content/taskTypes';
import { BATTLE_SCENE } from '../../src/battle/BattleGNS';
import { settingsOf } from '../../src/foundation/config/Tables';
import type { ItemEntry } from '../../src/net/protocol';
import {
  allStars,
  barrierTo,
  isGoalMet,
  levelAt,
  type RiftData,
  reachedIn,
  type StarProgressMap,
  sweepsADay,
  sweptLevel,
} from '../../src/pve/rifts/riftRules';
import { did } from '../activity/taskProgress';
import { npcLineup } from '../battle/teams';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { riftStars } from '../rank/leaderboards';
import { type Outcome, placeIn, settleBattle, startBattle } from '../rules/battles';
import { atNewDay } from '../rules/gameDay';
import { give } from '../rules/inventory';
import { configTables } from '../rules/tables';
import { receiveLetter } from '../social/letters';

/**
 * By id, so that `progressOf` finds the race and job of each unit that fought.
 */
const units = new Map(hero.map((row) => [row.id, row]));
const [raceDays] = crackDashConfig[0].value;

/** Places on different days, each level of them with goals that bring its stars. */
export const rifts = feature({
  'game.spaceTimeHandler.battleStart': async (player, { mapId }) => {
    const level = levelOf(mapId);
    const data = dataOf(player);
    const row = levelAt(configTables, level.chapter_id, level.lev)!;
    if (barrierTo(row, data, player.user.level ?? 1)) throw refuse(Code.levelTooLow);
    // A level can be fought again while a goal is left: with two of three goals stored it still
    // starts, with all three it is refused.
    if (goalsMet(data, level).length === level.cond_info.length) throw refuse(Code.notActive);
    await startBattle(player, BATTLE_SCENE.PVE_PLANE, { mapId, enemy: npcLineup(level.unit_id) });
    return {};
  },

  'game.spaceTimeHandler.battleEnd': (player, { mapId }) => {
    const level = levelOf(mapId);
    const { chapter_id: chapterId, lev } = level;
    return settleBattle(player, BATTLE_SCENE.PVE_PLANE, mapId, (battle) => {
      const { winTeamId } = battle;
      // A loss returns before `win`, so neither stars nor the first reward are touched.
      if (winTeamId !== 1) return { winTeamId, rewardData: [], chapterId, lev, dunConditionIdArr: [] };
      const progress = progressOf(player, battle);
      // These are the goals of this fight alone, and the client is told just these; `win` joins
      // them with what was met before.
      const met = level.cond_info.filter((goal) => isGoalMet(configTables, goal, progress));
      return { winTeamId, rewardData: win(player, level, met), chapterId, lev, dunConditionIdArr: met };
    });
  },

  'game.spaceTimeHandler.receiveChapterStarReward': (player, { chapterId, starCount }) => {
    const { chapterStarMap = {}, chapterStarRewardRecordMap: opened = {} } = dataOf(player);
    const box = fb_cracks_chapter.find((row) => row.chapter_id === chapterId && row.star === starCount);
    if (!box) throw refuse(Code.noSuchThing);
    if ((chapterStarMap[chapterId] ?? 0) < starCount) throw refuse(Code.notActive);
    if (opened[chapterId]?.[starCount]) throw refuse(Code.alreadyTaken);
    // `change` replaces whole fields, so the record is rebuilt with the other chapters and boxes
    // in it. Without the spreads, boxes already opened could be claimed again.
    change(player, {
      chapterStarRewardRecordMap: { ...opened, [chapterId]: { ...opened[chapterId], [starCount]: 1 } },
    });
    return { rewardData: give(player, box.star_reward) };
  },

  /** Always the furthest level that has all its stars. */
  'game.spaceTimeHandler.sweep': (player, { level }) => {
    const data = dataOf(player);
    const { sweepCount = 0 } = data;
    // The client's level has to agree with the one worked out here; it can't choose another.
    if (level !== sweptLevel(data, settingsOf(configTables, 'fb_cracks_config').sweep_star[0])) {
      throw refuse(Code.notActive);
    }
    // The count is of sweeps already done: with a limit of 2, counts 0 and 1 pass and 2 is
    // refused.
    if (sweepCount >= sweepsADay(configTables)) throw refuse(Code.atItsLimit);
    change(player, { sweepCount: sweepCount + 1 });
    return { rewards: give(player, fb_cracks_lev.find(({ dun_id }) => dun_id === level)!.sweep_reward) };
  },

  /** A mark of the space challenge. */
  'game.userHandler.getRiftActivityReward': (player, { id }) => {
    const data = dataOf(player);
    const mark = crackDashBasic.find(({ day }) => day === id);
    if (!mark) throw refuse(Code.noSuchThing);
    if (!isRaceOn(player)) throw refuse(Code.eventOver);
    if (data.rewardMap?.[id]) throw refuse(Code.alreadyTaken);
    // The id of a mark is also the number of stars it asks for: mark 30 needs 30 stars over all
    // chapters.
    if (allStars(data) < id) throw refuse(Code.notActive);
    change(player, { rewardMap: { ...data.rewardMap, [id]: 1 } });
    return { rewards: give(player, mark.reward) };
  },
});

/** What the hub shows of it. */
export function riftEntry(player: Player) {
  const [chapterId, lev] = reachedIn(dataOf(player));
  return { chapterId, lev, sweepCount: dataOf(player).sweepCount ?? 0 };
}

/**
 * A player without rift data gets a new empty object that is stored nowhere, so writing into the
 * result would be lost. Changes go through `change`.
 */
const dataOf = ({ user }: Player): RiftData => user.pveRiftData ?? {};

/**
 * Merges one level deep: fields that aren't named stay, those that are named are replaced whole.
 * Callers spread the old map themselves when they add an entry to it.
 */
function change(player: Player, data: RiftData): void {
  player.user.pveRiftData = { ...dataOf(player), ...data };
}

atNewDay((player) => {
  if (dataOf(player).sweepCount) change(player, { sweepCount: 0 });
  // Who had come to the end goes on as soon as there are new areas.
  openNext(player);
  payMarks(player);
});

// ---- levels

function levelOf(mapId: string): RiftRow {
  const { pveSubType, pveFloor } = placeIn(BATTLE_SCENE.PVE_PLANE, mapId).pveInfo!;
  const level = fb_cracks_lev.find((row) => row.chapter_id === pveSubType && row.lev === pveFloor);
  // Callers can rely on a real row, since a place that the table doesn't hold is refused here.
  if (!level) throw refuse(Code.noSuchThing);
  return level;
}

/**
 * Empty both for a level never won and for one won without any goal; `dunStarMap` tells the two
 * apart.
 */
const goalsMet = ({ dunMap = {} }: RiftData, { dun_id }: RiftRow) => dunMap[dun_id] ?? [];

function progressOf({ bag }: Player, { rounds, health, fallen, left, types }: Outcome): StarProgressMap {
  // Unit ids come from `types` when the outcome has them, otherwise from the bag by the keys of
  // `left`. Units found in neither the bag nor the table drop out. Two units of race 1 and one of
  // race 3 are counted as 1: 2 and 3: 1.
  const team = (types ?? Object.keys(left).map((key) => bag.heroMap[key]?.id)).flatMap((type) => units.get(type) ?? []);
  return { 2: rounds, 3: health, 4: fallen, 5: countBy(team, ({ race }) => race), 6: countBy(team, ({ job }) => job) };
}

/** New stars stay, the way goes on, and the first victory pays. */
function win(player: Player, level: RiftRow, met: number[]): ItemEntry[] {
  const data = dataOf(player);
  const { dun_id, chapter_id } = level;
  // Goals stored as 1 and 2, joined with 2 and 3 from this fight, give 1, 2 and 3: three stars, of
  // which `won` counts one as new.
  const goals = uniq([...goalsMet(data, level), ...met]);
  // Compared with undefined and not with zero, because a victory without goals stores 0 stars and
  // must not pay the first reward a second time.
  const isFirst = data.dunStarMap?.[dun_id] === undefined;
  const dunStarMap: Record<string, number> = { ...data.dunStarMap, [dun_id]: goals.length };
  const ofChapter = fb_cracks_lev.filter((row) => row.chapter_id === chapter_id);
  // Summed anew from the levels of the chapter, so repeating a level can't count its stars twice.
  const chapterStarMap = {
    ...data.chapterStarMap,
    [chapter_id]: sumBy(ofChapter, (row) => dunStarMap[row.dun_id] ?? 0),
  };
  const won = goals.length - goalsMet(data, level).length;
  change(player, {
    dunStarMap,
    chapterStarMap,
    dunMap: { ...data.dunMap, [dun_id]: goals },
  });
  // Has to follow `change`, as `openNext` reads the stored stars to see whether the furthest level
  // is won.
  openNext(player);
  if (won) {
    riftStars.reach(player, allStars(dataOf(player)));
    did(player, RIFT_STARS, won);
  }
  return isFirst ? give(player, level.first_reward) : [];
}

/** Behind the furthest level, once that is won, the next one opens. */
function openNext(player: Player): void {
  const data = dataOf(player);
  const [chapter, lev] = reachedIn(data);
  const at = fb_cracks_lev.findIndex((row) => row.chapter_id === chapter && row.lev === lev);
  const next = fb_cracks_lev[at + 1];
  // Stops at the end of the table, and also when an older level was repeated while the furthest is
  // still unwon. Zero stars count as won.
  if (!next || data.dunStarMap?.[fb_cracks_lev[at].dun_id] === undefined) return;
  change(player, { chapterId: next.chapter_id, lev: next.lev });
}

// ---- the star race of the server's first weeks

function isRaceOn({ game, user, calendar, now }: Player): boolean {
  const { openServerTime } = game.servers.find(({ gameId }) => gameId === user.gameId)!;
  // The last day is included: if `raceDays` were 14, a distance of 14 days would still be in the
  // race and 15 would not.
  return calendar.daysBetween(openServerTime, now) <= raceDays;
}

/** Marks that were reached and not claimed come by mail when the race is over. */
function payMarks(player: Player): void {
  const data = dataOf(player);
  const due = crackDashBasic.filter(({ day }) => day <= allStars(data) && !data.rewardMap?.[day]);
  // Runs at each new day, but while the race is on the player can still claim the marks in person.
  if (!due.length || isRaceOn(player)) return;
  // Marked as taken along with the mailing, so that the next new day finds nothing due and sends
  // no second letter.
  change(player, { rewardMap: { ...data.rewardMap, ...Object.fromEntries(due.map(({ day }) => [day, 1 as const])) } });
  receiveLetter(player, { format: letterOf('left_behind'), reward: due.flatMap(({ reward }) => reward) });
}
