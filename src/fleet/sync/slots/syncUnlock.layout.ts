/*
 * Passes syncUnlock and its text key to the shared pricePopup builder.
 */
import { pricePopup } from './pricePopup';
import { syncUnlock } from './syncUnlock';

export default pricePopup(syncUnlock, '3_syncUnlock1', 300);
