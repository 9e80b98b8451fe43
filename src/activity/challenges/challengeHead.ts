import type { Piece } from '../../foundation/layout/pieces';
import { countdown } from '../../foundation/widgets/Countdown';
import { activityHead } from '../activityHead';

/** The head of a challenge; its clock tells when the places are counted. */
export const challengeHead: Piece[] = [
  ...activityHead(),
  countdown('_labClock', {
    right: 16,
    top: 28,
    width: 460,
    size: 18,
    weight: 600,
    align: 'right',
    outline: 3,
  }),
];
