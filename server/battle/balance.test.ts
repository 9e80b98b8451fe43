import { meanBy } from 'es-toolkit';
import { expect, test } from 'vitest';
import { cast } from '../../content/cast';
import { enemyGroup } from '../../content/enemies';
import { range } from '../../content/rows';
import { unitAt } from './combatants';
import { Random } from './Random';
import { simulate } from './simulate';
import { npcLineup } from './teams';

const player = { userId: 1, nickname: '', flag: '1', gender: '1', headFrame: 1 };

/** `npm run fights` tells much more. */
test.each([10, 30, 60, 100])('a mixed team of level %i mostly beats its enemies, in some rounds', (level) => {
  const random = new Random(level);
  const fights = range(1, 60).map((seed) => {
    const units = random.some(cast, 6).sort((a, b) => b.job - a.job);
    const teams = [{ formationId: 1, units: units.map(({ id }) => unitAt(id, level)) }];
    const options = { seed, name: '', mapId: '', beginTimestamp: 0 };
    return simulate({ player, teams }, npcLineup(enemyGroup(level)), options);
  });
  const wins = meanBy(fights, ({ winTeamId }) => Number(winTeamId === 1));
  const rounds = meanBy(fights, ({ result }) => result[0].round);
  expect(wins).toBeGreaterThan(0.6);
  expect(rounds).toBeGreaterThan(3);
  expect(rounds).toBeLessThan(9);
});
