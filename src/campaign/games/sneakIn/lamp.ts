import { box, picture } from '../../../foundation/layout/pieces';
import { pictures } from '../pictures';
import { cellSize } from './cellSize';

/** A guard's lamp above a column, its light, and where it goes next. */
export default box('lamp', { width: cellSize, height: 500 }, [
  picture('light', `${pictures}lamplight`, { left: 0, right: 0, top: 0, bottom: 0 }),
  picture('guard', `${pictures}lamp`, { top: -30, width: 60, height: 44 }),
  picture('next', `${pictures}lampNext`, { top: -22, width: 100, height: 26 }),
]);
