/*
 * Lays out a chapter's card with both of its faces at once: chapter, progress and name for an open
 * chapter, lock and locked text for a closed one. The lock pair starts inactive, and
 * mainLineSmallChapterItem switches between the two sets. The plate carries both the Button and
 * the Reminder.
 */
import { Reminder } from '../../data/Reminder';
import { Button } from '../../engine/ui/Button';
import { redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { dressed, framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { mainLineSmallChapterItem } from './mainLineSmallChapterItem';

export default widget(mainLineSmallChapterItem, 212, 64, [
  framed('_img_samllChapter_nor', 'ui/panel', dressed({ ...whole, with: has(Button) }, has(Reminder)), [
    text('_txt_chapter', { left: 14, top: 8, width: 84, size: 16, weight: 600 }),
    text('_txt_progress', { right: 18, top: 8, width: 96, size: 16, weight: 600 }),
    text('_txt_name', { left: 14, right: 12, bottom: 9, size: 18, bold: true }),
    picture('_img_lock', 'ui/lock', { left: 20, width: 22, height: 22, color: color.dim, active: false }),
    text('_txt_locked', { left: 56, right: 12, size: 20, weight: 600, color: color.dim, active: false }),
    redDot({ right: 2, top: 2 }),
  ]),
]);
