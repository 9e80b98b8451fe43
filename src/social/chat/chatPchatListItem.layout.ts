/*
 * Lays out a partner's cell: the mark of the selected one, the head, the name, the cross that
 * removes them and the dot for unread lines. chatPchatListItem fills the pieces by these names.
 */
import { Reminder } from '../../data/Reminder';
import { Button } from '../../engine/ui/Button';
import { redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, has, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import headPrefab from '../../home/items/headPrefab.layout';
import { chatPchatListItem } from './chatPchatListItem';

/**
 * The mark starts inactive and lies first, so the rest is drawn over it. The badge carries the
 * Reminder that setData refreshes, and the cross has a Button apart from the cell's own.
 */
export default widget(
  chatPchatListItem,
  80,
  84,
  [
    box('_chosen', { ...whole, active: false }, [
      fill('ground', '#1d4354', whole),
      fill('edge', color.cyan, { left: 0, top: 0, bottom: 0, width: 4 }),
    ]),
    placed('_head', headPrefab, { top: 8, width: 48, height: 48 }),
    text('_labName', { left: 4, right: 4, bottom: 4, size: 16, align: 'center' }),
    box('_btnRemove', { right: 0, top: 0, width: 34, height: 34, with: has(Button) }, [
      picture('icon', 'ui/close', { width: 11, height: 11, color: color.dim }),
    ]),
    box('_badge', { left: 2, top: 4, width: 16, height: 16, with: has(Reminder) }, [redDot({ left: 0, top: 0 })]),
  ],
  { with: has(Button) },
);
