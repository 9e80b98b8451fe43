/*
 * Spoils a sound battle record in one way for each row and expects `recordFaults` to notice. Each
 * row works on a deep copy, so its change can't reach the next one. Only the presence of a fault
 * counts, not its text, since one change can break several rules at once.
 */
import { cloneDeep } from 'es-toolkit';
import { expect, test } from 'vitest';
import type { BattleInfo, BattleResult, BattleStepKind, BattleSteps } from '../../src/net/protocol/battleRecord';
import { recordFaults } from './recordFaults';
import { sampleBattle } from './sampleBattle';

/**
 * The seed matters: this battle must contain a buff, a combo and a target that is hurt but
 * survives, or some rows have nothing to spoil.
 */
const sound = sampleBattle(2);

const find = <Kind extends BattleStepKind>({ recordArr }: BattleResult, kind: Kind) =>
  (recordArr.find((step) => kind in step) as Pick<BattleSteps, Kind>)[kind];
/**
 * The target keeps more than 0 HP, so taking one off makes the sum wrong without making the value
 * negative.
 */
const lost = ({ recordArr }: BattleResult) =>
  recordArr
    .flatMap((step) => ('skill' in step ? step.skill.defHeroInfoArr : []))
    .find(({ hp, surplusHp }) => hp < 0 && surplusHp > 0)!;

test.each<[string, (fight: BattleResult, battle: BattleInfo) => void]>([
  ['a wrong count of skills', (fight) => fight.skillCount++],
  ['another winner', (fight) => Object.assign(fight, { winTeamId: 3 - fight.winTeamId })],
  ['another winner of the battle', (_, battle) => Object.assign(battle, { winTeamId: 3 - battle.winTeamId })],
  [
    'a round left out',
    ({ recordArr }) =>
      recordArr.splice(
        recordArr.findLastIndex((step) => 'round' in step),
        1,
      ),
  ],
  ['HP that don’t add up', (fight) => lost(fight).surplusHp--],
  ['damage that nobody took', ({ heroDataArr1: [first] }) => Object.assign(first!, { defHurt: first!.defHurt + 1 })],
  ['an actor of the other side', (fight) => Object.assign(find(fight, 'skill'), { teamId: 3 })],
  ['an unknown skill', (fight) => Object.assign(find(fight, 'skill'), { skillId: 1 })],
  [
    'a buff twice',
    ({ recordArr }) => {
      const index = recordArr.findIndex((step) => 'buffAdd' in step);
      // The copy stands right beside its twin, so the same `uniqueId` is added twice in a row.
      recordArr.splice(index, 0, recordArr[index]);
    },
  ],
  [
    'a combo left open',
    ({ recordArr }) =>
      recordArr.splice(
        recordArr.findIndex((step) => 'end' in step),
        1,
      ),
  ],
  ['steps after the end', (fight) => fight.recordArr.push({ round: fight.round + 1 })],
  ['two units on one place', ({ heroDataArr1: [first, second] }) => Object.assign(second!, { pos: first!.pos })],
])('%s is found', (_, spoil) => {
  const battle = cloneDeep(sound);
  spoil(battle.result[0], battle);
  expect(recordFaults(sound)).toEqual([]);
  expect(recordFaults(battle)).not.toEqual([]);
});
