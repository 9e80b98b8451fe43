/*
 * Stacks the portrait and the lids, which start hidden, in one box with Alive, and anchors the
 * figure with negative offsets so that it reaches beyond the corner of its holder.
 */
import { box, has, picture, placed, whole, widget } from '../../foundation/layout/pieces';
import { Alive } from '../../foundation/widgets/Alive';
import { captainFigure } from './captainFigure';

const figure = widget(captainFigure, 458, 698, [
  box('alive', { width: 458, height: 698, with: has(Alive) }, [
    picture('_portrait', '', whole),
    picture('_lids', '', { ...whole, active: false }),
  ]),
]);

/** Stands at the left edge, cut by whatever lies below. */
export default box('captain', { left: 0, bottom: 0, width: 1, height: 1, safe: true }, [
  placed('figure', figure, { left: -71, bottom: -82 }),
]);
