/*
 * Drives two developer panels in a test client by typing into inputs and tapping buttons found by
 * node name, then reads the results from the game's data. One client serves both tests, and
 * devPrefabs is registered before a panel is opened by its path. The nodes on top are removed
 * after each test, so the second starts without the first one's panel.
 */
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { BattleData } from '../../battle/BattleData';
import { assets } from '../../engine/assets/assets';
import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { EditEvent } from '../../engine/ui/EditBox';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { AppConst } from '../../foundation/settings/AppConst';
import { startTestClient } from '../startTestClient';
import { devPrefabs } from '.';

let client: Awaited<ReturnType<typeof startTestClient>>;

beforeAll(async () => {
  client = await startTestClient();
  assets.addPrefabs(devPrefabs);
});
afterEach(() => AppMain.Invoke.Loader.nodeTopRemoveAllChildren());
afterAll(() => client.stop());

/**
 * Emits ended by hand after the text is in, so panels that act at the end of an edit respond
 * without a button, as the missile speed does below.
 */
function type(text: string, name: string, within: Node): void {
  const box = within.find(name)!;
  box.$EditBox.type(text);
  box.emit(EditEvent.ended, box.$EditBox);
}
const tap = (name: string, within: Node) => game.touch.tap(within.find(name)!);

test('the command panel gives items and sets the level', async () => {
  const panel = await client.open('testScene/prefabs/GM');
  const { Bag, userData } = AppMain.Invoke;
  // Read before the gift, so the check is on a gain of 500 whatever the bag held.
  const gold = Bag.getPropertyCount(2);
  type('2', '_editItem', panel);
  type('500', '_editCount', panel);
  tap('_btnGive', panel);
  await client.pass(() => Bag.getPropertyCount(2) === gold + 500);
  type('12', '_editLevel', panel);
  tap('_btnPlayer', panel);
  await client.pass(() => userData.getLevel() === 12);
});

test('the camera editor keeps one entry for a frame and name, sorted, and leaves the battle as it found it', async () => {
  // The toast does nothing here but record its calls, which lets the test check the messages.
  const toast = vi.spyOn(TooltipText, 'show').mockImplementation(() => {});
  vi.spyOn(AppConst, 'isWebTest').mockReturnValue(true);
  const editor = await client.open('testScene/prefabs/cfgSkillCameraEvent');
  tap('_btnOpen', editor);
  game.run(0.1);
  const unit = editor.find('_unit')!;
  const add = (frame: string, name: string) => {
    type(frame, '_editFrame', unit);
    type(name, '_editName', unit);
    tap('_btnAdd', unit);
  };
  add('12', 'camera_move');
  // A frame with a fraction is refused: 1.5 brings the message and is missing from the frames
  // checked below.
  add('1.5', 'shake');
  expect(toast).toHaveBeenLastCalledWith('请输入第几帧');
  add('4', 'shake');
  // The same frame and name again is refused. Frame 4 was added after 12 yet stands before it,
  // which shows the sorting.
  add('4', 'shake');
  expect(toast).toHaveBeenLastCalledWith('已有该帧，（帧4）（事件名shake）');
  expect(BattleData.cameraFrameCfg.map(({ frame }) => frame)).toEqual([4, 12]);

  // An empty array is refused as well, and the two entries stay.
  type('[]', '_editJson', unit);
  tap('_btnText', unit);
  expect(toast).toHaveBeenLastCalledWith('格式有误，必须为json字符串');
  expect(BattleData.cameraFrameCfg).toHaveLength(2);
  // A good text replaces the list and does not add to it: frames 4 and 12 give way to 7.
  type(JSON.stringify([{ bEditFrame: true, frame: 7, eventName: 'shake2', stringValue: '3,1,2' }]), '_editJson', unit);
  tap('_btnText', unit);
  expect(BattleData.cameraFrameCfg.map(({ frame }) => frame)).toEqual([7]);

  // 30 is raised to 60, 70.9 loses its fraction, "fast" is refused and leaves 70, and an empty
  // input gives 0.
  type('30', '_editMissile', editor);
  expect(BattleData.replaceMissileFlySpeed).toBe(60);
  type('70.9', '_editMissile', editor);
  type('fast', '_editMissile', editor);
  expect(toast).toHaveBeenLastCalledWith('格式有误');
  expect(BattleData.replaceMissileFlySpeed).toBe(70);
  type('', '_editMissile', editor);
  expect(BattleData.replaceMissileFlySpeed).toBe(0);

  tap('_toggleUse', unit);
  tap('_btnSpeed2', editor);
  expect([BattleData.useCameraEditTool, BattleData.timeScale]).toEqual([true, BattleData.timeScale2]);
  // Both values were changed just above, so the checks that follow show that closing the editor
  // puts them back and empties the list.
  editor.destroy();
  expect([BattleData.useCameraEditTool, BattleData.timeScale]).toEqual([false, BattleData.timeScale1]);
  expect(BattleData.cameraFrameCfg).toEqual([]);
});
