import type { SpriteFrame } from '../assets/SpriteFrame';
import { newLook, type Quads, type Spot, setRgb, writePose } from './quads';
import type { Skeleton } from './Skeleton';

/** Rims of a ghost lie behind all its limbs. */
const behindLimbs = 1e-3;
const outline = newLook();
outline.mix = 1;

/** How many quads a skeleton takes at most. */
export function quadsOf({ pose, lighting }: Skeleton): number {
  return Math.max(1, pose.slots.length) * (1 + (lighting.rims?.length ?? 0));
}

/** Writes a skeleton and the light along its edges. Of a `ghost` the limbs don't show through each other. */
export function writeSkeleton(
  out: Quads,
  skeleton: Skeleton,
  atlas: SpriteFrame,
  spot: Spot,
  alpha = 1,
  ghost = false,
): void {
  const { look, pose } = skeleton;
  look.alpha *= alpha;
  if (ghost) writePose(out, pose, look, atlas, spot, { ghost });
  for (const { color, x, y } of skeleton.lighting.rims ?? []) {
    setRgb(outline.goal, color);
    outline.alpha = look.alpha;
    const aside = { ...spot, origin: shifted(spot, x, y), depth: spot.depth + (ghost ? behindLimbs : 0) };
    writePose(out, pose, outline, atlas, aside, { ghost, silhouette: true });
  }
  if (!ghost) writePose(out, pose, look, atlas, spot);
}

/** The outline on the ground that `lighting` asks for. */
export function writeShadow(out: Quads, skeleton: Skeleton, atlas: SpriteFrame, spot: Spot, alpha: number): void {
  const { shadow } = skeleton.lighting;
  if (!shadow) return;
  setRgb(outline.goal, shadow.color);
  outline.alpha = (shadow.alpha / 255) * alpha;
  const { right, up } = spot;
  const fallen = [0, 1, 2].map((i) => right[i] * shadow.right + up[i] * shadow.up) as [number, number, number];
  writePose(out, skeleton.pose, outline, atlas, { ...spot, up: fallen }, { ghost: true, silhouette: true });
}

function shifted({ right, up, origin }: Spot, x: number, y: number): [number, number, number] {
  return [0, 1, 2].map((i) => origin[i] + right[i] * x + up[i] * y) as [number, number, number];
}
