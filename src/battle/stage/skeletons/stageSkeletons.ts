import type { SkeletonAsset } from '../../../engine/assets/kinds';
import type { Node } from '../../../engine/node/Node';
import { AppMain } from '../../../foundation/AppMain';
import { errorText } from '../../../foundation/errorLog';
import { stageLog } from '../stageLog';

/** Units drop in with these. */
export const entrance = { behind: 'spine/uiSpine/UI_0018_dc_02', before: 'spine/uiSpine/UI_0018_dc_01' };

/**
 * The skeletons of the battle on the stage. Each is loaded once and stays until the stage goes, so that an effect that was
 * preloaded or seen before begins in the frame that asks for it. One that can't be had is told once.
 */
class StageSkeletons {
  private stage: Node | null = null;
  private readonly known = new Map<string, SkeletonAsset | null>();
  private readonly coming = new Map<string, Promise<SkeletonAsset | null>>();

  /** From now on `stage` holds them. */
  open(stage: Node): void {
    this.stage = stage;
    this.known.clear();
    this.coming.clear();
  }

  close(stage: Node): void {
    if (this.stage !== stage) return;
    this.stage = null;
    this.known.clear();
    this.coming.clear();
  }

  /** Undefined: not here yet; null: there is none. */
  get(path: string): SkeletonAsset | null | undefined {
    return this.known.get(path);
  }

  load(path: string): Promise<SkeletonAsset | null> {
    let coming = this.coming.get(path);
    if (!coming) {
      coming = this.fetch(path, this.stage);
      this.coming.set(path, coming);
    }
    return coming;
  }

  private async fetch(path: string, stage: Node | null): Promise<SkeletonAsset | null> {
    const { Loader } = AppMain.Invoke;
    const asset = await Loader.load('skeleton', path).catch((error: unknown) => {
      stageLog.error(`no skeleton ${path}: ${errorText(error)}`);
      return null;
    });
    if (asset && stage?.isValid) Loader.tie(asset, stage);
    else if (asset) Loader.letGo(asset);
    if (stage === this.stage) this.known.set(path, asset);
    return asset;
  }
}

export const stageSkeletons = new StageSkeletons();
