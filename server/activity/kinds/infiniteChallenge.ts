/*
 * Runs the scoring stages of an event as fights in two steps: a start message checks the stage and
 * begins the battle, an end message settles it. The running battle lives in the player's own
 * record between the two, so the end of the event can settle it as well. Both ways go through
 * settle, which updates the best scores and picks the rewards; they differ only in handing these
 * out directly or by letter.
 */
import { infi_challenge_bonus, infi_challenge_reward_2, infi_challenge_stage } from '../../../content/tables/sorties';
import {
  type InfiniteState,
  isStageOpen,
  isWithinReach,
  openEnded,
  pointsFor,
  repeatsLeft,
  totalScore,
} from '../../../src/activity/challenges/infiniteStages';
import { isSettling } from '../../../src/activity/challenges/settling';
import type { Deed } from '../../../src/activity/deeds';
import { BATTLE_SCENE } from '../../../src/battle/BattleGNS';
import type { ItemEntry } from '../../../src/net/protocol';
import { strengthened } from '../../battle/combatants';
import { endless } from '../../battle/endless';
import { type Lineup, withUnits } from '../../battle/Lineup';
import { npcLineup } from '../../battle/teams';
import { Code, refuse } from '../../codes';
import type { Player } from '../../players/Player';
import { infiniteChallenge as ranking } from '../../rank/leaderboards';
import { placeIn, type RunningBattle, settleBattle, startBattle } from '../../rules/battles';
import { give } from '../../rules/inventory';
import { sendLeftovers } from '../../social/letters';
import type { ActivityKind } from '../ActivityKind';

const scene = BATTLE_SCENE.ACTIVITY_INFINITE;
const mode = { start: 1, end: 2 };
const maxRound = 10;
type Stage = (typeof infi_challenge_stage)[number];

/** Stages that score: each opens the next one, and all points together rank. */
export const infiniteChallenge: ActivityKind<InfiniteState, Deed<'infiniteChallenge'>> = {
  isLateAnswer: (message) => message.mode === mode.end,
  async act(player, { info, end, state }, message) {
    // A map names both its event and its stage, so a map of another event is refused even if its
    // stage exists.
    const { activityId } = placeIn(scene, message.mapId).activityInfinite!;
    const stage = stageAt(message.mapId);
    if (!stage || activityId !== info.activityId) throw refuse(Code.noSuchThing);
    // Stands above the checks for time, stage and level: these only guard a start, and a fight
    // begun in time can still be settled while the event is settling.
    if (message.mode === mode.end) {
      return settleBattle(player, scene, message.mapId, (battle) => {
        const { rewards, ...outcome } = settle(player, state, stage, battle);
        return { ...outcome, rewards: give(player, rewards) };
      });
    }
    if (isSettling(end, player.now)) throw refuse(Code.eventOver);
    if (!isStageOpen(state, stage.order)) throw refuse(Code.notActive);
    if (!isWithinReach(stage, player.user.level ?? 1)) throw refuse(Code.levelTooLow);
    const enemy = npcLineup(stage.monster);
    await startBattle(player, scene, {
      mapId: message.mapId,
      own: withBonus,
      ...(stage.type === openEnded ? { maxRound, enemy: endless(enemy) } : { enemy }),
    });
    // Nobody can give it up, and the places may be counted before it is settled.
    ranking.reach(player, totalScore({ scores: scoresWith(state, stage, player.own.battles.running[scene]) }));
    return {};
  },
  /** A fight that was begun in time brings the same by mail. */
  end(player, { state }) {
    const { mapId } = player.own.battles.running[scene] ?? {};
    const stage = mapId && stageAt(mapId);
    // Covers both a player without a running fight, where mapId is undefined, and a map that has
    // no stage.
    if (!stage) return;
    settleBattle(player, scene, mapId, (battle) => {
      const { rewards, ...outcome } = settle(player, state, stage, battle);
      sendLeftovers(player, rewards);
      // Empty because the letter already carries the rewards; listing them here would report them
      // a second time.
      return { ...outcome, rewards: [] };
    });
  },
};

function stageAt(mapId: string): Stage | undefined {
  const { id, order } = placeIn(scene, mapId).activityInfinite!;
  return infi_challenge_stage.find((row) => row.id === id && row.order === order);
}

function settle(player: Player, state: InfiniteState, stage: Stage, battle: RunningBattle) {
  const { winTeamId } = battle;
  const point = pointsOf(stage, battle);
  if (point === undefined) return { winTeamId, point: 0, rewards: [] };
  // Read before the next line writes the score. It compares with undefined because 0 is a real
  // score: a stage cleared with 0 points must not pay its first reward again.
  const isFirst = state.scores?.[stage.order] === undefined;
  state.scores = scoresWith(state, stage, battle);
  return { winTeamId, point, rewards: isFirst ? first(player, stage) : repeated(player, state, stage) };
}

/** None for a stage that wasn't cleared; who hurts nobody has some, too: 0. */
function pointsOf(stage: Stage, { winTeamId, damage, rounds, left }: RunningBattle): number | undefined {
  // A lost fight counts only on an open-ended stage; elsewhere undefined tells the callers to
  // leave scores and rewards alone.
  if (winTeamId !== 1 && stage.type !== openEnded) return undefined;
  return pointsFor(stage, { damage, rounds, standing: Object.values(left).filter(Boolean).length });
}

function scoresWith({ scores = {} }: InfiniteState, stage: Stage, battle: RunningBattle): Record<string, number> {
  const point = pointsOf(stage, battle);
  // Keeps the better result: after 300 points a run of 250 leaves 300. The copy leaves the state
  // as it was, so act can rank a score that isn't settled yet.
  return point === undefined ? scores : { ...scores, [stage.order]: Math.max(scores[stage.order] ?? 0, point) };
}

const first = (player: Player, stage: Stage): ItemEntry[] =>
  stage.type === openEnded ? oneOf(player, stage) : stage.first_reward;

/** A few times a day a stage pays again. */
function repeated(player: Player, state: InfiniteState, stage: Stage): ItemEntry[] {
  const day = player.calendar.startOf('day', player.now);
  // The score has been updated by now, so a run beyond the daily number still improves it and
  // merely pays nothing.
  if (repeatsLeft(state, day) <= 0) return [];
  // The count belongs to its day: 3 from yesterday becomes 1 today, while 1 from today becomes 2.
  state.repeats = { day, num: (state.repeats?.day === day ? state.repeats.num : 0) + 1 };
  return stage.type === openEnded ? oneOf(player, stage) : stage.after_reward;
}

const oneOf = ({ random }: Player, { id, order }: Stage): ItemEntry[] =>
  random.some(infi_challenge_reward_2.find((row) => row.id === id && row.order === order)?.reward ?? [], 1);

/** One unit is at home here; all others get used to it. */
const withBonus = (lineup: Lineup): Lineup =>
  withUnits(lineup, (unit) => {
    // The first fitting row wins, and a row without a unit fits everybody, so a unit's own row
    // works only if it stands above that one.
    const bonus = infi_challenge_bonus.find((row) => !row.unit || row.unit === unit.heroId);
    return { ...unit, attr: strengthened(unit.attr, bonus?.value ?? {}) };
  });
