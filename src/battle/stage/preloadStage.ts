import { assets } from '../../engine/assets/assets';
import { Node } from '../../engine/node/Node';
import { Viewport3D } from '../../engine/space/Viewport3D';
import { AppMain } from '../../foundation/AppMain';
import { stagePrefabs } from './index';
import { missileModels } from './play/battle3dDaodan';

const hud = 'battle3dScene/prefabs/battle3dUI/battle3dUI';
const pictures = [
  '$bundleBattle/battle3dMap/battle3dMap_007_ground',
  '$bundleBattle/battle3dMap_Sky/battle3dMap_007_Sky',
  ...['unitRing', 'vignette', 'hpBack', 'hpOwn', 'hpFoe', 'hpShield'].map((name) => `ui/${name}`),
];
const skeletons = [
  ...['numbers', 'embers', 'unit_boom', 'dust'].map((name) => `$bundleBattle/spine/effectSpine/${name}`),
  // Units drop in with the first two.
  ...['UI_0018_dc_01', 'UI_0018_dc_02', 'battleStart'].map((name) => `spine/uiSpine/${name}`),
];
const models = ['$bundleBattle/battle3dMap/battle3dMap_007_rail', ...missileModels];

/** What every battle needs comes over while the player is still on the screen before it, and stays for as long as that does. */
export function preloadStage(screen: Node): void {
  const { Loader } = AppMain.Invoke;
  bringSpace(screen);
  for (const path of [...Object.keys(stagePrefabs), hud]) assets.loadPrefab(path).catch(() => {});
  for (const path of pictures) void Loader.bring('picture', path, screen);
  for (const path of skeletons) void Loader.bring('skeleton', path, screen);
  for (const path of models) void Loader.bring('model', path, screen);
}

/** The part of the client that draws in space is loaded when the first window into it opens. */
function bringSpace(screen: Node): void {
  const window = new Node('space');
  window.addComponent(Viewport3D);
  screen.addChild(window);
}
