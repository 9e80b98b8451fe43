/*
 * Lays out the full screen of the tournament: a room for the panels, and above it a row of three
 * tabs that a ToggleGroup joins. The class pvpElite finds the room and the tabs by their names.
 */
import { Reminder } from '../../data/Reminder';
import { ReminderProfessionType as Kind } from '../../data/ReminderProfessionType';
import { ToggleGroup } from '../../engine/ui/Toggle';
import { tab } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { clipped, fill, has, picture, row, whole } from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import { pvpElite } from './pvpElite';

const medals = 7;
/**
 * Three tabs of 138 and two gaps of 8 make 430, exactly the width of the row, so another tab needs
 * a wider row.
 */
const one = { width: 138, height: 44, align: 'center', size: 19 } as const;

export default fullScreen(
  pvpElite,
  {
    title: '5_pvpElite7',
    currencies: [medals],
    home: true,
    background: fill('background', color.ink, { ...whole, blocks: true }, [
      picture('ring', 'ui/arena/ring', { bottom: -130, width: 1740, height: 1120 }),
      picture('shade', 'ui/arena/shade', { left: 0, right: 0, bottom: 0, height: 300 }),
    ]),
  },
  [
    clipped('_room', { left: 0, right: 0, top: 64, bottom: 0 }),
    row(
      '_tabs',
      { right: 256, top: 10, width: 430, height: 44, gap: 8, justify: 'end', safe: true, with: has(ToggleGroup) },
      [
        tab('_tabHall', { key: '5_pvpElite12', ...one }),
        tab('_tabInteract', {
          ...{ key: '5_pvpElite13', ...one },
          // The exclamation mark takes it for granted that tab has put a Reminder on the node
          // before this function runs.
          with: (node) => node.getComponent(Reminder)!.refreshReminder([Kind.pvpEliteMatch, Kind.pvpEliteTask]),
        }),
        tab('_tabSchedule', { key: '5_pvpElite14', ...one }),
      ],
    ),
  ],
);
