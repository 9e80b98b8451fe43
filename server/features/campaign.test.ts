import { expect, test } from 'vitest';
import {
  prcipal_event,
  principal_chapter,
  principal_config,
  principal_renown_chapter,
} from '../../content/tables/campaign';
import { Random } from '../battle/Random';
import { startTestServer } from '../startTestServer';
import { TestPlayer } from '../TestPlayer';

const repeats = principal_config.find(({ name }) => name === 'repeat_num')!.value[0];
const fights = [2, 3];
const hasFight = (eventId?: number) =>
  fights.includes(prcipal_event.find((row) => row.event_id === eventId)?.event_type ?? 0);

test('a newcomer who spends what the story gives gets through the first chapter, boss included', async () => {
  const server = await startTestServer({ random: new Random(1) });
  const player = await TestPlayer.login(server.port, 'newcomer');
  const { heroList } = player.pushes('on_login_other_data')[0].bagData!;
  const team = heroList!.slice(0, 6).map(({ idAlias }) => idAlias);
  const list = [{ heroIdAliasList: team, formationId: 1 }];
  await player.request('game.currencyHandler.setBattleData', { scene: 1, mode: 1, list });
  const grow = async () => {
    for (let grown = true; grown; ) {
      grown = false;
      for (const heroId of team) {
        const { code } = await player.request('game.heroHandler.heroUpLevel', { heroId, addLevel: 1 });
        if (code === 200) grown = true;
      }
    }
  };

  for (const { id: threadId, chapter, event1, event2, event3, lev_limit } of principal_chapter) {
    if (chapter > 1) break;
    const level = player.pushes('on_user_change').findLast((change) => change.level)?.level ?? 1;
    expect(level, `before ${threadId}`).toBeGreaterThanOrEqual(lev_limit);
    await grow();
    const id = [event1, event2, event3].findIndex(([event]) => hasFight(event)) + 1;
    const mapId = `1_${threadId}_${id}_0`;
    let tries = 0;
    for (let winTeam = id ? 2 : 1; winTeam !== 1; tries++) {
      expect(tries, `tries at ${threadId}`).toBeLessThan(4);
      await player.request('game.threadHandler.joinThreadBattle', { id, mapId });
      winTeam = (await player.request('game.threadHandler.finishEvent', { id, mapId })).result!.winTeam!;
    }
    // What asks for a small game is refused.
    for (const slot of id ? [] : [1, 2, 3]) {
      if ((await player.request('game.threadHandler.finishEvent', { id: slot })).code === 200) break;
    }
  }
  player.cut();
  await server.close();
});

test('a chapter can be replayed when it is over, one at a time and as often as allowed', async () => {
  const server = await startTestServer();
  const player = await TestPlayer.login(server.port, 'replayer');
  const backChapter = (chapterId: number, giveUp?: boolean) =>
    player.request('game.threadHandler.backChapter', { chapterId, giveUp });
  await player.request('game.testHandler.setPlayer', { level: 60 });
  await player.request('game.testHandler.giveItems', {
    items: principal_renown_chapter.flatMap(({ cost }) => cost).map(({ id }) => ({ id, num: 999 })),
  });
  expect((await backChapter(1)).code, 'still in the prologue').not.toBe(200);

  const { id: threadId } = principal_chapter.findLast((row) => row.chapter === 2)!;
  await player.request('game.testHandler.setPlayer', { threadId });
  const begun = await backChapter(1);
  const first = principal_chapter.find((row) => row.chapter === 1)!;
  expect(begun.result?.model).toMatchObject({ threadId, backChapterId: 1, backThreadId: first.id, backCount: 1 });
  expect((await backChapter(1)).code, 'one at a time').not.toBe(200);
  const givenUp = await backChapter(1, true);
  expect(givenUp.result?.model).toMatchObject({ threadId, backChapterId: -1, backThreadId: 0, backCount: 1 });

  const codes: number[] = [];
  for (let count = 1; count <= Number(repeats); count++) {
    codes.push((await backChapter(1)).code);
    await backChapter(1, true);
  }
  expect(codes.map((code) => code === 200)).toEqual([...Array(Number(repeats) - 1).fill(true), false]);
  player.cut();
  await server.close();
});
