/*
 * Builds the news popup's layout for this class, with its title key.
 */
import { newsPopup } from '../news/newsPopup.layout';
import { pveMAnewsPrefab } from './pveMAnewsPrefab';

export default newsPopup(pveMAnewsPrefab, '4_MA20');
