import { assets } from '../../engine/assets/assets';
import type { SpriteFrame } from '../../engine/assets/SpriteFrame';
import { Node } from '../../engine/node/Node';
import { Viewport3D } from '../../engine/space/Viewport3D';
import { AppMain } from '../../foundation/AppMain';
import { stagePrefabs } from './index';
import { missileModels } from './play/battle3dDaodan';
import { entrance } from './skeletons/stageSkeletons';

const hud = 'battle3dScene/prefabs/battle3dUI/battle3dUI';
const places = ['battle3dMap/battle3dMap_007_ground', 'battle3dMap_Sky/battle3dMap_007_Sky'];
/** The first is behind the bar that shows until the stage stands. */
const flat = ['bg/login', 'vignette', 'hpBack', 'hpOwn', 'hpFoe', 'hpShield'];
const effects = ['numbers', 'embers', 'unit_boom', 'dust'];
const models = ['$bundleBattle/battle3dMap/battle3dMap_007_rail', ...missileModels];

/**
 * What a battle with these units needs comes over while the player is still on the screen before it, and stays for as long as
 * that does.
 */
export function preloadStage(screen: Node, units: string[]): void {
  const { Loader } = AppMain.Invoke;
  const window = openSpace(screen);
  const show = (picture: SpriteFrame | undefined) => picture && window.prepare(picture);
  const standing = [
    ...units.map((unit) => `$bundleBattle/spine/heroSpine/${unit}`),
    ...Object.values(entrance),
    ...effects.map((name) => `$bundleBattle/spine/effectSpine/${name}`),
  ];
  for (const path of [...places.map((name) => `$bundleBattle/${name}`), 'ui/unitRing']) {
    void Loader.bring('picture', path, screen).then((picture) => show(picture ?? undefined));
  }
  for (const path of standing) void Loader.bring('skeleton', path, screen).then((skeleton) => show(skeleton?.atlas));
  for (const path of models) void Loader.bring('model', path, screen);
  for (const name of flat) void Loader.bring('picture', `ui/${name}`, screen);
  void Loader.bring('skeleton', 'spine/uiSpine/battleStart', screen);
  for (const path of Object.keys(stagePrefabs)) assets.loadPrefab(path).catch(() => {});
  void Loader.bringScreen(hud, screen);
}

/** The part of the client that draws in space is loaded when the first window into it opens. */
function openSpace(screen: Node): Viewport3D {
  const window = new Node('space');
  screen.addChild(window);
  return window.addComponent(Viewport3D);
}
