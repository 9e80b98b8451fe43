/*
 * Checks the order in which fighterQueue falls back: the elite attack team, then the arena
 * defence, then the main attack team.
 */
import { expect, test } from 'vitest';
import { BATTLE_MODE, BATTLE_SCENE } from '../../src/battle/BattleGNS';
import type { PlayerRecord } from '../players/PlayerRecord';
import { fighterQueue } from './duel';

const team = (unit: string) => ({ heroIdAliasList: [unit], formationId: 1 });

const main = { [`${BATTLE_SCENE.MAIN}-${BATTLE_MODE.ATTACK}`]: [team('main')] };
const arena = { ...main, [`${BATTLE_SCENE.PVP_ING}-${BATTLE_MODE.DEFENSE}`]: [team('arena')] };
const elite = { ...arena, [`${BATTLE_SCENE.PVP_ELITE}-${BATTLE_MODE.ATTACK}`]: [team('elite')] };

test.each([
  ['elite', elite],
  ['arena', arena],
  ['main', main],
])('who has set up no nearer one sends the %s team to the elite tournament', (name, atkAndDefMap) => {
  // The record has no bag, so a case that fell through to the most grown units would throw instead
  // of passing.
  const record = { user: { commonCountData: { atkAndDefMap } } } as unknown as PlayerRecord;
  expect(fighterQueue(record, BATTLE_SCENE.PVP_ELITE, BATTLE_MODE.ATTACK)).toEqual(team(name));
});
