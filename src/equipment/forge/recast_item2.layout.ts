/*
 * Lays out a 320 by 80 row for recast_item2, with the trait card _trait that its show fills.
 */
import { color } from '../../foundation/layout/look';
import { fill, placed, whole, widget } from '../../foundation/layout/pieces';
import traitCard from '../pieces/traitCard.layout';
import { recast_item2 } from './recast_item2';

export default widget(recast_item2, 320, 80, [
  fill('ground', color.ink, { ...whole, opacity: 110 }),
  placed('_trait', traitCard, { left: 8, right: 8 }),
]);
