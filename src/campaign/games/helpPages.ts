import { amberButton, button, popup } from '../../foundation/layout/controls';
import { box, type Piece, picture, screen, text, whole } from '../../foundation/layout/pieces';
import { gameHelp } from './gameHelp';
import { pictures } from './pictures';

/** A help of some pages: each a picture with its text, named alike. */
export const helpPages = (name: string, count: number): Piece =>
  screen(gameHelp, [
    popup('game_howToPlay', { width: 720, height: 500 }, [
      box(
        '_pages',
        { ...whole, bottom: 66 },
        Array.from({ length: count }, (_, page) =>
          box(`page${page}`, whole, [
            picture('picture', `${pictures}help_${name}${page + 1}`, { top: 0, width: 640, height: 240 }),
            text('words', {
              key: `game_${name}_help${page + 1}`,
              left: 12,
              right: 12,
              top: 246,
              height: 100,
              size: 23,
              flow: 'fit',
              align: 'center',
              valign: 'center',
            }),
          ]),
        ),
      ),
      button('_btn_before', '4_thread12', { left: 0, bottom: 0 }),
      button('_btn_next', '4_thread13', { right: 0, bottom: 0 }),
      amberButton('_btn_done', 'game_gotIt', { right: 0, bottom: 0 }),
    ]),
  ]);
