/*
 * Lays out the popup that lists what the next workstation needs, with a cancel and an amber
 * confirm button.
 */
import { amberButton, button, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { column, screen, text } from '../../foundation/layout/pieces';
import { reserchLockTips } from './reserchLockTips';

/**
 * Two condition rows of 52 with a gap of 8 take 112 of the column's 120; a third would not fit.
 */
export default screen(
  reserchLockTips,
  [
    popup('7_reserch19', { width: 560, height: 340 }, [
      text('text', { key: 'ui_researchOpens', size: 18, color: color.dim, left: 0, right: 0, top: 0 }),
      column('_conditions', { left: 0, right: 0, top: 36, height: 120, gap: 8 }),
      button('_btnCancel', '3_common1', { left: 20, bottom: 0, width: 210 }),
      amberButton('_btnOk', '3_common2', { right: 20, bottom: 0, width: 210 }),
    ]),
  ],
  { blocks: true },
);
