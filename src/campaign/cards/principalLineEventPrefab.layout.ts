/*
 * Lays out the large view of one event: a dark mask over the whole screen, a band across the
 * middle, the card on the left, a column with story, deals and rewards to its right, and the
 * buttons below. Texts and pictures that depend on the event start out empty and are reached by
 * node name, so the numbered names must keep their pattern.
 */
import { range } from 'es-toolkit';
import { Button } from '../../engine/ui/Button';
import { button, list } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  clipped,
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
import rewardIcon from '../../home/items/rewardIcon.layout';
import { dealLines, principalLineEventPrefab } from './principalLineEventPrefab';

/**
 * Left edge of the column, measured from the middle of the screen. The card ends at -380 + 165 =
 * -215, which leaves 25 between them.
 */
const right = -190;
const width = 740;
/**
 * Pieces are placed by their centre, so half the width is added: -190 + 370 = 180, and the column
 * runs from -190 to 550.
 */
const left = { centerX: right + width / 2, width };

const value = (place: string): Piece[] => [
  picture(`_img_value${place}`, '', { width: 30, height: 30 }),
  text(`_txt_value${place}`, { size: 22, bold: true }),
];

const deal = (line: number): Piece =>
  framed(`_deal${line}`, 'ui/panel', { left: line * 187, top: 0, width: 179, height: 84 }, [
    text(`_txt_deal${line}`, { left: 12, right: 10, top: 10, size: 16, color: color.dim }),
    row(`values${line}`, { left: 12, right: 6, bottom: 10, height: 32, gap: 6 }, [
      ...value(`${line}0`),
      ...value(`${line}1`),
    ]),
  ]);

export default screen(
  principalLineEventPrefab,
  [
    fill('_mask', color.shade, { ...whole, opacity: 200, blocks: true }),
    clipped('_band', { left: 0, right: 0, height: 460 }, [
      picture('ground', 'ui/cards/panelBand', { left: 0, right: 0, height: 460 }),
    ]),
    box('_card', { centerX: -380, width: 330, height: 404 }, [
      picture('_img_main', '', whole),
      picture('_strip', 'ui/cards/strip', { left: 0, right: 0, top: 0, height: 60 }),
      picture('_img_icon', '', { left: 22, top: 14, width: 32, height: 32 }),
      text('_txt_event_name', { left: 64, right: 14, top: 14, height: 32, size: 24, bold: true }),
    ]),
    box('_story', { ...left, centerY: 136, height: 130 }, [
      text('_txt_title', { left: 0, right: 0, top: 0, size: 34, bold: true, color: color.amber }),
      text('_txt_tips1', { left: 0, right: 0, top: 52, height: 50, size: 20, flow: 'fit', valign: 'top' }),
      text('_txt_tips2', { left: 0, right: 0, top: 104, size: 18, color: color.dim }),
    ]),
    box('deals', { ...left, centerY: 8, height: 84 }, range(dealLines).map(deal)),
    box('_rewards', { ...left, centerY: -128, height: 132 }, [
      text('_txt_rewards', { left: 0, top: 0, width: 400, size: 18, weight: 600, color: color.dim }),
      list('_scrollview_reward', { left: 0, right: 0, top: 30, height: 100, horizontal: true, cell: rewardIcon }),
    ]),
    row('buttons', { centerX: 0, centerY: -278, width: 900, height: 60, gap: 16, justify: 'center' }, [
      button('_btn_back', '1_reversi_10012', { width: 180, height: 56, size: 22 }),
      button('_btn_startway', '1_reversi_10024', { width: 230, height: 56, size: 22 }, [
        picture('_img_wayIcon', '', { right: 58, width: 30, height: 30 }),
        text('_txt_waylb', { right: 14, width: 40, size: 20, bold: true }),
      ]),
      framed('_btn_start', 'ui/buttonMain', { width: 260, height: 56, with: has(Button) }, [
        text('_lab_start', { size: 26, bold: true, left: 12, right: 12, align: 'center', color: color.onAmber }),
      ]),
    ]),
  ],
  { blocks: true },
);
