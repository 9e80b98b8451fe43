import { Reminder } from '../../../data/Reminder';
import { amberButton, redDot } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { framed, has, picture, row, text, widget } from '../../../foundation/layout/pieces';
import { syncUpgrade } from './syncUpgrade';

/** Counts from the socket in the middle of the hall. */
export default widget(syncUpgrade, 0, 0, [
  framed('plate', 'ui/panel', { width: 300, height: 56, centerY: 404 }, [
    row('levels', { left: 10, right: 10, height: 50, gap: 18, justify: 'center' }, [
      text('_txtNow', { size: 30, weight: 600 }),
      picture('_arrow', 'ui/next', { width: 14, height: 22 }),
      text('_txtNext', { size: 34, bold: true, color: color.amber }),
    ]),
  ]),
  text('_txtCost', {
    key: '3_syncDataPrefab7',
    size: 17,
    weight: 600,
    color: color.dim,
    width: 90,
    centerX: -236,
    centerY: -76,
    align: 'right',
  }),
  row('_cost', { width: 370, height: 40, centerX: 0, centerY: -76, gap: 12, justify: 'center' }),
  amberButton(
    '_btnUpgrade',
    '3_syncDataPrefab5',
    { width: 270, height: 58, centerY: -130, size: 24, with: has(Reminder) },
    [redDot({ right: -4, top: -5 })],
  ),
  text('_top', { key: '5_syncLink_4', size: 24, bold: true, color: color.amber, centerY: -118, active: false }),
]);
