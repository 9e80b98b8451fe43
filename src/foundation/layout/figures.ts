import { inThousands } from '../../engine/text/inThousands';
import { UpdateLabelValue } from '../widgets/UpdateLabelValue';
import { color } from './look';
import { dressed, framed, has, type Piece, type TextLook, text } from './pieces';

/** A number that counts to its new value, green on its way up: `$ui._power.$UpdateLabelValue.value = 4200`. */
export function figure(name: string, look: TextLook, write = inThousands): Piece {
  return text(
    name,
    dressed({ bold: true, text: '0', ...look }, has(UpdateLabelValue, { write, risingColor: '#7df08a' })),
  );
}

/** A small heading over a part of a panel. */
export const heading = (key: string, place: TextLook): Piece => text('heading', { key, ...headingLook, ...place });
export const headingLook = { size: 16, weight: 600, color: color.dim } as const;

/** The title of a band across the screen, over its upper edge. */
export const ribbon = (key: string): Piece =>
  framed('ribbon', 'ui/bandTitle', { top: -20, width: 340, height: 42 }, [
    text('title', {
      key,
      size: 25,
      bold: true,
      spacing: 1,
      left: 36,
      right: 36,
      align: 'center',
      color: color.onAmber,
    }),
  ]);
