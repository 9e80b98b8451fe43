/*
 * Lays out the won battle: an empty column for the mode's own block, then level and rewards, which
 * stay inactive until battleEndWin has data for them. The touch area _blocker lies apart from the
 * blocks, to hold back taps before a reveal.
 */
import { touchArea } from '../../foundation/layout/controls';
import { column, placed } from '../../foundation/layout/pieces';
import { battleEndWin } from './battleEndWin';
import levelBlock from './blocks/levelBlock.layout';
import rewardBlock from './blocks/rewardBlock.layout';
import {
  backButton,
  blockWidth,
  countdown,
  endScreen,
  mainButton,
  okButton,
  statisticsButton,
} from './endScreen.layout';

export default endScreen(
  battleEndWin,
  'won',
  [
    column('_modeBlock', { width: blockWidth, fit: true }),
    placed('_level', levelBlock, { active: false }),
    placed('_rewards', rewardBlock, { active: false }),
  ],
  [countdown, backButton, statisticsButton, okButton, mainButton('_nextBattle', '7_torvikRoad4', { active: false })],
  [touchArea('_blocker')],
);
