/*
 * Places two strips of frames one above the other. The lower ends at 14 + 266 = 280, 10 below the
 * upper.
 */
import { row, screen } from '../../foundation/layout/pieces';
import { activityHead } from '../activityHead';
import { plotChallenge } from './plotChallenge';

const strip = { left: 20, right: 12, height: 266, gap: 0, justify: 'center' } as const;

export default screen(plotChallenge, [
  row('_upper', { ...strip, bottom: 290 }),
  row('_lower', { ...strip, bottom: 14 }),
  ...activityHead,
]);
