/*
 * Lays out the card stack: a band and layerCount layers, each with three cards and a notice of
 * what the thread opens.
 */
import { range } from 'es-toolkit';
import { color } from '../../foundation/layout/look';
import { box, framed, type Piece, picture, placed, row, text, widget } from '../../foundation/layout/pieces';
import card from './principalLineItem';
import { layerCount, principalLineItemTouch } from './principalLineItemTouch';
import { stackHeight } from './stackPlaces';

/**
 * Centre to centre: the cards stand at -230, 0 and 230, and 218 wide they leave gaps of 12.
 */
const between = 230;

const layer = (number: number): Piece =>
  box(`_layout${number}`, {}, [
    ...range(3).map((index) =>
      placed(`item${index}`, card, { with: (node) => node.setPosition((index - 1) * between, 0) }),
    ),
    framed(`_opens${number}`, 'ui/panelAmber', { centerY: -206, width: 210, height: 30, active: false }, [
      row('words', { left: 8, right: 8, height: 30, gap: 8, justify: 'center' }, [
        text('label', { key: '6_principalLine_10014', size: 16, weight: 600 }),
        text(`_txt_opens${number}`, { size: 16, weight: 600, color: color.amber }),
      ]),
    ]),
  ]);

export default widget(principalLineItemTouch, 760, stackHeight, [
  picture('_img_event_bg', 'ui/cards/band', {
    width: 1280,
    height: 356,
    centerY: -50,
    with: (node) => {
      // The stack gives its layers even values, 0 in front and -2 behind it, so -1 puts the band
      // between them.
      node.zIndex = -1;
    },
  }),
  ...range(layerCount).map(layer),
]);
