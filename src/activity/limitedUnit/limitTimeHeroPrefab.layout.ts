/*
 * Lays out the limited unit's popup: the unit's picture with its name and a view button on the
 * left, and on the right the time left, a text, the column of conditions and the claim button. The
 * class fills the underscored nodes and hides the claim button until the unit can be taken.
 */
import { amberButton, button, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, column, picture, richText, row, screen, text } from '../../foundation/layout/pieces';
import { limitTimeHeroPrefab } from './limitTimeHeroPrefab';

/**
 * The conditions start at 400 + 22 = 422, which leaves a gap of 22 beside the picture.
 */
const sceneWidth = 400;

export default screen(limitTimeHeroPrefab, [
  popup('activity_limited_unit', { width: 1030, height: 600 }, [
    box('scene', { left: 0, top: 0, bottom: 0, width: sceneWidth }, [
      picture('stop', 'ui/event/unitStop', { width: sceneWidth, height: 514 }),
      text('_labUnit', {
        ...{ left: 20, right: 130, bottom: 22, size: 26, bold: true },
        outline: { color: color.ink, width: 3 },
      }),
      button('_btnView', 'seven_day_view', { right: 14, bottom: 14, width: 104, height: 46, size: 18 }),
    ]),
    box('conditions', { left: sceneWidth + 22, right: 0, top: 0, bottom: 0 }, [
      row('time', { right: 0, top: 0, width: 520, height: 24, justify: 'end' }, [
        text('label', { key: '7_activity45', size: 17, color: color.dim }),
        text('_timeLeft', { size: 18, weight: 600, color: color.cyan }),
      ]),
      richText('_labText', { left: 0, right: 0, top: 38, height: 54, size: 21 }),
      column('_conditions', { left: 0, right: 0, top: 108, height: 290, gap: 10 }),
      amberButton('_btnClaim', 'limited_unit_take', { right: 0, left: 0, bottom: 0, height: 62, size: 23 }),
    ]),
  ]),
]);
