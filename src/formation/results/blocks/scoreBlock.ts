/*
 * Builds a panel with a caption and one large amber figure below it. The two texts can also be had
 * alone from `score`, to be spread among the pieces of another widget.
 */
import { panel } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { has, type Piece, type ScreenClass, text, whole, widget } from '../../../foundation/layout/pieces';
import { UpdateLabelValue } from '../../../foundation/widgets/UpdateLabelValue';
import { blockWidth } from '../EndScreen';

export const scoreHeight = 104;

/** The one number that a battle was about, under its caption. */
export const score = (key: string): Piece[] => [
  text('caption', { key, size: 18, weight: 600, spacing: 1, left: 24, width: 300, top: 14, color: color.dim }),
  text('_labScore', {
    text: '0',
    size: 42,
    bold: true,
    color: color.amber,
    left: 24,
    width: 400,
    top: 40,
    with: has(UpdateLabelValue, { seconds: 0.8 }),
  }),
];

/**
 * The component given as `type` has to put the real number into `_labScore`, which reads 0 until
 * then.
 */
export const scoreBlock = (type: ScreenClass, key: string): Piece =>
  widget(type, blockWidth, scoreHeight, [panel(whole), ...score(key)]);
