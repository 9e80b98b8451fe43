import { cover } from './controls';
import { color } from './look';
import { type Box, framed, type Piece, type ScreenClass, screen, text } from './pieces';

/** A band across the screen that tells what was achieved; its screen extends `Achievement`. */
export const resultBand = (
  type: ScreenClass,
  title: string,
  height: number,
  children: Piece[],
  place: Box = {},
): Piece =>
  screen(
    type,
    [
      cover,
      framed('_band', 'ui/band', { left: 0, right: 0, height, ...place }, [
        framed('ribbon', 'ui/bandTitle', { top: -20, width: 340, height: 42 }, [
          text('title', {
            key: title,
            size: 25,
            bold: true,
            color: color.onAmber,
            align: 'center',
            left: 36,
            right: 36,
          }),
        ]),
        ...children,
        text('hint', { key: 'ui_tapToClose', size: 16, bottom: 16, color: color.dim }),
      ]),
    ],
    { blocks: true },
  );
