/*
 * Plays the robot screen through a test client, with taps on real nodes and the answers that come
 * back. The tests share one client, one open screen and one bag, and they build on each other:
 * BOLT is built in the second, raised to its cap in the fourth and given a star in the fifth. So
 * their order matters, and one that is run alone starts from another state. Since answers take
 * time, client.pass waits for a condition before the results are compared.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { GOLD, ROBOT_CORE, ROBOT_PART, SCRAP } from '../../../../content/itemIds';
import { startTestClient } from '../../../app/startTestClient';
import { game } from '../../../engine/Game';
import type { Node } from '../../../engine/node/Node';
import { EditEvent } from '../../../engine/ui/EditBox';
import { AppMain } from '../../../foundation/AppMain';
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { i18nMgr } from '../../../foundation/i18n/i18nMgr';
import { Achievement } from '../../../foundation/ui/Achievement';
import { getItems } from '../../../home/items/rewards/getItems';
import { reinforceComposeItemPrefab } from '../compose/reinforceComposeItemPrefab';
import { reinforceUplevPrefab } from '../raise/reinforceUplevPrefab';
import { reinforceUpstarPrefab } from '../raise/reinforceUpstarPrefab';
import { reinforceHelper } from '../reinforceHelper';
import { reinforceTagItemPrefab } from './reinforceTagItemPrefab';

const folder = 'mainScene/prefabs/carrierPrefab/reinforce/';
/**
 * In the order of the list: the tests reach BOLT, PLASTER and TOASTER as rows 0, 1 and 2.
 */
const [BOLT, PLASTER, TOASTER, PROFESSOR] = [6001, 6002, 6003, 6006];
let client: Awaited<ReturnType<typeof startTestClient>>;
let screen: Node;

beforeAll(async () => {
  client = await startTestClient();
  // The robots have to be there before one can be asked for.
  await client.pass(() => reinforceHelper.getReinforceData().robotArr.length);
  // Asked for before the screen opens, as the screen looks for a request when its list arrives.
  // Index 1 is the row of PLASTER.
  reinforceHelper.setSelectRobot({ id: PLASTER, index: 1 });
  screen = await client.open(`${folder}reinforcePrefab`);
  // The rows helper is declared further down, which works because the hook runs after the whole
  // module has been evaluated.
  await client.pass(() => rows().length);
});
afterAll(() => client.stop());

const rows = () => screen.getComponentsInChildren(reinforceTagItemPrefab);
const shown = (name: string) => screen.find(name)!;
const robot = (id: number) => reinforceHelper.getReinforceData().robotArr.find((one) => one.id === id)!;
const owned = (id: number) => AppMain.Invoke.Bag.getPropertyCount(id);
const tap = (node: Node) => game.touch.tap(node);

test('opens on the robot that was asked for, until another one is tapped', async () => {
  expect(reinforceHelper.getReinforceData().selectRobot?.id).toBe(PLASTER);
  tap(rows()[0].node);
  await client.pass(() => reinforceHelper.getReinforceData().selectRobot?.id === BOLT);
  // The tap also drops the request, so a later list doesn't scroll back to PLASTER.
  expect(reinforceHelper.getSelectRobot()).toBeNull();
});

test('a new captain can build a first robot; taps in haste pay once, and what it brings stands there', async () => {
  expect(reinforceHelper.registerReminder()).toBe(1);
  const parts = owned(ROBOT_PART);
  // No waiting between the taps: the second and third come before the first has been answered.
  for (const _ of [1, 2, 3]) tap(shown('_btnManufacture'));
  await client.pass(() => robot(BOLT).unlock);
  // The difference is the price of one robot; a second payment would double it.
  expect(parts - owned(ROBOT_PART)).toBe(robot(BOLT).line.cost[0].num);
  expect(reinforceHelper.getReinforceData()).toMatchObject({ industryLevel: 1, industryExp: 80 });
  // The panel swaps its build part for its raise part once the robot is there.
  await client.pass(() => !shown('_bottomRight').active && shown('_bottomRight1').active);
  expect(reinforceHelper.setCombatById(BOLT)).toBeGreaterThan(0);
  await client.pass(() => client.toast() === '7_reinforce2');
});

