/*
 * Gives the fortress news the shared news popup, with 4_FORTRESS15 as its text key.
 */
import { newsPopup } from '../news/newsPopup.layout';
import { pveMFnewsPrefab } from './pveMFnewsPrefab';

export default newsPopup(pveMFnewsPrefab, '4_FORTRESS15');
