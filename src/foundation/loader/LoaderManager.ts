import { once } from 'es-toolkit';
import type { Asset } from '../../engine/assets/Asset';
import { assets } from '../../engine/assets/assets';
import type { Bundle } from '../../engine/assets/Bundle';
import { Refusal } from '../../engine/assets/download';
import type { AssetKind, AssetKinds, Prefab, SkeletonAsset } from '../../engine/assets/kinds';
import type { SpriteFrame } from '../../engine/assets/SpriteFrame';
import { device } from '../../engine/device';
import { Mask } from '../../engine/draw/Mask';
import { Renderable } from '../../engine/draw/Renderable';
import type { Sprite } from '../../engine/draw/Sprite';
import { farewell } from '../../engine/farewell';
import { Node, NodeEvent } from '../../engine/node/Node';
import type { Skeleton } from '../../engine/skeleton/Skeleton';
import { inlinePictures } from '../../engine/text/inlinePictures';
import { TooltipText } from '../dialogs/TooltipText';
import { Wait } from '../dialogs/Wait';
import { EventKeyEnum } from '../EventKeyEnum';
import { Event } from '../EventManager';
import { errorText } from '../errorLog';
import { PathPicture } from '../layout/PathPicture';
import { logger } from '../tools/logger';
import type { Thor } from '../ui/Thor';
import type { SpriteFlip } from '../widgets/SpriteFlip';
import { CacheUIManager } from './CacheUIManager';
import { LeftAssets } from './LeftAssets';
import { layerOf } from './layers';

/** Layers by the name that callers give, or a node of their own. Anything else loads the asset alone. */
export type ParentName = 'Canvas' | 'TopFullScreen' | 'TopNotWait' | 'Modal';
export type Parent = ParentName | Node | string | null | undefined;

type OnPrefab = (node: Node, prefab: Prefab) => void;
type OnProgress = (finished: number, total: number) => void;

const layers: Record<ParentName, { node: '_nodeTop' | '_nodeModal'; wait: boolean }> = {
  Canvas: { node: '_nodeTop', wait: true },
  TopFullScreen: { node: '_nodeTop', wait: true },
  TopNotWait: { node: '_nodeTop', wait: false },
  Modal: { node: '_nodeModal', wait: false },
};

/** Screens that may open while another copy of them is open. */
const severalCopies = ['quickEntryPrefab', 'asToastPrefab'];
/** The generic item popup; nothing shows it. */
export const neverOpened = 'public/prefabs/itemInfo/itemInfoOtherPrefab';
const modalOrder = 999;
const slowLoad = 5000;
/** So long the last picture of the screen before stays, if what the new one shows is late (ms). */
const longestLook = 2500;
/** Until a picture that didn't come is asked for again; each time twice as long (ms). */
const firstWait = 5000;

/** What a screen's node remembers of how it was opened. */
export interface ScreenNode extends Node {
  __prefabPath?: string;
  TopFullScreen?: boolean;
  /** Hidden by a full screen above it. */
  isCovered?: boolean;
}

/** A picture or skeleton remembers what was last asked for it: the newest request wins, whichever arrives first. */
type Asked<T> = T & { ___lastLoadPath_?: string };
/** A frame remembers the path by which it was asked for. */
type LoadedFrame = SpriteFrame & { ___loadPath_?: string };

/** The assets that a node holds, each once. */
const usedBy = new WeakMap<Node, Set<Asset>>();

const rendererStates = new WeakMap<Renderable, boolean>();

/** Loads screens and pictures, places screens in their layers, and lets go of what no node uses any more. */
export class LoaderManager {
  static readonly getInstance = once(() => new LoaderManager());

  lastSinglePrefabPath = '';
  readonly openPrefabPathMap = new Set<string>();
  last_indexTopFullScreen = -1;

  /** How long an asset stays after its last user went; a moment later it is often wanted again. */
  releaseAfter = device.kind === 'native' && device.os === 'ios' ? 0 : 30_000;
  /** Asks whether the session still answers; a failed download is often a lost network. */
  checkNet: () => void = () => {};

  private readonly left = new LeftAssets();
  /** How many pictures and figures are on their way. */
  private asked = 0;
  private watchedTop: Node | null = null;
  /** The mask over a full screen that nobody sees yet. */
  private unseen = 0;

