/*
 * Lays out the drill screen: a clipped strip of lifts that scrolls sideways, an arrow at either
 * edge, and buttons for help, ranks and rewards. The names with an underscore tie the pieces to
 * `pveVirtualDrill`, which looks them up to fill the strip and switch the arrows.
 */
import { Reminder } from '../../data/Reminder';
import { ReminderProfessionType } from '../../data/ReminderProfessionType';
import { ScrollView } from '../../engine/ui/ScrollView';
import { button, iconButton, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { clipped, type Piece, picture, row } from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import { pveVirtualDrill } from './pveVirtualDrill';

/**
 * One picture serves both sides, turned by 180 for the left. It starts hidden, since only the
 * scroll position can tell whether an arrow is due.
 */
const more = (name: string, angle: number, place: { left: number } | { right: number }): Piece =>
  picture(name, 'ui/next', { ...place, top: 240, width: 24, height: 30, angle, active: false });

const small = { top: 10, height: 44, size: 18, safe: true } as const;

export default fullScreen(
  pveVirtualDrill,
  {
    title: '3_spaceStation3',
    home: true,
    background: picture('background', 'ui/sorties/shaft', { width: 1740, height: 980 }),
  },
  [
    clipped(
      '_drills',
      {
        ...{ left: 16, right: 16, top: 64, bottom: 0 },
        with: (node) => {
          // The scroll view moves the first child, so `_lifts` has to stay first in the strip.
          const fields = { content: node.children[0], horizontal: true, vertical: false };
          Object.assign(node.addComponent(ScrollView), fields);
        },
      },
      [row('_lifts', { gap: 12, align: 'end', justify: 'center' })],
    ),
    more('_moreLeft', 180, { left: 4 }),
    more('_moreRight', 0, { right: 4 }),
    iconButton('_btnHelp', 'ui/icon/help', { right: 88, top: 10, ink: color.cyan, safe: true }),
    button('_btnRank', 'jump_11', { ...small, right: 148, width: 124, icon: 'ui/icon/rank' }),
    button(
      '_btnReward',
      '3_pveVirtualDrill6',
      {
        ...{ ...small, right: 280, width: 160, icon: 'ui/icon/gift' },
        with: (node) => node.addComponent(Reminder).refreshReminder(ReminderProfessionType.PveVirtualDrillReward),
      },
      [redDot()],
    ),
  ],
);
