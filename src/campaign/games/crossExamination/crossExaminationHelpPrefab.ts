/*
 * Makes the guard game's help screen with the shared helpPages builder.
 */
import { helpPages } from '../helpPages';

export default helpPages('guard', 2);
