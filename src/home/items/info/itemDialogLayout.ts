import { list, popup } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { box, type Piece, placed, type ScreenClass, screen, text } from '../../../foundation/layout/pieces';
import bagDrop from '../../bag/bagDrop';
import itemInfo from './itemInfo';

/** An item's information on the left of a popup; `right` fills the rest. */
export function itemPopup(type: ScreenClass, titleKey: string, right: Piece[]): Piece {
  return screen(type, [
    popup(titleKey, { width: 990, height: 580 }, [
      placed('_info', itemInfo, { left: -12, width: 402, top: -4, bottom: 0 }),
      box('right', { left: 402, right: 0, top: 0, bottom: 0 }, right),
    ]),
  ]);
}

/** What the item can give; `below` is the room that is left under the list. */
export const dropList = (captionKey: string, below = 0): Piece =>
  box('gives', { left: 0, right: 0, top: 0, bottom: below }, [
    text('caption', { key: captionKey, size: 16, weight: 600, left: 0, right: 0, top: 0, color: color.dim }),
    list('_drops', { left: 0, right: 0, top: 32, bottom: 0, columns: 5, gap: 10, cell: bagDrop }),
  ]);
