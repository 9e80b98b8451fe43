import { type Matrix, type Point, unapply } from '../node/matrix';
import { type Clip, positionOn, type Region, type Rig, rigOf, valueAt } from './rig';
import type { BoneData, SkeletonData } from './SkeletonData';
import { type SkeletonEvent, TrackEntry } from './TrackEntry';

const radians = Math.PI / 180;

/** Which values of a bone or a slot animations hold; the others keep what was written. */
const Held = { rotation: 1, place: 2, scale: 4, alpha: 8, attachment: 16 } as const;

/**
 * A bone as it stands now. Its local values may be written: what an animation moves holds until the next update, the
 * rest for good.
 */
export class Bone {
  x = 0;
  y = 0;
  rotation = 0;
  scaleX = 1;
  scaleY = 1;

  held = 0;
  /** The values at the start of the mix that runs, and which of them were held. */
  readonly from = { x: 0, y: 0, rotation: 0, scaleX: 1, scaleY: 1, held: 0 };
  readonly matrix: Matrix = { a: 1, b: 0, c: 0, d: 1, tx: 0, ty: 0 };

  constructor(
    private readonly pose: SkeletonPose,
    readonly setup: BoneData,
    readonly parent: Bone | null,
  ) {
    this.rest(~0);
  }

  get name(): string {
    return this.setup.name;
  }

  /** From this bone's space to the skeleton's; tx and ty are the bone's place there. */
  get world(): Readonly<Matrix> {
    this.pose.placeBones();
    return this.matrix;
  }

  fromSkeleton(point: Point): Point {
    return unapply(this.world, point);
  }

  /** Takes the given values back to the setup pose. */
  rest(held: number): void {
    const { setup } = this;
    if (held & Held.rotation) this.rotation = setup.rotation ?? 0;
    if (held & Held.place) {
      this.x = setup.x ?? 0;
      this.y = setup.y ?? 0;
    }
    if (held & Held.scale) {
      this.scaleX = setup.scaleX ?? 1;
      this.scaleY = setup.scaleY ?? 1;
    }
  }
}

export class Slot {
  /** The name of what it shows; null: nothing. What an animation changes holds until the next update. */
  attachment: string | null;
  alpha: number;

  held = 0;
  fromAlpha = 1;
  readonly additive: boolean;

  constructor(
    readonly name: string,
    readonly bone: Bone,
    private readonly regions: Map<string, Region>,
    private readonly setup: { attachment: string | null; alpha: number },
    blend: 'normal' | 'add' = 'normal',
  ) {
    this.attachment = setup.attachment;
    this.alpha = setup.alpha;
    this.additive = blend === 'add';
  }

  get region(): Region | undefined {
    return this.attachment === null ? undefined : this.regions.get(this.attachment);
  }

  rest(held: number): void {
    if (held & Held.attachment) this.attachment = this.setup.attachment;
    if (held & Held.alpha) this.alpha = this.setup.alpha;
  }
}

/**
 * A skeleton in motion: tracks play animations one over the other, the higher ones last. An animation that takes the
 * place of another goes on from the pose that stood there, over `mix` seconds. Animations asked for before the data is
 * there start when it arrives.
 */
export class SkeletonPose {
  bones: Bone[] = [];
  slots: Slot[] = [];
  /** Seconds of mixing where a call gives none. */
  mix = 0.1;
  onComplete: ((entry: TrackEntry) => void) | null = null;
  onEvent: ((entry: TrackEntry, event: SkeletonEvent) => void) | null = null;

  private rig: Rig | null = null;
  private readonly tracks: (TrackEntry | null)[] = [];
  private mixTime = 0;
  private mixLength = 0;
  /** The tracks have changed since the pose was made. */
  private stale = false;

  constructor(data?: SkeletonData) {
    if (data) this.load(data);
  }

  /** Gives back the names of animations that were asked for and aren't there. */
  load(data: SkeletonData): string[] {
    const rig = rigOf(data);
    this.rig = rig;
    this.bones = [];
    for (const { data: bone, parent } of rig.bones) this.bones.push(new Bone(this, bone, this.bones[parent] ?? null));
    this.slots = rig.slots.map(({ data: slot, bone, regions }) => {
      const setup = { attachment: slot.attachment ?? null, alpha: slot.alpha ?? 1 };
      return new Slot(slot.name, this.bones[bone], regions, setup, slot.blend);
    });
    this.mixLength = 0;
    this.stale = true;
    const missing: string[] = [];
    this.tracks.forEach((first, track) => {
      const entries: TrackEntry[] = [];
      for (let entry = first; entry; entry = entry.next) {
        entry.clip = rig.clips.get(entry.animation) ?? null;
        if (entry.clip) entries.push(entry);
        else missing.push(entry.animation);
      }
      entries.forEach((entry, i) => {
        entry.next = entries[i + 1] ?? null;
      });
      this.tracks[track] = entries[0] ?? null;
    });
    return missing;
  }

