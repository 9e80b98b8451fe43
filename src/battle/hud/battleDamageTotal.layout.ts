/*
 * Lays out the hidden plate of a damage total: a picture with a scaled skeleton on it that carries
 * the figures.
 */
import { Skeleton } from '../../engine/skeleton/Skeleton';
import { box, has, picture, widget } from '../../foundation/layout/pieces';
import { battleDamageTotal } from './battleDamageTotal';

export default widget(
  battleDamageTotal,
  340,
  46,
  [
    picture('back', 'ui/hudTotal', { width: 340, height: 46 }),
    box('_figures', { centerY: -14, scale: 0.76, with: has(Skeleton) }),
  ],
  { active: false },
);
