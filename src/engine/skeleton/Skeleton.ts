import type { SkeletonAsset } from '../assets/kinds';
import { Renderable } from '../draw/Renderable';
import { type Look, tint } from './quads';
import { type Bone, SkeletonPose, type Slot } from './SkeletonPose';
import type { SkeletonEvent, TrackEntry } from './TrackEntry';

/**
 * A skeletal animation on a node, flat in a screen or standing in space. Animations may be asked for before the data
 * has come; they start with it.
 */
export class Skeleton extends Renderable {
  static override readonly className: string = 'Skeleton';
  readonly kind = 'skeleton';

  readonly pose = new SkeletonPose();
  /** Speed of everything that it plays. */
  timeScale = 1;
  paused = false;

  private asset: SkeletonAsset | null = null;
  private shown = 255;
  private light = 255;
  private turned = false;
  private readonly tinted: Look = { red: 1, green: 1, blue: 1, alpha: 1, gray: 0 };

  override copied(original: Skeleton): void {
    this.asset = null;
    this.skeletonData = original.skeletonData;
    const playing = original.getCurrent(0);
    if (playing) this.setAnimation(0, playing.animation, playing.loop, 0);
  }

  get skeletonData(): SkeletonAsset | null {
    return this.asset;
  }

  /** Other data ends what the old data played; the first data starts what was asked for meanwhile. */
  set skeletonData(asset: SkeletonAsset | null) {
    if (this.asset === asset) return;
    if (this.asset) this.pose.unload();
    this.asset = asset;
    if (asset) for (const name of this.pose.load(asset.data)) this.reportMissing(name);
    this.redraw();
  }

  // ---- playing

  /** Plays an animation on a track in place of what it played; null (and an error in the log) when there is none. */
  setAnimation(track: number, name: string, loop = false, mix?: number): TrackEntry | null {
    return this.played(name, this.pose.setAnimation(track, name, loop, mix));
  }

  /** Plays an animation after the one that its track plays. */
  addAnimation(track: number, name: string, loop = false, mix?: number): TrackEntry | null {
    return this.played(name, this.pose.addAnimation(track, name, loop, mix));
  }

  clearTrack(track: number, mix = 0): void {
    this.pose.clearTrack(track, mix);
    this.redraw();
  }

  clearTracks(mix = 0): void {
    this.pose.clearTracks(mix);
    this.redraw();
  }

  getCurrent(track: number): TrackEntry | null {
    return this.pose.current(track);
  }

  hasAnimation(name: string): boolean {
    return this.pose.hasAnimation(name);
  }

  /** Bones and slots may be written to; the next frame shows it. */
  findBone(name: string): Bone | null {
    this.redraw();
    return this.pose.findBone(name);
  }

  findSlot(name: string): Slot | null {
    this.redraw();
    return this.pose.findSlot(name);
  }

  /** Hears the end of every animation that plays here, and of every loop. */
  set onComplete(listener: ((entry: TrackEntry) => void) | null) {
    this.pose.onComplete = listener;
  }

  /** Hears the events of every animation that plays here. */
  set onEvent(listener: ((entry: TrackEntry, event: SkeletonEvent) => void) | null) {
    this.pose.onEvent = listener;
  }

  override update(dt: number): void {
    if (this.paused || this.timeScale === 0 || !this.pose.isMoving) return;
    this.pose.update(dt * this.timeScale);
    this.redraw();
  }

  // ---- looks

  /** 0 to 255, on top of the node's opacity. */
  get alpha(): number {
    return this.shown;
  }

  set alpha(value: number) {
    this.shown = Math.min(255, Math.max(0, value));
    this.redraw();
  }

  /** 0 (black) to 255 (as drawn): darkens every colour alike; a number, so that it can be tweened. */
  get brightness(): number {
    return this.light;
  }

  set brightness(value: number) {
    this.light = Math.min(255, Math.max(0, value));
    this.redraw();
  }

  /** In space: turns its face to the camera, whatever its node's own turn. */
  get billboard(): boolean {
    return this.turned;
  }

  set billboard(on: boolean) {
    this.turned = on;
    this.redraw();
  }

  /** For the painters. */
  get look(): Look {
    const look = this.tinted;
    tint(look, this.color, this.light / 255);
    look.alpha = this.shown / 255;
    look.gray = this.gray ? 1 : 0;
    return look;
  }

  private played(name: string, entry: TrackEntry | null): TrackEntry | null {
    if (entry) this.redraw();
    else this.reportMissing(name);
    return entry;
  }

  private reportMissing(name: string): void {
    console.error(`skeleton ${this.asset?.path} has no animation ${name}`);
  }
}

declare module '../node/Component' {
  interface ComponentNames {
    Skeleton: Skeleton;
  }
}
