import { Button } from '../../engine/ui/Button';
import { box, framed, has, type Piece, picture, text, widget } from '../../foundation/layout/pieces';
import { haloSign } from './haloSign';

/** The sign stands at that edge; what the halo gives is written beside it, `below` its upper edge. */
export const haloAt = (edge: 'left' | 'right', below: number): Piece =>
  widget(haloSign, 360, 70, [
    box('sign', { [edge]: 0, top: 0, width: 48, height: 48 }, [
      framed('ground', 'ui/panel', { width: 48, height: 48 }),
      picture('_imgHalo', '', { width: 38, height: 38, with: has(Button) }),
    ]),
    text('_labBonus', {
      size: 16,
      weight: 600,
      [edge]: 58,
      top: below,
      width: 190,
      height: 44,
      flow: 'fit',
      valign: 'top',
    }),
  ]);
