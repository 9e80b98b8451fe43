import { color } from '../../foundation/layout/look';
import { picture, placed } from '../../foundation/layout/pieces';
import { starRow } from '../pieces/starRow';
import { card_star_success } from './card_star_success';
import { riseBand } from './riseBand';

export default riseBand(card_star_success, '3_card_star_success1', [
  placed('_stars', starRow(60, 'center'), { top: 96 }),
  picture('_flare', 'ui/glow', { width: 150, height: 150, color: color.amber, active: false }),
]);
