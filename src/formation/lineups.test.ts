/*
 * Checks how withStoredTeams joins sent and stored teams, and how teamOf fills or trims a saved
 * one.
 */
import { expect, test } from 'vitest';
import { teamOf, withStoredTeams } from './lineups';

// The team with X falls away because the sent one takes its position. Of the second, A, robot 6001
// and tactics 1 are already sent, while tech 3 stays since 2 was sent. Emptied places become null,
// so B keeps its index.
test('a save keeps the teams behind the sent ones, without what these have taken over and without units that are gone', () => {
  const sent = [
    { heroIdAliasList: ['A', null], formationId: 2, reinforceIdList: [6001, null], tacticsType: 1, techId: 2 },
  ];
  const stored = [
    { heroIdAliasList: ['X'] },
    { heroIdAliasList: ['A', 'B', 'gone'], formationId: 3, reinforceIdList: [6002, 6001], tacticsType: 1, techId: 3 },
    null,
  ];
  expect(withStoredTeams(sent, stored, (unit) => unit !== 'gone')).toEqual([
    sent[0],
    { heroIdAliasList: [null, 'B', null], formationId: 3, reinforceIdList: [6002, null], tacticsType: null, techId: 3 },
    { heroIdAliasList: [], reinforceIdList: [], tacticsType: null, techId: null },
  ]);
});

// Layout 9 is beyond the six known ones and falls back to 1; the seventh unit is cut off.
test.each([
  ['never saved', null, { heroIdAliasList: [], formationId: 1, reinforceIdList: [null, null] }],
  [
    'of an older version',
    { heroIdAliasList: ['A', 'B', 'C', 'D', 'E', 'F', 'G'], formationId: 9, reinforceIdList: ['6001'] },
    { heroIdAliasList: ['A', 'B', 'C', 'D', 'E', 'F'], formationId: 1, reinforceIdList: [6001, null] },
  ],
])('a team %s is whole while it is edited', (_what, saved, team) => {
  expect(teamOf(saved)).toEqual({ techId: null, tacticsType: null, ...team });
});
