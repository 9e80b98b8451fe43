import type { SkeletonPose, Slot } from './SkeletonPose';

/**
 * Of each corner: x, y, layer, u, v, red, green, blue, alpha, grey. Colours are multiplied with alpha already. Layers
 * count away from the viewer; they matter where depth is told apart.
 */
export const cornerFloats = 10;

/** How a figure is tinted as a whole; all from 0 to 1. */
export interface Look {
  red: number;
  green: number;
  blue: number;
  alpha: number;
  gray: number;
}

/** The colour of "#rrggbb" into a look. */
export function tint(look: Look, color: string, strength = 1): void {
  const value = Number.parseInt(color.slice(1), 16);
  look.red = ((value >> 16) / 255) * strength;
  look.green = (((value >> 8) & 255) / 255) * strength;
  look.blue = ((value & 255) / 255) * strength;
}

/** Corner numbers of so many quads, two triangles each. */
export function quadIndices(count: number): Uint16Array {
  const indices = new Uint16Array(count * 6);
  for (let i = 0; i < count; i++)
    indices.set(
      [0, 1, 2, 0, 2, 3].map((corner) => i * 4 + corner),
      i * 6,
    );
  return indices;
}

/** Writes the four corners of one picture; an additive one covers nothing of what lies beneath. */
export function writeQuad(
  out: Float32Array,
  quad: number,
  layer: number,
  corners: ArrayLike<number>,
  sides: readonly [left: number, bottom: number, right: number, top: number],
  look: Look,
  alpha: number,
  additive: boolean,
): void {
  const cover = look.alpha * alpha;
  let at = quad * 4 * cornerFloats;
  for (let corner = 0; corner < 4; corner++) {
    out[at++] = corners[corner * 2];
    out[at++] = corners[corner * 2 + 1];
    out[at++] = layer;
    out[at++] = sides[corner === 0 || corner === 3 ? 0 : 2];
    out[at++] = sides[corner < 2 ? 1 : 3];
    out[at++] = look.red * cover;
    out[at++] = look.green * cover;
    out[at++] = look.blue * cover;
    out[at++] = additive ? 0 : cover;
    out[at++] = look.gray;
  }
}

const corners = new Float32Array(8);
const sides: [number, number, number, number] = [0, 0, 0, 0];

/**
 * Writes what a pose shows in skeleton units, back to front; gives back the number of quads.
 *
 * `ghost` is for a translucent figure whose limbs must not show through each other: the front ones come first and, by
 * their layer, hide those behind. What only adds light comes after them.
 */
export function writePose(
  out: Float32Array,
  pose: SkeletonPose,
  look: Look,
  atlas: { width: number; height: number },
  ghost = false,
): number {
  pose.placeBones();
  const { slots } = pose;
  let count = 0;
  if (!ghost) {
    for (const slot of slots) if (writeSlot(out, count, 0, slot, look, atlas)) count++;
    return count;
  }
  const last = slots.length - 1;
  for (let i = last; i >= 0; i--) {
    if (!slots[i].additive && writeSlot(out, count, last - i, slots[i], look, atlas)) count++;
  }
  for (let i = 0; i <= last; i++) {
    if (slots[i].additive && writeSlot(out, count, last - i, slots[i], look, atlas)) count++;
  }
  return count;
}

/** False when the slot shows nothing. */
function writeSlot(
  out: Float32Array,
  quad: number,
  layer: number,
  slot: Slot,
  look: Look,
  atlas: { width: number; height: number },
): boolean {
  const { region } = slot;
  if (!region || slot.alpha <= 0) return false;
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
  writeQuad(out, quad, layer, corners, sides, look, slot.alpha, slot.additive);
  return true;
}
