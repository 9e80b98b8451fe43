import { picture } from '../../../foundation/layout/pieces';

/** A symbol of the key. */
export default picture('symbol', '', { width: 38, height: 35 });
