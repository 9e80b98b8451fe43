import type { SkeletonAsset } from '../assets/kinds';
import { Renderable } from '../draw/Renderable';
import { type Look, newLook, type Rgb, setRgb } from './quads';
import { type Bone, SkeletonPose, type Slot } from './SkeletonPose';
import type { SkeletonEvent, TrackEntry } from './TrackEntry';

/** How light falls on a figure; heights and distances count in the skeleton's own units. */
export interface Lighting {
  /** Its outline in one colour, a little to one side behind it: the light along its edge. */
  rims?: { color: string; x: number; y: number }[];
  /** Mixes it towards a colour, by `amount` (0 to 255) at the height `from` and below, and not at all at `to`. */
  shade?: { color: string; amount: number; from: number; to: number };
  /** On a stage: its outline on the ground. Each unit of its height lies so far to the right and up. */
  shadow?: { color: string; alpha: number; right: number; up: number };
}

/**
 * A skeletal animation on a node, flat in a screen or standing in space. Animations may be asked for before the data
 * has come; they start with it.
 */
export class Skeleton extends Renderable {
  readonly kind = 'skeleton';

  readonly pose = new SkeletonPose();
  /** Speed of everything that it plays. */
  timeScale = 1;
  paused = false;

  private asset: SkeletonAsset | null = null;
  private shown = 255;
  private light = 255;
  private turned = false;
  private goal = '#ffffff';
  private mixed = 0;
  private lit: Lighting = {};
  private readonly shownLook = newLook();
  private readonly shadeColor: Rgb = { red: 0, green: 0, blue: 0 };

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

  /** What `mix` mixes the figure towards. */
  get mixColor(): string {
    return this.goal;
  }

  set mixColor(color: string) {
    this.goal = color;
    this.redraw();
  }

  /** 0 (as drawn) to 255 (its outline filled with `mixColor`); a flash is a tween of it down to 0. */
  get mix(): number {
    return this.mixed;
  }

  set mix(value: number) {
    this.mixed = Math.min(255, Math.max(0, value));
    this.redraw();
  }

  get lighting(): Lighting {
    return this.lit;
  }

  set lighting(lighting: Lighting) {
    this.lit = lighting;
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
    const look = this.shownLook;
    setRgb(look.tint, this.color, this.light / 255);
    look.alpha = this.shown / 255;
    look.gray = this.gray ? 1 : 0;
    setRgb(look.goal, this.goal);
    look.mix = this.mixed / 255;
    const { shade } = this.lit;
    look.shade = shade ? { ...shade, color: this.shadeColor, amount: shade.amount / 255 } : null;
    if (shade) setRgb(this.shadeColor, shade.color);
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
