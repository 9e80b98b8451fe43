/*
 * Places two flights of stage cards on the left and a side panel on the right with the ranks, the
 * points, the rewards left and two bonus lines. The flights and the underscored labels are empty
 * here; infiniteChallengePrefab fills them by name.
 */
import { panel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, placed, richText, row, screen, text, whole } from '../../foundation/layout/pieces';
import { challengeRanks } from './bossChallengeRankPrefab.layout';
import { challengeHead } from './challengeHead';
import { infiniteChallengePrefab } from './infiniteChallengePrefab';

const inside = { left: 16, right: 16 } as const;
/**
 * Two flights of 234, one at the top and one at the bottom of the 500 high stairs, leave 32
 * between them.
 */
const flight = { left: 0, right: 0, height: 234, gap: 12, justify: 'center' } as const;

/** Stages on the landings of a stairwell: up is forward. */
export default screen(infiniteChallengePrefab, [
  box('stairs', { left: 16, right: 348, centerY: -34, height: 500 }, [
    row('_upper', { ...flight, top: 0 }),
    row('_lower', { ...flight, bottom: 0 }),
  ]),
  box('side', { right: 16, width: 316, height: 528, centerY: -34 }, [
    panel(whole),
    placed('_ranks', challengeRanks('jump_11', 284), { left: 16, top: 16 }),
    text('points', { key: '5_infiniteChallenge7', left: 16, width: 170, top: 290, size: 17, color: color.dim }),
    text('_labPoints', { right: 16, width: 110, top: 288, size: 20, bold: true }),
    text('_labRewards', { ...inside, top: 318, size: 17, color: color.cyan }),
    text('bonus', { key: '5_infiniteChallenge1', ...inside, top: 352, size: 17, weight: 600, color: color.dim }),
    richText('_bonus0', { left: 16, width: 284, top: 380, size: 17 }),
    richText('_bonus1', { left: 16, width: 284, top: 452, size: 17 }),
  ]),
  ...challengeHead,
]);
