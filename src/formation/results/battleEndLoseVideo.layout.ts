/*
 * Lays out the lost replay: the two players as its block, countdown and Ok as its footer.
 */
import { placed } from '../../foundation/layout/pieces';
import { battleEndLoseVideo } from './battleEndLoseVideo';
import twoPlayers from './blocks/twoPlayers.layout';
import { countdown, endScreen, okButton } from './endScreen.layout';

export default endScreen(battleEndLoseVideo, 'lost', [placed('_players', twoPlayers)], [countdown, okButton]);
