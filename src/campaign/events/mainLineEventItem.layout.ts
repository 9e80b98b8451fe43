/*
 * Lays out an event row of 362 by 108: a picture at the left, name and tip beside it, and the
 * preview or the unmet needs below them. The frame is a Button over the whole row.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { box, column, framed, has, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import { mainLineEventItem } from './mainLineEventItem';
import preview from './mainLineEventResItem.layout';

/**
 * _closed stands at the same left edge and foot as _preview, so the two are not meant to be seen
 * together. It starts inactive, as does the check mark, while the light is active but fully
 * transparent.
 */
export default widget(mainLineEventItem, 362, 108, [
  framed('_img_frame', 'ui/row', { ...whole, with: has(Button) }, [
    framed('_light', 'ui/panelOn', { ...whole, opacity: 0 }),
    picture('_img_plot', '', { left: 12, width: 76, height: 84 }),
    text('_txt_name', { left: 98, top: 8, width: 220, size: 20, bold: true }),
    text('_txt_tips', { left: 98, top: 32, width: 254, size: 16, color: color.dim }),
    placed('_preview', preview, { left: 98, bottom: 4 }),
    box('_closed', { left: 98, right: 12, bottom: 8, height: 40, active: false }, [
      picture('lock', 'ui/lock', { left: 0, width: 18, height: 18, color: color.dim }),
      column('needs', { left: 26, right: 0, top: 0, bottom: 0, gap: 2, align: 'start', justify: 'center' }, [
        text('_txt_needs0', { size: 16, color: color.dim }),
        text('_txt_needs1', { size: 16, color: color.dim }),
      ]),
    ]),
    picture('_played', 'ui/check', { right: 12, top: 10, width: 20, height: 20, active: false }),
  ]),
]);
