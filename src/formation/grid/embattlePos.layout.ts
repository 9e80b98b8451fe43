import { box, has, picture, widget } from '../../foundation/layout/pieces';
import { battleViewDragPos } from './battleViewDragPos';
import { embattlePos } from './embattlePos';

/** Its middle is the point between the unit's feet; its size is what a unit can be dropped on. */
export default widget(embattlePos, 160, 84, [
  picture('_foe', 'ui/tileFoe', { width: 184, height: 60, active: false }),
  box('_moveTempHeroRoot'),
  box('_drag', { width: 150, height: 300, centerY: 120, with: has(battleViewDragPos) }),
]);
