import type { ModelAsset } from '../assets/kinds';
import { Renderable } from '../draw/Renderable';
import type { ModelClip } from './ModelData';

/** A 3D model under a Viewport3D, moved by the clips of its data. */
export class Model extends Renderable {
  readonly kind = 'model';

  /** Seconds of the clip that have run. */
  time = 0;
  timeScale = 1;
  paused = false;
  /** Told at the end of a clip, of a looping one at each end. */
  onFinished: ((clip: string) => void) | null = null;

  private asset: ModelAsset | null = null;
  private playing = '';
  private loops: boolean | undefined;
  private moving = false;
  private blob = 0;

  get modelData(): ModelAsset | null {
    return this.asset;
  }

  set modelData(asset: ModelAsset | null) {
    this.asset = asset;
    this.redraw();
  }

  /** Radius of the soft shadow that it throws on the ground beneath it; 0: none. */
  get shadow(): number {
    return this.blob;
  }

  set shadow(radius: number) {
    this.blob = radius;
    this.redraw();
  }

  /** The clip that moves it; one that has ended holds its last moment. */
  get clip(): ModelClip | null {
    return this.asset?.data.clips?.[this.playing] ?? null;
  }

  /** Starts a clip, or remembers it until the data is there. Looping is the clip's own choice unless given. */
  play(clip: string, loop?: boolean): void {
    if (this.asset && !this.asset.data.clips?.[clip]) console.error(`model ${this.asset.path} has no clip ${clip}`);
    this.playing = clip;
    this.loops = loop;
    this.time = 0;
    this.moving = true;
    this.redraw();
  }

  stop(): void {
    this.playing = '';
    this.moving = false;
    this.redraw();
  }

  override update(dt: number): void {
    const { clip } = this;
    if (!this.moving || !clip || this.paused) return;
    this.time += dt * this.timeScale;
    this.redraw();
    if (this.time < clip.duration) return;
    this.moving = (this.loops ?? clip.loop ?? false) && clip.duration > 0;
    this.time = this.moving ? this.time % clip.duration : clip.duration;
    this.onFinished?.(this.playing);
  }
}

declare module '../node/Component' {
  interface ComponentNames {
    Model: Model;
  }
}
