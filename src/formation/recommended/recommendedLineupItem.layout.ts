/*
 * Lays out a row of the ready-made teams: the units on the left, then the mothership's tech, two
 * reinforcements and the formation. The details lie below the folded row and start hidden.
 * recommendedLineupItem fills in the nodes by name and changes the heights when the details open.
 */
import { Button } from '../../engine/ui/Button';
import { list } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, has, type Piece, picture, text, widget } from '../../foundation/layout/pieces';
import recommendedLineupHero from './recommendedLineupHero.layout';
import { recommendedLineupItem } from './recommendedLineupItem';

const caption = (key: string, left: number, width: number): Piece =>
  text('caption', { key, size: 16, left, width, top: 50, color: color.dim });

/**
 * The index becomes part of the node names, by which recommendedLineupItem finds the picture and
 * the name: 1 for the first entry of reinforce, 2 for the second.
 */
const robot = (index: 1 | 2, top: number): Piece =>
  box(`robot${index}`, { left: 800, top, width: 130, height: 52 }, [
    picture(`_imgRobot${index}`, '', { left: 0, width: 48, height: 48 }),
    text(`_labRobot${index}`, { size: 16, left: 54, right: 0, height: 44, flow: 'fit', align: 'left' }),
  ]);

/**
 * The cell is 8 taller than the row in it, 204 against 196, which keeps neighbours apart in a list
 * without a gap. The details begin at 204 and end at 328, so they fit once the row has grown to
 * 338.
 */
export default widget(recommendedLineupItem, 1032, 204, [
  framed('_row', 'ui/row', { left: 0, right: 0, top: 0, height: 196 }, [
    text('_labName', { size: 22, bold: true, left: 18, top: 10, width: 420 }),
    framed('_btnDetails', 'ui/button', { right: 12, top: 8, width: 124, height: 44, with: has(Button) }, [
      text('_labDetails', { size: 18, bold: true, left: 8, right: 8, align: 'center' }),
    ]),
    list('_heroes', {
      left: 16,
      top: 46,
      width: 624,
      height: 142,
      cell: recommendedLineupHero,
      gap: 6,
      horizontal: true,
    }),
    caption('5_recommendedLineup5', 660, 130),
    picture('_imgTech', '', { left: 656, top: 80, width: 120, height: 72 }),
    text('_labTech', { size: 16, left: 656, top: 154, width: 124 }),
    caption('5_recommendedLineup6', 800, 130),
    robot(1, 76),
    robot(2, 132),
    picture('_imgFormation', '', { right: 34, top: 92, width: 64, height: 64 }),
    text('formation', {
      key: '5_recommendedLineup7',
      size: 16,
      right: 12,
      top: 62,
      width: 108,
      align: 'center',
      color: color.dim,
    }),
    box('_details', { left: 18, right: 18, top: 204, height: 124, active: false }, [
      text('caption', {
        key: '5_recommendedLineup8',
        size: 18,
        weight: 600,
        left: 0,
        top: 0,
        width: 400,
        color: color.cyan,
      }),
      text('_labDesc', { size: 19, left: 0, right: 0, top: 32, height: 84, flow: 'fit', valign: 'top', align: 'left' }),
    ]),
  ]),
]);
