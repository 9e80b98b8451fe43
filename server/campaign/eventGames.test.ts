/*
 * Plays the small games and the guard's questioning through requests, including the steps that
 * must be refused when they come out of order. All cases share one server, one player and a clock
 * that moves only by hand. Each case therefore starts by placing the player before a suitable
 * event, and ends by finishing that event to see where the story goes on.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { prcipal_event, principal_chapter } from '../../content/tables/campaign';
import { TortureStep } from '../../src/campaign/games/crossExamination/questioning';
import { EventKind } from '../../src/campaign/tables/storyEvents';
import { Random } from '../battle/Random';
import type { RunningServer } from '../start';
import { startTestServer } from '../startTestServer';
import { TestPlayer } from '../TestPlayer';
import { trainTeam } from '../testTeam';
import { settings } from './story';

let server: RunningServer;
let player: TestPlayer;
/**
 * The server reads this through a function, so raising it lets time pass without waiting.
 */
let now = Date.parse('2025-03-12T10:00:00Z');

beforeAll(async () => {
  server = await startTestServer({ clock: () => now, developer: true, random: new Random(5) });
  player = await TestPlayer.login(server.port, 'gamer');
});
afterAll(() => server.close());

/** The first event of a kind that asks for nothing; the player stands before it. */
async function goTo(kind: number) {
  for (const { id: threadId, event1, event2, event3 } of principal_chapter) {
    for (const [index, [eventId]] of [event1, event2, event3].entries()) {
      const event = prcipal_event.find((row) => row.event_id === eventId);
      // Events with conditions are passed over, since this player might not be offered them.
      if (event?.event_type !== kind || event.join_condition1 || event.trigger_condition) continue;
      await player.request('game.testHandler.setPlayer', { level: 60, threadId });
      // Slots count from 1, the index from 0.
      return { threadId, id: index + 1, event };
    }
  }
  throw new Error(`the story has no event of kind ${kind}`);
}
const finish = (id: number) => player.request('game.threadHandler.finishEvent', { id });
/**
 * Fails on a refused request, which has no result, so it serves only for steps that are expected
 * to work.
 */
const ask = (id: number, type: number, index = 0) =>
  player.request('game.threadHandler.tortureEvent', { id, type, index }).then(({ result }) => result!.torture);

test('a code lock counts only when it was begun, was opened, and there was time for it', async () => {
  const { id, threadId } = await goTo(EventKind.decipher);
  expect((await finish(id)).code, 'not begun').not.toBe(200);
  const { lock } = (await player.request('game.threadHandler.startGame', { id })).result!;
  expect((await finish(id)).code, 'not won').not.toBe(200);

  // Three rows: whoever tries every turn finds the one that opens it.
  const { symbols } = lock!;
  const prove = (moves: number[]) => player.request('game.threadHandler.finishDecipher', { id, moves });
  const open = async () => {
    for (let turns = 0; turns < symbols ** 3; turns++) {
      // Writes the turn as three digits in base `symbols`, lowest first, so that each combination
      // comes up once. With 4 symbols there are 64 turns, and turn 27 gives 3, 2, 1.
      const moves = [turns % symbols, Math.floor(turns / symbols) % symbols, Math.floor(turns / symbols ** 2)];
      if ((await prove(moves)).code === 200) return true;
    }
    return false;
  };
  // Every combination is tried with the clock standing still, the right one among them, so only
  // the missing time can be the reason. The wrong tries don't spoil the lock for the next round.
  expect(await open(), 'in no time').toBe(false);
  now += 5000;
  expect(await open()).toBe(true);
  // The connection was cut before the end: the game is won all the same.
  expect((await player.request('game.threadHandler.startGame', { id })).result!.won).toBe(true);
  // A win without a battle leads on to the next thread.
  expect((await finish(id)).result).toMatchObject({ threadId: threadId + 1, winTeam: 1 });
});