  private constructor() {
    inlinePictures.load = (path, node) => this.loadInline(path, node);
  }

  /** A new launch of the scene begins with nothing open. */
  reset(): void {
    this.lastSinglePrefabPath = '';
    this.openPrefabPathMap.clear();
    this.last_indexTopFullScreen = -1;
    this.watchTop();
  }

  // ---- screens

  loadPrefab(
    askedPath: string,
    parent?: Parent,
    onOk?: OnPrefab,
    onFail?: () => void,
    onProgress?: OnProgress,
    beforeAdd?: OnPrefab,
  ): void {
    if (askedPath === neverOpened) return;
    const path = withoutBundle(askedPath);
    const layerName = isLayer(parent) ? parent : null;
    const layer = layerName ? layerOf(layers[layerName].node) : parent instanceof Node ? parent : null;
    logger.log(`## loadPrefab() prefabPath : ${path}${typeof parent === 'string' ? `,  parentNode: ${parent}` : ''}`);
    if (!this.canLoad(path, layerName, layer)) {
      onFail?.();
      return;
    }
    this.openPrefabPathMap.add(path);
    if (layerName && !severalCopies.some((name) => path.includes(name))) this.lastSinglePrefabPath = path;
    const waits = layerName && layers[layerName].wait;
    const waitId = waits ? Wait.show(`_loadPrefab path:${path} parentNode:${layer!.name}`) : 0;
    const begin = performance.now();

    const fail = () => {
      this.forget(path);
      Wait.hide(waitId);
      onFail?.();
    };
    const warnIfSlow = () => {
      if (performance.now() - begin >= slowLoad) logger.warn(`------prefab----------请求超过5秒，path：${path}`);
    };
    const place = (prefab: Prefab) => {
      if (layer && !layer.isValid) {
        this.letGo(prefab);
        fail();
      } else if (!layer) {
        onOk?.(undefined as never, prefab);
        this.openPrefabPathMap.delete(path);
        setTimeout(() => this.letGo(prefab), 3000);
      } else this.open(path, prefab, layer, layerName, waitId, onOk, beforeAdd);
    };
    const failToLoad = (error: unknown) => {
      logFailure(path, error);
      fail();
      this.checkNet();
    };
    /** Whatever breaks on its way in: the player isn't left behind the mask. */
    const recover = (error: unknown) => {
      logFailure(path, error);
      if (layerName && !this.findPrefabNode(path)) fail();
      else Wait.hide(waitId);
    };
    assets.loadPrefab(path, onProgress).finally(warnIfSlow).then(place, failToLoad).catch(recover);
  }

  /** Not without its layer, not twice in a row, and only what a list of prefabs has. */
  private canLoad(path: string, layerName: ParentName | null, layer: Node | null): boolean {
    if (layerName && !layer) {
      logger.error(`${path}, err: ${layerName} parent is null.`);
      return false;
    }
    if (layerName && path === this.lastSinglePrefabPath) return false;
    if (assets.hasPrefab(path)) return true;
    logger.warn(`no list of prefabs has ${path}`);
    TooltipText.i18nShow('ui_notOpen');
    return false;
  }

  promiseLoadPrefab(path: string, parent?: Parent): Promise<{ prefabNode: Node; prefab: Prefab }> {
    return new Promise((resolve, reject) => {
      this.loadPrefab(path, parent, (prefabNode, prefab) => resolve({ prefabNode, prefab }), reject);
    });
  }

  /** A new node of a prefab that is already in memory. */
  instantiatePrefab(prefab: Prefab | null | undefined, parent?: Node): Node | undefined {
    if (parent && !parent.isValid) return undefined;
    if (!prefab || prefab.isFreed) {
      logger.error('--------------prefab已被释放');
      return undefined;
    }
    const node = prefab.create();
    this.tie(prefab, node);
    parent?.addChild(node);
    return node;
  }

