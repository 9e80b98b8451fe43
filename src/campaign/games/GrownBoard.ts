import { Component } from '../../engine/node/Component';
import { NodeEvent } from '../../engine/node/Node';

const most = 1.5;

/** Keeps a board as large as the place around it allows: fingers don't shrink with the screen. */
export class GrownBoard extends Component {
  private wide = 1;
  private high = 1;

  override onLoad(): void {
    this.node.parent!.on(NodeEvent.sizeChanged, this.grow, this);
  }

  /** Says how much room the board takes with all that stands beside it. */
  take(wide: number, high: number): void {
    Object.assign(this, { wide, high });
    this.grow();
  }

  private grow(): void {
    const { width, height } = this.node.parent!;
    this.node.scale = Math.min(most, width / this.wide, height / this.high);
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    GrownBoard: GrownBoard;
  }
}
