/*
 * Opens the stage in a test client and checks which unit ends up on show and when a finger may
 * turn it. The tests share one stage, so their order counts: the last needs a camera that has not
 * flown yet, which is why the others pass an empty clip.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { startTestClient } from '../../app/startTestClient';
import { assets } from '../../engine/assets/assets';
import { game } from '../../engine/Game';
import { AppMain } from '../../foundation/AppMain';
import type { hero3d_002 } from './hero3d_002';

let client: Awaited<ReturnType<typeof startTestClient>>;
let stage: hero3d_002;

beforeAll(async () => {
  client = await startTestClient();
  await assets.loadBundle('bundleHero3d');
  const node = await client.open('3dprefabs/hero3d_002');
  stage = node.$hero3d_002;
});
afterAll(() => client.stop());

const shown = () => stage.node.find('_rootHero3d')!.children.length;
/**
 * Reads the angle before the finger lifts, as the end of a touch may start the turning again.
 */
const drag = (distance: number) => {
  game.touch.begin(1, { x: 0, y: 0 });
  game.touch.move(1, { x: distance, y: 0 });
  const { angleY } = stage.node.find('_rootHero3dModel')!;
  game.touch.end(1, { x: distance, y: 0 });
  return angleY;
};

test('of units asked for in haste the last one stays; one that never arrives blocks for 5 s at most', async () => {
  for (const id of [21201, 23401, 25501]) stage.switch3DHero(id, '');
  await client.pass(() => stage.hero3DModelId === 25501 && shown() === 1);

  // This load never settles, so only the timer can free the stage: 21201 still holds it at 4.8 s
  // and has lost it at 5.2 s.
  const load = vi.spyOn(AppMain.Invoke.Loader, 'load').mockImplementationOnce(() => new Promise(() => {}));
  stage.switch3DHero(21201, '');
  stage.switch3DHero(23401, '');
  game.run(4.8);
  expect(stage.hero3DModelId).toBe(21201);
  game.run(0.4);
  await client.pass(() => stage.hero3DModelId === 23401 && shown() === 1);
  load.mockRestore();
});

test('whoever steps on before a model has come sees the next one as soon as that is there', async () => {
  stage.switch3DHero(0, '');
  expect([stage.hero3DModelId, shown()]).toEqual([0, 0]);
  // Without timers, the stage must be freed by the loader's answer for the first model.
  const wait = vi.spyOn(stage, 'scheduleOnce').mockImplementation(() => {});
  for (const id of [21201, 23401]) {
    stage.destroy3DHero();
    stage.switch3DHero(id, '');
  }
  await client.pass(() => stage.hero3DModelId === 23401 && shown() === 1);
  wait.mockRestore();
});

test('a finger turns the unit once the camera has arrived', () => {
  expect(drag(100)).toBe(0);
  stage.playAnim('genakuAnimR');
  game.run(2);
  expect(drag(100)).toBeCloseTo(60);
});
