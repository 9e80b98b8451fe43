/*
 * Lays out the growth road as a full screen: the board with landings, stairs and the player's head
 * on the left, and a panel for the chosen stage on the right. The node names are made from the
 * stage number counted from 1, and the screen's class finds landings and stairs by the same
 * pattern.
 */
import { amberButton, panel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, column, type Piece, picture, placed, text } from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import headPrefab from '../../home/items/headPrefab.layout';
import { rewards } from '../../home/items/rewardRow';
import { landings, stairsAt, stairsView } from './landings';
import { landingPiece } from './roadLanding.layout';
import { torvikRoad } from './torvikRoad';

/**
 * The panel is 402 wide and 16 from the edge; the road's box ends at 402 + 16 = 418, just where
 * the panel begins.
 */
const sideWidth = 402;

/**
 * The stairs of a stage lead from its landing to the next. For stage 0 the middle is x (-306 -
 * 112) / 2 = -209 and y (-218 - 170) / 2 = -194. The last landing has no next one, so this must
 * not be called for it.
 */
const stairs = (stage: number): Piece => {
  const { x, y } = stairsAt(stage);
  return picture(`_stairs${stage + 1}`, '', { ...stairsView, centerX: x, centerY: y });
};

export default fullScreen(
  torvikRoad,
  {
    title: '3_torvikRoadName',
    currencies: [2, 3],
    background: picture('sky', '$bundleRes/public/bg/img_growthRoad_bg', { width: 1700, height: 960 }),
  },
  [
    box('road', { left: 0, right: sideWidth + 16, top: 64, bottom: 0, safe: true }, [
      box('_board', { width: 860, height: 656 }, [
        // The far ones first: a landing may hide the one behind it.
        ...landings.flatMap((_, index) => {
          // Runs backwards: index 0 gives stage 6, the farthest of the seven landings.
          const stage = landings.length - 1 - index;
          return [
            ...(stage < landings.length - 1 ? [stairs(stage)] : []),
            placed(`_landing${stage + 1}`, landingPiece(stage)),
          ];
        }),
        box('_head', { width: 64, height: 64 }, [
          placed('_face', headPrefab, { width: 64, height: 64 }),
          picture('pin', 'ui/road/pin', { bottom: -20, width: 26, height: 18 }),
        ]),
      ]),
    ]),
    panel({ right: 16, top: 84, bottom: 16, width: sideWidth, safe: true }, [
      text('_labStage', { left: 24, top: 16, width: 190, size: 28, bold: true }),
      text('_labDone', { right: 24, top: 24, width: 160, size: 17, color: color.dim }),
      text('_labWords', { left: 24, right: 24, top: 58, size: 18, color: '#b9d3e0' }),
      column('_steps', { left: 20, right: 20, top: 98, height: 340, gap: 8 }),
      text('label', { key: '3_torvikRoad1', left: 24, bottom: 168, size: 17, weight: 600, color: color.dim }),
      rewards('_rewards', { left: 24, bottom: 80, size: 80, most: 4, gap: 11 }),
      amberButton('_btnClaim', '3_taskPrefab9', { left: 24, right: 24, bottom: 16, height: 52 }),
    ]),
  ],
);
