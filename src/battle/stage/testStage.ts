/*
 * Builds the stage piece by piece and returns its battle3dPlay once the battle has been set up.
 * Each step uses nodes of the one before: the root gives the places for map and play as well as
 * the camera, and the layer must be open before init receives it.
 */
import { game } from '../../engine/Game';
import type { BoundNode, Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';
import { box, whole } from '../../foundation/layout/pieces';
import { node2dFollowNode3dRoot } from '../../foundation/widgets/node2dFollowNode3dRoot';
import type { BattleInfo } from '../../net/protocol';
import { BattleInfoMgr } from '../BattleInfoMgr';
import { PlayBattleInfo } from '../record/PlayBattleInfo';
import type { battle3dPlay } from './play/battle3dPlay';

const map = 'battle3dMap_007';
const folder = 'battle3dScene/prefabs/';

/** For tests: a stage with everybody of a battle on it, without loading screen and interface. */
export async function openTestStage(battle: BattleInfo): Promise<battle3dPlay> {
  const canvas = game.root.getChildByName('Canvas')!;
  const open = async (path: string, parent: Node) =>
    (await AppMain.Invoke.Loader.promiseLoadPrefab(folder + path, parent)).prefabNode as BoundNode;
  // Set before any prefab opens, so whatever reads the current battle finds this one.
  BattleInfoMgr.setCurPlayBattleInfo(new PlayBattleInfo(battle));
  const ground = box('battle3dRoot', whole)();
  game.root.addChild(ground, 0);
  const { $battle3dRoot } = await open('battle3dRoot', ground);
  const { $ui } = $battle3dRoot;
  await open(`battle3dMap/${map}`, $ui._NodeMapRoot);
  await $battle3dRoot.showSky(map);
  const layer = await open('battle3dUI/node2dFollowNode3dRoot', canvas);
  layer.getComponent(node2dFollowNode3dRoot)!.init($ui._MainCamera, canvas);
  await open('battle3dMask', canvas);
  const { $battle3dPlay } = await open('battle3dPlay', $ui._battle3dPlayRoot);
  $battle3dPlay.init($ui._MainCamera, canvas, layer);
  // The executor runs at once, so initBattle has been called before the game runs on. If it never
  // calls back, this function never returns.
  const ready = new Promise<void>((resolve) => $battle3dPlay.initBattle({}, resolve));
  game.run(0.1);
  await ready;
  return $battle3dPlay;
}
