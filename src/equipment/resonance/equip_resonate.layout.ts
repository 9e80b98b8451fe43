/*
 * Arranges the resonance popup for equip_resonate: two tabs, the six places in a row, the progress
 * towards the next step, and below it the present step beside the following one. The numbered
 * pieces and the two halves are produced by small functions, because the component puts their
 * names together from a position or a side in the same way.
 */
import { ToggleGroup } from '../../engine/ui/Toggle';
import { popup, progressBar, tab } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  column,
  framed,
  has,
  type Piece,
  picture,
  placed,
  row,
  screen,
  text,
} from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { starRow } from '../../units/pieces/starRow';
import { equip_resonate } from './equip_resonate';

/**
 * The position goes into every name, from _piece1 to _piece6. The frame for a piece that meets the
 * goal sticks out by 4 on each side, which makes it 100 around a cell of 92.
 */
const piece = (pos: number): Piece =>
  framed(`_piece${pos}`, 'ui/well', { width: 92, height: 92 }, [
    framed(`_met${pos}`, 'ui/cellOn', { left: -4, right: -4, top: -4, bottom: -4 }),
    placed(`_icon${pos}`, itemIcon, { scale: 0.92 }),
    picture(`_lock${pos}`, 'ui/lock', { left: 5, top: 5, width: 20, height: 20 }),
  ]);
/**
 * The name is the prefix for the parts: _now yields _nowLevel, _nowStars, _nowRows and _nowEmpty.
 * Level and stars share the upper right corner, as only one of them has something to show.
 */
const half = (name: string, key: string, side: 'left' | 'right'): Piece =>
  framed(name, 'ui/row', { [side]: 0, top: 244, bottom: 0, width: 368 }, [
    text('caption', { key, size: 18, weight: 600, left: 12, top: 10, color: color.dim }),
    text(`${name}Level`, { size: 22, bold: true, right: 12, top: 8, width: 160, color: color.cyan }),
    placed(`${name}Stars`, starRow(24, 'end'), { right: 12, top: 12 }),
    column(`${name}Rows`, { top: 46, width: 350, height: 130, gap: 4, justify: 'start' }),
    text(`${name}Empty`, { key: 'ui_noResonance', size: 18, left: 12, right: 12, align: 'center', color: color.dim }),
  ]);

/**
 * Six cells of 92 with five gaps of 12 take 612 across. The progress box ends at 166 + 66 = 232,
 * and the halves start 12 below it.
 */
export default screen(equip_resonate, [
  popup('6_torvik_10010', { width: 800, height: 560 }, [
    row('tabs', { left: 0, right: 0, top: 0, height: 46, gap: 8, with: has(ToggleGroup) }, [
      tab('_tabStar', { key: 'ui_starResonance', align: 'center', width: 240, height: 46 }),
      tab('_tabStrong', { key: 'ui_strongResonance', align: 'center', width: 240, height: 46 }),
    ]),
    row(
      'pieces',
      { left: 0, right: 0, top: 62, height: 92, gap: 12, justify: 'center' },
      [1, 2, 3, 4, 5, 6].map(piece),
    ),
    box('progress', { left: 0, right: 0, top: 166, height: 66 }, [
      progressBar('_bar', { left: 0, right: 70, top: 10, height: 10, tint: color.amber }),
      text('_count', { size: 22, bold: true, right: 0, top: 0, width: 60 }),
      text('_hint', { size: 17, left: 0, right: 0, top: 32, color: color.dim }),
    ]),
    half('_now', 'ui_now', 'left'),
    half('_next', 'ui_resonanceNext', 'right'),
  ]),
]);
