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
import { forgetBattle, placeIn, type RunningBattle, settleBattle, startBattle } from '../../rules/battles';
import { give } from '../../rules/inventory';
import type { ActivityKind } from '../ActivityKind';

const scene = BATTLE_SCENE.ACTIVITY_INFINITE;
const mode = { start: 1, end: 2 };
const maxRound = 10;
type Stage = (typeof infi_challenge_stage)[number];

/** Stages that score: each opens the next one, and all points together rank. */
export const infiniteChallenge: ActivityKind<InfiniteState, Deed<'infiniteChallenge'>> = {
  async act(player, { info, end, state }, message) {
    const { activityId, id, order } = placeIn(scene, message.mapId).activityInfinite!;
    const stage = infi_challenge_stage.find((row) => row.id === id && row.order === order);
    if (!stage || activityId !== info.activityId) throw refuse(Code.noSuchThing);
    if (message.mode === mode.end) {
      return settleBattle(player, scene, message.mapId, (battle) => settle(player, state, stage, battle));
    }
    if (isSettling(end, player.now) || !isStageOpen(state, order)) throw refuse(Code.notActive);
    if (!isWithinReach(stage, player.user.level ?? 1)) throw refuse(Code.levelTooLow);
    const enemy = npcLineup(stage.monster);
    await startBattle(player, scene, {
      mapId: message.mapId,
      own: withBonus,
      ...(stage.type === openEnded ? { maxRound, enemy: endless(enemy) } : { enemy }),
    });
    return {};
  },
  end: (player) => forgetBattle(player, scene),
};

function settle(player: Player, state: InfiniteState, stage: Stage, battle: RunningBattle) {
  const { winTeamId, damage, rounds, left } = battle;
  if (winTeamId !== 1 && stage.type !== openEnded) return { winTeamId, point: 0, rewards: [] };
  const standing = Object.values(left).filter(Boolean).length;
  const point = pointsFor(stage, { damage, rounds, standing });
  // Who hurts nobody has a score, too: 0.
  const before = state.scores?.[stage.order];
  state.scores = { ...state.scores, [stage.order]: Math.max(before ?? 0, point) };
  ranking.reach(player, totalScore(state));
  const rewards = before === undefined ? first(player, stage) : repeated(player, state, stage);
  return { winTeamId, point, rewards: give(player, rewards) };
}

const first = (player: Player, stage: Stage): ItemEntry[] =>
  stage.type === openEnded ? oneOf(player, stage) : stage.first_reward;

/** A few times a day a stage pays again. */
function repeated(player: Player, state: InfiniteState, stage: Stage): ItemEntry[] {
  const day = player.calendar.startOf('day', player.now);
  if (repeatsLeft(state, day) <= 0) return [];
  state.repeats = { day, num: (state.repeats?.day === day ? state.repeats.num : 0) + 1 };
  return stage.type === openEnded ? oneOf(player, stage) : stage.after_reward;
}

const oneOf = ({ random }: Player, { id, order }: Stage): ItemEntry[] =>
  random.some(infi_challenge_reward_2.find((row) => row.id === id && row.order === order)?.reward ?? [], 1);

/** One unit is at home here; all others get used to it. */
const withBonus = (lineup: Lineup): Lineup =>
  withUnits(lineup, (unit) => {
    const bonus = infi_challenge_bonus.find((row) => !row.unit || row.unit === unit.heroId);
    return { ...unit, attr: strengthened(unit.attr, bonus?.value ?? {}) };
  });
