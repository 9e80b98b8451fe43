/*
 * Lays out the won replay: the two players as its block, and a footer with countdown, statistics
 * and Ok.
 */
import { placed } from '../../foundation/layout/pieces';
import { battleEndWinVideo } from './battleEndWinVideo';
import twoPlayers from './blocks/twoPlayers.layout';
import { countdown, endScreen, okButton, statisticsButton } from './endScreen.layout';

export default endScreen(
  battleEndWinVideo,
  'won',
  [placed('_players', twoPlayers)],
  [countdown, statisticsButton, okButton],
);
