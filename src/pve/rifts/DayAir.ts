/*
 * Fills a node with small drifting squares whose colour, direction and pace depend on the level.
 * fill() clears the node, then creates the specks and hands each to drift(), which sends it from
 * edge to edge and starts it over whenever it arrives.
 */
import { Sprite } from '../../engine/draw/Sprite';
import { Component } from '../../engine/node/Component';
import { Node } from '../../engine/node/Node';
import { tween } from '../../engine/time/Tween';
import { kitPicture } from '../../foundation/layout/kitPictures';

interface Air {
  color: string;
  /** Snow falls, embers rise. */
  rises: boolean;
  /**
   * Time of one full pass over the node's height.
   */
  seconds: number;
}

/** By level. */
const airs: Partial<Record<number, Air>> = {
  5: { color: '#ffffff', rises: false, seconds: 7 },
  7: { color: '#ffd98a', rises: true, seconds: 5 },
  10: { color: '#e0c8ff', rises: true, seconds: 11 },
};
const specks = 16;

/** What is in the air of a day, within its node. */
export class DayAir extends Component {
  fill(lev: number): void {
    const { node } = this;
    // Comes before the lookup, so a change to a level without air also removes the old specks.
    node.destroyAllChildren();
    const air = airs[lev];
    if (!air) return;
    for (let index = 0; index < specks; index++) {
      const speck = new Node('speck');
      speck.addComponent(Sprite).spriteFrame = kitPicture('ui/white') ?? null;
      speck.$Sprite.color = air.color;
      // Sizes run 2, 3, 4, 5 and then repeat.
      const size = 2 + (index % 4);
      speck.setSize(size, size);
      speck.angle = 45;
      node.addChild(speck);
      // Spread by an angle that never comes back to where it was.
      const [across, start] = [(index * 0.618) % 1, (index * 0.382) % 1];
      this.drift(speck, air, across, start);
    }
  }

  private drift(speck: Node, { rises, seconds }: Air, across: number, start: number): void {
    // Read once for each speck, so the node needs its size before fill(); a later change doesn't
    // reach specks already drifting.
    const { width, height } = this.node;
    const [from, to] = rises ? [-0.5, 0.5] : [0.5, -0.5];
    const x = (across - 0.5) * width;
    const again = () => {
      speck.setPosition(x, from * height);
      tween(speck)
        .to(seconds, { x: x + width * 0.12, y: to * height })
        .call(again)
        .start();
    };
    // The first pass begins partway, so the specks don't set out in one line. Falling through a
    // height of 400 with start 0.25, a speck begins at y = 100 instead of 200 and takes three
    // quarters of the time, which keeps its speed the same as in later passes.
    speck.setPosition(x, (from + (to - from) * start) * height);
    tween(speck)
      .to(seconds * (1 - start), { x: x + width * 0.12 * (1 - start), y: to * height })
      .call(again)
      .start();
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    DayAir: DayAir;
  }
}
