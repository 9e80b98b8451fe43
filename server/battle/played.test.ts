/*
 * Plays simulated battles of two teams a side through the client's own record reader and compares
 * the state it ends in with what the record claims. The spy collects errors over all seeds, so one
 * complaint anywhere fails the test.
 */
import { expect, test, vi } from 'vitest';
import { tables } from '../../content';
import { range } from '../../content/rows';
import { PlayBattleInfo } from '../../src/battle/record/PlayBattleInfo';
import { useStores } from '../../src/data/testStores';
import { logger } from '../../src/foundation/tools/logger';
import { sampleBattle } from './sampleBattle';

useStores(tables);

test('the client reads every battle to its end without a complaint, and finds the losers beaten', () => {
  const complaints = vi.spyOn(logger, 'error');
  for (const seed of range(1, 60)) {
    const battle = new PlayBattleInfo(sampleBattle(seed, { teams: 2 }));
    do {
      const reader = battle.getCurPlayBattleData()!;
      while (reader.getNextStepRecord()) {}
      const { winTeamId, maxRound, skillCount } = battle.getCurBattleData()!;
      const standing = ([1, 2] as const).map(
        (side) => reader.getHeroDataArrByTeamId(side).filter(({ id }) => !reader.isDieMecha(id)).length,
      );
      // A fight that reaches the last round may end with both sides standing, so it is left out.
      // `standing` starts at 0: when side 1 wins, index 1 holds the losers.
      if (reader.getCurRound() < maxRound) expect(standing[winTeamId === 1 ? 1 : 0], `seed ${seed}`).toBe(0);
      expect(reader.getPlaySkillCount()).toBe(skillCount);
    } while (battle.toNextBattle());
  }
  expect(complaints.mock.calls).toEqual([]);
});
