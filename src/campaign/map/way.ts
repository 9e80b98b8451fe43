/*
 * Draws one stretch of the campaign map between two points. The share already gone, from 0 to 1,
 * decides where the solid line ends and the dots begin, and each call clears the graphics and
 * draws afresh.
 */
import type { Graphics } from '../../engine/draw/Graphics';
import { color } from '../../foundation/layout/look';

type Place = [x: number, y: number];
export interface Way {
  from: Place;
  to: Place;
}

/**
 * Rough distance between dots. A way of 160 has 10 steps; with 0.35 gone, the dots start at step
 * ceil(3.5) = 4 and end at 9, which leaves the target itself free.
 */
const stepLength = 16;

/** Draws the way between two stops: dots ahead, a line as far as it was gone. */
export function drawWay(graphics: Graphics, { from, to }: Way, gone: number): void {
  // Point at a share of the way: 0 gives from, 1 gives to.
  const at = (share: number): Place => [from[0] + (to[0] - from[0]) * share, from[1] + (to[1] - from[1]) * share];
  graphics.clear();
  graphics.moveTo(...from).lineTo(...to);
  graphics.stroke('#08111b', 0.6, 13);
  const steps = Math.round(Math.hypot(to[0] - from[0], to[1] - from[1]) / stepLength);
  for (let step = Math.ceil(gone * steps); step < steps; step++) graphics.circle(...at(step / steps), 3);
  graphics.fill(color.dim);
  if (!gone) return;
  graphics.moveTo(...from).lineTo(...at(gone));
  graphics.stroke(color.cyan, 1, 5);
}
