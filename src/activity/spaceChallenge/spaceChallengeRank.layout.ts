/*
 * Lays out the ranking as a full screen: a board from rank/board fills it below the top 64, and a
 * gift button sits at the right of that strip.
 */
import { button } from '../../foundation/layout/controls';
import { placed } from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import board from '../../rank/board/pveFortRank.layout';
import { spaceChallengeRank } from './spaceChallengeRank';

export default fullScreen(spaceChallengeRank, { title: '8_spaceChallenge_6', home: true, background: 'ui/bg/ranks' }, [
  placed('_board', board, { left: 0, right: 0, top: 64, bottom: 0 }),
  button('_btnRewards', '3_rankPrefab4', {
    right: 88,
    top: 10,
    width: 130,
    height: 44,
    size: 18,
    icon: 'ui/icon/gift',
    safe: true,
  }),
]);
