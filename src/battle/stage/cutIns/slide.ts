import type { Node } from '../../../engine/node/Node';
import { type Tween, tween } from '../../../engine/time/Tween';
import { startInBattle } from '../time/battleTime';

/** What slides in comes from so far outside. */
const way = 540;
const inSeconds = 0.2;
const holdSeconds = 0.5;

/** Which of the two groups of nodes a side has: the player's own on the left. */
export type Half = 'L' | 'R';
export const halfOf = (side: number): Half | null => (({ 1: 'L', 2: 'R' }) as const)[side] ?? null;

interface Place {
  x: number;
  y: number;
}

/** Slides nodes to the places where they stood when they first did, holds them, and hides them. */
export class Slides {
  private readonly places = new Map<Node, Place>();
  private readonly running = new Map<Node, Tween>();

  play(node: Node, half: Half, lower = 0): void {
    const place = this.places.get(node) ?? { x: node.x, y: node.y };
    this.places.set(node, place);
    this.running.get(node)?.stop();
    node.setPosition(place.x + (half === 'L' ? -way : way), place.y - lower);
    node.active = true;
    const slide = tween(node)
      .to(inSeconds, { ...place }, 'fade')
      .delay(holdSeconds)
      .call(() => {
        node.active = false;
      });
    this.running.set(node, startInBattle(slide));
  }
}
