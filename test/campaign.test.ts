import { afterAll, beforeAll, expect, test } from 'vitest';
import { ALLOY, COMBAT_DATA, GOLD } from '../content/itemIds';
import { PlayedGame } from '../tools/PlayedGame';

let game: PlayedGame;

/** A phone has a third of the pixels to draw. */
beforeAll(async () => {
  game = await PlayedGame.open({ uid: 'walker', width: 844, height: 390, frameRate: 12 });
}, 120_000);

afterAll(() => game?.close());

/** What leads on: through new units, results, talks, formations and battles. What may lie on top comes first. */
const ways = ['Tap to go on', '_btnOk', '_btnSkip', '_btnSkip1', '_btn_go_battle'];

/** Taps whatever leads on until the player is shown what he waits for. */
async function tapOnTo(goal: string): Promise<void> {
  for (let taps = 0; !(await game.isShown(goal)); taps++) {
    expect(taps, `taps that don't lead to "${goal}"`).toBeLessThan(200);
    // The way back of a screen bears the same name.
    if (await game.isShown('principalLineSuccPrefab')) await game.tapIfShown('_btnClose');
    else for (const way of ways) if (await game.tapIfShown(way)) break;
    await game.page.waitForTimeout(200);
  }
}

/** Skipping battles opens at some level, and units of level 1 lose them. That the story's rewards suffice is tested elsewhere. */
async function growUp(): Promise<void> {
  await game.request('game.testHandler.setPlayer', { level: 40, threadId: 10_004 });
  await game.request('game.testHandler.giveItems', {
    items: [GOLD, COMBAT_DATA, ALLOY].map((id) => ({ id, num: 1e6 })),
  });
  const team = await game.page.evaluate(() => globalThis.AppMain.heroData.getDatas().map(({ idAlias }) => idAlias));
  for (const heroId of team) {
    await game.request('game.heroHandler.heroUpLevel', { heroId, addLevel: 9 });
    for (let steps = 0; steps < 2; steps++) {
      await game.request('game.heroHandler.heroSteps', { heroId });
      await game.request('game.heroHandler.heroUpLevel', { heroId, addLevel: 9 });
    }
  }
}

test('a player walks through the first chapter by tapping, and on into the second', async () => {
  await game.enter();
  await growUp();
  await game.comeBackAfter(0);
  await game.tap('_btnReversi');
  for (const event of ['The Bill', 'The Freight Office', 'The Archive Barge', 'Lunch', 'Left', 'Show It the Door']) {
    await tapOnTo(event);
    await game.tap(event);
    await game.tap('_img_startWay');
  }
  await tapOnTo('_img_nextChapter');
  await game.tap('_img_nextChapter');
  await game.find('A Singed Letter');
  expect(game.errors).toEqual([]);
}, 240_000);
