/*
 * Adds the star signs to the shared rise band: the row of stars, a glow with crossed rays behind
 * it, and a flare that the class moves onto the new star.
 */
import { color } from '../../foundation/layout/look';
import { box, type Piece, picture, placed } from '../../foundation/layout/pieces';
import { starRow } from '../pieces/starRow';
import { card_star_success } from './card_star_success';
import { riseBand } from './riseBand';

/**
 * The shine is placed at 96 + 30 = 126, lower by half of the 60 given to starRow, to meet the
 * middle of the stars.
 */
const starsTop = 96;

const ray = (width: number, height: number): Piece => picture('ray', 'ui/glow', { width, height });

export default riseBand(card_star_success, '3_card_star_success1', [
  // Behind the new star, and there to stay.
  box('_shine', { centerX: 0, top: starsTop + 30, active: false }, [
    picture('light', 'ui/glow', { width: 190, height: 190, color: color.amber }),
    ray(200, 9),
    ray(9, 200),
  ]),
  placed('_stars', starRow(60, 'center'), { top: starsTop }),
  picture('_flare', 'ui/glow', { width: 150, height: 150, color: color.amber, active: false }),
]);
