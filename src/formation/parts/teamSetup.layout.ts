/*
 * Lays out the four buttons that teamSetup fills, made by one helper so that they share the same
 * inner names. Each holds a dim sign for the empty state, a clipped picture for the choice and a
 * red dot.
 */
import { Reminder } from '../../data/Reminder';
import { Button } from '../../engine/ui/Button';
import { redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { clipped, dressed, framed, has, type Piece, picture, row, whole, widget } from '../../foundation/layout/pieces';
import { teamSetup } from './teamSetup';

/**
 * Leaving out the height makes the picture square. The window is 60 by 44, so a robot of 60 by 60
 * loses 16 of its height, while the ship's 60 by 36 fits.
 */
const choice = (name: string, sign: string, width: number, height = width): Piece =>
  framed(
    name,
    'ui/panel',
    dressed({ width: 64, height: 48 }, (node) => {
      has(Button)(node);
      has(Reminder)(node);
    }),
    [
      picture('none', sign, { width: 26, height: 26, color: color.dim }),
      clipped('window', { left: 2, right: 2, top: 2, bottom: 2 }, [
        picture('choice', '', { width, height, active: false }),
      ]),
      redDot({ right: -4, top: -4 }),
    ],
  );

export default widget(teamSetup, 280, 48, [
  row('choices', { ...whole, gap: 8 }, [
    choice('_btnCfgShip', 'ui/icon/ship', 60, 36),
    choice('_btnCfgTactics', 'ui/icon/embattle', 38),
    choice('_btnCfgSupport1', 'ui/icon/mech', 60),
    choice('_btnCfgSupport2', 'ui/icon/mech', 60),
  ]),
]);
