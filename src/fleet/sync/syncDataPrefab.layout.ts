/*
 * Lays out the full-screen sync centre for syncDataPrefab. The hall with its floating crystal is
 * the background, the level stands at the top left, the link button at the bottom left and the
 * slots on the right. The boxes for breach, upgrade, slots and link have no children here and
 * serve as named places for content.
 */
import { Reminder } from '../../data/Reminder';
import { Button } from '../../engine/ui/Button';
import { redDot } from '../../foundation/layout/controls';
import { figure, heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { box, dressed, framed, has, picture, text, whole } from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import { LINK_CRYSTAL } from './paths';
import { syncDataPrefab } from './syncDataPrefab';

/**
 * Shared by the heading and the figure of the level, which stand on the background picture without
 * a panel.
 */
const outline = { color: color.ink, width: 3 };

/** Its middle is the socket over which the crystal floats. */
const hall = box('_hall', {}, [
  picture('ground', 'ui/bg/sync', { width: 2500, height: 1180, centerY: 310 }),
  picture('socket', 'ui/sync/socket', { width: 320, height: 130, centerY: 19 }),
  box('_effect', {}, [
    box('_core', {}, [
      picture('_glow', 'ui/glow', { width: 260, height: 260, centerY: 98, color: color.cyan, opacity: 110 }),
      picture('_crystal', 'ui/sync/core', { width: 184, height: 184, centerY: 98 }),
    ]),
  ]),
]);

/**
 * _link starts hidden and begins 64 below the top. The link button carries a Reminder besides its
 * Button, with the red dot as a child. The function given to figure turns a level of 7 into Lv.7.
 */
export default fullScreen(
  syncDataPrefab,
  { title: 'ui_sync', help: '_btnHelp', currencies: [LINK_CRYSTAL], home: true, background: hall, sound: 'enter_sync' },
  [
    box('_stage', {}, [box('_breach'), box('_upgrade')]),
    box('_level', { left: 24, top: 82, width: 260, height: 76, safe: true }, [
      heading('ui_syncLevel', { left: 0, top: 0, color: color.text, outline }),
      figure('_txtLevel', { size: 46, left: 0, top: 20, height: 56, outline }, (level) => `Lv.${level}`),
    ]),
    framed(
      '_btnLink',
      'ui/button',
      dressed({ left: 24, bottom: 24, width: 186, height: 58, safe: true, with: has(Reminder) }, has(Button)),
      [
        picture('icon', 'ui/icon/sync', { left: 16, width: 28, height: 28, color: color.cyan }),
        text('label', { key: '3_syncDataPrefab2', size: 20, bold: true, left: 54, right: 10 }),
        redDot({ right: -4, top: -5 }),
      ],
    ),
    box('_slots', { right: 16, top: 84, bottom: 24, width: 402, safe: true }),
    box('_link', { ...whole, top: 64, active: false }),
  ],
);
