import type { SkeletonPose, Slot } from './SkeletonPose';

/** The numbers of each corner: x, y, z, depth, u, v. */
export const placeFloats = 6;

/** A colour by its parts, each from 0 to 1. */
export interface Rgb {
  red: number;
  green: number;
  blue: number;
}

/** How a figure is coloured as a whole; everything but heights from 0 to 1. */
export interface Look {
  /** Multiplied with the picture. */
  tint: Rgb;
  alpha: number;
  gray: number;
  /** What it is mixed towards, and how much. */
  goal: Rgb;
  mix: number;
  /** Mixed towards a colour as well, fully at the height `from` and not at all at `to`. */
  shade: { color: Rgb; amount: number; from: number; to: number } | null;
}

export const newLook = (): Look => ({
  tint: { red: 1, green: 1, blue: 1 },
  alpha: 1,
  gray: 0,
  goal: { red: 1, green: 1, blue: 1 },
  mix: 0,
  shade: null,
});

/** Where a flat figure lies: its axes to the right and up, its origin, and how deep that counts. */
export interface Spot {
  right: readonly [x: number, y: number, z: number];
  up: readonly [x: number, y: number, z: number];
  origin: readonly [x: number, y: number, z: number];
  depth: number;
  /** Which of the pictures of a draw it shows. */
  picture: number;
}

/** "#rrggbb" by its parts. */
export function setRgb(rgb: Rgb, color: string, strength = 1): void {
  const value = Number.parseInt(color.slice(1), 16);
  rgb.red = ((value >> 16) / 255) * strength;
  rgb.green = (((value >> 8) & 255) / 255) * strength;
  rgb.blue = ((value & 255) / 255) * strength;
}

/** Corner numbers of so many quads, two triangles each. */
export function quadIndices(count: number): Uint32Array {
  const indices = new Uint32Array(count * 6);
  for (let quad = 0, at = 0; quad < count; quad++) {
    for (const corner of [0, 1, 2, 0, 2, 3]) indices[at++] = quad * 4 + corner;
  }
  return indices;
}

const black: Rgb = { red: 0, green: 0, blue: 0 };

/**
 * Quads as the graphics chip takes them, each a part of a picture. Colours are multiplied with alpha already: what shows
 * is `texel * tones[0] + texel.a * tones[1]`. The last byte of the second one holds the picture's number and, as 128,
 * whether it is grey.
 */
export class Quads {
  places = new Float32Array();
  tones = new Uint32Array();
  count = 0;

  get capacity(): number {
    return this.tones.length / 8;
  }

  reserve(quads: number): void {
    if (quads <= this.capacity) return;
    const { places, tones } = this;
    this.places = new Float32Array(quads * 4 * placeFloats);
    this.tones = new Uint32Array(quads * 8);
    this.places.set(places);
    this.tones.set(tones);
  }

  /**
   * Adds a quad. `corners` are x and y of the lower left, lower right, upper right and upper left one in the figure's own
   * space; an additive quad covers nothing of what lies beneath.
   */
  add(
    corners: ArrayLike<number>,
    sides: ArrayLike<number>,
    { right, up, origin, depth, picture }: Spot,
    look: Look,
    alpha: number,
    additive: boolean,
  ): void {
    const { places } = this;
    const { shade } = look;
    let at = this.count * 4 * placeFloats;
    for (let corner = 0; corner < 4; corner++) {
      const x = corners[corner * 2];
      const y = corners[corner * 2 + 1];
      places[at++] = right[0] * x + up[0] * y + origin[0];
      places[at++] = right[1] * x + up[1] * y + origin[1];
      places[at++] = right[2] * x + up[2] * y + origin[2];
      places[at++] = depth;
      places[at++] = sides[corner === 0 || corner === 3 ? 0 : 2];
      places[at++] = sides[corner < 2 ? 1 : 3];
      if (corner === 0 || shade) this.color(corner, y, picture, look, look.alpha * alpha, additive);
    }
    const first = this.count * 8;
    for (let i = first + 2; i < first + 8 && !shade; i++) this.tones[i] = this.tones[i - 2];
    this.count++;
  }

  private color(corner: number, y: number, picture: number, look: Look, alpha: number, additive: boolean): void {
    const { tint, goal, mix, shade } = look;
    const share = shade ? shade.amount * Math.min(1, Math.max(0, (shade.to - y) / (shade.to - shade.from))) : 0;
    const dark = shade?.color ?? black;
    const own = (1 - mix) * (1 - share) * alpha;
    const shaded = (1 - mix) * share * alpha;
    const mixed = mix * alpha;
    const at = this.count * 8 + corner * 2;
    this.tones[at] = pack(tint.red * own, tint.green * own, tint.blue * own, additive ? 0 : Math.round(alpha * 255));
    this.tones[at + 1] = pack(
      goal.red * mixed + dark.red * shaded,
      goal.green * mixed + dark.green * shaded,
      goal.blue * mixed + dark.blue * shaded,
      picture + (look.gray ? 128 : 0),
    );
  }
}

function pack(red: number, green: number, blue: number, last: number): number {
  return (Math.round(red * 255) | (Math.round(green * 255) << 8) | (Math.round(blue * 255) << 16) | (last << 24)) >>> 0;
}

const corners = new Float32Array(8);
const sides = new Float32Array(4);

/** How much deeper each layer of a ghost lies than the one before. */
const layerDepth = 2e-6;

/**
 * Writes what a pose shows, back to front.
 *
 * `ghost` is for a translucent figure whose limbs must not show through each other: the front ones come first and, by
 * their depth, hide those behind. What only adds light comes after them.
 */
export function writePose(
  out: Quads,
  pose: SkeletonPose,
  look: Look,
  atlas: { width: number; height: number },
  spot: Spot,
  { ghost = false, silhouette = false } = {},
): void {
  pose.placeBones();
  const { slots } = pose;
  out.reserve(out.count + slots.length);
  if (!ghost) {
    for (const slot of slots) if (!silhouette || !slot.additive) writeSlot(out, slot, look, atlas, spot);
    return;
  }
  const last = slots.length - 1;
  const layer = { ...spot };
  for (let i = last; i >= 0; i--) {
    layer.depth = spot.depth + (last - i) * layerDepth;
    if (!slots[i].additive) writeSlot(out, slots[i], look, atlas, layer);
  }
  if (silhouette) return;
  for (let i = 0; i <= last; i++) {
    layer.depth = spot.depth + (last - i) * layerDepth;
    if (slots[i].additive) writeSlot(out, slots[i], look, atlas, layer);
  }
}

function writeSlot(out: Quads, slot: Slot, look: Look, atlas: { width: number; height: number }, spot: Spot): void {
  const { region } = slot;
  if (!region || slot.alpha <= 0) return;
  const { a, b, c, d, tx, ty } = slot.bone.matrix;
  for (let i = 0; i < 8; i += 2) {
    const x = region.corners[i];
    const y = region.corners[i + 1];
    corners[i] = a * x + c * y + tx;
    corners[i + 1] = b * x + d * y + ty;
  }
  const [left, top, width, height] = region.rect;
  sides[0] = left / atlas.width;
  sides[1] = (top + height) / atlas.height;
  sides[2] = (left + width) / atlas.width;
  sides[3] = top / atlas.height;
  out.add(corners, sides, spot, look, slot.alpha, slot.additive);
}
