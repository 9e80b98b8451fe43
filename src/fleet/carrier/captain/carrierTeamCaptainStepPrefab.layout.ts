/*
 * Lays out the promotion popup for carrierTeamCaptainStepPrefab. The boxes _steps and _max lie
 * over the same area, and the class shows one of them: two badges with an arrow while there is a
 * next rank, a single badge at the top. The row _need gives no horizontal place to _levelName and
 * _levelNeed, since the class sets it according to whether there is a cost.
 */
import { Button } from '../../../engine/ui/Button';
import { amberButton, popup } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { box, has, type Piece, picture, screen, text } from '../../../foundation/layout/pieces';
import { carrierTeamCaptainStepPrefab } from './carrierTeamCaptainStepPrefab';

/**
 * A rank's picture with its title below. Moved by 170 to either side, two boxes of 240 reach from
 * 50 to 290 on each side of the middle, which fits the 620 of _steps and leaves the centre to the
 * arrow.
 */
const badge = (name: string, title: string, centerX: number): Piece =>
  box('badge', { centerX, width: 240, height: 196 }, [
    picture(name, '', { top: 0, width: 140, height: 140 }),
    text(title, { size: 24, bold: true, left: 0, right: 0, bottom: 6, align: 'center' }),
  ]);

export default screen(
  carrierTeamCaptainStepPrefab,
  [
    popup('6_carrier_10004', { width: 760, height: 500 }, [
      picture('_head', '', { left: 0, top: 0, width: 76, height: 76 }),
      text('_level', { size: 20, weight: 600, left: 92, top: 24, width: 200 }),
      box('_steps', { top: 50, width: 620, height: 196 }, [
        badge('_badge', '_rank', -170),
        picture('arrow', 'ui/next', { centerY: 24, width: 26, height: 42, color: color.cyan }),
        badge('_badgeNext', '_rankNext', 170),
      ]),
      box('_max', { top: 70, width: 620, height: 230 }, [
        badge('_badgeMax', '_rankMax', 0),
        text('top', { key: '6_carrier_10006', size: 20, color: color.amber, bottom: 0, width: 400, align: 'center' }),
      ]),
      text('_tip', { size: 18, color: '#b9d3e0', left: 0, right: 0, top: 258, align: 'center' }),
      box('_need', { top: 296, width: 620, height: 40 }, [
        text('_levelName', { key: '6_carrier_10014', size: 18, color: color.dim, width: 100, align: 'right' }),
        text('_levelNeed', { size: 20, weight: 600, width: 80, align: 'center' }),
        text('_costName', {
          key: '6_carrier_10009',
          size: 18,
          color: color.dim,
          centerX: 46,
          width: 110,
          align: 'right',
        }),
        picture('_costIcon', '', { centerX: 126, width: 36, height: 36, with: has(Button) }),
        text('_costCount', { size: 20, weight: 600, centerX: 200, width: 100, align: 'left' }),
      ]),
      amberButton('_btnStep', '1_carrier_10003', { bottom: 0, width: 260, height: 54, size: 24 }),
    ]),
  ],
  { blocks: true },
);
