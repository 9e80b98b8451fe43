import { Reminder } from '../../data/Reminder';
import type { Node } from '../../engine/node/Node';
import { Button } from '../../engine/ui/Button';
import { button, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { type Box, dressed, framed, has, type Piece, picture, placed, screen } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { torvikHeroEquipPrefab } from './torvikHeroEquipPrefab';

const size = 74;
const pitch = 84;
const iconScale = size / 100;

const pressable = (node: Node) => {
  node.addComponent(Button);
  node.addComponent(Reminder);
};
const slot = (name: string, place: Box, inside: Piece[]): Piece =>
  framed(name, 'ui/panel', dressed({ width: size, height: size, ...place }, pressable), [
    ...inside,
    redDot({ right: -4, top: -5 }),
  ]);
const sign = (name: string, icon: string, ink = '#5b7790'): Piece =>
  picture(name, `ui/icon/${icon}`, { width: 36, height: 36, color: ink, active: false });

/** Weapon, head and body on the left, hands, feet and reactor on the right. */
const signs = ['weapon', 'head', 'defense', 'hand', 'jump', 'energy'];

const equip = (pos: number): Piece =>
  slot(`_btn_equip${pos}`, { [pos < 4 ? 'left' : 'right']: 0, top: ((pos - 1) % 3) * pitch }, [
    sign(`_empty${pos}`, signs[pos - 1]),
    placed(`_icon${pos}`, itemIcon, { scale: iconScale, active: false }),
    picture(`_lock${pos}`, 'ui/lock', { left: 4, top: 4, width: 18, height: 18, active: false }),
  ]);

const chip = (number: number): Piece =>
  slot(`_btn_chip${number}`, { [number === 1 ? 'left' : 'right']: 0, top: 3 * pitch + 14 }, [
    sign(`_chipAdd${number}`, 'chip', color.cyan),
    sign(`_chipLock${number}`, 'lock'),
    placed(`_chip${number}`, itemIcon, { scale: iconScale, active: false }),
  ]);

const gear = { bottom: 0, width: 130, height: 50, size: 17 };

export default screen(torvikHeroEquipPrefab, [
  ...[1, 2, 3, 4, 5, 6].map(equip),
  chip(1),
  chip(2),
  button('_btn_oneUnWear', '6_torvik_10003', { left: 0, ...gear }),
  button('_btn_oneWear', '6_torvik_10004', { right: 0, ...gear, with: has(Reminder) }, [redDot()]),
]);
