/*
 * Builds the screen of a lost battle: a notice about time running out, three buttons that lead to
 * ways of growing stronger, and the rewards. The names with an underscore are those by which
 * battleEndLose reaches its nodes through $ui, so a rename here has to be made there too. The
 * footer holds the countdown, Back and Ok.
 */
import { Reminder } from '../../data/Reminder';
import { Button } from '../../engine/ui/Button';
import { panel, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { dressed, framed, type Piece, picture, placed, row, text } from '../../foundation/layout/pieces';
import { battleEndLose } from './battleEndLose';
import rewardBlock from './blocks/rewardBlock.layout';
import { backButton, blockWidth, countdown, endScreen, okButton } from './endScreen.layout';

/** A way to grow stronger: where it leads, and what waits there. */
const way = (name: string, icon: string, key: string, hint: string): Piece =>
  framed(
    name,
    'ui/button',
    dressed({ width: 204, height: 128 }, (node) => {
      // The screen's start uses $Reminder on two of these buttons, so the component has to be on
      // the node by then.
      node.addComponent(Button);
      node.addComponent(Reminder);
    }),
    [
      picture('icon', `ui/icon/${icon}`, { left: 16, top: 16, width: 34, height: 34, color: color.cyan }),
      picture('next', 'ui/next', { right: 16, top: 24, width: 10, height: 16 }),
      text('name', { key, size: 20, bold: true, left: 16, right: 12, top: 58 }),
      text('hint', {
        key: hint,
        size: 16,
        left: 16,
        right: 12,
        top: 84,
        height: 38,
        flow: 'fit',
        color: color.dim,
        valign: 'top',
      }),
      redDot(),
    ],
  );

/**
 * The notice and the rewards start inactive; showBlocks turns them on when there are rounds or
 * rewards to show. In the middle panel the row ends at 50 + 128 = 178, which leaves 18 of the 196
 * below it.
 */
export default endScreen(
  battleEndLose,
  'lost',
  [
    panel(
      { width: blockWidth, height: 40, active: false },
      [
        picture('sign', 'ui/icon/time', { left: 20, width: 24, height: 24, color: color.amber }),
        text('_labTimeOut', { size: 20, weight: 600, left: 56, right: 20, height: 32, flow: 'fit' }),
      ],
      '_timeOut',
    ),
    panel({ width: blockWidth, height: 196 }, [
      text('lead', { key: '3_battleEnd1', size: 18, weight: 600, top: 16, left: 22, right: 22, color: color.dim }),
      row('ways', { left: 20, right: 20, top: 50, height: 128, gap: 16, share: true }, [
        way('_btnUnits', 'mech', '3_battleEnd2', 'ui_lostUnits'),
        way('_btnFleet', 'ship', '3_battleEnd3', 'ui_lostFleet'),
        way('_btnGuide', 'book', '3_battleEnd4', 'ui_lostGuide'),
      ]),
    ]),
    placed('_rewards', rewardBlock, { active: false }),
  ],
  [countdown, backButton, okButton],
);
