/*
 * Lays out the battle popup: six places for each side, a head, name and power for both, and below
 * them the rewards, the rules and the buttons. The places reuse the BattlePrefab layout under
 * numbered names, _own0 to _own5 and _foe0 to _foe5. Nodes with an underscore are there for
 * DimensionWarBattle to reach; the plain captions already carry their text keys.
 */
import { range } from 'es-toolkit';
import { amberButton, button } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, placed, row, text } from '../../foundation/layout/pieces';
import head from '../../home/items/headPrefab.layout';
import { rewards } from '../../home/items/rewardRow';
import slot from './BattlePrefab.layout';
import { DimensionWarBattle } from './DimensionWarBattle';
import { backButton, glassPopup } from './glassPopup';

const outline = { color: color.ink, width: 4 };
/**
 * Keeps the foot buttons on one line, each 10 from the next. The battle button ends at 24 + 250 =
 * 274 from the right, so the formation button starts at 284; that one ends at 444, so the back
 * button gets 454.
 */
const foot = { bottom: 16, height: 66 } as const;

/**
 * The formation and battle buttons start inactive and stay unseen until code turns them on.
 */
export default glassPopup(DimensionWarBattle, 'bothSides', [
  box('_teams', { left: 1, top: 1, width: 1102, height: 404 }, [
    ...range(6).map((place) => placed(`_own${place}`, slot)),
    ...range(6).map((place) => placed(`_foe${place}`, slot)),
  ]),
  placed('_headOwn', head, { left: 20, top: 14, width: 72, height: 72 }),
  row('own', { left: 104, top: 18, width: 320, height: 26, gap: 8 }, [
    text('caption', { key: 'plane_fleet', size: 18, color: '#b9cbd6', outline }),
    text('_labOwn', { size: 18, bold: true, outline }),
  ]),
  text('_labOwnPower', { left: 104, top: 44, width: 240, height: 42, size: 34, bold: true, outline }),
  text('_labFloor', { centerX: 40, top: 14, size: 24, bold: true, outline }),
  placed('_headFoe', head, { right: 20, top: 14, width: 72, height: 72 }),
  row('foe', { right: 104, top: 18, width: 320, height: 26, gap: 8, justify: 'end' }, [
    text('caption', { key: '2_10209', size: 18, color: '#d8f0b0', outline }),
    text('_labFoe', { size: 18, bold: true, outline }),
  ]),
  text('_labFoePower', { right: 104, top: 44, width: 240, height: 42, size: 34, bold: true, outline }),
  text('_labRewards', {
    key: '5_dimensionWarReward',
    left: 26,
    width: 200,
    bottom: 138,
    size: 18,
    weight: 600,
    color: color.dim,
  }),
  rewards('_rewards', { left: 26, width: 300, bottom: 38, size: 84, gap: 8, most: 3 }),
  text('stars', { key: 'plane_stars', right: 24, width: 560, bottom: 138, size: 18 }),
  text('wounds', { key: 'plane_wounds', right: 24, width: 600, bottom: 108, size: 17, color: color.dim }),
  backButton(454),
  button('_btnFormation', '2_10208', { ...foot, right: 284, width: 160, size: 20, active: false }),
  amberButton('_btnBattle', '2_10207', { ...foot, right: 24, width: 250, size: 28, active: false }),
]);
