/*
 * Lays out a confirmation popup for giving up a level, shared by any screen class that passes its
 * own words. The caller's class fills _name, _before and _items, while the level after the reset
 * is fixed text from the words. An optional foot is placed among the popup's children, and the
 * popup grows to make room for it.
 */
import { amberButton, button, popup } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { type Piece, picture, row, type ScreenClass, screen, text } from '../../foundation/layout/pieces';

/**
 * Here text is passed on as a language key, whereas level is set directly as the label's text.
 */
interface ResetWords {
  title: string;
  text: string;
  returned: string;
  cancel: string;
  ok: string;
  /** Where it begins anew. */
  level: string;
}

const line = { left: 0, right: 0, align: 'center' } as const;

/**
 * Without a foot the popup is 452 high, with one 452 + 76 = 528. The buttons hang from the bottom
 * edge and move down with it, but the foot brings its own position from the caller.
 */
const height = 452;
const footHeight = 76;

/** Asks before a level is given up: the level before and after, and everything that comes back; what it costs in the foot. */
export const resetPopup = (type: ScreenClass, words: ResetWords, foot?: Piece): Piece =>
  screen(
    type,
    [
      popup(words.title, { width: 640, height: height + (foot ? footHeight : 0) }, [
        text('text', { key: words.text, size: 18, color: color.dim, ...line, top: 0 }),
        text('_name', { size: 24, bold: true, ...line, top: 36 }),
        row('levels', { ...line, top: 74, height: 44, gap: 22, justify: 'center' }, [
          text('_before', { size: 28, weight: 600 }),
          picture('arrow', 'ui/next', { width: 14, height: 22 }),
          text('_after', { text: words.level, size: 28, weight: 600, color: color.amber }),
        ]),
        heading(words.returned, { ...line, top: 138 }),
        row('_items', { left: 0, right: 0, top: 166, height: 100, gap: 12, justify: 'center' }),
        ...(foot ? [foot] : []),
        button('_btnCancel', words.cancel, { left: 60, bottom: 0, width: 210 }),
        amberButton('_btnOk', words.ok, { right: 60, bottom: 0, width: 210 }),
      ]),
    ],
    { blocks: true },
  );