  private open(
    path: string,
    prefab: Prefab,
    layer: Node,
    layerName: ParentName | null,
    waitId: number,
    onOk?: OnPrefab,
    beforeAdd?: OnPrefab,
  ): void {
    const node = prefab.create() as ScreenNode;
    const older = layerName === 'TopFullScreen' ? this.findPrefabNode(path) : null;
    node.__prefabPath = path;
    node.TopFullScreen = layerName === 'TopFullScreen';
    if (layerName === 'Modal') node.zIndex = modalOrder;
    this.tie(prefab, node);
    node.on(NodeEvent.destroyed, () => {
      Wait.hide(waitId);
      this.forget(path);
    });
    beforeAdd?.(node, prefab);
    // Under the loading screen of a battle nobody sees the change.
    if (node.TopFullScreen && !layerOf('_nodeBattle3dLoad')?.children.length) {
      farewell.show(layer.parent!, this.untilWhole(node));
    }
    layer.addChild(node);
    // Only now: the home screen would show for a moment.
    if (older) this.replace(older, path);
    const screen = node.getComponent<Thor>('Thor');
    if (screen) screen.setWaitId(waitId);
    else Wait.hide(waitId);
    onOk?.(node, prefab);
  }

  /**
   * Until a full screen has its pictures, and the answers that it asked for, the player looks at the one before. A few frames
   * more: what the screen opens by itself brings some, too.
   */
  private untilWhole(node: Node): () => boolean {
    const latest = performance.now() + longestLook;
    let framesWhole = 0;
    return () => {
      this.unseen ||= Wait.show('until the screen is whole');
      framesWhole = this.isLoadingPictures(node) || Wait.hasOthers(this.unseen) ? 0 : framesWhole + 1;
      const isOver = framesWhole > 3 || performance.now() > latest || !node.isValid;
      if (isOver) {
        Wait.hide(this.unseen);
        this.unseen = 0;
      }
      return isOver;
    };
  }

  /** The older copy's end forgets the path, which the new one now holds. */
  private replace(older: Node, path: string): void {
    const last = this.lastSinglePrefabPath;
    older.destroy();
    this.openPrefabPathMap.add(path);
    this.lastSinglePrefabPath = last;
  }

  private forget(path: string): void {
    this.openPrefabPathMap.delete(path);
    if (this.lastSinglePrefabPath === path) this.lastSinglePrefabPath = '';
  }

  // ---- the top layer

  getNodeTop(): Node | null {
    return layerOf('_nodeTop');
  }

  findPrefabNode(path: string): Node | null {
    return this.screens().find((node) => node.__prefabPath === withoutBundle(path)) ?? null;
  }

  isShowPrefabNode(path: string): boolean {
    const node = this.findPrefabNode(path);
    return node?.active === true && node.opacity !== 0;
  }

  isOpenPrefab(path: string): boolean {
    return this.openPrefabPathMap.has(withoutBundle(path));
  }

  isExistFullScreenUI(): boolean {
    return this.screens().some((node) => node.TopFullScreen);
  }

  nodeTopRemoveAllChildren(): void {
    this.nodeTopDestroyExcept([]);
  }

  nodeTopDestroyExcept(kept: Node[]): void {
    for (const node of [...this.screens()].reverse()) if (!kept.includes(node)) node.destroy();
  }

  /** Ends every open screen of a folder. */
  closeFolder(folder: string): void {
    for (const node of [...this.screens()].reverse()) if (node.__prefabPath?.startsWith(folder)) node.destroy();
  }

  /** Shows the topmost full screen and what lies above it, and hides everything beneath. */
  checkFullScreen(): void {
    let covered = false;
    let index = -1;
    const screens = this.screens();
    for (let i = screens.length - 1; i >= 0; i--) {
      const node = screens[i];
      this.cover(node, covered);
      if (covered || !node.TopFullScreen) continue;
      covered = true;
      index = node.siblingIndex;
    }
    if (index === this.last_indexTopFullScreen) return;
    this.last_indexTopFullScreen = index;
    Event.emit(EventKeyEnum.switch_main, index < 0 ? 'basePrefab_opacity_255' : 'basePrefab_opacity_0');
  }

  setAllRenderable2dEnable(root: Node, on: boolean): void {
    for (const node of root.walk()) {
      const picture = node.getComponent(Mask) ? null : node.getComponent(Renderable);
      if (!picture) continue;
      if (!on) {
        if (!rendererStates.has(picture)) rendererStates.set(picture, picture.enabled);
        if (rendererStates.get(picture)) picture.enabled = false;
      } else if (rendererStates.has(picture)) {
        if (rendererStates.get(picture)) picture.enabled = true;
        rendererStates.delete(picture);
      }
    }
  }

