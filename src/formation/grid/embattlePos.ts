import { box, has, picture, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { battleViewDragPos } from './battleViewDragPos';
import type { Side } from './gridPoints';

/** A place of the grid: whoever stands there hangs under it. */
export class embattlePos extends Thor {
  private teamId: Side = 1;

  setData({ pos, teamId }: { pos: number; teamId: Side }): void {
    this.teamId = teamId;
    this.$ui._foe.active = teamId === 2;
    this.$ui._drag.$battleViewDragPos.setData(pos);
    this.setOccupied(false);
  }

  /** Whether the layout uses the place. */
  setShow(isShown: boolean): void {
    this.node.active = isShown;
  }

  /** Only a unit can be taken up; an empty place must not keep touches from whoever stands behind it. */
  setOccupied(isOccupied: boolean): void {
    this.$ui._drag.active = isOccupied && this.teamId === 1;
    this.$ui._foe.opacity = isOccupied ? 255 : 90;
  }
}

/** Its middle is the point between the unit's feet. Whoever is let go within its size lands here; larger ones would overlap. */
export default widget(embattlePos, 160, 79, [
  picture('_foe', 'ui/tileFoe', { width: 184, height: 60, active: false }),
  box('_moveTempHeroRoot'),
  box('_drag', { width: 150, height: 300, centerY: 120, with: has(battleViewDragPos) }),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    embattlePos: embattlePos;
  }
}
