/*
 * Arranges the popup that getItems fills: a cover, a row for units and a band with title, list and
 * hint. `_units` starts inactive, and getItems turns it on only when units came and the rewards
 * fit one row.
 */
import { cover, list } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { framed, row, screen, text } from '../../../foundation/layout/pieces';
import { unitHeight } from './arrivingUnit';
import { getItems } from './getItems';
import rewardItem from './rewardItem';

/**
 * The list gets 246 - 28 - 54 = 164 of the band, one row of cells; getItems heightens the band for
 * a second.
 */
export default screen(getItems, [
  cover,
  row('_units', { centerY: 136, width: 1200, height: unitHeight, gap: 0, justify: 'center', active: false }),
  framed('_band', 'ui/band', { left: 0, right: 0, height: 246, centerY: 20 }, [
    framed('title', 'ui/bandTitle', { top: -20, width: 340, height: 40 }, [
      text('_labTitle', {
        left: 36,
        right: 36,
        size: 25,
        bold: true,
        spacing: 1,
        align: 'center',
        color: color.onAmber,
      }),
    ]),
    list('_scrollview', { width: 1200, top: 28, bottom: 54, gap: 0, cell: rewardItem }),
    text('hint', { key: 'ui_tapToClose', size: 16, bottom: 18, color: color.dim }),
  ]),
]);
