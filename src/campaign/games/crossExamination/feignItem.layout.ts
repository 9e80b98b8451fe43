/*
 * Lays out one choice as a button of 512 by 78, with icon, name and detail on the left. Mark and
 * chance share the right edge. feignItem reaches these nodes by their underscored names, so a name
 * changed here has to change there too.
 */
import { Button } from '../../../engine/ui/Button';
import { color } from '../../../foundation/layout/look';
import { column, framed, has, picture, row, text, whole, widget } from '../../../foundation/layout/pieces';
import { feignItem } from './feignItem';

/**
 * The row's right margin of 100 keeps it clear of mark and chance: 512 - 18 - 100 = 394 is enough
 * for 40 + 16 + 330 = 386.
 */
export default widget(feignItem, 512, 78, [
  framed('_frame', 'ui/button', { ...whole, with: has(Button) }, [
    row('line', { left: 18, right: 100, height: 78, gap: 16 }, [
      picture('_img_icon', '', { width: 40, height: 40, color: color.cyan }),
      column('words', { width: 330, height: 78, gap: 2, align: 'start', justify: 'center' }, [
        text('_txt_name', { size: 22, bold: true, width: 330, align: 'left' }),
        text('_txt_detail', { size: 17, width: 330, align: 'left', color: color.dim }),
      ]),
    ]),
    picture('_img_mark', '', { right: 22, width: 40, height: 40, active: false }),
    text('_txt_chance', { right: 18, width: 80, size: 26, bold: true, align: 'right', color: color.amber }),
  ]),
]);
