/** How a layer of the stack looks from in front. */
interface LayerPlace {
  y: number;
  scale: number;
  opacity: number;
}

export const stackHeight = 560;
const front = -50;
const depthFactor = 1.2;
const yOf = (depth: number) => front + depth * (60 - 2 * depth);
const scaleOf = (y: number) => 0.9 * (1 - (depthFactor * y) / stackHeight);

/** By its depth: 0 in front, 1 and more behind; below 0 it leaves towards the player, gone at -1. */
export function placeAt(depth: number): LayerPlace {
  if (depth >= 0) return { y: yOf(depth), scale: scaleOf(yOf(depth)), opacity: Math.max(0, 255 - 70 * depth) };
  const gone = Math.min(1, -depth);
  return { y: front + 2 * gone * front, scale: scaleOf(front) * (1 + 0.2 * gone), opacity: 255 * (1 - gone ** 2) };
}
