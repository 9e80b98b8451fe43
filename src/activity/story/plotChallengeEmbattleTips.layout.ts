/*
 * Lays out the hint popup: a single text, centred and fitted into a frame of 560 by 260.
 */
import { popup } from '../../foundation/layout/controls';
import { screen, text, whole } from '../../foundation/layout/pieces';
import { plotChallengeEmbattleTips } from './plotChallengeEmbattleTips';

export default screen(plotChallengeEmbattleTips, [
  popup('story_hint', { width: 560, height: 260 }, [
    text('_labHint', { ...whole, size: 22, flow: 'fit', align: 'center' }),
  ]),
]);
