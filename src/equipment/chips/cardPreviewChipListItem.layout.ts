/*
 * Lays out one skill row; `_chosen` starts hidden and is turned on by setChosen, above the ground
 * and below the card.
 */
import { framed, placed, whole, widget } from '../../foundation/layout/pieces';
import traitCard from '../pieces/traitCard.layout';
import { cardPreviewChipListItem } from './cardPreviewChipListItem';

export default widget(cardPreviewChipListItem, 360, 84, [
  framed('ground', 'ui/row', whole),
  framed('_chosen', 'ui/panelOn', { ...whole, active: false }),
  placed('_trait', traitCard, { left: 12, right: 10 }),
]);
