/*
 * Plays the campaign's small games through a test client, by touches on their real screens.
 * `start` finds a fitting event, prepares the player, begins the flow and opens the game; each
 * test then waits with client.pass and compares what the campaign was told in `heard`. The client
 * and the stored help flags are shared by all tests, so their order matters: the first one reads
 * the decipher help, and the second opens the same game without passing any help.
 */
import { range } from 'es-toolkit';
import { afterAll, afterEach, beforeAll, beforeEach, expect, test } from 'vitest';
import { CHRONO_PATCH } from '../../../content/itemIds';
import { prcipal_event, principal_chapter } from '../../../content/tables/campaign';
import { startTestClient } from '../../app/startTestClient';
import { application } from '../../engine/device';
import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { Constants } from '../../foundation/Constants';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { StorageEx } from '../../foundation/tools/StorageEx';
import type { MainEventResult } from '../state/eventOutcome';
import { mainLineHelper } from '../state/mainLineHelper';
import { EventKind } from '../tables/storyEvents';
import { dpLinePrefab } from './decipher/dpLinePrefab';
import type { EventGame } from './EventGame';

let client: Awaited<ReturnType<typeof startTestClient>>;
/** What the map hears. */
let heard: string[] = [];

beforeAll(async () => {
  client = await startTestClient();
  // These helps count as read, so their games begin at once. The decipher help is left out because
  // the first test wants to meet it.
  StorageEx.set('crossexamination_help', 1);
  StorageEx.set(Constants.StorageName.PRINCIPALLINE_SI, 1);
  StorageEx.set('unknownspace_help', 1);
});
afterAll(() => {
  mainLineHelper.endFlow();
  return client.stop();
});

beforeEach(() => {
  heard = [];
  // The same function has to be given to `on` and `off`, or listeners would pile up from test to
  // test and each event be heard several times.
  Event.on(EventKeyEnum.switch_principalLine, onCampaign);
});
afterEach(() => Event.off(EventKeyEnum.switch_principalLine, onCampaign));

/**
 * A command with an outcome becomes for example "finishMainEvent true", one without stays bare,
 * like "closeEventUIAnimate". Wins and mere closings can thus be compared as plain strings.
 */
const onCampaign = (command: string, outcome?: unknown) =>
  heard.push(outcome ? `${command} ${(outcome as MainEventResult).bWin}` : command);

/** Opens the game of the first event of that kind, as the event panel does. */
async function start(kind: number, path: string): Promise<Node> {
  // Looks through the three events of each chapter and takes the first of the wanted kind that has
  // neither a join nor a trigger condition, so no other progress is needed. `pos` counts from 1:
  // event2 has index 1 and gives 2. With no match `found` is undefined and the next step throws.
  const [found] = principal_chapter.flatMap(({ id: threadId, event1, event2, event3 }) =>
    [event1, event2, event3].flatMap(([id], index) => {
      const event = prcipal_event.find((row) => row.event_id === id);
      const isOpen = event?.event_type === kind && !event.join_condition1 && !event.trigger_condition;
      return isOpen ? [{ threadId, id, pos: index + 1 }] : [];
    }),
  );
  const { threadId } = found;
  // The player must stand in the event's own chapter, and the list has to be loaded again after
  // that, before the flow begins.
  await client.request('game.testHandler.setPlayer', { level: 60, threadId });
  await new Promise((resolve) => mainLineHelper.getList(resolve));
  // Forgets what the preparation caused, so that the test sees the game's own commands.
  heard = [];
  mainLineHelper.beginFlow();
  const node = await client.open(`mainScene/prefabs/${path}`, 'Canvas');
  // The component is named like the last part of the path: "decipherPrefab" for
  // ".../littleGamePrefab/decipherPrefab".
  node.getComponent<EventGame>(path.slice(path.lastIndexOf('/') + 1))!.init(found);
  return node;
}
/**
 * Both have to hold before another event can start: the start is allowed, and no flow is in
 * progress.
 */