test('a guard’s questions go on where they stood; silence costs trust, and who is sent away goes on at a price', async () => {
  const { id, threadId, event } = await goTo(EventKind.interrogation);
  const before = await ask(id, TortureStep.begin);
  expect(before.feigns.map(({ lines }) => lines)).toEqual([2, 3, 4]);
  const fields = { id, index: 0 };
  const { torture } = (await player.request('game.threadHandler.choiceFeign', fields)).result!;
  // The disguise chosen first comes with two filled papers, and a second choice is refused.
  expect(torture.papers!.filter(Boolean)).toHaveLength(2);
  expect((await player.request('game.threadHandler.choiceFeign', fields)).code, 'one disguise').not.toBe(200);
  expect((await player.request('game.threadHandler.getFeignRateIsWin', { id })).code, 'too early').not.toBe(200);

  let asked = await ask(id, TortureStep.handOver);
  while (asked.question) {
    // The begin step changes nothing once questions run, so it reads the state back as a client
    // would after reconnecting. The papers are gone from the answer by then.
    expect([asked.papers, await ask(id, TortureStep.begin)]).toEqual([undefined, asked]);
    // Index -1 answers with silence.
    asked = await ask(id, TortureStep.answer, -1);
  }
  // Each silence takes 15 off the disguise's rate, never below 0: a rate of 40 would be 25 after
  // one question and 0 after three.
  expect(asked.rate).toBe(Math.max(0, before.feigns[0].rate - 15 * asked.questions));
  expect((await finish(id)).code, 'not decided').not.toBe(200);
  const mapId = `1_${threadId}_${id}_0`;
  // Being questioned isn't enough for a fight; the guard has to decide first.
  expect((await player.request('game.threadHandler.joinThreadBattle', { id, mapId })).code, 'no fight yet').not.toBe(
    200,
  );

  const decided = (await player.request('game.threadHandler.getFeignRateIsWin', { id })).result!.torture;
  expect(decided.whether).toBe(0);
  const [camp] = event.renown_fail_change;
  const { result } = await finish(id);
  // Counted as lost, yet the story goes on, because no battle was fought; only a lost battle holds
  // the player back.
  expect(result).toMatchObject({ threadId: threadId + 1, winTeam: 2 });
  // Renown can't fall below 0, so the penalty leaves the camp at nothing.
  expect(result!.campMap![camp]).toBe(0);
});

test('a bribe costs what it says, once', async () => {
  const { id, threadId } = await goTo(EventKind.interrogation);
  const [price] = settings.jump_inquiry_cost;
  await player.request('game.testHandler.giveItems', { items: [price] });
  // Pays through the step of the questioning; the separate request below reaches the same function
  // and must not pay again.
  expect((await ask(id, TortureStep.bribe)).whether).toBe(1);
  expect((await player.request('game.threadHandler.bribery', { id })).code).not.toBe(200);
  expect((await finish(id)).result).toMatchObject({ threadId: threadId + 1, winTeam: 1 });
});

test('who was found out fights the patrol: lost, the questions begin anew; won, the way is free', async () => {
  const { id, threadId } = await goTo(EventKind.interrogation);
  // Goes through the whole questioning in silence so that the guard decides against the player,
  // which is what opens the fight.
  const fight = async (level: number, units?: number[]) => {
    await trainTeam(player, 1, level, units);
    // No answers yet: finishing an event clears the questioning, so the second round starts from
    // nothing.
    expect((await ask(id, TortureStep.begin)).answers).toEqual([]);
    await player.request('game.threadHandler.choiceFeign', { id, index: 0 });
    let asked = await ask(id, TortureStep.handOver);
    while (asked.question) asked = await ask(id, TortureStep.answer, -1);
    await player.request('game.threadHandler.getFeignRateIsWin', { id });
    const mapId = `1_${threadId}_${id}_0`;
    await player.request('game.threadHandler.joinThreadBattle', { id, mapId });
    return (await player.request('game.threadHandler.finishEvent', { id, mapId })).result;
  };
  // A single unit at level 1 is sure enough to lose, and the thread stays the same; the trained
  // team then wins on that very thread.
  expect(await fight(1, [21501])).toMatchObject({ threadId, winTeam: 2 });
  expect(await fight(40)).toMatchObject({ threadId: threadId + 1, winTeam: 1 });
});
