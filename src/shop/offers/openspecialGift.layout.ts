/*
 * Calls offerPopup with openspecialGift and a language key, and exports the result.
 */
import { offerPopup } from './offerPopup';
import { openspecialGift } from './openspecialGift';

export default offerPopup(openspecialGift, '8_specialGift_2');
