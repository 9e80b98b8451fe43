import { button, iconButton } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  fill,
  framed,
  type Piece,
  picture,
  row,
  type ScreenClass,
  screen,
  text,
  whole,
} from '../../foundation/layout/pieces';

const barHeight = 64;

/** What every small game has: its place, the bar above with the way out and the help, and the band that a win brings. */
export function gameFrame(type: ScreenClass, place: string, bar: Piece[], children: Piece[]): Piece {
  return screen(
    type,
    [
      picture('place', place, { width: 1700, height: 960 }),
      ...children,
      fill('titleBar', color.ink, { left: 0, right: 0, top: 0, height: barHeight, blocks: true }, [
        fill('line', color.line, { left: 0, right: 0, bottom: 0, height: 1 }),
        button('_btnClose', '4_thread11', { left: 16, width: 124, height: 44, icon: 'ui/icon/back', safe: true }),
        row('head', { left: 160, width: 640, height: 44, gap: 14, safe: true }, [
          text('_txt_title', { size: 26, bold: true }),
          text('_txt_desc', { size: 20, color: color.dim }),
        ]),
        ...bar,
        iconButton('_btn_help', 'ui/icon/help', { right: 16, width: 56, safe: true }),
      ]),
      box('_won', { ...whole, active: false, blocks: true }, [
        framed('band', 'ui/band', { left: 0, right: 0, height: 170 }, [
          picture('_img_won', 'ui/icon/check', { centerY: 26, width: 84, height: 84, color: color.green }),
          text('won', { key: 'game_won', size: 28, bold: true, bottom: 20 }),
        ]),
      ]),
    ],
    { blocks: true },
  );
}
