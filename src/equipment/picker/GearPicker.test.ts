import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { equipmentId, GOLD, OIL } from '../../../content/itemIds';
import { startTestClient } from '../../app/startTestClient';
import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { Confirm } from '../../foundation/dialogs/Confirm';
import type { Thor } from '../../foundation/ui/Thor';
import { cardHelper } from '../../units/cardHelper';
import { equip_item1 } from '../forge/equip_item1';
import { torvikEquipItem } from './torvikEquipItem';

const FALCON = 23401;
const ASSAULT = 3;
const [plain, fine] = [equipmentId(ASSAULT, 1, 2), equipmentId(ASSAULT, 1, 5)];
let client: Awaited<ReturnType<typeof startTestClient>>;

beforeAll(async () => {
  client = await startTestClient();
  await client.give({ id: plain, num: 1 }, { id: fine, num: 2 }, { id: FALCON, num: 1 }, { id: GOLD, num: 90_000 });
});
afterAll(() => client.stop());

const falcons = () => AppMain.Invoke.heroData.getDatasById(FALCON);
const pieces = (id: number) => AppMain.Invoke.equipData.getDatasById(id);

async function open(path: string, data: object): Promise<Node> {
  const node = await client.open(path, 'Canvas');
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
  const promised = best.data!.gain;
  const offered = rows().length;
  game.touch.tap(best.$ui._btn_best);
  await client.pass(() => pieces(fine).some(({ isWear }) => isWear));
  expect(falcons()[0].combat! - hero.combat!).toBe(promised);
  await client.pass(() => lit().length === 0);
  expect(rows().filter(({ $ui }) => $ui._btn_unwear.active)).toHaveLength(1);
  picker.destroy();

  const second = await open(path, { heroInfo: other, equipPos: 1 });
  await client.pass(() => second.getComponentsInChildren(torvikEquipItem).length);
  expect(second.getComponentsInChildren(torvikEquipItem).filter(({ node }) => node.activeInHierarchy)).toHaveLength(
    offered - 1,
  );
  second.destroy();
});

test('the forge asks before it uses up something rare, and shows what the store has after a refusal', async () => {
  await client.give({ id: OIL, num: 3 });
  const [hero] = falcons();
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
  const cellOf = (idAlias: string) => cells().find(({ data }) => data?.info.idAlias === idAlias)!;
  game.touch.tap(cellOf(rare.idAlias).$ui._btn_equip);
  const ask = vi.spyOn(Confirm, 'show').mockImplementation(() => {});
  game.touch.tap(page.find('_btn_up_equip')!);
  expect([ask.mock.calls.length, pieces(fine).length]).toEqual([1, 2]);

  // While the question stands, the piece is locked: it leaves the choice, and nothing is sent.
  await new Promise<void>((done) => cardHelper.lockEquip(rare.idAlias, done));
  ask.mock.calls[0][0].cbClickR!();
  await client.pass(() => !cellOf(rare.idAlias).data!.isShow);
  expect([pieces(fine).length, AppMain.Invoke.equipData.getMap(true)[target.idAlias].strong]).toEqual([2, 0]);
  ask.mockRestore();
});
