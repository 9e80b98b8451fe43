/*
 * Lays out the panel beside a finished chapter's map: title and seal on top, the ring with the
 * percentage and the row of endings in the middle, the buttons below. The values here fit a
 * chapter that has just ended, with both buttons showing; mainLineChapterBackPrefab moves the
 * replay button and the middle when there is only one.
 */
import { Button } from '../../engine/ui/Button';
import { amberButton, panel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, column, framed, has, picture, row, text, whole, widget } from '../../foundation/layout/pieces';
import { mainLineChapterBackPrefab } from './mainLineChapterBackPrefab';
import { Ring } from './Ring';

const seal = 'mainScene/img/principalLinePrefab/img_chapterSeal';
/**
 * At 60 high, the lower button reaches from 18 to 78 and the upper one from 90 to 150, which
 * leaves 12 between them.
 */
const wide = { left: 24, right: 24, height: 60 };

/**
 * The middle gets 526 - 78 - 160 = 288 of height. The ring, the caption and the endings with their
 * two gaps need 156 + 24 + 78 + 16 = 274, which fits the column's 278.
 */
export default widget(mainLineChapterBackPrefab, 402, 526, [
  panel(whole),
  text('_txt_state', {
    key: 'ui_chapterComplete',
    left: 24,
    right: 116,
    top: 18,
    size: 18,
    bold: true,
    color: color.green,
  }),
  text('_txt_name', { left: 24, right: 116, top: 40, height: 36, size: 26, bold: true }),
  picture('_img_seal', seal, { right: 18, top: 8, width: 92, height: 92 }),
  // In the middle between the name and the buttons, however many there are.
  box('_middle', { left: 24, right: 24, top: 78, bottom: 160 }, [
    column('seen', { width: 354, height: 278, gap: 8 }, [
      box('_ring', { width: 156, height: 156, with: has(Ring) }, [
        text('_txt_percent', { size: 42, bold: true, width: 110, align: 'center' }),
      ]),
      text('completion', {
        key: '6_mainLine_10007',
        width: 354,
        height: 24,
        size: 18,
        align: 'center',
        color: color.dim,
      }),
      row('_endings', { width: 354, height: 78, gap: 10, justify: 'center' }),
    ]),
  ]),
  text('_txt_later', { ...wide, bottom: 86, size: 16, align: 'center', flow: 'fit', color: color.dim, active: false }),
  framed('_img_rechallenge', 'ui/button', { ...wide, bottom: 90, with: has(Button) }, [
    text('_txt_rechallenge', { key: '6_mainLine_10022', left: 12, right: 12, size: 24, bold: true, align: 'center' }),
  ]),
  amberButton('_img_nextChapter', 'ui_nextChapter', { ...wide, bottom: 18, size: 26 }),
]);
