/*
 * Builds a tile that leads to another screen: a framed face with an icon and a label, and a red
 * dot at its corner. Reminder kinds, when given, go to a Reminder on the same node as the button.
 */
import { Reminder } from '../../data/reminders/Reminder';
import type { ReminderKinds } from '../../data/reminders/ReminderProxy';
import { Button } from '../../engine/ui/Button';
import { redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { type Box, box, dressed, framed, type Piece, picture, text, whole } from '../../foundation/layout/pieces';
import { lock, lockCover } from '../../home/menuButton';

interface DoorLook extends Box {
  icon: string;
  key: string;
  kinds?: ReminderKinds;
  /** The screen behind it; without it in this build the way looks closed. */
  screen?: string;
}

/** Leads on from the story's cards to another screen. */
export function sideDoor(name: string, { icon, key, kinds, screen, ...place }: DoorLook): Piece {
  // One object serves both the lock on the node and the cover drawn over the face, so the two go
  // by the same screen.
  const door = screen ? { screen: () => screen } : null;
  // The place is spread last, so a caller's own width or height replaces 200 by 58.
  const look = dressed({ width: 200, height: 58, ...place }, (node) => {
    node.addComponent(Button);
    if (kinds) node.addComponent(Reminder).refreshReminder(kinds);
    if (door) lock(node, door);
  });
  return box(name, look, [
    framed('face', 'ui/panel', whole, [
      picture('icon', `ui/icon/${icon}`, { left: 16, width: 28, height: 28, color: color.cyan }),
      text('label', { key, size: 18, weight: 600, left: 56, right: 10 }),
    ]),
    ...(door ? [lockCover(door)] : []),
    redDot({ right: -3, top: -5 }),
  ]);
}
