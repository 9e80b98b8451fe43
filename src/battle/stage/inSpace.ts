import { type Box, box, type Piece } from '../../foundation/layout/pieces';

/** A node of the stage: it stands at x, y, z of its parent instead of keeping to edges. */
export const inSpace = (
  name: string,
  [x, y, z]: readonly [x: number, y: number, z: number] = [0, 0, 0],
  look: Box = {},
  children: Piece[] = [],
): Piece =>
  box(
    name,
    {
      ...look,
      with: (node) => {
        node.setPosition(x, y, z);
        look.with?.(node);
      },
    },
    children,
  );
