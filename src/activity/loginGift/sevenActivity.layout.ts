import { box, picture, row, screen, whole } from '../../foundation/layout/pieces';
import { activityHead } from '../activityHead';
import { sevenActivity } from './sevenActivity';

/** The doors stand on the floor of the deck behind them: 242 below the middle of the screen. */
const floor = -210;

export default screen(sevenActivity, [
  box('deck', whole, [
    row('doors', { left: 24, right: 16, centerY: floor + 218, height: 436, gap: 12, align: 'end', justify: 'center' }, [
      row('_cabins', { width: 784, height: 372, gap: 8 }),
      row('_suite', { width: 256, height: 436 }),
    ]),
    picture('boots', 'ui/event/boots', { centerX: 216, centerY: floor - 4, width: 84, height: 50 }),
  ]),
  ...activityHead,
]);
