/*
 * Lays out the recharge event: a ticket machine with the paid sum on the left, the list of goals
 * on the right and the common head on top.
 */
import { list } from '../../foundation/layout/controls';
import { box, picture, screen, text } from '../../foundation/layout/pieces';
import claimRow from '../../home/items/claimRow.layout';
import { activityHead } from '../activityHead';
import { limitTimeRechargePrefab } from './limitTimeRechargePrefab';

/**
 * Used twice: the list covers 16 to 736 from the right edge, and the machine's box ends at 720 +
 * 16 = 736, so they meet without overlapping.
 */
const listWidth = 720;

export default screen(limitTimeRechargePrefab, [
  box('machineSide', { left: 0, right: listWidth + 16, bottom: 0, height: 560 }, [
    picture('machine', 'ui/event/ticketMachine', { bottom: 66, width: 320, height: 470 }),
    text('_labPaid', { bottom: 404, width: 170, size: 34, bold: true, align: 'center', color: '#8ff0b8' }),
    text('hint', {
      key: '9_activity_2',
      ...{ left: 24, right: 8, bottom: 10, height: 48, size: 16, flow: 'fit', align: 'center', color: '#c9dde8' },
    }),
  ]),
  list('_goals', { right: 16, top: 104, bottom: 12, width: listWidth, cell: claimRow, stretch: true, gap: 14 }),
  ...activityHead,
]);
