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

/** The same for the screen, panel or row that a node is part of. One that shows what it was given gets the news from around it. */
export function redrawAround(node: Node | null): void {
  if (!node) return;
  const around = node.getComponent<Redrawn>('Thor');
  around?.updateUI?.();
  if (!around?.updateUI || !around.followsStores) redrawAround(node.parent);
}
