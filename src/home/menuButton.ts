import { Reminder } from '../data/Reminder';
import type { ReminderKinds } from '../data/ReminderProxy';
import { Unlock } from '../data/Unlock';
import type { Node } from '../engine/node/Node';
import { Button } from '../engine/ui/Button';
import { AppMain } from '../foundation/AppMain';
import { redDot } from '../foundation/layout/controls';
import { color } from '../foundation/layout/look';
import { type Box, box, dressed, framed, type Piece, picture, text, whole } from '../foundation/layout/pieces';

interface MenuButtonLook extends Box {
  icon: string;
  key: string;
  /** Unlock id: until then a tap tells what is missing. */
  unlock?: number;
  /** Red dots of the area behind it. */
  kinds?: ReminderKinds;
  tint?: string;
  /** Name of a line for the time left. */
  time?: string;
}

const roomyIcon = { top: 11, width: 32, height: 32 };
const tightIcon = { top: 7, width: 27, height: 27 };

/** A way into a feature: an icon over a short name, with a lock and a red dot of its own. */
export function menuButton(name: string, look: MenuButtonLook): Piece {
  const { icon, key, unlock, kinds, tint = color.text, time, ...place } = look;
  const { height = 80 } = place;
  // The icon gives way to a line for the time, and in small buttons.
  const isTight = time !== undefined || height < 70;
  const dress = (node: Node) => {
    node.addComponent(Button);
    node.addComponent(Reminder);
    if (kinds) node.getComponent(Reminder)!.refreshReminder(kinds);
    if (unlock) lock(node, unlock);
  };
  return box(name, dressed({ width: 90, ...place, height }, dress), [
    framed('face', 'ui/panel', whole, [
      picture('icon', `ui/icon/${icon}`, { ...(isTight ? tightIcon : roomyIcon), color: tint }),
      text('label', {
        key,
        size: 16,
        weight: 600,
        left: 5,
        right: 5,
        bottom: time ? 20 : isTight ? 6 : 10,
        align: 'center',
      }),
      ...(time ? [text(time, { size: 14, color: color.cyan, left: 5, right: 5, bottom: 4, align: 'center' })] : []),
    ]),
    ...(unlock ? [lockCover(unlock)] : []),
    redDot({ right: -3, top: -5 }),
  ]);
}

/** Shades an entry until its feature opens. */
export function lockCover(unlockId: number): Piece {
  return framed('lock', 'ui/panel', { ...whole, color: '#3b4a58', opacity: 150, active: false }, [levelTag(unlockId)]);
}

/** The player's level that a feature waits for, or a lock where it waits for something else. */
function levelTag(unlockId: number): Piece {
  const place = { right: 5, top: 3, height: 16 };
  return () => {
    const level = AppMain.Invoke.Config.getRowAttr('unlock', 'id', unlockId, 'level');
    const tag = level
      ? text('level', { ...place, text: `Lv.${level}`, size: 13, weight: 600 })
      : picture('icon', 'ui/lock', { ...place, width: 16 });
    return tag();
  };
}

/** Locks a node that holds a `lockCover`. */
export function lock(node: Node, unlockId: number): void {
  const unlock = node.addComponent(Unlock);
  unlock.cfgId = unlockId;
  unlock.maskTarget = node.getChildByName('lock');
}
