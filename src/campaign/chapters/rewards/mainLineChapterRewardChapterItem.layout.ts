/*
 * Lays out a chapter tab of 186 by 56. The plate _img_tab carries both the Button for the touch
 * and the Reminder that the component refreshes for its chapter.
 */
import { Reminder } from '../../../data/Reminder';
import { Button } from '../../../engine/ui/Button';
import { redDot } from '../../../foundation/layout/controls';
import { dressed, framed, has, text, whole, widget } from '../../../foundation/layout/pieces';
import { mainLineChapterRewardChapterItem } from './mainLineChapterRewardChapterItem';

export default widget(mainLineChapterRewardChapterItem, 186, 56, [
  framed('_img_tab', 'ui/panel', dressed({ ...whole, with: has(Button) }, has(Reminder)), [
    text('_txt_chapter', { left: 18, right: 14, size: 20, weight: 600 }),
    redDot({ right: 4, top: 2 }),
  ]),
]);