  private cover(node: ScreenNode, covered: boolean): void {
    if (covered === (node.isCovered ?? false)) return;
    const opacity = covered ? 0 : 255;
    node.isCovered = covered;
    node.opacity = opacity;
    this.setAllRenderable2dEnable(node, !covered);
    const screen = node.getComponent<Thor>('Thor');
    if (screen?.loaded) screen.onOpacityByFullScreen?.(opacity);
    if (covered) CacheUIManager.cacheUI(node);
    else CacheUIManager.revertUI(node);
  }

  private screens(): ScreenNode[] {
    return (this.getNodeTop()?.children ?? []) as ScreenNode[];
  }

  private watchTop(): void {
    const top = this.getNodeTop();
    if (!top || top === this.watchedTop) return;
    this.watchedTop = top;
    top.on(NodeEvent.childAdded, this.checkFullScreen, this);
    top.on(NodeEvent.childRemoved, this.checkFullScreen, this);
  }

  // ---- pictures, skeletons and other assets

  /** Until the picture arrives the sprite shows nothing. A request that a newer one replaced calls nobody. */
  loadSpriteFrame(path: string, sprite: Sprite | null | undefined, onOk?: () => void, onFail?: () => void): void {
    this.showPicture(path, sprite, onOk, onFail);
  }

  /** The last picture stays until the new one is there: for a face that changes. */
  changeSpriteFrame(path: string, sprite: Sprite): void {
    this.showPicture(path, sprite, undefined, undefined, undefined, true);
  }

  /** As `loadSpriteFrame`; `onFail` also hears of a sprite that is gone when its picture arrives. */
  loadSpriteFrameForSpriteFlip(path: string, sprite: SpriteFlip, onOk?: () => void, onFail?: () => void): void {
    this.showPicture(path, sprite, onOk, onFail, onFail);
  }

  private showPicture(
    path: string,
    sprite: Sprite | null | undefined,
    onOk?: () => void,
    onFail?: () => void,
    onGone?: () => void,
    keepsLast = false,
  ): void {
    const target = sprite as Asked<Sprite> | null | undefined;
    if (!target?.isValid) {
      onFail?.();
      return;
    }
    target.___lastLoadPath_ = path;
    if ((target.spriteFrame as LoadedFrame | null)?.___loadPath_ === path) {
      onOk?.();
      return;
    }
    const show = (frame: LoadedFrame) => {
      if (!target.isValid || target.___lastLoadPath_ !== path) {
        this.letGo(frame);
        if (!target.isValid) onGone?.();
        return;
      }
      this.tie(frame, target.node);
      frame.___loadPath_ = path;
      target.spriteFrame = frame;
      onOk?.();
    };
    const ready = this.loaded('picture', path);
    if (ready) return show(ready);
    if (!keepsLast) target.spriteFrame = null;
    const isWanted = () => target.isValid && target.___lastLoadPath_ === path && (keepsLast || !target.spriteFrame);
    const ask = (wait: number) => {
      this.ask('picture', path).then(show, (error: unknown) => {
        if (wait === firstWait) {
          logFailure(path, error);
          onFail?.();
        }
        // A screen that stays open gets what a lost network kept away.
        if (!(error instanceof Refusal)) setTimeout(() => isWanted() && ask(2 * wait), wait);
      });
    };
    ask(firstWait);
  }

  private ask<K extends 'picture' | 'skeleton'>(kind: K, path: string): Promise<AssetKinds[K]> {
    this.asked++;
    return this.load(kind, path).finally(() => this.asked--);
  }

  /** Whether something below a node waits for its picture or figure. */
  isLoadingPictures(root: Node): boolean {
    if (!this.asked) return false;
    const sprites = root.getComponentsInChildren<Asked<Sprite>>('Sprite');
    const figures = root.getComponentsInChildren<Asked<Skeleton>>('Skeleton');
    return (
      sprites.some(({ spriteFrame, ___lastLoadPath_ }) => !spriteFrame && ___lastLoadPath_) ||
      figures.some(({ skeletonData, ___lastLoadPath_ }) => !skeletonData && ___lastLoadPath_)
    );
  }

