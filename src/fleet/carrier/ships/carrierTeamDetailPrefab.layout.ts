/*
 * Lays out the full-screen view of the ships: the list on the left, the chosen ship in the open
 * space, and a panel with power, attributes, skills and the main button on the right. The ship
 * sits inside a second box, so that hovering and flying in can move separate nodes. The power
 * figure is formatted with inThousands.
 */
import { Skeleton } from '../../../engine/skeleton/Skeleton';
import { amberButton } from '../../../foundation/layout/controls';
import { figure, heading, inThousands } from '../../../foundation/layout/figures';
import { color } from '../../../foundation/layout/look';
import { box, column, framed, has, picture, row, text } from '../../../foundation/layout/pieces';
import { fullScreen } from '../../../home/fullScreen';
import { HULL_PLATE } from '../materials';
import { carrierTeamDetailPrefab } from './carrierTeamDetailPrefab';

/**
 * Shared side margins of the panel's full-width parts: 402 - 24 - 24 leaves them 354.
 */
const sides = { left: 24, right: 24 };

/**
 * The space for the ship is bounded by its neighbours: 16 + 220 = 236 on the left and 16 + 402 =
 * 418 on the right. Widening the list or the panel means changing these numbers too.
 */
export default fullScreen(
  carrierTeamDetailPrefab,
  {
    title: 'ui_fleetShip',
    help: '_btnHelp',
    currencies: [HULL_PLATE],
    home: true,
    background: picture('background', 'ui/carrier/orbit', { width: 1700, height: 960 }),
  },
  [
    box('space', { left: 236, right: 418, top: 64, bottom: 0 }, [
      box('_hover', { scale: 1.2 }, [box('_ship', { with: has(Skeleton) })]),
    ]),
    column('_ships', { left: 16, top: 84, width: 220, height: 474, gap: 12, safe: true }),
    framed('panel', 'ui/panelBig', { right: 16, top: 84, bottom: 24, width: 402, safe: true }, [
      text('_name', { size: 30, bold: true, ...sides, top: 18 }),
      text('_state', { size: 17, color: color.dim, ...sides, top: 56 }),
      heading('6_carrier_10002', { left: 24, top: 90 }),
      figure('_power', { size: 38, left: 24, width: 200, top: 108, height: 46 }, inThousands),
      heading('ui_fleetShared', { ...sides, top: 162 }),
      column('_attributes', { ...sides, top: 186, height: 164, gap: 4 }),
      heading('6_carrier_10001', { left: 24, top: 362 }),
      row('_skills', { ...sides, top: 386, height: 134, gap: 10 }),
      amberButton('_btnMain', '1_carrier_10029', { ...sides, bottom: 22, height: 54, size: 24 }),
    ]),
  ],
);
