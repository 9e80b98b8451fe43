/*
 * Builds the page that firstPay shows for its second tab.
 */
import { firstPayPage } from './firstPayPage';

export default firstPayPage(2);
