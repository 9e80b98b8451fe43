/*
 * Lays out the recast page: the present and the possible state side by side, below them the
 * preview buttons, the lock, the costs and the two actions. Both sides come from one builder and
 * both popups from another, which compose node names from a prefix or a number. equipRecastPrefab
 * composes the same names, so a renamed part has to change in both places.
 */
import { button, checkBox, list } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import {
  type Box,
  box,
  framed,
  type Piece,
  picture,
  placed,
  row,
  screen,
  text,
  whole,
} from '../../foundation/layout/pieces';
import ownedOf from '../../home/prices/ownedOf.layout';
import equipPropertyItem from '../card/equipPropertyItemPrefab.layout';
import { recastChange } from '../pieces/recastChange';
import traitCard from '../pieces/traitCard.layout';
import { equipRecastPrefab } from './equipRecastPrefab';
import recast_item1 from './recast_item1.layout';
import recast_item2 from './recast_item2.layout';

/**
 * Inset from the panel's sides. The save button adds 176 to it: the 166 of the recast button and a
 * gap of 10.
 */
const edge = 20;

/** Attributes and skill, as they are or as they could be. */
const side = (name: string, key: string, more: Piece[] = []): Piece =>
  framed(name, 'ui/row', { height: 318 }, [
    text('title', { key, size: 21, bold: true, left: 14, top: 12, width: 150 }),
    heading('2_10059', { left: 14, top: 50 }),
    placed(`${name}1`, equipPropertyItem, { left: 10, right: 10, top: 78 }),
    placed(`${name}2`, equipPropertyItem, { left: 10, right: 10, top: 118 }),
    heading('2_10114', { left: 14, top: 166 }),
    placed(`${name}Skill`, traitCard, { left: 14, right: 10, top: 196 }),
    ...more,
  ]);

/** Opens over the page; a tap beside it closes it. */
const preview = (number: number, cell: Piece, title: string, place: Box): Piece =>
  box(`_btn_black${number}`, { ...whole, blocks: true, active: false }, [
    framed('frame', 'ui/popup', { width: 352, height: 330, bottom: 140, ...place }, [
      text('title', { key: title, size: 19, bold: true, top: 10, left: 16, right: 16 }),
      list(`_scrollview${number}`, { left: 16, right: 16, top: 46, bottom: 14, cell, gap: 4 }),
    ]),
  ]);

/**
 * The sides yield `_recastBefor1`, `_recastBefor2` and `_recastBeforSkill`, and the same three for
 * `_recastAfter`. The popups stand last and start inactive; each is a child of its own cover, so
 * switching `_btn_black1` or `_btn_black2` shows or hides cover and list together. The three cost
 * nodes match the three that the component fills, and it hides those that the next recast doesn't
 * need.
 */
export default screen(equipRecastPrefab, [
  framed('panel', 'ui/panelBig', { ...whole, blocks: true }, [
    row('_sides', { left: edge, right: edge, top: 16, height: 318, gap: 28, share: true }, [
      side('_recastBefor', 'ui_now'),
      side('_recastAfter', '2_10102', [recastChange({ right: 12, top: 10 })]),
    ]),
    picture('arrow', 'ui/next', { top: 160, width: 12, height: 20, color: color.cyan }),
    text('_none', { key: 'ui_nothingToRecast', size: 20, top: 150, width: 500, color: color.dim }),
    row('previews', { left: edge, right: edge, bottom: 146, height: 44, gap: 10 }, [
      button('_btn_preview1', '2_10127', { width: 200, height: 44, size: 17 }),
      button('_btn_preview2', '2_10129', { width: 180, height: 44, size: 17 }),
    ]),
    row('_lock_node', { right: edge, bottom: 146, width: 230, height: 44, gap: 8, justify: 'end' }, [
      text('word', { key: '2_10115', size: 18 }),
      checkBox('_Toggle', { width: 40, height: 40 }),
    ]),
    heading('2_10112', { left: edge, bottom: 102 }),
    row('costs', { left: edge, bottom: 64, width: 480, height: 34, gap: 8 }, [
      placed('_cost_node1', ownedOf),
      placed('_cost_node2', ownedOf),
      placed('_cost_node3', ownedOf),
    ]),
    button('_btn_save', '2_10113', { right: edge + 176, bottom: 16, width: 166, height: 56, size: 22 }),
    button('_btn_recast', '2_10110', { right: edge, bottom: 16, width: 166, height: 56, size: 22 }),
    preview(1, recast_item1, '2_10127', { left: edge }),
    preview(2, recast_item2, '2_10129', { left: edge + 60 }),
  ]),
]);
