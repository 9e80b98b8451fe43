import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { type Box, box, dressed, framed, has, type Piece, picture, text, widget } from '../../foundation/layout/pieces';
import tradeBoxPrefab from './tradeBoxPrefab.layout';
import { pins, tradeItemCityPrefab } from './tradeItemCityPrefab';

const island = { x: 96, y: -86 };
const plateY = -178;

/**
 * The parts of a city hang from pins above its island, so that they swing and grow from there: the anchor tells how far
 * away the middle of a part lies.
 */
const hung = (pin: { x: number; y: number }, x: number, y: number, width: number, height: number): Box => ({
  ...{ width, height },
  anchorX: 0.5 + (pin.x - x) / width,
  anchorY: 0.5 + (pin.y - y) / height,
  with: (node) => node.setPosition(pin.x, pin.y),
});

const bubble = (side: 'Left' | 'Right'): Piece =>
  picture(`_cellTipBg${side}`, '', { width: 152, height: 48, anchorY: 0, active: false }, [
    text(`_tipLabel${side}`, { left: 8, right: 8, top: 7, size: 17, bold: true, align: 'center' }),
  ]);

/** A city of the map: its island and name; where the ship lies, the way into its market. */
export default widget(tradeItemCityPrefab, 2, 2, [
  picture('_reach', 'ui/trade/reach', { width: 290, height: 180, active: false }),
  picture('_sp', '', {
    ...{ width: 260, height: 234, blocks: true },
    with: (node) => node.setPosition(island.x, island.y),
  }),
  framed('_cityNameBg', 'ui/panel', hung(pins.plate, island.x, plateY, 136, 34)),
  text('_cityName', { ...hung(pins.name, island.x, plateY, 124, 25), size: 18, weight: 600, align: 'center' }),
  box('_trade', dressed({ ...hung(pins.trade, island.x, island.y, 300, 240), active: false }, has(Button)), [
    picture('ring', 'ui/trade/here', { width: 300, height: 190, centerY: -20 }),
    picture('_spHere', '', { centerX: 0, centerY: 0, width: 276, height: 248 }),
    framed('plate', 'ui/panelOn', { centerY: plateY - island.y, width: 214, height: 48 }, [
      text('_here', { left: 14, right: 108, size: 20, bold: true }),
      text('trade', { key: '7_trade11', right: 36, width: 72, size: 17, bold: true, color: color.cyan }),
      picture('icon', 'ui/icon/swap', { right: 10, width: 24, height: 24, color: color.cyan }),
    ]),
  ]),
  bubble('Left'),
  bubble('Right'),
  box('_gift', { active: false }, [tradeBoxPrefab]),
]);
