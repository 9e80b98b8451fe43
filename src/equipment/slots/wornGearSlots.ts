import { Reminder } from '../../data/reminders/Reminder';
import type { Node } from '../../engine/node/Node';
import { Button } from '../../engine/ui/Button';
import { redDot } from '../../foundation/layout/controls';
import { type Box, dressed, framed, type Piece, picture, placed } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab';
import chipIcon from '../chips/chipIconPrefab';

interface Places {
  size: number;
  /** From one piece to the next below it. */
  pitch: number;
  /** How much lower the chips stand than a fourth piece would. */
  chipGap: number;
}

const pressable = (node: Node) => {
  node.addComponent(Button);
  node.addComponent(Reminder);
};
const chosen = (name: string): Piece =>
  framed(name, 'ui/cellOn', { left: -4, right: -4, top: -4, bottom: -4, active: false });

/** What belongs there: on the left from above, then on the right. */
const signs = ['rifle', 'helm', 'armor', 'glove', 'boots', 'reactor'];

/** Stands in a place where nothing is worn. */
export const emptySlot = (pos: number, size: number, more: Box = {}): Piece =>
  picture(`_empty${pos}`, `$bundleRes/public/itemIcon/${signs[pos - 1]}_0`, {
    width: size,
    height: size,
    opacity: 80,
    ...more,
  });

/** Two columns at the edges of their room: three pieces of equipment each, and a chip below. */
export function wornGearSlots({ size, pitch, chipGap }: Places): Piece[] {
  const slot = (name: string, place: Box, inside: Piece[]): Piece =>
    framed(name, 'ui/panel', dressed({ width: size, height: size, ...place }, pressable), [
      ...inside,
      redDot({ right: -4, top: -5 }),
    ]);
  const equip = (pos: number): Piece =>
    slot(`_btn_equip${pos}`, { [pos < 4 ? 'left' : 'right']: 0, top: ((pos - 1) % 3) * pitch }, [
      chosen(`_select${pos}`),
      emptySlot(pos, size, { active: false }),
      placed(`_icon${pos}`, itemIcon, { width: size, height: size, active: false }),
      picture(`_lock${pos}`, 'ui/lock', { left: 4, top: 4, width: 18, height: 18, active: false }),
    ]);
  const chip = (number: number): Piece =>
    slot(`_btn_chip${number}`, { [number === 1 ? 'left' : 'right']: 0, top: 3 * pitch + chipGap }, [
      chosen(`_selectChip${number}`),
      placed(`_chip${number}`, chipIcon, { width: size, height: size }),
    ]);
  return [...[1, 2, 3, 4, 5, 6].map(equip), chip(1), chip(2)];
}
