/*
 * Lays out the card for the current part of the story, with a planet of 76 cut off by a window
 * that is 60 high.
 */
import { color } from '../../foundation/layout/look';
import { clipped, framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { mainLineLargeChapterItem } from './mainLineLargeChapterItem';

/**
 * Counts from the right edge: place 1 sits at 8 and place 0 at 8 + 22 = 30, so the two signs of 20
 * stand side by side with 2 between them.
 */
const camp = (place: 0 | 1) =>
  picture(`_img_camp${place}`, '', { right: 8 + (1 - place) * 22, top: 8, width: 20, height: 20, opacity: 200 });

export default widget(mainLineLargeChapterItem, 156, 64, [
  framed('plate', 'ui/panel', whole, [
    clipped('window', { left: 2, right: 2, top: 2, bottom: 2 }, [
      picture('_img_planet', '', { right: 4, width: 76, height: 76, opacity: 130 }),
    ]),
    text('_txt_stage', { left: 12, top: 8, width: 84, size: 16, bold: true, color: color.amber }),
    camp(0),
    camp(1),
    text('_txt_name', { left: 12, right: 8, bottom: 9, size: 18, bold: true }),
  ]),
]);
