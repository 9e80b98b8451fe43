/*
 * Provides a factory for one pool's tab: a picture with a name and a second line over it, plus a
 * red dot governed by a `Reminder`. The button is added where the tab is placed, not inside the
 * widget.
 */
import { Reminder } from '../../data/Reminder';
import { Button } from '../../engine/ui/Button';
import { redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, has, type Piece, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import { countdown } from '../../foundation/widgets/Countdown';
import { PoolTab } from './PoolTab';

/**
 * Both texts lie on the picture, and the dark outline keeps them readable there.
 */
const outline = { color: color.ink, width: 2 };
/**
 * Shared so that the name and the second line start at the same left edge.
 */
const words = { left: 14, width: 124 };

/** `second` is a language key; without one a clock may run there. */
export const poolTab = (name: string, key: string, second?: string): Piece =>
  placed(
    name,
    widget(PoolTab, 184, 76, [
      picture('_picture', '', whole),
      text('_name', { key, size: 19, bold: true, outline, ...words, centerY: 11 }),
      countdown('_second', { key: second, size: 16, outline, ...words, centerY: -12 }),
      box('_dot', { ...whole, with: has(Reminder) }, [redDot({ right: -4, top: -4 })]),
    ]),
    { with: has(Button) },
  );
