/*
 * Arranges one star-up as a line to be read from left to right: what is used up, the unit that
 * rises, an arrow, the result and a tick box.
 */
import { addToggle } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, framed, type Piece, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { assemblingOneUpItemPrefab } from './assemblingOneUpItemPrefab';

/**
 * Positions count from the middle of the row, so negative values lie to its left.
 */
const icon = (name: string, centerX: number): Piece => placed(name, itemIcon, { centerX, scale: 0.8 });

/**
 * The shade ends 86 from the right edge and the tick box reaches only 76, so the box stays clear
 * when a row is dulled.
 */
export default widget(assemblingOneUpItemPrefab, 688, 100, [
  framed('ground', 'ui/row', whole),
  icon('_copies', -272),
  icon('_other0', -189),
  icon('_other1', -106),
  icon('_other2', -23),
  text('plus', { text: '+', size: 30, weight: 600, centerX: 38, color: color.dim }),
  icon('_main', 100),
  picture('arrow', 'ui/next', { centerX: 160, width: 12, height: 20 }),
  icon('_result', 220),
  fill('_dull', color.shade, { left: 1, right: 86, top: 1, bottom: 1, opacity: 140, active: false }),
  box('_tick', { right: 12, width: 64, height: 80, with: addToggle }, [
    picture('box', 'ui/box', { width: 34, height: 34 }),
    picture('on', 'ui/check', { width: 24, height: 24 }),
  ]),
]);