test('who needs more industry can’t be built, however rich the bag; who costs too much tells where more is', async () => {
  const toast = vi.spyOn(TooltipText, 'i18nShow');
  const request = vi.spyOn(AppMain.Invoke.Net, 'request');
  tap(rows()[1].node);
  tap(shown('_btnManufacture'));
  // The message is the first entry of the toast's second argument. It is compared as finished
  // text, with the item's name and the number filled in.
  expect(toast.mock.lastCall![1]![0]).toBe(i18nMgr._getLabel('3_buySysShop3', [`<LAN>item_${ROBOT_PART}</LAN>`, 40]));
  // The lack of parts is noticed before anything is sent.
  expect(request).not.toHaveBeenCalled();
  // Enough of everything, so that price can't be what holds TOASTER back below.
  await client.give({ id: ROBOT_PART, num: 2000 }, { id: ROBOT_CORE, num: 30 }, { id: GOLD, num: 2_000_000 });
  tap(rows()[2].node);
  await client.pass(() => shown('_noIndustryLevel').active);
  // With the industry too low there is neither a button nor a reminder, though the bag could pay.
  expect([shown('_btnManufacture').active, robot(TOASTER).redArr]).toEqual([false, []]);
  request.mockRestore();
});

test('levels rise to the cap of the star and no further; each is paid once', async () => {
  tap(rows()[0].node);
  await client.open(`${folder}reinforceUplevPrefab`, 'Canvas');
  const [popup] = game.root.getComponentsInChildren(reinforceUplevPrefab);
  const toast = vi.spyOn(TooltipText, 'i18nShow');
  // The cap depends on the star, here the first; the next test lifts it with a second one.
  const cap = reinforceHelper.rules.levelCap(BOLT, 1);
  const parts = owned(ROBOT_PART);
  let price = 0;
  for (let level = 0; level < cap; level++) {
    // Read before the tap, because the cost is worked out from the robot as it stands: in the
    // first round that is the step from level 0 to 1.
    price += reinforceHelper.rules.levelCost(robot(BOLT))[0].num;
    tap(popup.node.find('_btnStrong')!);
    // Each level has to arrive before the next round, or the next price would be read from the old
    // level.
    await client.pass(() => robot(BOLT).lev === level + 1);
  }
  // One tap more than the cap allows. It brings the message, and the parts spent still equal the
  // sum of the loop.
  tap(popup.node.find('_btnStrong')!);
  expect(toast).toHaveBeenLastCalledWith('4_reinforce35');
  expect(parts - owned(ROBOT_PART)).toBe(price);
  // The middle entry is 0 at the cap; the next test finds it at 1 again, when the star has made
  // room for more levels.
  expect(robot(BOLT).redArr).toEqual([1, 0, 1]);
  popup.close();
});

test('a star lifts the cap and the industry; its news come one after the other', async () => {
  await client.open(`${folder}reinforceUpstarPrefab`, 'Canvas');
  const [popup] = game.root.getComponentsInChildren(reinforceUpstarPrefab);
  const news = () => game.root.getComponentsInChildren(Achievement).map(({ className }) => className);
  tap(popup.node.find('_btnUpStar')!);
  await client.pass(() => robot(BOLT).star === 2 && news().length);
  // The industry has already risen to 2, but its own news waits until that of the star is closed.
  expect([news(), reinforceHelper.getIndustryLevel()]).toEqual([['reinforceToastPrefab'], 2]);
  const [result] = game.root.getComponentsInChildren(Achievement);
  // Waits until the second star is fully visible before the tap that closes the news.
  await client.pass(() => result.node.find('_starsPrefab1')?.find('_star2')?.opacity === 255);
  tap(result.node);
  await client.pass(() => news()[0] === 'reinforceIndustryToastPrefab');
  game.root.getComponentsInChildren(Achievement)[0].close();
  popup.close();
  expect(robot(BOLT).redArr).toEqual([1, 1, 1]);
  // Empty in the third test, with the same robot unbuilt: the higher industry level is what makes
  // it buildable now.
  expect(robot(TOASTER).redArr).toEqual([1]);
});

