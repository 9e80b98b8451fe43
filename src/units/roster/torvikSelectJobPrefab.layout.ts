/*
 * Builds the menu of five job signs, numbered 1 to 5.
 */
import { torvikSelectJobPrefab } from './TypeMenu';
import { typeMenu } from './typeMenus';

export default typeMenu(torvikSelectJobPrefab, '_toggleJob_', 'job/', 5);
