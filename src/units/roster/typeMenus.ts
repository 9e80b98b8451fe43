import { range } from 'es-toolkit';
import { addToggle } from '../../foundation/layout/controls';
import { box, framed, type Piece, picture, row, type ScreenClass, whole, widget } from '../../foundation/layout/pieces';

/** Signs side by side, 48 apart; the chosen one is framed. `first` is 1, or 0 for one more that stands for all. */
export function typeMenu(type: ScreenClass, toggle: string, folder: string, last: number, first: 0 | 1 = 1): Piece {
  const types = range(first, last + 1);
  const signs = types.map((number) =>
    box(`${toggle}${number}`, { width: 46, height: 44, with: addToggle }, [
      framed('on', 'ui/cellOn', { width: 46, height: 44 }),
      picture('sign', `$bundleRes/public/preload/${number ? folder + number : 'race/0'}`, { width: 36, height: 36 }),
    ]),
  );
  return widget(type, types.length * 48 + 8, 44, [
    framed('ground', 'ui/well', whole),
    row('signs', { ...whole, gap: 2, justify: 'center' }, signs),
  ]);
}
