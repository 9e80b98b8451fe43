/*
 * Builds the node tree of the conversation screen and ties it to plotTipsPrefab, which fills it
 * while a talk runs. That class reaches the nodes through $ui by their underscored names, so a
 * renamed node needs the same change there.
 */
import { button, touchArea } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, framed, type Piece, picture, screen, text, whole } from '../../foundation/layout/pieces';
import { plotTipsPrefab } from './plotTipsPrefab';

/**
 * The plates start 24 below this edge: 180 - 24 = 156, and with their height of 46 they reach 202,
 * across it.
 */
const panelHeight = 180;

/**
 * Both start hidden and without an image; showSpeaker and showFeeling switch them on when a line
 * names one.
 */
const speaker = (side: 'left' | 'right'): Piece[] => [
  picture(`_half_${side}`, '', { width: 560, height: 960, active: false }),
  picture(`_feel_${side}`, '', { width: 120, height: 120, active: false }),
];

/** A name rides on the edge of the text; the speaker's is lit, and the edge beneath it. */
const plate = (side: 'left' | 'right'): Piece =>
  framed(`_plate_${side}`, 'ui/panel', { [side]: 60, bottom: panelHeight - 24, width: 232, height: 46, safe: true }, [
    text(`_txt_name_${side}`, { size: 22, bold: true, left: 12, right: 12, align: 'center' }),
  ]);

/**
 * _cover comes last and stands beside _content, not in it: end() switches _content off while the
 * dark has to stay.
 */
export default screen(
  plotTipsPrefab,
  [
    box('_content', whole, [
      picture('_img_bg', '', { width: 1740, height: 980 }),
      picture('_img_plot', '', { width: 800, height: 450, centerY: 90, opacity: 0 }),
      box('_people', whole, [...speaker('left'), ...speaker('right')]),
      touchArea('_img_next'),
      box('_panel', whole, [
        fill('ground', color.ink, { left: 0, right: 0, bottom: 0, height: panelHeight, opacity: 232 }),
        fill('edge', color.line, { left: 0, right: 0, bottom: panelHeight - 2, height: 2 }),
        fill('_mark_left', color.cyan, { left: 0, bottom: panelHeight - 3, width: 640, height: 3 }),
        fill('_mark_right', color.cyan, { right: 0, bottom: panelHeight - 3, width: 640, height: 3 }),
        plate('left'),
        plate('right'),
        text('_txt_desc', {
          ...{ left: 84, right: 110, bottom: 22, height: 112, size: 28, weight: 600 },
          ...{ flow: 'fit', valign: 'center', safe: true },
        }),
        picture('_img_more', 'ui/next', { right: 56, bottom: 34, width: 20, height: 24, angle: -90, safe: true }),
      ]),
      button('_btnSkip', '3_guide1', { right: 16, top: 16, width: 120, height: 48, icon: 'ui/icon/skip', safe: true }),
    ]),
    fill('_cover', '#000000', whole),
  ],
  { blocks: true },
);