const isFree = () => AppMain.Invoke.mainLineData.getStartWayAllowState() && !mainLineHelper.isProgress();
const tap = (screen: Node, name: string) => game.touch.tap(screen.find(name)!);
const time = (screen: Node) => screen.find('_txt_time')!.$Label.string;
const clockRuns = (screen: Node) => screen.find('_clock')!.$gameClock.isRunning;

test('a code lock opens when each row shows its symbol, after a help that is read once', async () => {
  const screen = await start(EventKind.decipher, 'mainLinePrefab/littleGamePrefab/decipherPrefab');
  const help = () => game.root.getComponentsInChildren('gameHelp')[0]?.node;
  await client.pass(help);
  // The time must not run while somebody is still reading.
  expect(clockRuns(screen)).toBe(false);
  await client.pass(() => help().find('_btn_next')?.activeInHierarchy);
  tap(help(), '_btn_next');
  tap(help(), '_btn_done');
  await client.pass(() => clockRuns(screen));

  // The server believes no finger that is as fast as a test.
  await new Promise((resolve) => setTimeout(resolve, 300));
  // From the top down each row is set by the one below it; the first is turned until that comes out at the end.
  const rows = screen.getComponentsInChildren(dpLinePrefab).map(({ node }) => node);
  // A row counts as set as soon as its goal has lost the pale colour '#e8eef4'.
  const goal = (row: Node) => row.find('_goal')!;
  const isSet = (row: Node) => goal(row).$Sprite.color !== '#e8eef4';
  // `above` is the index of the row over `row`, since slice(1) shifts by one: row 1 is turned
  // until row 0 is set, row 2 until row 1 is, and so on. Nothing below can set the last row, so
  // the first is tapped and the whole descent repeated until the last comes out right by itself,
  // at most 20 times.
  for (let tries = 0; !rows.every(isSet) && tries < 20; tries++) {
    tap(rows[0], '_row');
    rows.slice(1).forEach((row, above) => {
      while (!isSet(rows[above])) tap(row, '_btn_turn');
    });
  }
  // Whoever has no time for the celebration leaves, and keeps the win.
  tap(screen, '_btnClose');
  // Leaving removes the screen at once, while the result still has to come from the server; hence
  // the wait for `heard`.
  expect(screen.isValid).toBe(false);
  await client.pass(() => heard.length);
  expect([heard, help()]).toEqual([['finishMainEvent true'], undefined]);
});

test('time runs in the background too; when it is over the event waits for another start', async () => {
  const screen = await start(EventKind.decipher, 'principalLinePrefab/littleGamePrefab/decipherPrefab');
  await client.pass(() => clockRuns(screen));
  expect(time(screen)).toMatch(/^59 \/ 60$/);
  const now = Date.now;
  application.emit('hide');
  // The clock is moved on between hide and show, so the game sees 12.7 seconds go by outside:
  // about 59.9 less 12.7 is 47.2, shown as 47. The real Date.now returns right after, before
  // anything else is timed.
  Date.now = () => now() + 12_700;
  application.emit('show');
  Date.now = now;
  expect(time(screen)).toMatch(/^47 \/ 60$/);
  game.run(47, 1);
  await client.pass(() => !screen.isValid);
  expect([heard, isFree()]).toEqual([['closeEventUIAnimate'], true]);
});

test('a game that was left before the server refused it leaves the next event alone', async () => {
  const path = 'mainScene/prefabs/mainLinePrefab/littleGamePrefab/decipherPrefab';
  const screen = await client.open(path, 'Canvas');
  mainLineHelper.beginFlow();
  // No event has this id, so the server has to refuse it. The screen is closed before that answer
  // arrives.
  screen.getComponent<EventGame>('decipherPrefab')!.init({ id: 0, pos: 9 });
  tap(screen, '_btnClose');
  expect([screen.isValid, isFree()]).toEqual([false, true]);
  // A second flow begins while the refusal is still on its way. As answers keep their order, the
  // refusal has arrived once the list has, and the new flow must still be in progress.
  mainLineHelper.beginFlow();
  // The answers come in their order.
  let isAnswered = false;
  mainLineHelper.getList(() => {
    isAnswered = true;
  });
  await client.pass(() => isAnswered);
  expect(isFree()).toBe(false);
});

