/*
 * Lays out the popup for picking three skills: a hint, three places for the picks, the list of
 * skills in two columns and the two buttons. The picks end at 116 and the list starts at 132.
 */
import { amberButton, button, list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, type Piece, picture, placed, row, screen, text } from '../../foundation/layout/pieces';
import traitCard from '../pieces/traitCard.layout';
import { cardChipLuckyRecasePrefab } from './cardChipLuckyRecasePrefab';
import cardPreviewChipListItem from './cardPreviewChipListItem.layout';

/**
 * The index goes into the node names, so place 0 holds `_add0` and `_trait0`. The screen class
 * switches between these two: the plus for an empty place, the card for a picked skill.
 */
const pick = (index: number): Piece =>
  framed(`_pick${index}`, 'ui/well', { width: 272, height: 84 }, [
    picture(`_add${index}`, 'ui/icon/plus', { width: 34, height: 34, color: color.cyan }),
    placed(`_trait${index}`, traitCard, { left: 10, right: 8 }),
  ]);

export default screen(cardChipLuckyRecasePrefab, [
  popup('1_cardChipCompound_10048', { width: 890, height: 620 }, [
    text('hint', { key: '1_cardChipCompound_10052', size: 19, left: 0, right: 0, top: -2, align: 'center' }),
    row('picks', { left: 0, right: 0, top: 32, height: 84, gap: 12, justify: 'center' }, [0, 1, 2].map(pick)),
    list('_list', {
      left: 0,
      right: 0,
      top: 132,
      bottom: 66,
      cell: cardPreviewChipListItem,
      columns: 2,
      stretch: true,
    }),
    button('_btnCancel', '3_common1', { left: 180, bottom: 0, width: 200, height: 54 }),
    amberButton('_btnConfirm', '1_cardChipCompound_10051', { right: 180, bottom: 0, width: 200, height: 54, size: 22 }),
  ]),
]);
