/*
 * Drives the leaderboard screens through a started client: it opens prefabs, taps nodes, and
 * checks labels, active nodes and the requests that went out. One client and one player serve the
 * whole run and nothing resets them in between, so a like given or a mark claimed stays for the
 * tests that follow. The last two tests need no screen and check the plain functions that word
 * values and pick bands.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { rankReward } from '../../content/tables/arena';
import { startTestClient } from '../app/startTestClient';
import { game } from '../engine/Game';
import type { Node } from '../engine/node/Node';
import { AppMain } from '../foundation/AppMain';
import { connectorHelper } from '../net/connection/connectorHelper';
import { RankListType } from './RankListType';
import { rankHelper } from './rankHelper';
import { bandsOf } from './rewards/bandsOf';
import { type RankKind, worthOf } from './worth';

const folder = 'mainScene/prefabs/rankPrefab/';
const unitOfCampThree = 23401;
/**
 * The filter keeps the table's own row objects, so the params set below change the shared table
 * and not a copy.
 */
const [firstMark, ...laterMarks] = rankReward.filter(({ rank_id }) => rank_id === RankListType.growth3);
// A new hangar has no room for what the table asks, and the captains of an old server have reached it all.
firstMark.param = 20;
// Out of reach, so that just one of the three marks counts as reached when the claim test looks.
for (const mark of laterMarks) mark.param = 1e6;

let client: Awaited<ReturnType<typeof startTestClient>>;
beforeAll(async () => {
  client = await startTestClient();
  await client.request('game.userHandler.modifyUserData', { nickname: 'Noor' });
  await client.request('game.testHandler.setPlayer', { level: 20 });
  await client.give({ id: unitOfCampThree, num: 5 });
});
afterAll(() => client.stop());

const shown = (screen: Node, name: string) => screen.find(name)!;
/**
 * Works only between spyOnRequests and mockRestore, since it reads the calls that the spy has
 * recorded.
 */
const sent = (route: string) =>
  vi.mocked(connectorHelper.socket!.request).mock.calls.filter(([name]) => name === route).length;
const spyOnRequests = () => vi.spyOn(connectorHelper.socket!, 'request');
/**
 * The index counts only the main toggles, so other children of the bar don't shift it.
 */
const tapTab = (screen: Node, index: number) =>
  game.touch.tap(shown(screen, '_tabs').children.filter(({ name }) => name === 'rankToggleMain')[index]);
const boards = (screen: Node) =>
  shown(screen, '_nodeRank')
    .children.filter(({ active }) => active)
    .map(({ name }) => name);

test('the hub opens on the points race; a group brings its first board, and each board is asked for once', async () => {
  spyOnRequests();
  const screen = await client.open(`${folder}rankPrefab`);
  await client.pass(() => sent('game.rankHandler.getRankList') === 1);
  expect(boards(screen)).toEqual(['pvpPointsRaceRank']);
  tapTab(screen, 1);
  await client.pass(() => sent('game.rankHandler.getRankList') === 2);
  expect(boards(screen)).toEqual(['pve2_1']);
  tapTab(screen, 0);
  await client.pass(() => true);
  // Still 2 requests: the points race is shown again without being asked for.
  expect([boards(screen), sent('game.rankHandler.getRankList')]).toEqual([['pvpPointsRaceRank'], 2]);
  screen.getComponent<import('./hub/rankPrefab').rankPrefab>('rankPrefab')!.setDefaultRank('race_3');
  expect(boards(screen)).toEqual(['race_3']);
  // A spy left in place would go on recording, and the next test expects its count of rankClick to
  // start at 0.
  vi.mocked(connectorHelper.socket!.request).mockRestore();
  screen.destroy();
});

