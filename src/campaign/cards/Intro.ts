import type { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';

type Look = Partial<Record<'x' | 'y' | 'scale' | 'opacity' | 'height', number>>;

/** Parts of a screen that come to their places one after the other, or all at once for who is in a hurry. */
export class Intro {
  private readonly goals = new Map<Node, Look>();

  /** `from` is how far the part is from what it will be; barely there it can be touched already. */
  bring(node: Node, after: number, seconds: number, from: Look = {}): void {
    const goal: Look = { opacity: node.opacity };
    for (const key of Object.keys(from) as (keyof Look)[]) goal[key] = node[key];
    this.goals.set(node, goal);
    Object.assign(node, { opacity: 1 }, from);
    tween(node).delay(after).to(seconds, goal, 'cubicOut').start();
  }

  skip(): void {
    for (const [node, goal] of this.goals) {
      tweens.stop(node);
      Object.assign(node, goal);
    }
  }
}