  /** Takes the data away and everything that played on it. */
  unload(): void {
    this.rig = null;
    this.bones = [];
    this.slots = [];
    this.tracks.length = 0;
  }

  // ---- tracks

  /** Plays an animation now, in place of what its track played and had queued. Null: there is none of that name. */
  setAnimation(track: number, name: string, loop = false, mix = this.mix): TrackEntry | null {
    const entry = this.entry(track, name, loop, mix);
    if (entry) this.start(entry);
    return entry;
  }

  /** Plays an animation when what its track plays has ended (a loop, when it comes round). */
  addAnimation(track: number, name: string, loop = false, mix = this.mix): TrackEntry | null {
    const entry = this.entry(track, name, loop, mix);
    if (!entry) return null;
    let last = this.tracks[track];
    while (last?.next) last = last.next;
    if (last) last.next = entry;
    else this.start(entry);
    return entry;
  }

  /** Empties a track; what it moved goes back to the setup pose, or to the tracks beneath, over `mix` seconds. */
  clearTrack(track: number, mix = 0): void {
    if (!this.tracks[track]) return;
    this.startMix(mix);
    this.tracks[track] = null;
    this.stale = true;
  }

  clearTracks(mix = 0): void {
    for (let track = 0; track < this.tracks.length; track++) this.clearTrack(track, mix);
  }

  /** What a track plays; one that has ended stays there and holds its last pose. */
  current(track: number): TrackEntry | null {
    return this.tracks[track] ?? null;
  }

  get isMoving(): boolean {
    return this.mixLength > 0 || this.tracks.some((entry) => entry !== null && (!entry.done || entry.next !== null));
  }

  hasAnimation(name: string): boolean {
    return this.rig?.clips.has(name) ?? false;
  }

  findBone(name: string): Bone | null {
    this.settle();
    return this.bones.find((bone) => bone.name === name) ?? null;
  }

  findSlot(name: string): Slot | null {
    this.settle();
    return this.slots.find((slot) => slot.name === name) ?? null;
  }

  // ---- time

  update(dt: number): void {
    if (!this.rig) return;
    this.settle();
    if (this.mixLength > 0) this.mixTime += dt;
    for (let track = 0; track < this.tracks.length; track++) {
      const entry = this.tracks[track];
      if (entry) this.advance(entry, dt * entry.timeScale);
    }
    this.stale = true;
    this.settle();
  }

  /** Brings the pose in line with the tracks, when one changed since the last update. */
  settle(): void {
    if (!this.stale || !this.rig) return;
    this.stale = false;
    for (const bone of this.bones) {
      bone.rest(bone.held);
      bone.held = 0;
    }
    for (const slot of this.slots) {
      slot.rest(slot.held);
      slot.held = 0;
    }
    for (const entry of this.tracks) if (entry?.clip) this.pose(entry.clip, entry.time);
    if (this.mixLength > 0) this.blend();
  }

  /** Brings the bones' matrices in line with their local values. */
  placeBones(): void {
    this.settle();
    for (const bone of this.bones) {
      const { matrix, rotation, scaleX, scaleY } = bone;
      const cos = rotation === 0 ? 1 : Math.cos(rotation * radians);
      const sin = rotation === 0 ? 0 : Math.sin(rotation * radians);
      const parent = bone.parent?.matrix;
      const a = cos * scaleX;
      const b = sin * scaleX;
      const c = -sin * scaleY;
      const d = cos * scaleY;
      if (!parent) {
        matrix.a = a;
        matrix.b = b;
        matrix.c = c;
        matrix.d = d;
        matrix.tx = bone.x;
        matrix.ty = bone.y;
        continue;
      }
      matrix.a = parent.a * a + parent.c * b;
      matrix.b = parent.b * a + parent.d * b;
      matrix.c = parent.a * c + parent.c * d;
      matrix.d = parent.b * c + parent.d * d;
      matrix.tx = parent.a * bone.x + parent.c * bone.y + parent.tx;
      matrix.ty = parent.b * bone.x + parent.d * bone.y + parent.ty;
    }
  }

  // ---- how it works

  private entry(track: number, name: string, loop: boolean, mix: number): TrackEntry | null {
    if (this.rig && !this.hasAnimation(name)) return null;
    const entry = new TrackEntry(track, name, loop, mix);
    entry.clip = this.rig?.clips.get(name) ?? null;
    return entry;
  }

