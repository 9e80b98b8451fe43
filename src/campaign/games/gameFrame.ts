/*
 * Builds the screen that the small games share, around the pieces each game brings. gameFrame()
 * takes the game's class, its background picture, extra pieces for the bar and the pieces of the
 * board, and adds the win band, title, way out and help. The band for a loss is a piece of its
 * own, which a game puts among its children if it wants one. Both bands start hidden and cover the
 * whole screen once they are made active.
 */
import { amberButton, button, iconButton } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  clipped,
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

/**
 * Boards have to leave this much free at the top; decipherPrefab does so with its own top: 64.
 */
const barHeight = 64;

/** For a game that can be lost: why it was, and whether to try again. */
export const lostBand: Piece = box('_lost', { ...whole, active: false, blocks: true }, [
  fill('shade', color.shade, { ...whole, opacity: 150 }),
  framed('band', 'ui/band', { left: 0, right: 0, height: 230 }, [
    text('_txt_lost', {
      left: 180,
      right: 180,
      top: 24,
      height: 100,
      size: 22,
      weight: 600,
      flow: 'fit',
      align: 'center',
      valign: 'center',
    }),
    button('_btn_leave', 'game_leave', { centerX: -120, bottom: 28, width: 210 }),
    amberButton('_btn_again', 'ui_retry', { centerX: 120, bottom: 28, width: 210 }),
  ]),
]);

/** What every small game has: its place, the bar above with the way out and the help, and the band that a win brings. */
export function gameFrame(type: ScreenClass, place: string, bar: Piece[], children: Piece[]): Piece {
  // The order decides what lies on top: the background first, then the game, then the win band
  // over it, and the title bar last, so that its buttons stay above the band. Pieces for the bar
  // have to keep clear of the help button, which takes 16 + 56 = 72 at the right; decipherPrefab's
  // clock starts at 88.
  return screen(
    type,
    [
      picture('place', place, { width: 1700, height: 960 }),
      ...children,
      box('_won', { ...whole, active: false, blocks: true }, [
        clipped('band', { left: 0, right: 0, height: 230 }, [
          framed('ground', 'ui/band', whole),
          picture('_img_rays', 'ui/result/beams', { width: 1300, height: 1300, color: color.cyan, opacity: 110 }),
          picture('_img_won', 'ui/iconBig/trophy', { centerY: 30, width: 96, height: 96, color: color.amber }),
          text('_txt_won', { size: 32, bold: true, bottom: 26, left: 40, right: 40, align: 'center' }),
        ]),
      ]),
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
    ],
    { blocks: true },
  );
}
