/*
 * Builds battle records for tests, from single units and hits up to a whole battle. The helpers
 * for a unit, a hit and a fight spread `more` over their defaults last, so a test names just the
 * fields it is about.
 */
import type { BattleInfo, BattleResult, BattleStepRecord, BattleTarget, BattleUnitEntry } from '../../net/protocol';

/** For tests: a unit of side 1 on its own place, with 1000 hit points. */
export const testUnit = (id: number, more: Partial<BattleUnitEntry> = {}): BattleUnitEntry => ({
  id,
  heroId: 101,
  pilotId: 0,
  teamId: 1,
  pos: 1,
  hp: 1000,
  hpMax: 1000,
  type: 0,
  level: 10,
  syncLevel: 0,
  star: 3,
  steps: 1,
  atkHurt: 0,
  defHurt: 0,
  atkAddHp: 0,
  defAddHp: 0,
  ...more,
});

/** A hit that leaves a unit of side 2 so many hit points. */
export const testTarget = (id: number, surplusHp: number, more: Partial<BattleTarget> = {}): BattleTarget => ({
  id,
  teamId: 2,
  hp: -100,
  hpShield: 0,
  hpArmor: 0,
  surplusHp,
  surplusHpShield: 0,
  surplusHpArmor: 0,
  ...more,
});

/** Unit 1 against unit 2. */
export function testFight(steps: BattleStepRecord[], more: Partial<BattleResult> = {}): BattleResult {
  const player = { userId: 5, nickname: 'Ada', flag: '1', gender: '1', headFrame: 1 };
  // Steps with neither `skill` nor `shipSkill` don't count: a skill, a buffAdd and a shipSkill
  // give 2. The check for a step comes first because `in` throws on null, and a test may pass a
  // broken step.
  return {
    uuid: 'fight',
    maxRound: 15,
    round: 1,
    skillCount: steps.filter((step) => step && ('skill' in step || 'shipSkill' in step)).length,
    winTeamId: 1,
    formationId1: 1,
    formationId2: 1,
    heroDataArr1: [testUnit(1)],
    heroDataArr2: [testUnit(2, { teamId: 2 })],
    reinforceDataArr1: [],
    reinforceDataArr2: [],
    userData1: player,
    userData2: { ...player, userId: 0, nickname: '', npcId: 300 },
    recordArr: steps,
    ...more,
  };
}

/**
 * The last fight decides the winner; without fights it is side 1.
 */
export const testBattle = (...result: BattleResult[]): BattleInfo => ({
  mapId: '16_7',
  beginTimestamp: 1_700_000_000_000,
  winTeamId: result.at(-1)?.winTeamId ?? 1,
  result,
});
