import { picture } from '../../../foundation/layout/pieces';
import { pictures } from '../pictures';

/** The wheel between two rows, by which each turns the other. */
export default picture('wheel', `${pictures}wheel`, { width: 44, height: 44 });
