/*
 * Checks which step a GuideRun holds as the current one while steps are done, dropped or followed
 * to another screen, and where a new run begins after a given saved step. Steps are built from
 * bare rows with just the fields that a test needs.
 */
import { expect, test } from 'vitest';
import { AppMain } from '../AppMain';
import { GuideRun } from './GuideRun';
import { GuideStep } from './GuideStep';

const stepsOf = (rows: object[]) => rows.map((row) => new GuideStep(row as never));

const start = () => {
  const rows = [
    { id: 1, screen: 'home' },
    { id: 2, screen: 'bag' },
    { id: 3, screen: 'bag', keep: 1 },
    { id: 4, screen: 'home' },
    { id: 5, screen: 'home', keep: 1 },
  ];
  return new GuideRun(stepsOf(rows));
};

test('the player is led back to what is still to do, never behind what is kept', () => {
  const run = start();
  run.next();
  run.next();
  // Steps 1 and 2 are done but neither is kept, so opening home leads back to 1, and opening bag
  // from there leads on to 2.
  expect([run.follow('home'), run.current?.id]).toEqual([true, 1]);
  expect([run.follow('bag'), run.current?.id]).toEqual([true, 2]);
  run.next();
  run.next();
  // Step 3 is kept, so nothing on bag is left to do and the run stays at 4.
  expect([run.follow('bag'), run.current?.id]).toEqual([false, 4]);
});

test('a step that never comes takes along what follows on its screen, and what led there', () => {
  const run = start();
  run.next();
  run.drop();
  // Dropping step 2 takes 3 along, which is on the same screen, and also 1, which only led to it;
  // 4 is next.
  expect([run.current?.id, run.follow('home'), run.current?.id]).toEqual([4, true, 4]);
  run.drop();
  expect(run.current).toBeUndefined();
});

test('a step of the story plays only while the story is there', () => {
  // The run sees this very object through the replaced user data, so changing `threadId` below
  // moves the story under a run that already exists.
  const threadData = { threadId: 1 };
  const { userData } = AppMain.Invoke;
  AppMain.Invoke.userData = { getUserInfo: () => ({ threadData }) } as never;
  const rows = [
    { id: 1, screen: 'home', thread: 1 },
    { id: 2, screen: 'formation', thread: 2 },
    { id: 3, screen: 'home' },
  ];
  const run = new GuideRun(stepsOf(rows));
  expect([run.follow('formation'), run.current?.id]).toEqual([false, 1]);
  // What follows waits, too: once it is done, the next login goes on behind it.
  expect(new GuideRun(stepsOf(rows), 1).current).toBeUndefined();
  threadData.threadId = 2;
  expect([run.follow('formation'), run.current?.id]).toEqual([true, 2]);
  threadData.threadId = 3;
  // The story has moved past thread 2, so step 2 no longer plays and 3 takes its place.
  expect([run.current?.id, run.follow('home'), run.current?.id]).toEqual([3, true, 3]);
  AppMain.Invoke.userData = userData;
});

test('after a login the screen of the next step has to be opened again; what would only close one is passed over', () => {
  const steps = stepsOf([
    { id: 1, screen: 'home', end: 'openUIComplete://bag' },
    { id: 2, screen: 'bag', keep: 1 },
    { id: 3, screen: 'bag', keep: 1 },
    { id: 4, screen: 'bag', end: 'closeUI://bag' },
    { id: 5, screen: 'home' },
  ]);
  const next = (done: number) => new GuideRun(steps, done).current?.id;
  // After step 2 the next is 3, but bag is closed by then, so the run begins at 1, which opens it.
  // After 3 only the closing step 4 is left on bag, so it goes straight to 5; after 5 nothing
  // remains.
  expect([0, 2, 3, 5].map(next)).toEqual([1, 1, 5, undefined]);
});
