import type { Asset } from '../../engine/assets/Asset';
import { SkeletonAsset } from '../../engine/assets/kinds';
import { SpriteFrame } from '../../engine/assets/SpriteFrame';

/** Pixels of the design, each of which takes 4 bytes twice: some ten backgrounds. */
const mostPixels = 16_000_000;

interface Rest {
  users: number;
  pixels: number;
  timer: ReturnType<typeof setTimeout>;
}

/** What its last user has left: it stays a while, for it is often wanted again. When there is much of it, the first go sooner. */
export class LeftAssets {
  private readonly resting = new Map<Asset, Rest>();
  private pixels = 0;

  /** Takes over a user's hold on the asset for so many ms. */
  keep(asset: Asset, ms: number): void {
    const known = this.take(asset);
    const rest = {
      users: (known?.users ?? 0) + 1,
      pixels: pixelsOf(asset),
      timer: setTimeout(() => this.free(asset), ms),
    };
    // The last in the map has been left last.
    this.resting.set(asset, rest);
    this.pixels += rest.pixels;
    // Not at once: somebody may have asked for one of them in this very turn.
    if (this.pixels > mostPixels) setTimeout(() => this.makeRoom());
  }

  private makeRoom(): void {
    for (const oldest of this.resting.keys()) {
      if (this.pixels <= mostPixels) return;
      this.free(oldest);
    }
  }

  private take(asset: Asset): Rest | undefined {
    const rest = this.resting.get(asset);
    if (!rest) return undefined;
    clearTimeout(rest.timer);
    this.resting.delete(asset);
    this.pixels -= rest.pixels;
    return rest;
  }

  private free(asset: Asset): void {
    const { users = 0 } = this.take(asset) ?? {};
    for (let i = 0; i < users; i++) asset.decRef();
  }
}

function pixelsOf(asset: Asset): number {
  const picture = asset instanceof SkeletonAsset ? asset.atlas : asset;
  return picture instanceof SpriteFrame ? picture.width * picture.height : 0;
}
