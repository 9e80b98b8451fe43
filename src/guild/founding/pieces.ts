/*
 * Lays out the fields that the guild forms share. `formInput` makes a caption with its text field,
 * and the caller passes such pieces as `texts` to `formPieces`, which sets them among the flag
 * preview on the left and the choices on the right. Both unfolding panels start inactive and come
 * last in the list, because they cover the space of the emblem grid. Names that begin with an
 * underscore are the ones other code looks nodes up by, so they must stay as they are.
 */
import { Button } from '../../engine/ui/Button';
import { button, input, list } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, grid, has, type Piece, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { flag } from '../pieces/guildFlag';
import { flagCell } from './flagCell';
import { guildCreateItemPrefab } from './guildCreateItemPrefab';

/** A part of a flag to choose, `size` wide. */
export const partCell = (size: number): Piece =>
  widget(
    flagCell,
    size,
    size,
    [
      framed('ground', 'ui/cell', whole),
      framed('kuang', 'ui/cellOn', { ...whole, active: false }),
      picture('_picture', '', { width: size - 14, height: size - 14 }),
    ],
    { with: has(Button) },
  );

/**
 * With a gap of 4, three rows take 3 * 44 + 2 * 4 = 140, just more than the 138 that `_levels`
 * leaves its list.
 */
const levelCell = widget(
  guildCreateItemPrefab,
  180,
  44,
  [framed('_ground', 'ui/panel', whole), text('_labLevel', { left: 8, right: 8, size: 19, align: 'center' })],
  { with: has(Button) },
);

/**
 * The language key is the node's name too, so one form should use a key for one caption only.
 */
const caption = (key: string, place: { left: number; top: number }) =>
  text(key, { key, ...place, width: 240, size: 17, color: color.dim });

/**
 * The right column begins 24 beyond the left one, which is 292 wide. Its second choice stands 236
 * further on: 220 for the button and 16 between.
 */
const line = { left: 316, right: 0 };
/** A choice that unfolds below its button. */
const choice = (name: string, left: number): Piece[] => [
  button(`_btn${name}`, '', { left, top: 276, width: 220, height: 48 }, [
    text(`_lab${name}`, { left: 14, right: 40, size: 19 }),
    picture('more', 'ui/icon/down', { right: 14, width: 18, height: 18, color: color.dim }),
  ]),
];

/** What both forms ask: flag, two texts, how and from which level on one joins. */
export const formPieces = (texts: Piece[]): Piece[] => [
  framed('preview', 'ui/well', { left: 0, top: 0, width: 292, height: 236 }, [
    flag('_flag', 208, { left: 24 }),
    button('_btnFlag', '4_guild71', { right: 14, bottom: 14, width: 96, height: 48, size: 18 }),
  ]),
  grid('_cloths', { left: 0, top: 248, width: 292, height: 140, gap: 8 }),
  ...texts,
  caption('4_guild25', { left: line.left, top: 248 }),
  caption('4_guild26', { left: line.left + 236, top: 248 }),
  ...choice('JoinType', line.left),
  ...choice('JoinLevel', line.left + 236),
  grid('_emblems', { ...line, top: 340, height: 132, gap: 8 }),
  box('_types', { left: line.left, top: 328, width: 220, height: 50, active: false }, [
    button('_btnOtherType', '', { width: 220, height: 50 }, [text('_labOtherType', { left: 14, right: 14, size: 19 })]),
  ]),
  // It ends above the button that saves.
  framed('_levels', 'ui/panelBig', { left: line.left + 236, top: 328, width: 220, height: 158, active: false }, [
    list('_levelList', { left: 8, right: 8, top: 10, bottom: 10, cell: levelCell, gap: 4, stretch: true }),
  ]),
];

/**
 * The field starts 26 below its caption, so the pair takes `height` + 26. It has to end by 248,
 * where the captions of the choices begin: `top` 82 with `height` 140 just fits.
 */
export const formInput = (
  name: string,
  key: string,
  hint: string,
  top: number,
  height: number,
  maxLength: number,
): Piece[] => {
  // The height alone decides: 48 gives a 'name', 120 a long 'text'. Moving a height across 60
  // therefore changes the kind of input as well.
  const isLong = height > 60;
  const kind = isLong ? 'text' : 'name';
  return [
    caption(key, { left: line.left, top }),
    input(name, { ...line, top: top + 26, height, hint, size: 19, maxLength, isLong, kind }),
  ];
};
