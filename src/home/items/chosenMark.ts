import { picture } from '../../foundation/layout/pieces';

/** Lies over an icon of 100 x 100 that was chosen. */
export const chosenMark = picture('_chosen', 'ui/chosen', { width: 100, height: 100, active: false });
