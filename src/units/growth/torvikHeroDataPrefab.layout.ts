/*
 * Lays out a unit's panel from top to bottom: head, power and level, four attributes, skills, then
 * costs and the main button. Names with a leading underscore mark the pieces that can be addressed
 * one by one. Pieces hang from the top or the bottom edge, so the space between skills and costs
 * takes up any change in height.
 */
import { Reminder } from '../../data/reminders/Reminder';
import { Button } from '../../engine/ui/Button';
import { amberButton, progressBar, redDot } from '../../foundation/layout/controls';
import { figure, heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import {
  type Box,
  dressed,
  framed,
  has,
  type Piece,
  picture,
  placed,
  screen,
  text,
  whole,
} from '../../foundation/layout/pieces';
import costCount from '../../home/prices/costCount';
import attributeCell from '../pieces/attributeCell';
import breakPips from '../pieces/breakPips';
import { detailsLink } from '../pieces/detailsLink';
import { panelHead } from '../pieces/unitHead';
import { skillGrid } from '../skill/skillPrefab';
import { torvikHeroDataPrefab } from './torvikHeroDataPrefab';

/**
 * The common side margin; some pieces derive theirs from it, such as the pips at 22 and the skill
 * grid's right side at 12.
 */
const edge = 24;

/** The buttons that share one place; the unit's state tells which of them shows. */
const wayOn = (name: string, key: string, place: Box = {}): Piece =>
  amberButton(name, key, { left: edge, right: edge, bottom: 20, height: 58, size: 26, with: has(Reminder), ...place }, [
    redDot(),
  ]);

/**
 * Four buttons lie on the same spot, 20 from the bottom and 58 high, and only `_btn_upgrade`
 * starts active; whoever shows another has to hide it. They end at 78, which leaves 10 below the
 * costs at 88. The upgrade button's word has no key here, unlike those of the other three.
 * `_txt_synced` lies across the progress bar, so the two are not meant to show together.
 */
export default screen(torvikHeroDataPrefab, [
  framed('panel', 'ui/panelBig', { ...whole, blocks: true }, [
    picture('_headGround', '', { left: 1, right: 1, top: 1, height: 106 }),
    placed('_head', panelHead, { left: 1, right: 1, top: 1 }),
    heading('6_torviks_10005', { right: edge, top: 14 }),
    text('_txt_locationValue', { size: 19, weight: 600, right: edge, width: 90, top: 34, align: 'right' }),
    heading('6_torvik_10038', { left: edge, top: 118 }),
    figure('_txt_power', { size: 42, left: edge, width: 200, top: 134, height: 50 }),
    placed('_pips', breakPips, { right: edge - 2, top: 119 }),
    text('_txt_level', { size: 24, bold: true, right: edge, top: 146, width: 170, align: 'right' }),
    progressBar('_bar', { left: edge, right: edge, top: 188, height: 8 }),
    heading('6_torvik_10005', { left: edge, top: 206 }),
    detailsLink({ right: edge - 8, top: 196 }),
    placed('_node_attr0', attributeCell, { left: edge, top: 232 }),
    placed('_node_attr1', attributeCell, { right: edge, top: 232 }),
    placed('_node_attr2', attributeCell, { left: edge, top: 284 }),
    placed('_node_attr3', attributeCell, { right: edge, top: 284 }),
    heading('6_torvik_10006', { left: edge, top: 342 }),
    skillGrid({ left: edge, right: edge / 2, top: 368 }),
    text('_txt_synced', {
      size: 18,
      weight: 600,
      left: edge,
      right: edge,
      top: 181,
      align: 'center',
      color: color.synced,
    }),
    placed('_img_costItem0', costCount, { left: edge, bottom: 88 }),
    placed('_img_costItem1', costCount, { right: edge, bottom: 88 }),
    framed(
      '_btn_upgrade',
      'ui/buttonMain',
      dressed({ left: edge, right: edge, bottom: 20, height: 58, with: has(Reminder) }, has(Button)),
      [
        text('_upgradeWord', { size: 26, bold: true, left: 10, right: 10, align: 'center', color: color.onAmber }),
        redDot(),
      ],
    ),
    wayOn('_btn_break', '6_torvik_10020', { active: false }),
    wayOn('_btn_upStar', '6_torviks_10008', { active: false }),
    wayOn('_btn_gotoSync', '6_torviks_10009', { active: false }),
  ]),
]);
