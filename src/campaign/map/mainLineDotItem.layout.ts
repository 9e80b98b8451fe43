import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { box, framed, has, picture, row, text, whole, widget } from '../../foundation/layout/pieces';
import { mainLineDotItem } from './mainLineDotItem';

/** Its middle is the foot of the town's landmark. */
export default widget(mainLineDotItem, 0, 0, [
  picture('_img_chapterDot_sel', 'mainScene/img/mainLinePrefab/img_chapterDot_sel', { width: 290, height: 180 }),
  picture('_img_town', '', { width: 260, height: 220 }),
  box('_img_chapterDot_bg', { width: 124, height: 50, with: has(Button) }, [
    framed('_img_plate', 'ui/panel', { width: 108, height: 36 }, [
      row('face', { ...whole, gap: 5, justify: 'center' }, [
        picture('_img_event_icon', '', { width: 24, height: 24 }),
        text('_txt_chapterDot', { size: 19, bold: true }),
        picture('_img_chapterDot_check', 'ui/check', { width: 16, height: 16 }),
      ]),
    ]),
  ]),
  text('_txt_chapterUnlockName', {
    ...{ size: 16, weight: 600, width: 190, align: 'center', color: color.amber },
    outline: { color: color.ink, width: 3 },
  }),
]);