test('likes count on the plate and on the board, until none are left', async () => {
  const screen = await client.open(`${folder}pveFortRank/pveFortRank`);
  screen.getComponent<import('./board/pveFortRank').pveFortRank>('pveFortRank')!.setData(RankListType.growth3);
  const first = shown(screen, '_first');
  // The last place can be reached.
  const [list, own] = ['_list', '_own'].map((name) => shown(screen, name));
  // The lower edge of the list has to lie above the upper edge of the player's own row, or that
  // row would cover the last entry.
  expect(list.y - list.height / 2).toBeGreaterThan(own.y + own.height / 2);
  const given = () => shown(screen, '_nuumLimit').$Label.string;
  await client.pass(() => given() === '0/5');
  const likes = () => Number(shown(first, '_labLikes').$Label.string);
  const before = likes();
  const heart = shown(first, '_btnZan');
  game.touch.tap(heart);
  // The second tap comes before any answer and must not count: 0/5 becomes 1/5, not 2/5.
  game.touch.tap(heart);
  await client.pass(() => given() === '1/5');
  expect(likes()).toBe(before + 1);
  // A like whose answer is lost still counts, so the plate goes on to 2/5.
  await client.loseAnswer(() => game.touch.tap(heart));
  await client.pass(() => given() === '2/5');
  for (let count = 3; count <= 5; count++) {
    game.touch.tap(heart);
    await client.pass(() => given() === `${count}/5`);
  }
  // Spied on only now, so that the five likes above aren't counted: the sixth tap must send
  // nothing.
  spyOnRequests();
  game.touch.tap(heart);
  expect([sent('game.rankHandler.rankClick'), shown(first, '_heart').$Sprite.color]).toEqual([0, '#7d7d7d']);
  screen.destroy();
});

test('a tap claims the mark of its row, once, also when the answer is lost', async () => {
  rankHelper.lookForReached();
  await client.pass(() => rankHelper.isEnableReceiveByRankId(RankListType.growth3));
  const screen = await client.open(`${folder}rankPrefab`);
  screen.getComponent<import('./hub/rankPrefab').rankPrefab>('rankPrefab')!.setDefaultRank('race_3');
  game.touch.tap(shown(screen, '_btn_reward'));
  const popup = () => game.root.find('rankReward')!;
  const rows = () =>
    popup()
      .getComponentsInChildren('rankRewardItem')
      .map(({ node }) => node);
  const has = (name: string) => rows().map((row) => shown(row, name).active);
  await client.pass(() => popup() && rows().length === 3);
  expect([has('_btnReceive'), has('_waiting')]).toEqual([
    [true, false, false],
    [false, true, true],
  ]);
  const diamonds = () => AppMain.Invoke.Bag.getItemCount(3);
  const before = diamonds();
  // Taken before the claim, because the row moves to another index afterwards.
  const button = shown(rows()[0], '_btnReceive');
  await client.loseAnswer(() => {
    game.touch.tap(button);
    game.touch.tap(button);
  });
  // The difference must be exactly one reward, so a second payment for the second tap would fail
  // here.
  await client.pass(() => diamonds() - before === firstMark.stats_bonus[0].num);
  // The claimed mark has moved from the first row to the last, as marksOf sorts claimed ones
  // behind the others.
  expect(has('_received')).toEqual([false, false, true]);
  expect(rankHelper.claimed()).toEqual([firstMark.id]);
});

// Each row gives the kind, integral, integral2 and the expected value. Fractions are cut, not
// rounded: 7.9 becomes 7. Elite words integral2 alone (27, not 9), while corridor4 words both (10
// and 3).
test.each<[RankKind, number, number, ReturnType<typeof worthOf>['value']]>([
  [RankListType.mobileFortress, 1234.56, 0, ['4_FORTRESS16', [1234]]],
  [RankListType.growth1, 1234.56, 0, 1234],
  [RankListType.elite, 9, 27, ['7_activity52', [27]]],
  [RankListType.qualifying2, 9, 7.9, ['7_adventure7', [7]]],
  [RankListType.corridor4, 10, 3, ['4_wish111', [10, 3]]],
  ['guildWar1', 40, 0, ['7_guild172', [40]]],
])('board %s words %d and %d', (kind, integral, integral2, value) => {
  expect(worthOf(kind, { rank: 1, integral, integral2 }).value).toEqual(value);
});

test('each corridor has bands of its own', () => {
  const all = ['pve2_1', 'pve2_2', 'pve2_3', 'pve2_4'].map(bandsOf);
  for (const bands of all) expect(bands[0]).toMatchObject({ minRank: 1, maxRank: 1 });
  // A set of size 1 means that all four corridors have equally many bands.
  expect(new Set(all.map((bands) => bands.length)).size).toBe(1);
});
