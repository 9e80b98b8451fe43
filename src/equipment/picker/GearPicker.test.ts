/*
 * Drives the equipment picker and the forge page through a running test client, with real touches
 * and the game's own data. The first test puts on the best piece and then opens the picker for a
 * second unit; the second test strengthens that worn piece with the one left over. They share one
 * client and its bag, so they have to run in this order.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { equipmentId, GOLD, OIL } from '../../../content/itemIds';
import { startTestClient } from '../../app/startTestClient';
import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import type { Thor } from '../../foundation/ui/Thor';
import { equip_item1 } from '../forge/equip_item1';
import { torvikEquipItem } from './torvikEquipItem';

const FALCON = 23401;
const ASSAULT = 3;
const [plain, fine] = [equipmentId(ASSAULT, 1, 2), equipmentId(ASSAULT, 1, 5)];
let client: Awaited<ReturnType<typeof startTestClient>>;

beforeAll(async () => {
  client = await startTestClient();
  // The gift adds one FALCON while the first test uses two, so the account has to own one already.
  await client.give({ id: plain, num: 1 }, { id: fine, num: 2 }, { id: FALCON, num: 1 }, { id: GOLD, num: 90_000 });
});
afterAll(() => client.stop());

const falcons = () => AppMain.Invoke.heroData.getDatasById(FALCON);
const pieces = (id: number) => AppMain.Invoke.equipData.getDatasById(id);

async function open(path: string, data: object): Promise<Node> {
  const node = await client.open(path, 'Canvas');
  // The component is looked up by the last part of the path, so a prefab's path has to end in its
  // class name.
  node.getComponent<Thor & { setData(data: object): void }>(path.split('/').pop()!)!.setData(data);
  await client.pass(() => true);
  return node;
}

test('the list lights the best piece, puts it on, and offers what one unit wears to no other', async () => {
  const [hero, other] = falcons();
  const path = 'mainScene/prefabs/torvikPrefab/torvikEquipPrefab';
  const picker = await open(path, { heroInfo: hero, equipPos: 1 });
  const rows = () => picker.getComponentsInChildren(torvikEquipItem).filter(({ node }) => node.activeInHierarchy);
  const lit = () => rows().filter(({ $ui }) => $ui._btn_best.active);
  await client.pass(() => rows().length);
  const [best] = lit();
  const { gear, gain } = best.data!;
  // The hero wears nothing in this place yet, so the gain is the whole worth of the piece.
  expect(gain).toBe(AppMain.Invoke.equipData.getDataByEquipData(gear, gear.attr, hero));
  const offered = rows().length;
  game.touch.tap(best.$ui._btn_best);
  await client.pass(() => pieces(fine).some(({ isWear }) => isWear));
  // The best piece is now worn and no other gains more than 0, so no row is lit.
  await client.pass(() => lit().length === 0);
  const worn = rows().filter(({ $ui }) => $ui._btn_unwear.active);
  // The worn piece is measured against itself, which gives a gain of 0, and its text stays
  // visible.
  expect(worn.map(({ data, $ui }) => [data!.gain, $ui._txt_power.activeInHierarchy])).toEqual([[0, true]]);
  picker.destroy();

  const second = await open(path, { heroInfo: other, equipPos: 1 });
  await client.pass(() => second.getComponentsInChildren(torvikEquipItem).length);
  // The piece on the first unit is missing from the second unit's list, hence one row fewer.
  expect(second.getComponentsInChildren(torvikEquipItem).filter(({ node }) => node.activeInHierarchy)).toHaveLength(
    offered - 1,
  );
  second.destroy();
});

test('a tap in the forge chooses a piece, a drag doesn’t; a rare one is used up without a question', async () => {
  await client.give({ id: OIL, num: 3 });
  const [hero] = falcons();
  // This needs the piece put on in the test before; the other fine piece becomes the material.
  const target = pieces(fine).find(({ isWear }) => isWear)!;
  const [rare] = pieces(fine).filter(({ isWear }) => !isWear);
  const page = await open('mainScene/prefabs/CardDetails/cardEquip/equipStrongResonateContentPrefab', {
    info: hero,
    equipdata: target,
    pos: 1,
    type: 0,
  });
  const cells = () => page.getComponentsInChildren(equip_item1);
  await client.pass(() => cells().length);
  const cell = cells().find(({ data }) => data?.info.idAlias === rare.idAlias)!;
  const isChosen = () => cells().some(({ data }) => data?.info.idAlias === rare.idAlias && data.isShow);
  const { x, y } = cell.$ui._btn_equip.toWorld();
  // The finger travels 30 units across the button, which counts as a drag and has to leave the
  // piece unchosen.
  game.touch.begin(1, { x: x - 15, y });
  game.touch.end(1, { x: x + 15, y });
  await client.pass(() => true);
  expect(isChosen()).toBe(false);
  game.touch.tap(cell.$ui._btn_equip);
  await client.pass(isChosen);
  // Waiting for the popup begins before the tap, so that it can't open unnoticed.
  const success = client.popup('equip_strong_success');
  game.touch.tap(page.find('_btn_up_equip')!);
  (await success).destroy();
  expect(AppMain.Invoke.equipData.getMap(true)[rare.idAlias]).toBeUndefined();
  page.destroy();
});
