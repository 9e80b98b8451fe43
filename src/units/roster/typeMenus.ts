import { addToggle } from '../../foundation/layout/controls';
import { box, framed, type Piece, picture, row, type ScreenClass, whole, widget } from '../../foundation/layout/pieces';

/** Signs side by side, 48 apart; the chosen one is framed. */
export function typeMenu(type: ScreenClass, toggle: string, folder: string, count: number): Piece {
  const signs = Array.from({ length: count }, (_, index) =>
    box(`${toggle}${index + 1}`, { width: 46, height: 44, with: addToggle }, [
      framed('on', 'ui/cellOn', { width: 46, height: 44 }),
      picture('sign', `$bundleRes/public/preload/${folder}${index + 1}`, { width: 36, height: 36 }),
    ]),
  );
  return widget(type, count * 48 + 8, 44, [
    framed('ground', 'ui/well', whole),
    row('signs', { ...whole, gap: 2, justify: 'center' }, signs),
  ]);
}
