import { once, takeWhile } from 'es-toolkit';
import { assets } from '../../engine/assets/assets';
import type { Prefab } from '../../engine/assets/kinds';
import { Mask } from '../../engine/draw/Mask';
import { Renderable } from '../../engine/draw/Renderable';
import { farewell } from '../../engine/farewell';
import { game } from '../../engine/Game';
import { Node, NodeEvent } from '../../engine/node/Node';
import { TooltipText } from '../dialogs/TooltipText';
import { Wait } from '../dialogs/Wait';
import { EventKeyEnum } from '../EventKeyEnum';
import { Event } from '../EventManager';
import { logger } from '../tools/logger';
import type { Thor } from '../ui/Thor';
import { AssetLoader, logFailure } from './AssetLoader';
import { CacheUIManager } from './CacheUIManager';
import { layerOf } from './layers';

/** Layers by the name that callers give, or a node of their own. Anything else loads the asset alone. */
export type ParentName = 'Canvas' | 'TopFullScreen' | 'TopNotWait' | 'Modal';
export type Parent = ParentName | Node | string | null | undefined;

type OnPrefab = (node: Node, prefab: Prefab) => void;
type OnProgress = (finished: number, total: number) => void;

/** A screen on its way in. */
interface Opening {
  path: string;
  layerName: ParentName | null;
  layer: Node | null;
  /** The mask that the player sees meanwhile; 0 for none. */
  waitId: number;
  onOk?: OnPrefab;
  onFail?(): void;
  beforeAdd?: OnPrefab;
}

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
/** How long the screen before stays in view while the new one still lacks something (ms). */
const longestLook = 2500;

/** What a screen's node remembers of how it was opened. */
export interface ScreenNode extends Node {
  __prefabPath?: string;
  TopFullScreen?: boolean;
  /** Hidden by a full screen above it. */
  isCovered?: boolean;
}

/** What went off with a node, wherever it hangs by now: rows that a list doesn't need at the moment hang nowhere. */
const offWith = new WeakMap<Node, Renderable[]>();

/** Opens screens, each in its layer, and hides what lies beneath a full one; it also loads all that they show. */
export class LoaderManager extends AssetLoader {
  static readonly getInstance = once(() => new LoaderManager());

  lastSinglePrefabPath = '';
  readonly openPrefabPathMap = new Set<string>();
  last_indexTopFullScreen = -1;

  /** Asks whether the session still answers; a failed download is often a lost network. */
  checkNet: () => void = () => {};

  private watchedTop: Node | null = null;
  /** The mask over a full screen that nobody sees yet. */
  private unseen = 0;

