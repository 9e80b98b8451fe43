import { Thor } from '../../foundation/ui/Thor';
import type { Side } from './gridPoints';

/** A place of the grid: whoever stands there hangs under it. */
export class embattlePos extends Thor {
  static override readonly className: string = 'embattlePos';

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

declare module '../../engine/node/Component' {
  interface ComponentNames {
    embattlePos: embattlePos;
  }
}