  private start(entry: TrackEntry): void {
    this.startMix(entry.mix);
    while (this.tracks.length <= entry.track) this.tracks.push(null);
    this.tracks[entry.track] = entry;
    this.stale = true;
  }

  /** Keeps the pose that stands now, to go on from there. Without a mix, or from rest, the change shows at once. */
  private startMix(seconds: number): void {
    this.mixLength = 0;
    if (!this.rig || seconds <= 0 || this.tracks.every((entry) => entry === null)) return;
    this.settle();
    for (const bone of this.bones) {
      const { from } = bone;
      from.x = bone.x;
      from.y = bone.y;
      from.rotation = bone.rotation;
      from.scaleX = bone.scaleX;
      from.scaleY = bone.scaleY;
      from.held = bone.held;
    }
    for (const slot of this.slots) slot.fromAlpha = slot.alpha;
    this.mixTime = 0;
    this.mixLength = seconds;
  }

  /** Moves an entry on and tells what it passes: its events in order, its end, and again for every loop in between. */
  private advance(entry: TrackEntry, dt: number): void {
    let left = dt;
    while (!entry.done) {
      const end = entry.animationEnd;
      const to = Math.min(end, entry.time + left);
      left -= to - entry.time;
      entry.time = to;
      if (!this.tellEvents(entry, to) || to < end) return;
      if (!entry.loop) entry.done = true;
      entry.onComplete?.(entry);
      this.onComplete?.(entry);
      if (this.tracks[entry.track] !== entry) return;
      if (entry.next || !entry.loop) break;
      entry.startOver();
      if (end <= 0) return;
    }
    if (!entry.next) return;
    this.start(entry.next);
    this.advance(entry.next, Math.max(0, left));
  }

  /** False when a listener has put something else on the track. */
  private tellEvents(entry: TrackEntry, to: number): boolean {
    const from = entry.told;
    entry.told = to;
    for (const event of entry.clip?.events ?? []) {
      if (event.time <= from || event.time > to) continue;
      entry.onEvent?.(entry, event);
      this.onEvent?.(entry, event);
      if (this.tracks[entry.track] !== entry) return false;
    }
    return true;
  }

  private pose(clip: Clip, time: number): void {
    for (const { bone: number, rotate, move, scale } of clip.bones) {
      const bone = this.bones[number];
      const { setup } = bone;
      if (rotate) {
        bone.rotation = (setup.rotation ?? 0) + valueAt(rotate.x, positionOn(rotate, time));
        bone.held |= Held.rotation;
      }
      if (move) {
        const position = positionOn(move, time);
        bone.x = (setup.x ?? 0) + valueAt(move.x, position);
        bone.y = (setup.y ?? 0) + valueAt(move.y, position);
        bone.held |= Held.place;
      }
      if (scale) {
        const position = positionOn(scale, time);
        bone.scaleX = (setup.scaleX ?? 1) * valueAt(scale.x, position);
        bone.scaleY = (setup.scaleY ?? 1) * valueAt(scale.y, position);
        bone.held |= Held.scale;
      }
    }
    for (const { slot: number, alpha, attachment } of clip.slots) {
      const slot = this.slots[number];
      if (alpha) {
        slot.alpha = valueAt(alpha.x, positionOn(alpha, time));
        slot.held |= Held.alpha;
      }
      if (!attachment) continue;
      slot.held |= Held.attachment;
      if (time < attachment.times[0]) continue;
      let key = attachment.times.length - 1;
      while (attachment.times[key] > time) key--;
      slot.attachment = attachment.names[key];
    }
  }

  private blend(): void {
    const part = this.mixTime / this.mixLength;
    if (part >= 1) {
      this.mixLength = 0;
      return;
    }
    for (const bone of this.bones) {
      const { from } = bone;
      const held = bone.held | from.held;
      bone.held = held;
      if (held & Held.rotation) {
        const turn = bone.rotation - from.rotation;
        bone.rotation = from.rotation + (turn - 360 * Math.round(turn / 360)) * part;
      }
      if (held & Held.place) {
        bone.x = from.x + (bone.x - from.x) * part;
        bone.y = from.y + (bone.y - from.y) * part;
      }
      if (held & Held.scale) {
        bone.scaleX = from.scaleX + (bone.scaleX - from.scaleX) * part;
        bone.scaleY = from.scaleY + (bone.scaleY - from.scaleY) * part;
      }
    }
    for (const slot of this.slots) {
      if (slot.held & Held.alpha) slot.alpha = slot.fromAlpha + (slot.alpha - slot.fromAlpha) * part;
    }
  }
}
