/*
 * Measures how hard the story is by walking a simulated newcomer through it twice, once without
 * any growth and once spending everything on the team. Each walk has its own server and player and
 * goes through the chapter table in order until a stop can't be passed. What it reports is
 * compared with ranges of stops, so a change to content, battle rules or rewards that shifts the
 * difficulty shows up here.
 */
import { orderBy, uniqBy } from 'es-toolkit';
import { expect, test } from 'vitest';
import { DEFENCE } from '../../content/cast';
import { FIRST_UNIT_PIECE, STARTER_CRATE } from '../../content/itemIds';
import { prcipal_event, principal_chapter } from '../../content/tables/campaign';
import { hero } from '../../content/tables/units';
import { EventKind } from '../../src/campaign/tables/storyEvents';
import { Random } from '../battle/Random';
import { startTestServer } from '../startTestServer';
import { TestPlayer } from '../TestPlayer';

const fights = [EventKind.standoff, EventKind.battle];
/**
 * An event entry is a list whose first number is the event's id.
 */
const isFight = ([eventId]: number[]) =>
  fights.includes(prcipal_event.find((row) => row.event_id === eventId)?.event_type ?? 0);
const isDefender = ({ id }: { id: number }) => hero.find((row) => row.id === id)!.job === DEFENCE;

/** As "Quick fill" does it: the best that have come so far, defenders in front. */
async function fillTeam(player: TestPlayer): Promise<string[]> {
  // Units owned at login and units gained since arrive in different pushes, so both are joined to
  // know the whole hangar.
  const heroList = player.pushes('on_login_other_data')[0].bagData!.heroList!;
  const built = player
    .pushes('on_bag_change')
    .flatMap(({ heroMap }) => Object.values(heroMap ?? {}) as typeof heroList);
  // The first entry for an alias wins, so a later push about the same unit is not used.
  const units = uniqBy(
    [...heroList, ...built].filter(({ id }) => id),
    ({ idAlias }) => idAlias,
  );
  // Sorting by stars before removing duplicates keeps the best copy of each kind of unit.
  const best = uniqBy(orderBy(units, ['star'], ['desc']), ({ id }) => id).slice(0, 6);
  // True sorts before false when descending, and within both groups the order by stars stays.
  const team = orderBy(best, [isDefender], ['desc']).map(({ idAlias }) => idAlias);
  const list = [{ heroIdAliasList: team, formationId: 1, techId: 1, tacticsType: 1 }];
  await player.request('game.currencyHandler.setBattleData', { scene: 1, mode: 1, list });
  return team;
}

/**
 * False once the server refuses, which ends the loop that spends the material.
 */
const build = async (player: TestPlayer) =>
  (await player.request('game.luckyDrawHandler.operation', { id: 1, num: 10 })).code === 200;

/** Raises a unit by a level, or by a breakthrough where that has to come first. */
async function raise(player: TestPlayer, heroId: string): Promise<boolean> {
  if ((await player.request('game.heroHandler.heroUpLevel', { heroId, addLevel: 1 })).code === 200) return true;
  return (await player.request('game.heroHandler.heroSteps', { heroId })).code === 200;
}

/**
 * Walks a newcomer on from the tutorial, fighting wherever there is somebody to fight; whoever grows spends all that the
 * story gives before each stop. Answers where the first fight was lost and which stop was the last to be passed.
 */
async function walk(grows: boolean): Promise<{ lost?: string; passed: string }> {
  // The seed makes draws and fights repeatable, which the expected stops rely on.
  const server = await startTestServer({ random: new Random(1) });
  const player = await TestPlayer.login(server.port, 'newcomer');
  for (const [id, num] of [
    [STARTER_CRATE, 1],
    [FIRST_UNIT_PIECE, 30],
  ]) {
    await player.request('game.bagHandler.use', { useList: [{ id, num }] });
  }
  await build(player);
  let team = await fillTeam(player);

  const way: { lost?: string; passed: string } = { passed: '' };
  for (const { id: threadId, chapter, lev, event1, event2, event3 } of principal_chapter) {
    // The prologue is walked with the first team even by those who grow.
    if (grows && chapter > 0) {
      while (await build(player));
      team = await fillTeam(player);
      // Rounds go on until one raises nobody. The call stands before `|| grown`, since the other
      // way round the first success would skip the rest of the team in that round.
      for (let grown = true; grown; ) {
        grown = false;
        for (const heroId of team) grown = (await raise(player, heroId)) || grown;
      }
    }
    // 0 means that no slot holds a fight, for `findIndex` then gives -1; the battle loop is
    // skipped and the plain finish tried instead.
    const id = [event1, event2, event3].findIndex(isFight) + 1;
    const mapId = `1_${threadId}_${id}_0`;
    let isPassed = false;
    for (let tries = 0; id && tries < 2 && !isPassed; tries++) {
      await player.request('game.threadHandler.joinThreadBattle', { id, mapId });
      isPassed = (await player.request('game.threadHandler.finishEvent', { id, mapId })).result?.winTeam === 1;
      // Keeps the first defeat even when the second try wins, so `lost` may name a stop that was
      // passed.
      if (!isPassed) way.lost ??= `${chapter}-${lev}`;
    }
    // What asks for a small game is refused.
    for (const slot of id ? [] : [1, 2, 3]) {
      // Must stop at the first success: that already leads to the next thread, where the following
      // slot would finish an event not yet looked at.
      isPassed ||= (await player.request('game.threadHandler.finishEvent', { id: slot })).code === 200;
    }
    if (!isPassed) break;
    way.passed = `${chapter}-${lev}`;
  }
  player.cut();
  await server.close();
  return way;
}

test('who never grows is beaten in the first chapter and stays there; who spends what the story gives goes on', async () => {
  const [idle, growing] = await Promise.all([walk(false), walk(true)]);
  // The two ends can differ by a stop: beaten twice at 2-6, the walk reports 2-6 as lost and 2-5
  // as passed; a win on the second try would make both 2-6.
  expect([idle.lost, idle.passed]).toEqual([expect.stringMatching(/^1-[345]$/), expect.stringMatching(/^1-/)]);
  expect([growing.lost, growing.passed]).toEqual([
    expect.stringMatching(/^(2-6|3)/),
    expect.stringMatching(/^2-[56]$/),
  ]);
});
