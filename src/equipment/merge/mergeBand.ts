import { cover } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, type Piece, picture, type ScreenClass, screen, text } from '../../foundation/layout/pieces';

/** The band on which a merge ends; a tap anywhere closes it. */
export const mergeBand = (type: ScreenClass, title: string, glow: string, children: Piece[]): Piece =>
  screen(
    type,
    [
      cover,
      framed('_band', 'ui/band', { left: 0, right: 0, height: 340 }, [
        picture('glow', 'ui/glow', { width: 620, height: 420, color: glow, opacity: 110 }),
        framed('ribbon', 'ui/bandTitle', { top: -20, width: 340, height: 42 }, [
          text('title', {
            key: title,
            size: 25,
            bold: true,
            left: 36,
            right: 36,
            align: 'center',
            color: color.onAmber,
          }),
        ]),
        ...children,
        text('hint', { key: 'ui_tapToClose', size: 16, bottom: 16, color: color.dim }),
      ]),
    ],
    { blocks: true },
  );
