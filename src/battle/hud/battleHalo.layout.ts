/*
 * Lays out the popup that explains the halos. Halos 1 to 10 stand as lines of icon and text, 11 to
 * 17 share a row of toggles with one text below it, and 18 has a line at the bottom. The names
 * made from the ids are the ones by which battleHalo finds its nodes.
 */
import { range } from 'es-toolkit';
import { Toggle, ToggleGroup } from '../../engine/ui/Toggle';
import { popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  dressed,
  fill,
  framed,
  has,
  type Piece,
  picture,
  row,
  screen,
  text,
  whole,
} from '../../foundation/layout/pieces';
import { battleHalo } from './battleHalo';

const label = (id: number, top: number): Piece =>
  box(`halo${id}`, { left: 0, right: 0, top, height: 30 }, [
    picture('icon', `battleScene/img/halo/${id}`, { left: 4, width: 28, height: 28 }),
    text(`_labHalo${id}`, { size: 18, left: 44, right: 8 }),
  ]);

/** The halos 11 to 17 are of one kind, told by the camp that they are for. */
const campToggle = (id: number): Piece =>
  box(
    `_toggle${id}`,
    dressed({ width: 52, height: 46 }, (node) => {
      // The toggle finds its two looks by name, so these must stay the names of the framed pieces
      // below.
      const toggle = node.addComponent(Toggle);
      toggle.checkMark = node.getChildByName('on');
      toggle.uncheckMark = node.getChildByName('off');
    }),
    [
      framed('off', 'ui/panel', whole),
      framed('on', 'ui/panelOn', whole),
      picture('icon', `battleScene/img/halo/${id}`, { width: 34, height: 34 }),
    ],
  );

/**
 * The end of a range is left out: ten lines, 32 apart, run from 0 to 318, just above the dividing
 * line at 328.
 */
export default screen(battleHalo, [
  popup('ui_halo', { width: 760, height: 580 }, [
    ...range(1, 11).map((id) => label(id, (id - 1) * 32)),
    fill('line', color.line, { left: 0, right: 0, top: 328, height: 1 }),
    row(
      'toggles',
      { left: 0, right: 0, top: 340, height: 46, gap: 8, with: has(ToggleGroup) },
      range(11, 18).map(campToggle),
    ),
    text('_labCamp', { size: 18, left: 8, right: 8, top: 396 }),
    label(18, 436),
  ]),
]);
