/*
 * Lays out the event panel of 402 by 526: level and name, the description, a column for the event
 * rows, and the buttons at the foot. The rows are left for mainLineEventPrefab to fill.
 */
import { Button } from '../../engine/ui/Button';
import { button, panel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { column, framed, has, richText, row, text, whole, widget } from '../../foundation/layout/pieces';
import { mainLineEventPrefab } from './mainLineEventPrefab';

/**
 * The column of 340 holds three rows of 108 with two gaps of 6, which make 336. Both buttons start
 * at left 24, so the start button has to move aside while _img_giveUp is active.
 */
export default widget(mainLineEventPrefab, 402, 526, [
  panel(whole),
  row('head', { left: 24, right: 20, top: 12, height: 40, gap: 12 }, [
    text('_txt_level', { size: 28, bold: true, color: color.amber }),
    text('_txt_name', { size: 26, bold: true, width: 210, align: 'left' }),
  ]),
  text('_txt_desc', { left: 24, right: 20, top: 50, height: 42, size: 16, flow: 'fit', color: color.dim }),
  column('_rows', { left: 20, right: 20, top: 98, height: 340, gap: 6, align: 'start' }),
  // Takes the place of the description.
  richText('_txt_lock', { left: 24, right: 20, top: 60, height: 24, size: 18, active: false }),
  button('_img_giveUp', 'ui_giveUpReplay', { left: 24, bottom: 18, width: 100, height: 60, active: false }),
  framed('_img_startWay', 'ui/buttonMain', { left: 24, right: 24, bottom: 18, height: 60, with: has(Button) }, [
    text('_lab_start', { size: 28, bold: true, left: 12, right: 12, align: 'center', color: color.onAmber }),
  ]),
]);
