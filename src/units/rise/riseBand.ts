/*
 * Builds the layout shared by screens that celebrate a risen unit. The caller gives the screen
 * class, a title and its own signs; the unit stands before rays on the left, and the words,
 * attribute rows and level cap fill the right. Nothing is filled with data here: that is left to
 * the screen class, through the underscored nodes.
 */
import { Skeleton } from '../../engine/skeleton/Skeleton';
import { cover } from '../../foundation/layout/controls';
import { ribbon } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import {
  box,
  clipped,
  fill,
  framed,
  has,
  type Piece,
  picture,
  placed,
  type ScreenClass,
  screen,
  text,
  whole,
} from '../../foundation/layout/pieces';
import { ShakeNode } from '../../foundation/widgets/ShakeNode';
import card_up_text, { riseWidth } from './card_up_text';

/**
 * Used for the band and for the words on it, so that offsets inside the words count from the
 * band's own edges.
 */
const height = 528;

/** The band of a unit that has risen; `signs` are its stars or diamonds. */
export function riseBand(type: ScreenClass, title: string, signs: Piece[]): Piece {
  // The tops are 186, 238, 290 and 342; at 46 high the last row ends at 388, 14 above the cap.
  // Rows start hidden, so the class must switch on those it fills.
  const rows = [1, 2, 3, 4].map((row, index) =>
    placed(`_card_up_text${row}`, card_up_text, { top: 186 + index * 52, active: false }),
  );
  // The labels and the arrow repeat the right offsets and widths of an attribute row, which keeps
  // the numbers in the same columns.
  const cap = box('_cap', { top: 402, width: riseWidth, height: 62 }, [
    fill('ground', color.amber, { ...whole, opacity: 40 }),
    fill('edge', color.amber, { left: 0, top: 0, bottom: 0, width: 3 }),
    picture('icon', 'ui/icon/up', { left: 14, width: 30, height: 30, color: color.amber }),
    text('name', { key: '5_card_step_up_2', size: 20, weight: 600, left: 54, width: 150 }),
    text('_label1', { size: 22, right: 228, width: 100, color: color.dim }),
    picture('arrow', 'ui/next', { right: 188, width: 10, height: 16 }),
    text('_label2', { size: 36, bold: true, right: 30, width: 130, color: color.amber }),
  ]);
  // The cover lies outside `_shaken`, so a shake moves the band and leaves the cover still.
  return screen(
    type,
    [
      cover,
      box('_shaken', { ...whole, with: has(ShakeNode) }, [
        framed('_band', 'ui/band', { left: 0, right: 0, height }, [
          clipped('room', whole, [
            box('light', { centerX: -260 }, [
              picture('_rays', 'ui/unit/rays', { width: 1400, height: 1400, opacity: 150 }),
            ]),
            // The unit is too tall for the band: its legs leave it below.
            box('_unit', { centerX: -260, centerY: -380 }, [box('_spine', { scale: 1.9, with: has(Skeleton) })]),
          ]),
          box('words', { centerX: 300, top: 0, width: riseWidth, height }, [
            ribbon(title),
            text('_labName', { size: 32, bold: true, top: 42, width: 440 }),
            ...signs,
            ...rows,
            cap,
            text('hint', { key: 'ui_tapToClose', size: 16, bottom: 18, color: color.dim }),
          ]),
        ]),
      ]),
    ],
    { blocks: true },
  );
}
