/*
 * Runs the player card in a test client and judges it by what its nodes show after taps. open() is
 * the common way in: it opens the prefab, sets the data and waits until both replies have been
 * drawn. Toasts go to a spy, so the tests read message keys from its calls. The client is shared
 * by the whole file, so what one test changes, such as a block, can still hold in a test added
 * after it.
 */
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { captainId } from '../../../server/captains/Captain';
import { startTestClient } from '../../app/startTestClient';
import { BATTLE_SCENE } from '../../battle/BattleGNS';
import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { storedPartners } from '../chat/privateChats';
import type { pvpPointsRaceUserInfo } from './pvpPointsRaceUserInfo';

const path = 'mainScene/prefabs/pvpPointsRaceUserInfo/pvpPointsRaceUserInfo';
let client: Awaited<ReturnType<typeof startTestClient>>;
let toast: ReturnType<typeof vi.spyOn>;

beforeAll(async () => {
  client = await startTestClient();
  await client.request('game.userHandler.modifyUserData', { nickname: 'Ilsa' });
});
// The spy outlasts a test, so its calls are cleared here; otherwise lastCall, or a wait for the
// first call, could pick up a message from the test before.
beforeEach(() => {
  toast = vi.spyOn(TooltipText, 'i18nShow').mockImplementation(() => {});
  toast.mockClear();
});
afterEach(() => AppMain.Invoke.Loader.nodeTopRemoveAllChildren());
afterAll(() => client.stop());

const someone = captainId(1, 290);
const label = (card: Node, name: string) => card.find(name)!.$Label.string;
/**
 * Asks for activeInHierarchy, so a node under a hidden parent counts as hidden: with one team
 * _tabTeam1 is itself active, but its parent _tabs is not.
 */
const shown = (card: Node, ...names: string[]) => names.filter((name) => card.find(name)!.activeInHierarchy);
const units = (card: Node) => shown(card, ...[0, 1, 2, 3, 4, 5].map((place) => `_unit${place}`)).length;

async function open(userId: number, scene?: number): Promise<Node> {
  const card = await client.open(path, 'Canvas');
  card.getComponent<pvpPointsRaceUserInfo>('pvpPointsRaceUserInfo')!.setData({ userId, scene });
  // Name and units come from two separate replies, so the wait asks for both. A captain without a
  // single unit would never meet this condition.
  await client.pass(() => label(card, '_labName') && units(card));
  return card;
}

test('a card shows its captain with as many teams as are set up, each with its own units and ship', async () => {
  const card = await open(someone, BATTLE_SCENE.GUILD_WAR);
  expect(shown(card, '_tabTeam1', '_tabTeam3', '_labTeam', '_ship')).toEqual(['_tabTeam1', '_tabTeam3', '_ship']);
  game.touch.tap(card.find('_tabTeam2')!);
  // No wait is needed, because choosing a team redraws from the defence that the card already
  // holds.
  expect([units(card), shown(card, '_ship')]).toEqual([6, []]);
  card.destroy();
  expect(shown(await open(someone), '_tabTeam1', '_labTeam')).toEqual(['_labTeam']);
});

test('on the own card nobody is befriended or blocked, but liked', async () => {
  const card = await open(AppMain.Invoke.userData.getUserInfo().userId!);
  expect(shown(card, '_btnAdd', '_btnBlock', '_btnChat', '_btnPractice', '_btnLike')).toEqual(['_btnLike']);
  game.touch.tap(card.find('_btnLike')!);
  // The count changes only once the card has fetched the profile again, which it does after the
  // toast.
  await client.pass(() => label(card, '_labLikes') === '1');
  expect(toast).toHaveBeenCalledWith('5_likeGold', [1000]);
});

test('who is asked hears of it; who is blocked loses the card, and can be neither asked nor written to', async () => {
  let card = await open(someone);
  game.touch.tap(card.find('_btnAdd')!);
  await client.pass(() => toast.mock.calls.length);
  expect(toast.mock.lastCall).toEqual(['1_friend_100019']);
  game.touch.tap(card.find('_btnBlock')!);
  await client.pass(() => !card.isValid);
  expect(toast.mock.lastCall).toEqual(['1_friend_100020']);

  card = await open(someone);
  // The button locks when the friend data is applied, which may be later than the name and the
  // units.
  await client.pass(() => !card.find('_btnBlock')!.$Button.interactable);
  for (const button of ['_btnAdd', '_btnChat']) {
    toast.mockClear();
    game.touch.tap(card.find(button)!);
    expect(toast.mock.calls).toEqual([['1_friend_100030']]);
  }
  expect([card.isValid, storedPartners()]).toEqual([true, []]);
});
