import { Skeleton } from '../../../engine/skeleton/Skeleton';
import { color } from '../../../foundation/layout/look';
import { box, has, picture, widget } from '../../../foundation/layout/pieces';
import { robotStand } from './robotStand';

/** Its middle is the point between the robot's feet. */
export default widget(robotStand, 0, 0, [
  picture('hall', 'ui/bg/factory', { width: 2500, height: 1100, centerY: 350 }),
  box('_line', { centerY: 380 }),
  picture('_halo', 'ui/glow', { width: 700, height: 620, centerY: 190, opacity: 90 }),
  picture('pool', 'ui/glow', { width: 860, height: 170, centerY: -12, color: color.cyan, opacity: 110 }),
  picture('stand', 'ui/unit/stand', { width: 530, height: 140, centerY: -12 }),
  picture('_ring', 'ui/unit/standRing', { width: 430, height: 92, centerY: 4 }),
  box('_unit', {}, [
    box('_mirror', { opacity: 28, with: has(Skeleton) }),
    picture('_column', 'ui/glow', { width: 360, height: 900, centerY: 240, color: color.amber, active: false }),
    box('_spine', { with: has(Skeleton) }),
  ]),
  box('_touch', { width: 420, height: 420, centerY: 190, blocks: true }),
]);
