/*
 * Lays out one workstation: the machine with its light and floating data, and a plate with state,
 * lock and bar. Pieces that depend on the work start hidden, and the class switches them on.
 */
import { Button } from '../../engine/ui/Button';
import { progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, has, picture, text, widget } from '../../foundation/layout/pieces';
import { reserchItemPrefab } from './reserchItemPrefab';

/**
 * Shared by the open and the shut bench, so that one takes exactly the place of the other.
 */
const machine = { width: 240, height: 262, centerY: 65 };

/** A workstation; it stands on the middle of its node. */
export default widget(
  reserchItemPrefab,
  200,
  300,
  [
    box('_machine', {}, [
      picture('_shut', 'ui/research/benchShut', { ...machine, active: false }),
      picture('_bench', 'ui/research/bench', machine),
      picture('_light', 'ui/glow', { width: 190, height: 190, centerY: 84, active: false }),
      box('_float', { centerY: 90 }, [picture('_data', '', { width: 120, height: 120, active: false })]),
    ]),
    framed('_plate', 'ui/panel', { centerY: -40, width: 156, height: 42 }, [
      picture('_lock', 'ui/lock', { left: 12, width: 20, height: 20, color: color.dim, active: false }),
      text('_state', { left: 8, right: 8, centerY: 1, size: 18, weight: 600, align: 'center' }),
      progressBar('_bar', { left: 12, right: 12, bottom: 3, height: 4, active: false }),
    ]),
  ],
  { with: has(Button) },
);
