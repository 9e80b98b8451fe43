/*
 * Two pages, from help_space1 and game_space_help1 up to 2.
 */
import { helpPages } from '../helpPages';

export default helpPages('space', 2);
