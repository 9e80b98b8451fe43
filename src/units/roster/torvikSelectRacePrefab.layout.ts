/*
 * Builds the menu of six race signs, numbered 1 to 6.
 */
import { torvikSelectRacePrefab } from './TypeMenu';
import { typeMenu } from './typeMenus';

export default typeMenu(torvikSelectRacePrefab, '_toggleRace_', 'race/', 6);
