/*
 * Describes the stage's node at the origin, which carries battle3dPlay, with five named roots for
 * it.
 */
import { inSpace } from '../inSpace';
import { battle3dPlay } from './battle3dPlay';

export default inSpace(
  battle3dPlay.className,
  [0, 0, 0],
  {
    with: (node) => {
      node.addComponent(battle3dPlay);
    },
  },
  ['_areaBuffRoot', '_mechaRoot', '_areaAtkRoot', '_areaHitRoot', '_contentMissile'].map((name) => inSpace(name)),
);
