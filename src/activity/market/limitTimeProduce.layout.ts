/*
 * Builds the screen of the surplus shop: a keeper with a framed notice at one side and the two
 * boards of goods, which limitTimeProduce fills, at the other.
 */
import { framed, screen, text } from '../../foundation/layout/pieces';
import { activityHead } from '../activityHead';
import { keeperSide } from '../keeperSide';
import { limitTimeProduce } from './limitTimeProduce';
import { stall } from './stall';

export default screen(limitTimeProduce, [
  keeperSide('quartermaster', 'counterSteel', [
    framed('notice', 'ui/panel', { left: 20, right: 20, bottom: 24, height: 104 }, [
      text('words', { key: 'surplus_note', left: 16, right: 16, height: 84, size: 18, flow: 'fit' }),
    ]),
  ]),
  ...stall('surplusRack'),
  ...activityHead,
]);
