import { Reminder } from '../data/reminders/Reminder';
import type { ReminderKinds } from '../data/reminders/ReminderProxy';
import { Unlock } from '../data/unlocks/Unlock';
import type { Node } from '../engine/node/Node';
import { Button } from '../engine/ui/Button';
import { AppMain } from '../foundation/AppMain';
import { addToggle, lockShade, redDot } from '../foundation/layout/controls';
import { color } from '../foundation/layout/look';
import { type Box, box, dressed, framed, type Piece, picture, text, whole } from '../foundation/layout/pieces';

export interface MenuButtonLook extends Box {
  icon: string;
  key: string;
  /** Unlock id: until then a tap tells what is missing. */
  unlock?: number;
  /** The screen behind it; without it in this build the button looks closed. */
  screen?: () => string;
  /** Red dots of the area behind it. */
  kinds?: ReminderKinds;
  tint?: string;
  /** Name of a line for the time left. */
  time?: string;
}

/** Nothing runs out behind a door that is shut. */
const timeLine = 'timeLine';
const roomyIcon = { top: 6, width: 28, height: 28 };
const tightIcon = { top: 6, width: 26, height: 26 };

/** A way into a feature: an icon over a short name, with a lock and a red dot of its own. */
export function menuButton(name: string, look: MenuButtonLook): Piece {
  const { icon, key, unlock, screen, kinds, tint = color.text, time, ...place } = look;
  const { height = 80 } = place;
  // The icon gives way to a line for the time, and in small buttons.
  const isTight = time !== undefined || height < 70;
  const dress = (node: Node) => {
    node.addComponent(Button);
    const reminder = node.addComponent(Reminder);
    if (kinds) reminder.refreshReminder(kinds);
    if (unlock || screen) lock(node, { unlock, screen });
  };
  return box(name, dressed({ width: 90, ...place, height }, dress), [
    framed('face', 'ui/panel', whole, [
      picture('icon', `ui/icon/${icon}`, { ...(isTight ? tightIcon : roomyIcon), color: tint }),
      text('label', {
        key,
        size: 16,
        weight: 600,
        left: 4,
        right: 4,
        align: 'center',
        // A long name takes two lines where there is room for them.
        ...(isTight ? { bottom: time ? 24 : 6 } : { bottom: 3, height: 41, flow: 'fit' }),
      }),
      ...(time
        ? [
            box(timeLine, { left: 4, right: 4, bottom: 3, height: 21 }, [
              text(time, { size: 18, weight: 600, color: color.cyan, left: 0, right: 0, align: 'center' }),
            ]),
          ]
        : []),
    ]),
    ...(unlock || screen ? [lockCover({ unlock, screen }, 3, -5)] : []),
    redDot({ right: -3, top: -5 }),
  ]);
}

/** One of several pages, in the shape of a menu button; put them under a node with a ToggleGroup. */
export function menuTab(name: string, { icon, key, ...place }: Pick<MenuButtonLook, 'icon' | 'key'> & Box): Piece {
  const face = (ink: string): Piece[] => [
    picture('icon', `ui/icon/${icon}`, { top: 11, width: 30, height: 30, color: ink }),
    text('label', { key, size: 16, weight: 600, left: 5, right: 5, bottom: 8, align: 'center', color: ink }),
  ];
  const dress = (node: Node) => {
    addToggle(node);
    node.addComponent(Reminder);
  };
  return box(name, dressed({ width: 90, height: 76, ...place }, dress), [
    framed('off', 'ui/panel', whole, face(color.text)),
    framed('on', 'ui/panelOn', whole, face(color.cyan)),
    redDot({ right: -3, top: -5 }),
  ]);
}

/** What keeps an entry closed: a condition of the player, or a screen that this build doesn't have. */
export interface Door {
  unlock?: number;
  screen?: () => string;
}

/**
 * Shades an entry until its feature opens. `tagTop` lifts the level or lock where a long name needs the corner, `tagRight` moves
 * it away from an icon that is near.
 */
export const lockCover = (door: Door, tagTop = 3, tagRight = 5): Piece =>
  lockShade('lock', lockTag(door.unlock, tagTop, tagRight));

/** The player's level or the stop of the story that a feature waits for, or a lock where it waits for something else. */
function lockTag(unlock: number | undefined, top: number, right: number): Piece {
  return () => {
    const row = unlock ? AppMain.Invoke.Config.get('unlock')?.getRowFromColName('id', unlock) : null;
    const level = row?.level;
    const condition = level ? `Lv.${level}` : row?.chapter.join('-');
    const tag = condition
      ? text('level', { right, top, height: 20, text: condition, size: 16, weight: 600, outline: 4 })
      : picture('icon', 'ui/lock', { right: 5, top: top + 2, width: 16, height: 16 });
    return tag();
  };
}

/** Locks a node that holds a `lockCover`. */
export function lock(node: Node, { unlock = 0, screen }: Door): void {
  const lock = node.addComponent(Unlock);
  lock.cfgId = unlock;
  lock.screen = screen ?? null;
  lock.maskTarget = node.getChildByName('lock');
  lock.hideTarget = node.find(timeLine);
}
