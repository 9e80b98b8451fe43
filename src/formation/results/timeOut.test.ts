/*
 * Checks that `roundsRunOut` answers with the round limit only when the last round is reached, the
 * battle is lost and an own unit still stands. Each case lays its own rounds and winner over a
 * fight with a single strike.
 */
import { expect, test } from 'vitest';
import { testBattle, testFight, testTarget } from '../../battle/record/testFight';
import type { BattleResult } from '../../net/protocol';
import { roundsRunOut } from './timeOut';

/** Unit 2 strikes unit 1 and leaves it so much. */
const struck = (surplusHp: number): BattleResult['recordArr'] => [
  { round: 1 },
  {
    skill: {
      id: 2,
      teamId: 2,
      skillId: 1,
      hitNum: 1,
      surplusHp: 1000,
      surplusHpShield: 0,
      surplusHpArmor: 0,
      defHeroInfoArr: [testTarget(1, surplusHp, { teamId: 1 })],
    },
  },
];

// The first two rows differ only in the hp left to unit 1, 900 or 0, so the replay of the record
// decides between 20 and 0. The last two end in 0 whatever the hp is.
test.each<[string, number, Partial<BattleResult>, number]>([
  ['was lost by the clock', 900, { round: 20, maxRound: 20, winTeamId: 2 }, 20],
  ['was lost with the last unit, in the last round', 0, { round: 20, maxRound: 20, winTeamId: 2 }, 0],
  ['was lost before', 900, { round: 7, maxRound: 20, winTeamId: 2 }, 0],
  ['was won in the last round', 900, { round: 20, maxRound: 20, winTeamId: 1 }, 0],
])('a battle that %s', (_, left, more, rounds) => {
  expect(roundsRunOut(testBattle(testFight(struck(left), more)))).toBe(rounds);
});
