import type { Node } from '../../../engine/node/Node';
import { AppMain } from '../../../foundation/AppMain';
import { playAnimation } from '../skeletons/playAnimation';
import { battleDelay } from '../time/battleTime';

/** How long a cut-in stays whose picture is missing. */
const usualSeconds = 0.8;

/** Loads the pictures of cut-ins, by their names, before the first one is needed. */
export function loadStrips(strips: Record<string, Node>): void {
  for (const [name, { $Skeleton }] of Object.entries(strips)) {
    AppMain.Invoke.Loader.loadSpineSkeleton(`spine/uiSpine/${name}`, $Skeleton);
  }
}

export function playStrip(node: Node, animation: string, onEnd?: () => void): void {
  const { $Skeleton } = node;
  if ($Skeleton.hasAnimation(animation)) playAnimation($Skeleton, animation, false, null, onEnd);
  else if (onEnd) battleDelay(node.parent!, usualSeconds, onEnd);
}
