/*
 * Builds the popup for `specialGift` from the shared offer frame, with only a title key.
 */
import { offerPopup } from './offerPopup';
import { specialGift } from './specialGift';

export default offerPopup(specialGift, '8_specialGift_3');
