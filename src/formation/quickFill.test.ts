/*
 * Checks quickFill against one roster of nine units, comparing the teams as strings of letters, so
 * the order counts as well. C is the one defender, and it stands in front only while DEFENCE from
 * the cast equals the number that quickFill sorts by.
 */
import { expect, test } from 'vitest';
import { ASSAULT, DEFENCE, SUPPORT } from '../../content/cast';
import type { EmbattleHeroInfo } from './EmbattleParam';
import { quickFill } from './quickFill';

/** Strongest first; each is named by its letter. */
const units = (...types: [race: number, job: number][]) =>
  types.map(([race, job], index): EmbattleHeroInfo => {
    const base = { star: 1, level: 1, syncLevel: 0, head: '', spine: '', model_scale: 1, hpRate: 1 };
    return { ...base, id: index, idAlias: 'ABCDEFGHIJ'[index], race, job, combat: 100 - index };
  });
const names = (team: EmbattleHeroInfo[]) => team.map(({ idAlias }) => idAlias).join('');
const nobody = () => false;

const roster = units(
  [1, ASSAULT],
  [1, SUPPORT],
  [1, DEFENCE],
  [1, ASSAULT],
  [2, ASSAULT],
  [3, ASSAULT],
  [2, SUPPORT],
  [3, SUPPORT],
  [3, ASSAULT],
);

// In the second case camp 3 gives F and H first, then A, B, C and D fill up by strength, and C
// moves to the front: CFHABD.
test.each([
  ['the strongest six, defenders in front', {}, nobody, 'CABDEF'],
  ['first what the mode asks for', { race_limit: [3, 2] }, nobody, 'CFHABD'],
  ['as many as there are of what it asks for', { job_limit: [DEFENCE, 3] }, nobody, 'CABDEF'],
  ['no more of a camp than it wants', { race_max_priority: [1, 2] }, nobody, 'ABEFGH'],
  ['bounds don’t hold back what is asked for', { race_limit: [1, 3], race_max_priority: [1, 1] }, nobody, 'CABEFG'],
  ['nobody who stands elsewhere', {}, ({ idAlias }: EmbattleHeroInfo) => 'AC'.includes(idAlias), 'BDEFGH'],
])('quick fill takes %s', (_what, wishes, isTaken, team) => {
  expect(names(quickFill(roster, wishes, isTaken))).toBe(team);
});

// A and B share the id 7 here, so B is passed over and G moves up as the sixth.
test('a type that the player has twice fights once, the stronger one', () => {
  const twins = roster.map((unit, index) => ({ ...unit, id: index < 2 ? 7 : index + 20 }));
  expect(names(quickFill(twins, {}, nobody))).toBe('CADEFG');
});
