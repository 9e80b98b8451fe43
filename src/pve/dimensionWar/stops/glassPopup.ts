import { amberButton, button, cover } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { box, framed, type Piece, row, type ScreenClass, screen, text, whole } from '../../../foundation/layout/pieces';
import { litPicture } from '../map/runLight';

const size = { width: 1104, height: 584, blocks: true };

/** A stop of the dimension war from near: the glass above, and below it what can be done (`_btnClose` leads back). */
export const glassPopup = (type: ScreenClass, stage: 'bothSides' | 'onGlass', children: Piece[]): Piece =>
  screen(type, [
    box('popup', whole, [
      cover,
      framed('_panel', 'ui/popup', size, [
        litPicture('stage', stage, { left: 1, top: 1, width: 1102, height: 404 }),
        ...children,
      ]),
    ]),
  ]);

export const foot = { bottom: 16, height: 66, size: 20 } as const;

export const backButton = (right: number): Piece => button('_btnClose', '4_thread11', { ...foot, right, width: 130 });

interface OffersLook {
  ask: string;
  note: string;
  /** What the main button says. */
  choose?: string;
  more?: Piece[];
}

/** Several things side by side on the glass, one of which can be chosen. */
export const offersPopup = (type: ScreenClass, { ask, note, choose = '2_10211', more = [] }: OffersLook): Piece =>
  glassPopup(type, 'onGlass', [
    row('_offers', { left: 20, right: 20, top: 0, height: 488, gap: 16, justify: 'center' }),
    text('_labAsk', { key: ask, left: 26, width: 510, bottom: 50, size: 23, bold: true }),
    text('_labNote', {
      key: note,
      left: 26,
      width: 510,
      bottom: 14,
      height: 32,
      size: 17,
      flow: 'fit',
      color: color.dim,
    }),
    backButton(284),
    amberButton('_btnChoose', choose, { ...foot, right: 24, width: 250, size: 28 }),
    ...more,
  ]);
