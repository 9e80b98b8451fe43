/*
 * Lays the belts over the whole screen, followed by the pieces of `activityHead`.
 */
import { activityHead } from '../../activity/activityHead';
import { placed, screen, whole } from '../../foundation/layout/pieces';
import { activityPass } from './activityPass';
import passBelts from './passBelts.layout';

export default screen(activityPass, [placed('_belts', passBelts, whole), ...activityHead]);
