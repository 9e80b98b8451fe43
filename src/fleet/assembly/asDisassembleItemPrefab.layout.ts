/*
 * Lays out the cell of one unit: its icon, and over it a shade, a lock, a tick and a frame for its
 * state.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { fill, framed, has, picture, placed, widget } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { asDisassembleItemPrefab } from './asDisassembleItemPrefab';

const size = { width: 100, height: 100 };

/**
 * The marks start inactive, so a cell without data shows none of them. The frame, at 108, is a
 * little larger than the cell of 104.
 */
export default widget(
  asDisassembleItemPrefab,
  104,
  104,
  [
    framed('_img_select', 'ui/cellOn', { width: 108, height: 108, active: false }),
    placed('_icon', itemIcon),
    fill('_img_mask', color.shade, { ...size, opacity: 150, active: false }),
    picture('_img_lock', 'ui/lock', { right: 8, top: 8, width: 26, height: 26, active: false }),
    // Below the level, which tells what would be lost.
    fill('_tick', color.cyan, { right: 4, top: 36, width: 32, height: 32, active: false }, [
      picture('check', 'ui/check', { width: 22, height: 22, color: color.ink }),
    ]),
  ],
  { with: has(Button) },
);