  loadSpineSkeleton(path: string, skeleton: Skeleton | null | undefined, onOk?: () => void, onFail?: () => void): void {
    const target = skeleton as Asked<Skeleton> | null | undefined;
    if (target) target.___lastLoadPath_ = path;
    const show = (data: SkeletonAsset) => {
      if (!target?.isValid || target.___lastLoadPath_ !== path) {
        this.letGo(data);
        if (!target?.isValid) onFail?.();
        return;
      }
      const old = target.skeletonData;
      this.tie(data, target.node);
      target.skeletonData = data;
      if (old && old !== data) this.untie(old, target.node);
      onOk?.();
    };
    this.ask('skeleton', path).then(show, (error: unknown) => {
      logFailure(path, error);
      onFail?.();
    });
  }

  private async loadInline(path: string, node: Node): Promise<SpriteFrame | null> {
    const frame = await this.load('picture', path).catch((error: unknown) => {
      logFailure(path, error);
      return null;
    });
    if (frame && node.isValid) this.tie(frame, node);
    else if (frame) this.letGo(frame);
    return frame;
  }

  /** An asset by its path; `$bundleRes/...` names a bundle, anything else lies in the main one. */
  async load<K extends AssetKind>(kind: K, path: string): Promise<AssetKinds[K]> {
    const main = await assets.loadBundle('resources');
    const { bundle, rest } = resolve(path, main);
    return bundle.load(kind, rest);
  }

  /**
   * Brings early what will be needed, and keeps it as long as `node` exists; null when that has gone meanwhile. What fails is
   * told when it is asked for again.
   */
  async bring<K extends AssetKind>(kind: K, path: string, node: Node): Promise<AssetKinds[K] | null> {
    const asset = await this.load(kind, path).catch(() => null);
    if (asset && node.isValid) this.tie(asset, node);
    else if (asset) this.letGo(asset);
    return node.isValid ? asset : null;
  }

  /** The code of a screen that will open soon, and the pictures that always stand on it. */
  async bringScreen(path: string, node: Node): Promise<void> {
    const prefab = await assets.loadPrefab(path).catch(() => null);
    const screen = prefab?.create();
    const pictures = screen?.getComponentsInChildren(PathPicture) ?? [];
    for (const picture of new Set(pictures.map((one) => one.path))) void this.bring('picture', picture, node);
    screen?.destroy();
  }

  /** The same asset if it is there already: a screen that opens again stands whole in its first frame. */
  private loaded<K extends AssetKind>(kind: K, path: string): AssetKinds[K] | undefined {
    const main = assets.getBundle('resources');
    if (!main) return undefined;
    const { bundle, rest } = resolve(path, main);
    return bundle.get(kind, rest);
  }

  /** The node uses the asset until it is destroyed. */
  tie(asset: Asset, node: Node): void {
    const used = usedBy.get(node);
    if (used) {
      if (!used.has(asset)) used.add(asset.addRef());
      return;
    }
    const first = new Set([asset.addRef()]);
    usedBy.set(node, first);
    node.once(NodeEvent.destroyed, () => {
      for (const one of first) this.release(one);
    });
  }

  private untie(asset: Asset, node: Node): void {
    if (usedBy.get(node)?.delete(asset)) this.release(asset);
  }

  /** Nobody asked for it after all: it stays a while in case somebody does. */
  letGo(asset: Asset): void {
    asset.addRef();
    this.release(asset);
  }

  private release(asset: Asset): void {
    if (this.releaseAfter === 0) asset.decRef();
    else this.left.keep(asset, this.releaseAfter);
  }
}

function isLayer(parent: Parent): parent is ParentName {
  return typeof parent === 'string' && parent in layers;
}

/** In one text: the error log keeps no more than the first. */
function logFailure(path: string, error: unknown): void {
  logger.error(`${path}, err: ${errorText(error)}`);
}

function withoutBundle(path: string): string {
  return path.startsWith('$') ? path.slice(path.indexOf('/') + 1) : path;
}

function resolve(path: string, main: Bundle): { bundle: Bundle; rest: string } {
  if (!path.startsWith('$')) return { bundle: main, rest: path };
  const slash = path.indexOf('/');
  const bundle = assets.getBundle(path.slice(1, slash));
  return bundle ? { bundle, rest: path.slice(slash + 1) } : { bundle: main, rest: path };
}
