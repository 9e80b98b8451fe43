/*
 * Checks captains as other players meet them: their records, their briefs, the lineups they fight
 * with and their places on a leaderboard. The first two tests build the captains directly on a
 * clock that stands still, turn records into lineups and let the simulator fight them out. The
 * last goes through a real server and a logged-in player instead, so that the same data passes
 * through the request handlers.
 */
import { sortBy, sum } from 'es-toolkit';
import { expect, test } from 'vitest';
import { range } from '../../content/rows';
import { BATTLE_MODE, BATTLE_SCENE } from '../../src/battle/BattleGNS';
import { Calendar, day } from '../../src/foundation/tools/Calendar';
import { ownLineup } from '../battle/ownLineup';
import { recordFaults } from '../battle/recordFaults';
import { simulate } from '../battle/simulate';
import type { PlayerRecord } from '../players/PlayerRecord';
import { teamsOf } from '../rules/battles';
import { serversSince } from '../servers';
import { startTestServer } from '../startTestServer';
import type { SharedRecords } from '../store/SharedRecords';
import { TestPlayer } from '../TestPlayer';
import { calculatorFor } from '../units/calculator';
import { captainId, crewSize } from './Captain';
import { Captains } from './Captains';

const opening = Date.parse('2026-03-03T14:00:00Z');

/**
 * Each call starts with nothing remembered. Captains are found only on server 101, the one in the
 * set, and the empty object from `look` means that no deed has changed anything about them.
 */
const captainsAfter = (days: number) =>
  new Captains(
    {
      now: () => opening + days * day,
      calendar: new Calendar(0, 5),
      servers: serversSince(opening),
      shared: { look: () => ({}) } as unknown as SharedRecords,
    },
    new Set([101]),
  );

test.each([0, 10, 40, 200])('after %i days captains fight, and are as strong as their lists say', (days) => {
  const captains = captainsAfter(days);
  // One captain of each kind: the kinds end at 70, 180, 260 and 300.
  const lineups = [30, 120, 220, 300].map((number) => {
    const userId = captainId(101, number);
    const record = captains.recordOf(userId)!;
    const calculator = calculatorFor({ ...record, now: 0 });
    const powers = Object.values(record.bag.heroMap).map((unit) => calculator.update({ ...unit }).combat!);
    // Relies on `heroMap` listing the first team before the others, as only those six count
    // towards a captain's power.
    const power = sum(powers.slice(0, 6));
    expect([record.user.combat, captains.briefOf(userId)!.combat]).toEqual([power, power]);
    // A second set of captains, which shares no cache with the first, has to arrive at the same
    // record: it may depend on nothing but the number and the clock.
    expect(captainsAfter(days).recordOf(userId)).toEqual(record);

    const teamsIn = (scene: number) => teamsOf(record, scene, BATTLE_MODE.DEFENSE);
    expect([teamsIn(BATTLE_SCENE.PVP_ING).length, teamsIn(BATTLE_SCENE.GUILD_WAR).length]).toEqual([1, 3]);
    return ownLineup({ ...record, now: 0 }, teamsIn(BATTLE_SCENE.GUILD_WAR));
  });
  expect(lineups.flatMap(({ teams }) => teams).every(({ units }) => units.filter(Boolean).length === 6)).toBe(true);
  for (const enemy of lineups.slice(1)) {
    const battle = simulate(lineups[0], enemy, {
      seed: days,
      name: 'duel',
      mapId: '3',
      beginTimestamp: 0,
      isPvp: true,
    });
    expect(recordFaults(battle)).toEqual([]);
  }
});

test('whoever looks after the fleet wins about half of the fights against captains of the same power', () => {
  const captains = captainsAfter(40);
  // Even numbers from 2 to 300: 150 captains, with all kinds among them.
  const records = range(1, crewSize / 2).map((number) => captains.recordOf(captainId(101, number * 2))!);
  const byPower = sortBy(records, [({ user }) => user.combat!]);
  const lineupOf = (record: PlayerRecord) =>
    ownLineup({ ...record, now: 0 }, teamsOf(record, BATTLE_SCENE.PVP_ING, BATTLE_MODE.DEFENSE));
  // Neighbours in the ascending order meet, which makes 149 fights. Since `slice(1)` shifts the
  // records by one, `byPower[index]` is the one just below `record`: the side with the better ship
  // is never the one with more power.
  const wins = byPower.slice(1).map((record, index) => {
    const { user, bag } = byPower[index];
    const level = user.level!;
    // Grows with the captain's level and replaces the ship from the record: level 60 gives a ship
    // of 20 and tactics of 5. Rounding up keeps both at 1 or more.
    const shipData = {
      level: Math.ceil(level / 3),
      techMap: { 1: { useSkillMap: { 11: { id: 11, pos: 1 }, 12: { id: 12, pos: 2 } } } },
      tacticsList: [{ id: 1, level: Math.ceil(level / 12) }],
    };
    const [team] = teamsOf(byPower[index], BATTLE_SCENE.PVP_ING, BATTLE_MODE.DEFENSE);
    // `techId` and `tacticsType` have to name entries that `shipData` holds, here the 1 in
    // `techMap` and the 1 in `tacticsList`.
    const own = ownLineup({ user: { ...user, shipData }, bag, now: 0 }, [{ ...team, techId: 1, tacticsType: 1 }]);
    const options = { seed: index, name: '', mapId: '3', beginTimestamp: 0, isPvp: true };
    return simulate(own, lineupOf(record), options).winTeamId === 1;
  });
  const share = wins.filter(Boolean).length / wins.length;
  // Of 149 fights, 63 to 92 may be won. Seeds are fixed, so the share changes only when rules or
  // captains do.
  expect(share).toBeGreaterThan(0.42);
  expect(share).toBeLessThan(0.62);
});

test('who comes alone to a fresh server finds a full leaderboard, and can look at everybody on it', async () => {
  const server = await startTestServer();
  // The login puts server 101 among those whose captains are listed; its 300 are more than enough
  // for the hundred places.
  const player = await TestPlayer.login(server.port, 'alone', 101);
  const { result } = await player.request('game.rankHandler.getRankList', { type: 23 });
  expect(result!.rankList).toHaveLength(100);
  const { userId } = result!.rankList[41] as { userId: number };
  const seen = await player.request('game.currencyHandler.getOtherBattleData', { userId, scene: 3, mode: 2 });
  expect(seen.result!.list[0]!.heroList.filter(Boolean)).toHaveLength(6);
  await server.close();
});
