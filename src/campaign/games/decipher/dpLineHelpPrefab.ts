/*
 * Hands 'decipher' and 2 to helpPages for the game's help.
 */
import { helpPages } from '../helpPages';

export default helpPages('decipher', 2);
