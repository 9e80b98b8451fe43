import { color } from '../../foundation/layout/look';
import { fill, picture } from '../../foundation/layout/pieces';

/** Lies over an icon of 100 x 100 that was chosen. */
export const chosenMark = picture('_chosen', 'ui/glow', { width: 100, height: 100, color: color.cyan, active: false }, [
  fill('ground', color.ink, { width: 44, height: 44, opacity: 210 }, [
    picture('tick', 'ui/check', { width: 28, height: 28 }),
  ]),
]);
