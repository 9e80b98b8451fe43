/*
 * Checks when callHome lets a team go out again, for three states of health.
 */
import { expect, test } from 'vitest';
import { callHome } from './warFight';
import type { KeptMap } from './warMap';

const hour = 3_600_000;

// Half health costs one hour from 1000, so a full repair takes two. At 0.9 the 12 minutes needed
// end before the 3 hours already set, and the later time stays.
test.each([
  ['whole', 1, 0, 0],
  ['half broken', 0.5, 0, 1000 + hour],
  ['being repaired already', 0.9, 3 * hour, 3 * hour],
])('a team that is called home %s is ready when it is mended', (_, health, before, backAt) => {
  const team = { userId: 1, side: 0, hold: 4, power: 1, health, losses: 0, backAt: before, entrusted: false };
  const map = { teams: { '1-1': team }, wounds: { '1-1': { unit_1: health } } } as unknown as KeptMap;
  callHome(map, '1-1', 1000);
  expect(map).toMatchObject({ teams: { '1-1': { hold: 0, backAt } }, wounds: {} });
});
