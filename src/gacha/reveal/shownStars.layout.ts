import { widget } from '../../foundation/layout/pieces';
import { ShownStars } from './ShownStars';

/** Stars that come one after the other. */
export const shownStars = widget(ShownStars, 290, 58, []);
