import type { Node } from '../../engine/node/Node';
import { type Tween, tween } from '../../engine/time/Tween';

type Cue = [second: number, act: () => void];

/** Calls each at its second. They end with the node, or when the tween is stopped. */
export function playCues(node: Node, cues: Cue[]): Tween {
  const row = tween({}).bind(node);
  let last = 0;
  for (const [second, act] of cues) {
    row.delay(second - last).call(act);
    last = second;
  }
  return row.start();
}

const lastChosen = new Map<string, number>();

/** One of so many, from 1 on, and never the same twice in a row. */
export function another(what: string, count: number): number {
  const last = lastChosen.get(what) ?? 0;
  const choice = 1 + Math.floor(Math.random() * (last ? count - 1 : count));
  const next = last && choice >= last ? choice + 1 : choice;
  lastChosen.set(what, next);
  return next;
}
