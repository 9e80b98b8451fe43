import { amberButton, popup } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { type Piece, type ScreenClass, screen, text } from '../../../foundation/layout/pieces';

/** Word of a tournament that the player can watch: its first line, who may enter, and the way there. */
export const eliteNotice = (type: ScreenClass, firstLine: Piece): Piece =>
  screen(type, [
    popup('5_pvpElite7', { width: 620, height: 350 }, [
      firstLine,
      text('_labPlaces', { left: 0, right: 0, top: 48, size: 19, align: 'center' }),
      text('more', {
        key: '5_pvpEliteTip12',
        left: 10,
        right: 10,
        top: 86,
        height: 92,
        size: 19,
        flow: 'fit',
        align: 'center',
        color: color.dim,
      }),
      amberButton('_btnGo', '4_guild109', { bottom: 0, width: 240, height: 58 }),
    ]),
  ]);
