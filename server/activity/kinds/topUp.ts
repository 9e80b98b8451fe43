import { ActivityType } from '../../../src/activity/activities';
import { whenPaid } from '../../shop/purchases';
import { gather } from './goals';

/** All that is paid while the event runs counts for its goals. */
whenPaid((player, { price }) => {
  gather(player, ActivityType.limitTimeRecharge, price);
});
