/*
 * Lays out the popup that offers the fund, with two diamond lines above the pay button.
 */
import { amberButton, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, type Piece, picture, screen, text } from '../../foundation/layout/pieces';
import { pilotgiftBuy } from './pilotgiftBuy';

/**
 * The name serves as the label's node name and, behind the word row, as that of its frame.
 */
const line = (name: string, top: number): Piece =>
  framed(`row${name}`, 'ui/row', { left: 0, right: 0, top, height: 72 }, [
    picture('diamond', '$bundleRes/public/itemThing/crystal_2', { left: 16, width: 44, height: 44 }),
    text(name, { left: 78, right: 20, size: 22, bold: true, color: color.text }),
  ]);

/**
 * The lines are 72 high, so a top of 82 leaves 10 between them.
 */
export default screen(pilotgiftBuy, [
  popup('8_pilotgift_3', { width: 520, height: 330 }, [
    line('_labNow', 0),
    line('_labAll', 82),
    amberButton('_btnPay', '8_pilotgift_2', { bottom: 0, width: 260, height: 56, size: 22 }),
  ]),
]);
