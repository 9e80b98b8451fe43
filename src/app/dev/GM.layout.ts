/*
 * Builds the command popup out of a list of rows, each with a caption, its input boxes and a
 * button, above a last row of three page buttons. The _edit names are the boxes that GM reads, and
 * the _btn names pair up with its handlers, as _btnGive does with _onBtnGiveTouchEnd.
 */
import { amberButton, button, input, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { type Piece, row, screen, text } from '../../foundation/layout/pieces';
import { GM } from './GM';

/**
 * Caption, fields and button take 142 + 534 + 160 = 836, which leaves 16 for the two gaps of a
 * row.
 */
const width = 852;
const height = 50;

/** One command: what it is about, what it needs, and its button. */
const command = (key: string, fields: Piece[], run: Piece): Piece =>
  row(key, { width, height }, [
    text('caption', { key, size: 18, color: color.dim, width: 142, align: 'left' }),
    row('fields', { width: 534, height }, fields),
    run,
  ]);

/**
 * Splits the 534 of the fields area among part boxes with gaps of 8: four boxes get (534 - 24) / 4
 * = 127.5 each, a single one gets all 534.
 */
const field = (name: string, hint: string, part: number) =>
  input(name, { hint, size: 18, width: (534 - (part - 1) * 8) / part, height });
const number = (name: string, hint: string) => input(name, { hint, size: 18, kind: 'number', width: 263, height });
const run = { width: 160, size: 18 };

const commands = [
  command(
    'dev_items',
    [number('_editItem', 'dev_itemId'), number('_editCount', 'dev_count')],
    amberButton('_btnGive', 'dev_give', run),
  ),
  command(
    'dev_player',
    [number('_editLevel', 'dev_level'), number('_editVip', 'dev_vip')],
    button('_btnPlayer', 'dev_set', run),
  ),
  command('dev_jump', [field('_editJump', 'dev_jumpTo', 1)], button('_btnJump', 'dev_open', run)),
  command(
    'dev_camera',
    [
      field('_editHero', 'dev_heroId', 4),
      field('_editAnimation', 'dev_animation', 4),
      field('_editTech', 'dev_techId', 4),
      field('_editShipAnimation', 'dev_animation', 4),
    ],
    button('_btnCamera', 'dev_edit', run),
  ),
];

export default screen(GM, [
  popup('dev_gm', { width: 900, height: 430 }, [
    ...commands.map((piece, i) => () => {
      const node = piece();
      // The place is set once the node exists, since command() gives its row none.
      node.y = 150 - i * 66;
      return node;
    }),
    row('pages', { left: 0, right: 0, bottom: 0, height, gap: 14 }, [
      button('_btnBattle', 'dev_endBattle', { width: 274 }),
      button('_btnLists', 'dev_lists', { width: 274 }),
      button('_btnPieces', 'dev_pieces', { width: 274 }),
    ]),
  ]),
]);