test('three touches in the light end a way underground; another try begins at once', async () => {
  const screen = await start(EventKind.infiltration, 'mainLinePrefab/littleGamePrefab/sneakInPrefab');
  await client.pass(() => clockRuns(screen));
  const cells = () => screen.getComponentsInChildren('sneakInItemPrefab').map(({ node }) => node);
  // Lamps and cells are placed by the same column formula, so an equal x means that the lamp hangs
  // over the cell. The three taps follow without waiting, while it still rests there.
  const lit = cells().find(({ x }) => Math.abs(x - screen.find('lamp')!.x) < 1)!;
  for (const _ of range(3)) tap(lit, '_img_ground');
  await client.pass(() => screen.find('_btn_again')?.activeInHierarchy);
  tap(screen, '_btn_again');
  await client.pass(() => clockRuns(screen));
  // A lost try reports nothing to the campaign; the event is closed when the player leaves.
  expect(heard).toEqual([]);
  tap(screen, '_btnClose');
  expect([heard, isFree()]).toEqual([['closeEventUIAnimate'], true]);
});

test('a touch beside the calm costs three seconds; what the bag holds can calm a storm alone', async () => {
  const screen = await start(EventKind.unknown, 'mainLinePrefab/unKnownSpacePrefab/unKnownSpacePrefab');
  await client.pass(() => clockRuns(screen));
  const isCalm = () => screen.find('_img_here')!.$Sprite.color === color.green;
  const scope = screen.find('_scope')!;
  // Small steps of 0.02 seconds stop just outside the calm, where a touch is a miss.
  while (isCalm()) game.run(0.02);
  // parseInt reads the number before the slash, so "57 / 60" gives 57.
  const before = Number.parseInt(time(screen), 10);
  game.touch.tap(scope);
  expect(before - Number.parseInt(time(screen), 10)).toBe(3);

  const anchors = screen.find('_anchors')!.children.filter(({ active }) => active).length;
  await client.give({ id: CHRONO_PATCH, num: anchors });
  // Counts down what should be left: three anchors give 2, 1, 0. Each round taps twice but may
  // spend one patch.
  for (const left of range(anchors).reverse()) {
    // The second tap in haste doesn't pay again.
    for (const _ of range(2)) tap(screen, '_btn_repair');
    await client.pass(() => screen.find('_txt_patch')!.$Label.string === `${left}`);
    expect(AppMain.Invoke.Bag.getPropertyCount(CHRONO_PATCH)).toBe(left);
  }
  await client.pass(() => !screen.isValid);
  expect(heard).toEqual(['finishMainEvent true']);
});

test('who remembers the papers gets past the guard', async () => {
  const screen = await start(EventKind.interrogation, 'mainLinePrefab/crossExaminationPrefab/crossExaminationPrefab');
  const label = (node: Node, name: string) => node.find(name)!.$i18nLabel.string;
  await client.pass(() => label(screen, '_txt_guard') === 'game_guard_stop');
  // The most to remember, and with it the best chance.
  tap(screen.find('choice2')!, '_frame');
  await client.pass(() => screen.find('_papers')!.active);
  const papers = range(4).map((line) => label(screen, `_txt_value${line}`));
  tap(screen, '_btn_main');
  await client.pass(() => !screen.find('_papers')!.active);
  // The condition also plays: whenever choices are shown, it taps the one whose name was on the
  // papers, until the main button appears.
  await client.pass(() => {
    if (screen.find('_choices')!.active) {
      const right = screen
        .getComponentsInChildren('feignItem')
        .find(({ node }) => papers.includes(label(node, '_txt_name')));
      if (right) tap(right.node, '_frame');
    }
    return screen.find('_btn_main')!.active;
  });
  expect(screen.find('_txt_rate')!.$Label.string).toBe('100%');
  tap(screen, '_btn_main');
  await client.pass(() => !screen.isValid);
  expect(heard).toEqual(['finishMainEvent true']);
});
