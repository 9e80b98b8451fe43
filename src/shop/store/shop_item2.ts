import { shopTab } from './shop_item1';

/** One shop of the chosen tab. */
export default shopTab(128, 44, 8);
