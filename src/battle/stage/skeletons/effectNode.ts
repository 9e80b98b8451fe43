/*
 * Makes a layout piece whose node carries an effect that already knows its path; nothing plays
 * until playAnimation or playAndGo is called on it.
 */
import { Skeleton } from '../../../engine/skeleton/Skeleton';
import type { Box, Piece } from '../../../foundation/layout/pieces';
import { inSpace } from '../inSpace';
import { battleSpineCtrl } from '../time/battleSpineCtrl';
import { battle3dSpine } from './battle3dSpine';

/** An effect that stands in a layout and always is the same. */
export const effect = (name: string, spine: string, look: Box = {}): Piece =>
  inSpace(name, [0, 0, 0], {
    ...look,
    // Stands after the spread, so it replaces a `with` given in `look`.
    with: (node) => {
      node.addComponent(Skeleton);
      node.addComponent(battleSpineCtrl);
      node.addComponent(battle3dSpine).setData({ spinePath: `$bundleBattle/spine/effectSpine/${spine}` });
    },
  });
