/*
 * Offers two arrangements of the same unit heading, one for a panel and one for open space, both
 * driven by unitHead. They share the row of signs and the pair of lock buttons and differ in size
 * and place.
 */
import { iconButton } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { type Box, type Piece, picture, placed, row, text, widget } from '../../foundation/layout/pieces';
import { starRow } from './starRow';
import { unitHead } from './unitHead';

/**
 * Both buttons get the same place and the locked one starts inactive, so one of them is seen at
 * first. `place` is spread last and can override the sizes given before it.
 */
const lockButtons = (place: Box): Piece[] => [
  iconButton('_btn_lock', 'ui/icon/unlock', { width: 44, size: 22, ...place }),
  iconButton('_btn_lockCheck', 'ui/icon/lock', { width: 44, size: 22, ink: color.amber, active: false, ...place }),
];

/**
 * Used by both heads, so a change here shows in either.
 */
const signs: Piece[] = [
  placed('_stars', starRow(25)),
  picture('_race', '', { width: 27, height: 27 }),
  picture('_job', '', { width: 27, height: 27 }),
  text('_words', { size: 17, weight: 600, width: 176, align: 'left', outline: { color: color.ink, width: 3 } }),
];

/** At the top of a panel, on the camp's colour. */
export const panelHead = widget(unitHead, 400, 106, [
  picture('_rarity', '', { left: 22, top: 20, width: 64, height: 30 }),
  text('_labName', { size: 30, bold: true, left: 96, right: 70, top: 16 }),
  row('signs', { left: 20, right: 16, bottom: 12, height: 30, gap: 6 }, signs),
  ...lockButtons({ right: 18, top: 14 }),
]);

/** Free in the room beside a unit. */
export const roomHead = widget(unitHead, 420, 90, [
  picture('_rarity', '', { left: 0, top: 8, width: 64, height: 30 }),
  text('_labName', { size: 30, bold: true, left: 76, right: 0, top: 4 }),
  row('signs', { left: 0, right: 0, bottom: 12, height: 30, gap: 6 }, signs),
  ...lockButtons({ left: 0, top: 98 }),
]);
