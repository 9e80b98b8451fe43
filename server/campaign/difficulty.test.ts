import { expect, test } from 'vitest';
import { prcipal_event, principal_chapter } from '../../content/tables/campaign';
import { EventKind } from '../../src/campaign/tables/storyEvents';
import { Random } from '../battle/Random';
import { startTestServer } from '../startTestServer';
import { TestPlayer } from '../TestPlayer';

const fights = [EventKind.standoff, EventKind.battle];
const mostTries = 5;
const isFight = ([eventId]: number[]) =>
  fights.includes(prcipal_event.find((row) => row.event_id === eventId)?.event_type ?? 0);

/** Raises a unit by a level, or by a breakthrough where that has to come first. */
async function raise(player: TestPlayer, heroId: string): Promise<boolean> {
  if ((await player.request('game.heroHandler.heroUpLevel', { heroId, addLevel: 1 })).code === 200) return true;
  return (await player.request('game.heroHandler.heroSteps', { heroId })).code === 200;
}

/**
 * Walks a newcomer through the first act with the units of the first day, fighting wherever there is somebody to fight.
 * Ends where a fight is lost again and again, or the captain's level doesn't suffice.
 */
async function walk(grows: boolean): Promise<string> {
  const server = await startTestServer({ random: new Random(1) });
  const player = await TestPlayer.login(server.port, 'newcomer');
  const { heroList } = player.pushes('on_login_other_data')[0].bagData!;
  const team = heroList!.slice(0, 6).map(({ idAlias }) => idAlias);
  const list = [{ heroIdAliasList: team, formationId: 1 }];
  await player.request('game.currencyHandler.setBattleData', { scene: 1, mode: 1, list });

  const pass = async ({ id: threadId, event1, event2, event3 }: (typeof principal_chapter)[number]) => {
    const events = [event1, event2, event3];
    const id = events.findIndex(isFight) + 1;
    const mapId = `1_${threadId}_${id}_0`;
    for (let tries = 0; id && tries < mostTries; tries++) {
      await player.request('game.threadHandler.joinThreadBattle', { id, mapId });
      const { result } = await player.request('game.threadHandler.finishEvent', { id, mapId });
      if (result?.winTeam === 1) return true;
    }
    // What asks for a small game is refused.
    for (const slot of id ? [] : [1, 2, 3]) {
      if ((await player.request('game.threadHandler.finishEvent', { id: slot })).code === 200) return true;
    }
    return false;
  };

  let reached = '';
  for (const thread of principal_chapter.filter(({ chapter }) => chapter <= 2)) {
    for (let grown = grows; grown; ) {
      grown = false;
      for (const heroId of team) grown = (await raise(player, heroId)) || grown;
    }
    if (!(await pass(thread))) break;
    reached = `${thread.chapter}-${thread.lev}`;
  }
  player.cut();
  await server.close();
  return reached;
}

test('who spends what the story gives gets through its first act; who never grows stays in its first chapter', async () => {
  expect(await Promise.all([walk(true), walk(false)])).toEqual(['2-6', expect.stringMatching(/^1-/)]);
});
