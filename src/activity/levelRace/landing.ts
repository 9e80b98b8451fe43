import { placed } from '../../foundation/layout/pieces';
import claimRow from '../../home/items/rewards/claimRow';

/** What waits on a floor. */
export const landing = placed('landing', claimRow, { width: 752, height: 84 });
