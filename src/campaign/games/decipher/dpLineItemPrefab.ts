import { picture } from '../../../foundation/layout/pieces';

/** A symbol of a row. */
export default picture('symbol', '', { width: 68, height: 62 });
