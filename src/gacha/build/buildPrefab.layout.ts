/*
 * Lays out the build screen: two counters at the top, six tabs on the left, room for a panel on
 * the right, and the promises and draw buttons along the bottom. The crate and the touch layer
 * start inactive, and `buildPrefab` turns them on during a draw.
 */
import { touchArea } from '../../foundation/layout/controls';
import { box, column, placed, whole } from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import itemNum from '../../home/items/itemNum.layout';
import { drawButton } from '../pieces/drawButton.layout';
import { blast, crate } from '../reveal/crate.layout';
import { buildPrefab } from './buildPrefab';
import { poolTab } from './poolTab.layout';
import { stage } from './stage.layout';
import { sureDraws } from './sureDraws.layout';

const counter = { top: 14, safe: true };

/**
 * The number in a `_toggle` name is the tab's value in `buildEnmu` plus one. Tabs 4 and 6 have no
 * second line, because a clock runs there. The button for ten ends 16 + 328 = 344 from the right,
 * which leaves a gap of 16 before the one for a single draw.
 */
export default fullScreen(buildPrefab, { title: 'ui_build', help: '_see', home: true, background: stage('_stage') }, [
  placed('_itemNumGold', itemNum, { right: 240, ...counter }),
  placed('_itemNumDiamond', itemNum, { right: 80, ...counter }),
  column('_toggleContainer', { left: 16, top: 84, width: 184, height: 500, gap: 8, safe: true }, [
    poolTab('_toggle1', '8_build_1', 'ui_poolOfAll'),
    poolTab('_toggle2', 'ui_poolOfCamp', 'ui_poolYourChoice'),
    poolTab('_toggle3', '8_build_3', 'ui_poolOfFriends'),
    poolTab('_toggle4', '8_build_4'),
    poolTab('_toggle5', '6_build_10001', 'ui_poolOfPilots'),
    poolTab('_toggle6', '5_buildWish0'),
  ]),
  box('_NodeA', { right: 16, top: 84, width: 264, height: 500, safe: true }),
  box('_bottom', { left: 0, right: 0, bottom: 0, height: 100, safe: true }, [
    sureDraws('_drawLabels', { left: 232, bottom: 10 }),
    drawButton('_wishOne', { right: 360, bottom: 16, width: 200, height: 70 }),
    drawButton('_wishTen', { right: 16, bottom: 16, width: 328, height: 70 }, true),
  ]),
  crate('_crateBox', { active: false }),
  blast('_blast'),
  touchArea('_blockLayer', { ...whole, active: false }),
]);
