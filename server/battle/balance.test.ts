/*
 * Plays simulated fights between random teams of six and the enemy groups of the same level, and
 * checks that the share of wins and the mean number of rounds stay within bounds. The seeds are
 * fixed, so a result changes only with the content or the rules of battle.
 */
import { meanBy } from 'es-toolkit';
import { expect, test } from 'vitest';
import { cast, type Unit } from '../../content/cast';
import { enemyGroup, recommendedPower } from '../../content/enemies';
import { range } from '../../content/rows';
import { unitAt } from './combatants';
import { levelFor } from './matched';
import { Random } from './Random';
import { simulate } from './simulate';
import { npcLineup } from './teams';

const player = { userId: 1, nickname: '', flag: '1', gender: '1', headFrame: 1 };

/** Neighbours in level send other families. `npm run fights` tells much more. */
test.each([20, 40, 60, 80, 100])('teams of the power recommended up to level %i win about two of three', (highest) => {
  // Shared by all 80 fights (8 levels with 10 seeds), so the teams differ while the run can be
  // repeated.
  const random = new Random(highest);
  const fights = range(highest - 7, highest).flatMap((level) =>
    range(1, 10).map((seed) => {
      const { units, own } = teamFor(level, random);
      const teams = [{ formationId: 1, units: units.map(({ id }) => unitAt(id, own)) }];
      const options = { seed, name: '', mapId: '', beginTimestamp: 0 };
      return simulate({ player, teams }, npcLineup(enemyGroup(level)), options);
    }),
  );
  const wins = meanBy(fights, ({ winTeamId }) => Number(winTeamId === 1));
  const rounds = meanBy(fights, ({ result }) => result[0].round);
  // Compared in one go, so that a failure shows which bound broke, with both figures in the
  // message.
  expect([wins > 0.45, wins < 0.9, rounds > 3, rounds < 11], `${wins}, ${rounds} rounds`).toEqual([
    true,
    true,
    true,
    true,
  ]);
});

/** Any six, grown until they have that power. */
function teamFor(level: number, random: Random): { units: Unit[]; own: number } {
  // The picks come as a new array, so sorting leaves the cast as it is.
  const units = random.some(cast, 6).sort((a, b) => b.job - a.job);
  const ids = units.map(({ id }) => id);
  return { units, own: levelFor(ids, recommendedPower(level)) };
}
