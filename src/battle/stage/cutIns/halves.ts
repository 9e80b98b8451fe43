import type { Node } from '../../../engine/node/Node';
import { Skeleton } from '../../../engine/skeleton/Skeleton';
import { type Box, box, type Piece } from '../../../foundation/layout/pieces';
import { battleSpineCtrl } from '../time/battleSpineCtrl';
import type { Half } from './slide';

/** The same group of nodes at both edges of the screen, `bottom` over its lower one. */
export const halves = (name: string, bottom: number, children: (half: Half) => Piece[]): Piece[] =>
  (['L', 'R'] as const).map((half) =>
    box(name + half, { ...(half === 'L' ? { left: 0 } : { right: 0 }), bottom }, children(half)),
  );

/** A strip that slides in from the left edge; on the right it is mirrored. */
export const strip = (name: string, half: Half, look: Box = {}): Piece =>
  box(name + half, {
    ...look,
    with: (node: Node) => {
      node.addComponent(Skeleton);
      node.addComponent(battleSpineCtrl);
      if (half === 'R') node.scaleX = -1;
    },
  });

/** A place so far from the edge, on either side. */
export const inward = (half: Half, distance: number): number => (half === 'L' ? distance : -distance);
