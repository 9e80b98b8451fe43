/*
 * Turns skeleton data, which refers to bones and slots by name, into lists that a pose can walk by
 * number each frame. `rigOf` builds this once per data object and hands the same result to every
 * caller, so it must be treated as read-only; whatever changes during play lives in the pose. To
 * sample a line, a pose calls `positionOn` with the time and passes the result to `valueAt`, so
 * one search serves both x and y.
 */
import type { AnimationData, BoneData, EventKey, KeyCurve, RegionData, SkeletonData, SlotData } from './SkeletonData';

/** Skeleton data made ready for playing: names are numbers, keys lie in plain lists. Made once, shared by all poses. */
export interface Rig {
  /**
   * `parent` is an index into this list, -1 for none. Parents must stand before their children: a
   * pose creates bones and computes matrices in one pass from the front.
   */
  bones: { data: BoneData; parent: number }[];
  /**
   * The order is the drawing order, back to front.
   */
  slots: { data: SlotData; bone: number; regions: Map<string, Region> }[];
  clips: Map<string, Clip>;
}

export interface Region {
  /** Its rectangle in the atlas picture. */
  rect: RegionData['region'];
  /** x, y of the lower left, lower right, upper right and upper left corner in the bone's space. */
  corners: number[];
}

export interface Clip {
  name: string;
  duration: number;
  bones: { bone: number; rotate?: Line; move?: Line; scale?: Line }[];
  /**
   * Attachment names switch at their times without blending; null shows nothing. Before the first
   * time the clip leaves the slot's attachment as it is.
   */
  slots: { slot: number; alpha?: Line; attachment?: { times: number[]; names: (string | null)[] } }[];
  /** By time. */
  events: EventKey[];
}

/** The keys of one value or of a pair. */
interface Line {
  times: number[];
  x: number[];
  y: number[];
  /**
   * The shape at an index bends the stretch from that key to the next, so the last one has no
   * effect.
   */
  shapes: (KeyCurve | undefined)[];
}

/**
 * Keyed by the object itself: an equal copy gets its own rig, and keys edited after the first use
 * aren't picked up. Being weak, the map doesn't keep data alive.
 */
const rigs = new WeakMap<SkeletonData, Rig>();

export function rigOf(data: SkeletonData): Rig {
  let rig = rigs.get(data);
  if (!rig) {
    rig = build(data);
    rigs.set(data, rig);
  }
  return rig;
}

function build(data: SkeletonData): Rig {
  const boneNumbers = new Map(data.bones.map((bone, i) => [bone.name, i]));
  const slotNumbers = new Map(data.slots.map((slot, i) => [slot.name, i]));
  return {
    bones: data.bones.map((bone) => ({ data: bone, parent: boneNumbers.get(bone.parent ?? '') ?? -1 })),
    slots: data.slots.map((slot) => ({
      data: slot,
      bone: boneNumbers.get(slot.bone) ?? 0,
      regions: new Map(Object.entries(data.attachments[slot.name] ?? {}).map(([name, one]) => [name, regionOf(one)])),
    })),
    clips: new Map(
      Object.entries(data.animations).map(([name, one]) => [name, clipOf(name, one, boneNumbers, slotNumbers)]),
    ),
  };
}

function regionOf(data: RegionData): Region {
  const { region, x = 0, y = 0, rotation = 0, width = region[2], height = region[3] } = data;
  const cos = Math.cos((rotation * Math.PI) / 180);
  const sin = Math.sin((rotation * Math.PI) / 180);
  const corners: number[] = [];
  // `Quads.add` pairs the corners with texture sides by this order. A 4 by 4 region without offset
  // or turn gives (-2, -2), (2, -2), (2, 2), (-2, 2).
  for (const [right, up] of [
    [-0.5, -0.5],
    [0.5, -0.5],
    [0.5, 0.5],
    [-0.5, 0.5],
  ]) {
    const dx = right * width;
    const dy = up * height;
    corners.push(x + dx * cos - dy * sin, y + dx * sin + dy * cos);
  }
  return { rect: region, corners };
}

function clipOf(name: string, data: AnimationData, bones: Map<string, number>, slots: Map<string, number>): Clip {
  const clip: Clip = { name, duration: data.duration, bones: [], slots: [], events: [] };
  for (const [boneName, lines] of Object.entries(data.bones ?? {})) {
    const bone = bones.get(boneName);
    // Lines for a bone the skeleton doesn't have are skipped, as are those for unknown slots
    // below.
    if (bone === undefined) continue;
    // A single value travels as x with a y of 0, so `lineOf` serves angles and alpha as well as
    // pairs.
    const rotate = lines.rotate && lineOf(lines.rotate.map(([time, value, shape]) => [time, value, 0, shape]));
    clip.bones.push({
      bone,
      rotate,
      move: lines.move && lineOf(lines.move),
      scale: lines.scale && lineOf(lines.scale),
    });
  }
  for (const [slotName, lines] of Object.entries(data.slots ?? {})) {
    const slot = slots.get(slotName);
    if (slot === undefined) continue;
    clip.slots.push({
      slot,
      alpha: lines.alpha && lineOf(lines.alpha.map(([time, value, shape]) => [time, value, 0, shape])),
      attachment: lines.attachment && {
        times: lines.attachment.map(([time]) => time),
        names: lines.attachment.map(([, attachment]) => attachment),
      },
    });
  }
  // Listeners are told in list order, so it must be by time. The copy keeps the sort from
  // reordering the caller's data; events at the same time keep their order.
  clip.events = [...(data.events ?? [])].sort((a, b) => a.time - b.time);
  return clip;
}

function lineOf(keys: [time: number, x: number, y: number, shape?: KeyCurve][]): Line | undefined {
  // No line at all rather than an empty one: a pose then skips the value, and `positionOn` can
  // count on a first key.
  if (keys.length === 0) return undefined;
  return {
    times: keys.map(([time]) => time),
    x: keys.map(([, x]) => x),
    y: keys.map(([, , y]) => y),
    shapes: keys.map(([, , , shape]) => shape),
  };
}

function shaped(part: number, shape: KeyCurve | undefined): number {
  if (shape === undefined) return part;
  if (shape === 'smooth') return part * part * (3 - 2 * part);
  if (shape === 'in') return part * part;
  if (shape === 'out') return part * (2 - part);
  // For the remaining shape the value stays on its key and jumps when the next one is reached.
  return 0;
}

/** Where a time lies on a line: 2.25 is a quarter of the way from the third key to the fourth. */
export function positionOn(line: Line, time: number): number {
  const { times } = line;
  const last = times.length - 1;
  if (time <= times[0]) return 0;
  if (time >= times[last]) return last;
  // The two returns above leave a time strictly between first and last key, so this search ends at
  // a key with a later one after it and the division below is never by zero. Times must ascend.
  let key = last - 1;
  while (times[key] > time) key--;
  return key + shaped((time - times[key]) / (times[key + 1] - times[key]), line.shapes[key]);
}

export function valueAt(values: number[], position: number): number {
  const key = Math.floor(position);
  const part = position - key;
  // On a key exactly, the next value isn't touched; after the last key there is none, and the sum
  // would be NaN. With values 40 and 80, position 0.25 gives 50.
  return part === 0 ? values[key] : values[key] + (values[key + 1] - values[key]) * part;
}
