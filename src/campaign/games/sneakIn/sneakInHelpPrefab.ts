/*
 * Three pages, from help_sneakIn1 and game_sneakIn_help1 up to 3.
 */
import { helpPages } from '../helpPages';

export default helpPages('sneakIn', 3);
