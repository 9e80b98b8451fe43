/*
 * Plays the trade part through a test client and checks what the player sees against the state in
 * tradeHelper. Some tests drive a single city marker put straight on the game root; others open
 * the start screen and tap their way through buying, rolling and sailing. One client and one trade
 * state serve the whole file, so the order of the tests matters: the one with the lost line needs
 * the voyage begun before it.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { startTestClient } from '../../app/startTestClient';
import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { tradeHelper } from './tradeHelper';
import markerPiece, { type tradeItemCityPrefab } from './tradeItemCityPrefab';

let client: Awaited<ReturnType<typeof startTestClient>>;
beforeAll(async () => {
  client = await startTestClient();
  await client.request('game.testHandler.setPlayer', { level: 20 });
});
afterAll(() => client.stop());

const shown = (screen: Node, name: string) => screen.find(name)!;

function markerOf(city: string, eventId?: number): tradeItemCityPrefab {
  const eventMap = eventId ? { [city]: { eventId } } : {};
  tradeHelper.onTradeChange({ eventMap });
  const node = markerPiece();
  game.root.addChild(node);
  const marker = node.$tradeItemCityPrefab;
  marker.setData(tradeHelper.getTradeCityData(city), city);
  return marker;
}

// Each row gives the city, its event, the bubbles that should be open and the sideways scale of
// the name plate, where -1 is mirrored.
test.each([
  ['11', 1, ['_cellTipBgLeft'], 1],
  ['19', 5, ['_cellTipBgRight'], -1],
  ['3', undefined, [], 1],
])('city %s with news %s hangs its bubble on its own side', (city, eventId, bubbles, mirrored) => {
  const marker = markerOf(city, eventId);
  const open = () => ['_cellTipBgLeft', '_cellTipBgRight'].filter((name) => marker.$ui[name].active);
  expect(open()).toEqual(bubbles);
  expect(marker.$ui._cityNameBg.scaleX).toBe(mirrored);
  marker.showTrade(tradeHelper.getSerData());
  expect([open(), marker.$ui._sp.active, marker.$ui._trade.active]).toEqual([bubbles, false, true]);
  marker.showAction1();
  // The clock is moved on so that the swap back from _trade to _sp is done before the check.
  game.run(1);
  expect([open(), marker.$ui._sp.active, marker.$ui._trade.active]).toEqual([bubbles, true, false]);
  marker.node.destroy();
});

test('a held press shows the tips once and its release hides them; a short one does neither', () => {
  const marker = markerOf('11');
  const heard: unknown[] = [];
  // The array serves as the listener's target too, so targetOff(heard) below can remove it.
  Event.on(EventKeyEnum.TRADE_TIPS, (about) => heard.push(about), heard);
  const at = marker.$ui._sp.toWorld({ x: 0, y: 0 });
  const press = (seconds: number) => {
    game.touch.begin(1, at);
    game.run(seconds);
    game.touch.end(1, at);
  };
  press(0.3);
  expect(heard).toEqual([]);
  // A press of 1.5 seconds is long enough, 0.3 was not; the undefined at the end comes from the
  // release.
  press(1.5);
  expect(heard).toEqual([{ node: marker.node, index: 4 }, undefined]);
  Event.targetOff(heard);
  marker.node.destroy();
});

test('a first visit: set sail, buy, roll, sail on; the market opens and sells at what the state says', async () => {
  // Clears the events set by the earlier tests, so the first visit starts without news.
  tradeHelper.onTradeChange({ eventMap: {} });
  const screen = await client.open('mainScene/prefabs/spacePortPrefab/tradePrefab/tradeStartPrefab');
  game.touch.tap(shown(screen, '_btnStart'));
  await client.pass(() => tradeHelper.getSerData().money);
  await client.pass(() => true);
  const { city, market, money } = tradeHelper.getSerData();
  game.touch.tap(shown(shown(screen, `_city${city}`), '_trade'));
  const popup = () => game.root.find('tradeCityPrefab');
  await client.pass(() => popup()?.find('_row'));
  game.touch.tap(shown(popup()!, '_row'));
  const order = () => game.root.find('warOrderBuyPrefab');
  await client.pass(order);
  game.touch.tap(shown(order()!, '_buy'));
  // Both are awaited, since the order popup closes in the callback of the purchase.
  await client.pass(() => tradeHelper.getSerData().money < money && !order());
  const [[good, { num, cost }]] = Object.entries(tradeHelper.getSerData().hold);
  expect(cost).toBe(num * market[city][good]);
  game.touch.tap(shown(popup()!, '_btnLeave'));
  await client.pass(() => !popup());

  game.touch.tap(shown(screen, '_btnRoll'));
  await client.pass(() => tradeHelper.getSerData().roll);
  game.run(2);
  // A direct neighbour is one leg away, so any roll of 1 or more reaches it.
  const [next] = tradeHelper.rules.city(city)!.ways;
  game.touch.tap(shown(shown(screen, `_city${next}`), '_sp'));
  await client.pass(popup);
  expect(tradeHelper.getSerData()).toMatchObject({ city: next, action: 1, roll: 0 });
  await client.pass(() => popup()!.find('_sales')!.find('_row'));
  const { money: before, market: prices } = tradeHelper.getSerData();
  game.touch.tap(shown(popup()!.find('_sales')!, '_row'));
  await client.pass(order);
  game.touch.tap(shown(order()!, '_buy'));
  await client.pass(() => tradeHelper.getSerData().money > before);
  expect(tradeHelper.getSerData()).toMatchObject({ money: before + prices[next][good] * num, hold: {} });
  // toMatchObject accepts extra keys, so hold: {} above would pass with goods left; toEqual proves
  // that it is empty.
  expect(tradeHelper.getSerData().hold).toEqual({});
});

test('a ship that sailed while the line was lost lies where it has arrived', async () => {
  AppMain.Invoke.Loader.nodeTopRemoveAllChildren();
  const screen = await client.open('mainScene/prefabs/spacePortPrefab/tradePrefab/tradeStartPrefab');
  // Both callbacks resolve, so the test goes on whichever of them roll calls.
  await new Promise<void>((resolve) => tradeHelper.roll(() => resolve(), resolve));
  const { city } = tradeHelper.getSerData();
  const [next] = tradeHelper.rules.city(city)!.ways;
  // The tap sends the ship off but the answer gets lost; the state must still show the new city
  // afterwards.
  await client.loseAnswer(() => game.touch.tap(shown(shown(screen, `_city${next}`), '_sp')));
  expect(tradeHelper.getSerData().city).toBe(next);
  const opensMarket = (id: string) => shown(shown(screen, `_city${id}`), '_trade').active;
  await client.pass(() => opensMarket(next));
  expect(opensMarket(city)).toBe(false);
});

test('where the ship lands with a new day of trade, the market keeps its button', () => {
  AppMain.Invoke.Loader.nodeTopRemoveAllChildren();
  const marker = markerOf('3');
  marker.showTrade(tradeHelper.getSerData());
  // Both calls come without a pause, as when landing and the new day fall together; two seconds
  // then let any fade run out before the opacity is checked.
  marker.showAction(tradeHelper.getSerData());
  game.run(2);
  expect(marker.$ui._trade.opacity).toBe(255);
  marker.node.destroy();
});
