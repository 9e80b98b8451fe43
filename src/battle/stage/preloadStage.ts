import { assets } from '../../engine/assets/assets';
import { Node } from '../../engine/node/Node';
import { Viewport3D } from '../../engine/space/Viewport3D';
import { AppMain } from '../../foundation/AppMain';
import { stagePrefabs } from './index';
import { missileModels } from './play/battle3dDaodan';

const pictures = [
  '$bundleBattle/battle3dMap/battle3dMap_007_ground',
  '$bundleBattle/battle3dMap_Sky/battle3dMap_007_Sky',
  ...['unitRing', 'vignette', 'hpBack', 'hpOwn', 'hpFoe', 'hpShield'].map((name) => `ui/${name}`),
];
const skeletons = ['numbers', 'embers', 'unit_boom', 'dust'].map((name) => `$bundleBattle/spine/effectSpine/${name}`);
const models = ['$bundleBattle/battle3dMap/battle3dMap_007_rail', ...missileModels];

/** While the player places his units, what every battle needs comes over. It stays for as long as the screen does. */
export function preloadStage(): void {
  const screen = AppMain.Invoke.Loader.getNodeTop()?.getChildByName('embattle');
  if (!screen) return;
  bringSpace(screen);
  for (const path of Object.keys(stagePrefabs)) assets.loadPrefab(path).catch(() => {});
  for (const path of pictures) keep(screen, 'picture', path);
  for (const path of skeletons) keep(screen, 'skeleton', path);
  for (const path of models) keep(screen, 'model', path);
}

/** What fails now is asked for again, and told, by the stage. */
function keep(screen: Node, kind: 'picture' | 'skeleton' | 'model', path: string): void {
  const { Loader } = AppMain.Invoke;
  Loader.load(kind, path).then(
    (asset) => (screen.isValid ? Loader.tie(asset, screen) : Loader.letGo(asset)),
    () => {},
  );
}

/** The part of the client that draws in space is loaded when the first window into it opens. */
function bringSpace(screen: Node): void {
  const window = new Node('space');
  window.addComponent(Viewport3D);
  screen.addChild(window);
}