test('a level is that of the robot it was bought for, also when another one is chosen before the answer', async () => {
  const { lev } = robot(BOLT);
  await client.open(`${folder}reinforceUplevPrefab`, 'Canvas');
  const [popup] = game.root.getComponentsInChildren(reinforceUplevPrefab);
  tap(popup.node.find('_btnStrong')!);
  // Popup and choice both change while the answer is on its way, so the level can only land on
  // BOLT if the purchase itself carries the robot.
  popup.close();
  tap(rows()[1].node);
  await client.pass(() => robot(BOLT).lev === lev + 1);
  expect(reinforceHelper.getReinforceData().selectRobot?.id).toBe(PLASTER);
  tap(rows()[0].node);
});

test('a level whose answer is lost with the line is paid once and told once, when that is back', async () => {
  const onRaised = vi.fn();
  const { lev } = robot(BOLT);
  const [{ id, num }] = reinforceHelper.rules.levelCost(robot(BOLT));
  const before = owned(id);
  // The helper is called directly with an id, so this doesn't depend on which row is chosen.
  await client.loseAnswer(() => reinforceHelper.upLevel({ id: BOLT }, onRaised));
  await client.pass(() => onRaised.mock.calls.length);
  // A further round trip, after which a level or a callback that came twice would show in the
  // numbers below.
  await new Promise<void>((resolve) => reinforceHelper.getList({}, () => resolve()));
  expect([robot(BOLT).lev, before - owned(id), onRaised.mock.calls.length]).toEqual([lev + 1, num, 1]);
});

test('what the screens worked out is what the server has, after refusals too', async () => {
  const { industryLevel, industryExp, reinforceList } = reinforceHelper.getReinforceData();
  // A deep copy, because the list fetched below may change the same objects, and they would then
  // be compared with themselves.
  const before = structuredClone({ industryLevel, industryExp, reinforceList });
  const onRaised = vi.fn();
  // One that isn't built, and one that the industry can't build yet.
  reinforceHelper.upStar({ id: PLASTER }, onRaised);
  reinforceHelper.createRobot({ id: PROFESSOR }, onRaised);
  // Fetched after the two refused calls, so the comparison is with the server's state and not with
  // what the client had guessed.
  await new Promise<void>((resolve) => {
    reinforceHelper.getList({}, () => resolve());
  });
  expect(reinforceHelper.getReinforceData()).toMatchObject(before);
  expect(onRaised).not.toHaveBeenCalled();
});

test('the compose factory makes as many as the bag pays for', async () => {
  // One part takes 5 scrap: 34 pays for 6, which uses 30 and leaves 4.
  await client.give({ id: SCRAP, num: 34 });
  const factory = await client.open(`${folder}reinforceComposePrefab`, 'Canvas');
  await client.pass(() => factory.getComponentsInChildren(reinforceComposeItemPrefab).length);
  const [recipe] = factory.getComponentsInChildren(reinforceComposeItemPrefab);
  const edit = recipe.node.find('_editbox')!;
  const plus = recipe.node.find('_btnJia')!.toWorld();
  game.touch.begin(1, plus);
  // Holding the button while the game runs keeps counting up, and stops at 6.
  game.run(3);
  game.touch.end(1, plus);
  expect(edit.$EditBox.string).toBe('6');
  edit.$EditBox.string = '99';
  // The typed 99 is brought down to 6 when editing ends, which setting the string alone doesn't
  // announce.
  edit.emit(EditEvent.ended);
  expect(edit.$EditBox.string).toBe('6');
  const parts = owned(ROBOT_PART);
  const rewards = vi.spyOn(getItems, 'show');
  tap(recipe.node.find('_btn')!);
  await client.pass(() => owned(ROBOT_PART) === parts + 6);
  await client.pass(() => edit.$EditBox.string === '1');
  expect(rewards).toHaveBeenCalledWith({ getItemList: [{ id: ROBOT_PART, num: 6 }] });
  // The 4 that are left don't pay for another one, so the first button gives way to the second.
  expect([owned(SCRAP), recipe.node.find('_btn')!.active, recipe.node.find('_btn1')!.active]).toEqual([4, false, true]);
});
