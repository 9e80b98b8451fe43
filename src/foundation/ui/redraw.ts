import { attempt } from '../../engine/node/attempt';
import type { Node } from '../../engine/node/Node';
import type { Thor } from './Thor';

type Redrawn = Thor & { updateUI?(): void };

/** Draws what stands on a node anew: the screen, or where that can't, the panels in it. */
export function redraw(node: Node): void {
  // Other tabs are drawn when they show.
  if (!node.activeInHierarchy) return;
  const screen = node.getComponent<Redrawn>('Thor');
  if (screen && !screen.followsStores) return;
  if (!screen?.updateUI) for (const child of [...node.children]) redraw(child);
  else if (screen.started && screen.hasContent) attempt(() => screen.updateUI!());
}

/** The same for the screen, panel or row that a node is part of. */
export function redrawAround(node: Node | null): void {
  const around = node?.getComponent<Redrawn>('Thor');
  if (around?.updateUI) around.updateUI();
  else if (node) redrawAround(node.parent);
}
