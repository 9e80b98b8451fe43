/*
 * Builds the ship of a side: 284 from the middle, to the left for side 1 and mirrored to the right
 * for side 2, and invisible until it flies in.
 */
import { Skeleton } from '../../engine/skeleton/Skeleton';
import { box, has, type Piece, widget } from '../../foundation/layout/pieces';
import type { Side } from './gridPoints';
import { motherShip } from './motherShip';

export const shipOf = (teamId: Side): Piece =>
  widget(motherShip, 0, 0, [box('_ship', { opacity: 0, with: has(Skeleton) })], {
    with: (node) => {
      node.getComponent(motherShip)!.teamId = teamId;
      node.setPosition(teamId === 1 ? -284 : 284, 230);
      node.setScale(teamId === 1 ? 0.36 : -0.36, 0.36);
    },
  });
