/*
 * Lays out the head widget: a square picture that a round mask clips, a frame, and a level badge
 * that stays hidden until `show` in headPrefab switches it on.
 */
import { Mask } from '../../engine/draw/Mask';
import { color } from '../../foundation/layout/look';
import { box, fill, has, picture, text } from '../../foundation/layout/pieces';
import { headPrefab } from './headPrefab';
import { square } from './square';

const radius = 44;
const corners = 32;
/**
 * Corners stand 360 / 32 = 11.25 degrees apart: corner 0 at (44, 0), corner 8 at about (0, 44).
 * The circle is 88 across, just inside the 90 box.
 */
export const circle = Array.from({ length: corners }, (_, i) => ({
  x: radius * Math.cos((i * 2 * Math.PI) / corners),
  y: radius * Math.sin((i * 2 * Math.PI) / corners),
}));

export default square(headPrefab, [
  box('round', { width: 90, height: 90, with: has(Mask, { polygon: circle }) }, [
    picture('_picture', '', { width: 90, height: 90 }),
  ]),
  picture('_frame', '', { width: 102, height: 102 }),
  fill('_level', color.ink, { bottom: -2, width: 42, height: 22, active: false }, [
    text('_labLevel', { left: 2, right: 2, size: 18, weight: 600, align: 'center' }),
  ]),
]);
