import type { Asset } from '../../engine/assets/Asset';
import { assets } from '../../engine/assets/assets';
import type { Bundle } from '../../engine/assets/Bundle';
import { Refusal } from '../../engine/assets/download';
import type { AssetKind, AssetKinds, SkeletonAsset } from '../../engine/assets/kinds';
import type { SpriteFrame } from '../../engine/assets/SpriteFrame';
import { device } from '../../engine/device';
import type { Sprite } from '../../engine/draw/Sprite';
import { type Node, NodeEvent } from '../../engine/node/Node';
import type { Skeleton } from '../../engine/skeleton/Skeleton';
import { inlinePictures } from '../../engine/text/inlinePictures';
import { errorText } from '../errorLog';
import { i18nMgr } from '../i18n/i18nMgr';
import { i18nSprite } from '../i18n/i18nSprite';
import { PathPicture } from '../layout/PathPicture';
import { logger } from '../tools/logger';
import type { SpriteFlip } from '../widgets/pictures/SpriteFlip';
import { SpineSkeleton } from '../widgets/SpineSkeleton';
import { LeftAssets } from './LeftAssets';

/** How long until what failed to load is asked for again (ms); it doubles each time. */
const firstWait = 5000;

/** A picture or skeleton remembers what was last asked for it: the newest request wins, whichever arrives first. */
type Asked<T> = T & { ___lastLoadPath_?: string };
/** A frame remembers the path by which it was asked for. */
type LoadedFrame = SpriteFrame & { ___loadPath_?: string };

interface Showing {
  onOk?(): void;
  onFail?(): void;
  /** The sprite was gone when its picture arrived. */
  onGone?(): void;
  /** What the sprite showed before stays until then. */
  keepsLast?: boolean;
}

/** The assets that a node holds, each once. */
const usedBy = new WeakMap<Node, Set<Asset>>();

/** Loads pictures, figures and other assets, shows them, and lets go of what no node uses any more. */
export class AssetLoader {
  /** How long an asset stays after its last user went; a moment later it is often wanted again. */
  releaseAfter = device.kind === 'native' && device.os === 'ios' ? 0 : 30_000;

  private readonly left = new LeftAssets();
  /** How much that shows is on its way. */
  private asked = 0;
  /** What asks again for that which a lost network kept away. */
  private readonly missing = new Set<() => void>();

  constructor() {
    inlinePictures.load = (path, node) => this.loadInline(path, node);
  }

  // ---- what a picture or a figure shows

  /** Until the picture arrives the sprite shows nothing. A request that a newer one replaced calls nobody. */
  loadSpriteFrame(path: string, sprite: Sprite | null | undefined, onOk?: () => void, onFail?: () => void): void {
    this.showPicture(path, sprite, { onOk, onFail });
  }

  /** The last picture stays until the new one is there: for a face that changes, or the place around it. */
  changeSpriteFrame(path: string, sprite: Sprite, onOk?: () => void): void {
    this.showPicture(path, sprite, { onOk, keepsLast: true });
  }

  /** As `loadSpriteFrame`; `onFail` also hears of a sprite that is gone when its picture arrives. */
  loadSpriteFrameForSpriteFlip(path: string, sprite: SpriteFlip, onOk?: () => void, onFail?: () => void): void {
    this.showPicture(path, sprite, { onOk, onFail, onGone: onFail });
  }

  private showPicture(
    path: string,
    sprite: Sprite | null | undefined,
    { onOk, onFail, onGone, keepsLast = false }: Showing,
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
    this.loadWhileWanted('picture', path, isWanted, show, onFail);
  }

  /** The network is back: whatever it kept away comes now. */
  bringMissing(): void {
    for (const ask of [...this.missing]) ask();
  }

  /**
   * A screen that stays open gets what a lost network kept away: it is asked for again as long as it is wanted. `onFail` hears
   * of the first failure.
   */
  loadWhileWanted<K extends AssetKind>(
    kind: K,
    path: string,
    isWanted: () => boolean,
    onOk: (asset: AssetKinds[K]) => void,
    onFail?: () => void,
  ): void {
    const ask = (wait: number) => {
      this.ask(kind, path).then(onOk, (error: unknown) => {
        if (wait === firstWait) {
          logFailure(path, error);
          onFail?.();
        }
        if (error instanceof Refusal) return;
        const again = () => {
          clearTimeout(timer);
          this.missing.delete(again);
          if (isWanted()) ask(2 * wait);
        };
        const timer = setTimeout(again, wait);
        this.missing.add(again);
      });
    };
    ask(firstWait);
  }

  private ask<K extends AssetKind>(kind: K, path: string): Promise<AssetKinds[K]> {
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
    const ready = target?.isValid && this.loaded('skeleton', path);
    if (ready) return show(ready);
    // Whoever says what becomes of a failure has gone on without the figure.
    const isWanted = () => !onFail && Boolean(target?.isValid) && target!.___lastLoadPath_ === path;
    this.loadWhileWanted('skeleton', path, isWanted, show, onFail);
  }

  private loadInline(path: string, node: Node): Promise<SpriteFrame> {
    return new Promise((resolve) => {
      const show = (frame: SpriteFrame) => {
        if (node.isValid) this.tie(frame, node);
        else this.letGo(frame);
        resolve(frame);
      };
      this.loadWhileWanted('picture', path, () => node.isValid, show);
    });
  }

  // ---- assets by their path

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

  /** The code of a screen that will open soon, and the pictures and figures that always stand on it. */
  async bringScreen(path: string, node: Node): Promise<void> {
    const prefab = await assets.loadPrefab(path).catch(() => null);
    const screen = prefab?.create();
    if (screen) this.bringLook(screen, node);
    screen?.destroy();
  }

  /** The pictures and figures that always stand on a screen, also where it hides them still; `node` holds them. */
  bringLook(screen: Node, node = screen): void {
    const words = screen.getComponentsInChildren(i18nSprite).filter(({ string }) => string);
    const pictures = [
      ...screen.getComponentsInChildren(PathPicture).map(({ path }) => path),
      ...words.map(({ string }) => i18nMgr.pathOfPicture(string)),
    ];
    for (const path of new Set(pictures)) void this.bring('picture', path, node);
    const figures = screen.getComponentsInChildren(SpineSkeleton).map(({ path }) => path);
    for (const path of new Set(figures)) void this.bring('skeleton', path, node);
  }

  /** The same asset if it is there already: a screen that opens again stands whole in its first frame. */
  private loaded<K extends AssetKind>(kind: K, path: string): AssetKinds[K] | undefined {
    const main = assets.getBundle('resources');
    if (!main) return undefined;
    const { bundle, rest } = resolve(path, main);
    return bundle.get(kind, rest);
  }

  // ---- who uses them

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

/** In one text: the error log keeps no more than the first. */
export function logFailure(path: string, error: unknown): void {
  logger.error(`${path}, err: ${errorText(error)}`);
}

function resolve(path: string, main: Bundle): { bundle: Bundle; rest: string } {
  if (!path.startsWith('$')) return { bundle: main, rest: path };
  const slash = path.indexOf('/');
  const bundle = assets.getBundle(path.slice(1, slash));
  return bundle ? { bundle, rest: path.slice(slash + 1) } : { bundle: main, rest: path };
}
