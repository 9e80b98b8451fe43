/*
 * Lays out a row of 354 by 50 for a player's damage, with a bar behind place, head, name and
 * number. The parts in _full and the words in _empty overlap, as the damagePlace component shows
 * one or the other.
 */
import { ProgressBar } from '../../engine/ui/ProgressBar';
import { color } from '../../foundation/layout/look';
import { box, fill, placed, text, whole, widget } from '../../foundation/layout/pieces';
import head from '../../home/items/headPrefab.layout';
import { damagePlace as damagePlaceRow } from './damagePlace';

export const rowHeight = 50;

export const damagePlace = widget(damagePlaceRow, 354, rowHeight, [
  box('_full', whole, [
    box(
      '_bar',
      {
        ...{ left: 0, right: 0, top: 0, bottom: 1, opacity: 56 },
        // The progress bar finds its moving part by the name 'bar', so the fill below has to keep
        // that name.
        with: (node) => {
          node.addComponent(ProgressBar).bar = node.getChildByName('bar');
        },
      },
      [fill('bar', color.amber, { height: rowHeight - 1 })],
    ),
    text('_labPlace', { left: 0, width: 28, size: 20, bold: true, align: 'center' }),
    placed('_head', head, { left: 32, width: 44, height: 44 }),
    text('_labName', { left: 88, right: 100, size: 18, weight: 600 }),
    text('_labDamage', { right: 8, width: 90, size: 20, bold: true, align: 'right' }),
  ]),
  text('_empty', { key: '4_activity8', left: 88, right: 8, size: 17, color: color.dim }),
  fill('line', color.line, { left: 0, right: 0, bottom: 0, height: 1 }),
]);
