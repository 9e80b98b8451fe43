import { range } from 'es-toolkit';
import { color } from '../../foundation/layout/look';
import { box, framed, type Piece, picture, placed, text, widget } from '../../foundation/layout/pieces';
import card from './principalLineItem';
import { layerCount, principalLineItemTouch } from './principalLineItemTouch';
import { stackHeight } from './stackPlaces';

const between = 230;

const layer = (number: number): Piece =>
  box(`_layout${number}`, {}, [
    ...range(3).map((index) =>
      placed(`item${index}`, card, { with: (node) => node.setPosition((index - 1) * between, 0) }),
    ),
    framed(`_opens${number}`, 'ui/panelAmber', { centerY: -206, width: 210, height: 30, active: false }, [
      text(`_txt_opens${number}`, { left: 8, right: 8, size: 16, weight: 600, align: 'center', color: color.amber }),
    ]),
  ]);

export default widget(principalLineItemTouch, 760, stackHeight, [
  picture('_img_event_bg', 'ui/cards/band', {
    width: 1280,
    height: 356,
    centerY: -50,
    with: (node) => {
      node.zIndex = -1;
    },
  }),
  ...range(layerCount).map(layer),
]);