  private constructor() {
    super();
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
    const opening: Opening = { path, layerName, layer, waitId, onOk, onFail, beforeAdd };
    const begin = performance.now();
    assets
      .loadPrefab(path, onProgress)
      .finally(() => {
        if (performance.now() - begin >= slowLoad) logger.warn(`------prefab----------请求超过5秒，path：${path}`);
      })
      .then(
        (prefab) => this.place(prefab, opening),
        (error) => {
          logFailure(path, error);
          this.fail(opening);
          this.checkNet();
        },
      )
      .catch((error) => this.recover(error, opening));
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

  private fail({ path, waitId, onFail }: Opening): void {
    this.forget(path);
    Wait.hide(waitId);
    onFail?.();
  }

  /** Whatever breaks on its way in: the player isn't left behind the mask. */
  private recover(error: unknown, opening: Opening): void {
    logFailure(opening.path, error);
    if (opening.layerName && !this.findPrefabNode(opening.path)) this.fail(opening);
    else Wait.hide(opening.waitId);
  }

  private place(prefab: Prefab, opening: Opening): void {
    const { layer } = opening;
    if (!layer) this.handOver(prefab, opening);
    else if (layer.isValid) this.open(prefab, layer, opening);
    else {
      this.letGo(prefab);
      this.fail(opening);
    }
  }

  /** Without a parent the caller gets the prefab alone, and a moment to hold it. */
  private handOver(prefab: Prefab, { path, onOk }: Opening): void {
    onOk?.(undefined as never, prefab);
    this.openPrefabPathMap.delete(path);
    setTimeout(() => this.letGo(prefab), 3000);
  }

  private open(prefab: Prefab, layer: Node, { path, layerName, waitId, onOk, beforeAdd }: Opening): void {
    const node = prefab.create() as ScreenNode;
    const older = layerName === 'TopFullScreen' ? this.findPrefabNode(path) : null;
    node.__prefabPath = path;
    node.TopFullScreen = layerName === 'TopFullScreen';
    if (layerName === 'Modal') node.zIndex = modalOrder;
    this.tie(prefab, node);
    let takesTouches = true;
    node.on(NodeEvent.destroyed, () => {
      Wait.hide(waitId);
      this.forget(path);
      // A second tap in haste was meant for the popup, not for what stood beneath it. The way back may be tapped fast, also
      // from a screen that ends with parts of its own; and a notice that goes by itself was in no tap's way.
      if (takesTouches && !node.TopFullScreen && layer.activeInHierarchy) game.touch.restAfterTap();
    });
    beforeAdd?.(node, prefab);
    // Under the loading screen of a battle nobody sees the change.
    if (node.TopFullScreen && !layerOf('_nodeBattle3dLoad')?.children.length) {
      farewell.show(layer.parent!, this.untilWhole(node));
    }
    layer.addChild(node);
    takesTouches = [...node.walk()].some((one) => one.takesTouch);
    game.touch.restOpened(node);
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
        if (node.parent) game.touch.restOpened(node.parent);
        Wait.hide(this.unseen);
        this.unseen = 0;
      }
      return isOver;
    };
  }

  /** The older copy's end forgets the path, which the new one now holds. */
  private replace(older: Node, path: string): void {
    const last = this.lastSinglePrefabPath;
    this.endScreen(older);
    this.openPrefabPathMap.add(path);
    this.lastSinglePrefabPath = last;
  }

  /** Ends a screen that others cover or replace, and the popups over it: they would be left behind over another one. */
  endScreen(screen: ScreenNode): void {
    const above = screen.TopFullScreen ? this.screens().slice(screen.siblingIndex + 1) : [];
    for (const node of [...takeWhile(above, (one) => !one.TopFullScreen), screen]) node.destroy();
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
    // The lowest first: none of them comes into view before it goes.
    for (const node of [...this.screens()]) if (!kept.includes(node)) node.destroy();
  }

  /** Ends every open screen of a folder. */
  closeFolder(folder: string): void {
    for (const node of [...this.screens()]) if (node.__prefabPath?.startsWith(folder)) node.destroy();
  }

  /** Shows the topmost full screen and what lies above it, and hides everything beneath. */
  checkFullScreen(): void {
    let covered = false;
    let index = -1;
    const screens = this.screens();
    for (let i = screens.length - 1; i >= 0; i--) {
      const node = screens[i];
      this.cover(node, covered);
      // In view again, it has found nothing to show and closed: all were looked through anew.
      if (!node.isValid) return;
      if (covered || !node.TopFullScreen) continue;
      covered = true;
      index = node.siblingIndex;
    }
    if (index === this.last_indexTopFullScreen) return;
    this.last_indexTopFullScreen = index;
    Event.emit(EventKeyEnum.switch_main, index < 0 ? 'basePrefab_opacity_255' : 'basePrefab_opacity_0');
  }

  /** Switches all pictures of a node off, or those on again that went off with it. */
  setAllRenderable2dEnable(root: Node, on: boolean): void {
    const off = offWith.get(root) ?? [];
    if (on) {
      offWith.delete(root);
      for (const picture of off) picture.enabled = true;
      return;
    }
    for (const node of root.walk()) {
      const picture = node.getComponent(Mask) ? null : node.getComponent(Renderable);
      if (!picture?.enabled) continue;
      picture.enabled = false;
      off.push(picture);
    }
    offWith.set(root, off);
  }

  private cover(node: ScreenNode, covered: boolean): void {
    if (covered === (node.isCovered ?? false)) return;
    const opacity = covered ? 0 : 255;
    node.isCovered = covered;
    node.opacity = opacity;
    this.setAllRenderable2dEnable(node, !covered);
    const screen = node.getComponent<Thor>('Thor');
    if (screen?.loaded) screen.onOpacityByFullScreen(opacity);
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
    top.on(NodeEvent.childMoved, this.checkFullScreen, this);
    top.on(NodeEvent.childRemoved, this.checkFullScreen, this);
  }
}

function isLayer(parent: Parent): parent is ParentName {
  return typeof parent === 'string' && parent in layers;
}

function withoutBundle(path: string): string {
  return path.startsWith('$') ? path.slice(path.indexOf('/') + 1) : path;
}
