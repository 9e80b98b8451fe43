/*
 * Lays out three conditions, each with its star, for pveSTEndPrefab to fill.
 */
import { panel } from '../../../foundation/layout/controls';
import { type Piece, picture, text, whole, widget } from '../../../foundation/layout/pieces';
import { blockWidth } from '../endScreen.layout';
import { pveSTEndPrefab } from './pveSTEndPrefab';

/**
 * Three lines and both edges make a height of 3 * 50 + 2 * 14 = 178. The first star stands at 14 +
 * 50 - 42 = 22, and each further one 50 lower.
 */
const lineHeight = 50;
const edge = 14;

/** A condition with its star, in the order of the level. */
const line = (slot: number): Piece[] => [
  picture(`_imgStar${slot}`, '$bundleRes/public/preload/star1/da', {
    left: 24,
    top: edge + slot * lineHeight - 42,
    width: 34,
    height: 34,
  }),
  text(`_labCondition${slot}`, { left: 74, right: 24, top: edge + slot * lineHeight - 38, size: 20, weight: 600 }),
];

export default widget(pveSTEndPrefab, blockWidth, 3 * lineHeight + 2 * edge, [
  panel(whole),
  ...[1, 2, 3].flatMap((slot) => line(slot)),
]);
