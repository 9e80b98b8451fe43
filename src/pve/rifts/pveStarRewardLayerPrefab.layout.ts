import { progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, type Piece, widget } from '../../foundation/layout/pieces';
import { pveStarRewardLayerPrefab } from './pveStarRewardLayerPrefab';

/** The stars of an area, and its boxes at a third of the way each. */
export const starTrack = (width: number): Piece =>
  widget(pveStarRewardLayerPrefab, width, 128, [
    progressBar('_bar', { left: 0, width, bottom: 31, height: 10, tint: color.amber, ground: color.line }),
    box('_boxes', { width, height: 124, bottom: 0 }),
  ]);
