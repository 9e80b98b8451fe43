/*
 * Lays out the popup for choosing a unit's pilot. The left column holds the present pilot or an
 * empty-seat panel, then the skill and the button to leave; the right side holds the headings and
 * the list of candidates. Headings take their offsets from the row layout's columns, so a column
 * moved there moves its heading too.
 */
import { amberButton, button, iconButton, list, popup } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { box, clipped, framed, picture, placed, screen, text, whole } from '../../foundation/layout/pieces';
import { starRow } from '../../units/pieces/starRow';
import pilotListItemPrefab, { columns } from './pilotListItemPrefab.layout';
import { pilotListPrefab } from './pilotListPrefab';

/**
 * Shared by the seat, the skill and the leave button, which stand in one column.
 */
const aboardWidth = 300;
/**
 * Leaves a gap of 20 beside the left column. A heading adds its column to this: the skill's stands
 * at 320 + 92 = 412, the unit's at 320 + 466 = 786.
 */
const listLeft = aboardWidth + 20;

/**
 * The pilot layer and the empty layer cover the same area, so only one may be active at a time.
 * The portrait of 404 by 480 is larger than its window of 288 by 359 (300 - 12 and 374 - 15),
 * hence the clipping; its place box only shifts the part that is seen.
 */
export default screen(pilotListPrefab, [
  popup('7_pilot5', { width: 1078, height: 628 }, [
    heading('7_pilot9', { left: 0, top: 0 }),
    box('aboard', { left: 0, top: 26, width: aboardWidth, height: 374 }, [
      clipped('_layerPilot', whole, [
        picture('_frame', '', whole),
        clipped('figure', { left: 6, right: 6, top: 6, bottom: 9 }, [
          box('place', { centerY: -66, centerX: -14 }, [picture('_bust', '', { width: 404, height: 480 })]),
        ]),
        picture('foot', 'ui/pilot/foot', whole),
        text('_txtName', { size: 26, bold: true, left: 16, bottom: 48, width: 190 }),
        placed('_stars', starRow(22), { left: 14, bottom: 18 }),
      ]),
      framed('_layerEmpty', 'ui/panel', whole, [
        picture('sign', 'ui/icon/pilot', { width: 84, height: 84, centerY: 90, color: color.line }),
        text('words', {
          key: '7_pilot10',
          size: 19,
          left: 16,
          right: 16,
          centerY: 16,
          align: 'center',
          color: color.dim,
        }),
        amberButton('_btnAdd', 'ui_board', { centerY: -44, width: 190 }),
      ]),
      framed('unit', 'ui/panel', { right: 16, bottom: 18, width: 66, height: 84 }, [
        picture('_unit', '', { left: 3, right: 3, top: 3, bottom: 3 }),
      ]),
      iconButton('_btnVoice', 'ui/icon/sound', { right: 10, top: 10, width: 48, size: 24, ink: color.cyan }),
    ]),
    box('_skill', { left: 0, top: 410, width: aboardWidth, height: 70 }, [
      heading('7_pilot1', { left: 0, top: 0 }),
      text('_txtSkill', {
        size: 17,
        left: 0,
        right: 0,
        top: 22,
        height: 44,
        flow: 'fit',
        align: 'left',
        valign: 'top',
      }),
    ]),
    button('_btnLeave', '7_pilot20', { left: 0, bottom: 0, width: aboardWidth, height: 50 }),
    heading('7_pilot6', { left: listLeft + columns.skill, top: 0 }),
    heading('7_pilot7', { left: listLeft + columns.unit, top: 0, width: 100 }),
    heading('7_pilot8', { left: listLeft + columns.action, top: 0, width: 126, align: 'center' }),
    list('_list', { left: listLeft, right: 0, top: 26, bottom: 34, cell: pilotListItemPrefab }),
    text('about', { key: '7_pilot14', size: 16, left: listLeft, right: 0, bottom: 0, color: color.dim, align: 'left' }),
  ]),
]);
