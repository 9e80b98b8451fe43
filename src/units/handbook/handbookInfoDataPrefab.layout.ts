/*
 * Lays out a panel with a head, two tabs and two pages that share the space below them. One page
 * holds power, attributes, skills and the reward, the other the facts from handbookDataPrefab. The
 * second starts inactive, and handbookInfoDataPrefab switches between them when a tab is toggled.
 */
import { Reminder } from '../../data/Reminder';
import { ToggleGroup } from '../../engine/ui/Toggle';
import { amberButton, redDot, tab } from '../../foundation/layout/controls';
import { figure, heading, inThousands } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { box, framed, has, picture, placed, row, screen, text, whole } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import attributeCell from '../pieces/attributeCell.layout';
import { detailsLink } from '../pieces/detailsLink';
import { panelHead } from '../pieces/unitHead.layout';
import handbookDataPrefab from './handbookDataPrefab.layout';
import { handbookInfoDataPrefab } from './handbookInfoDataPrefab';

/**
 * In a panel 460 wide, the left column ends at 24 + 203 = 227 and the right one starts at 460 - 24
 * - 203 = 233, so 6 stay free between them.
 */
const edge = 24;
const half = 203;

/**
 * The attribute cells are numbered from left to right, then down. The component builds their names
 * from an index, so the numbers must stay without a gap.
 */
const info = box('_info', { left: 0, right: 0, top: 168, bottom: 0 }, [
  heading('ui_powerAtTop', { left: edge, top: 0 }),
  figure('_txt_power', { size: 38, left: edge, width: 260, top: 16, height: 48 }, inThousands),
  heading('6_torvik_10005', { left: edge, top: 82 }),
  detailsLink({ right: edge - 8, top: 72 }),
  placed('_node_attr0', attributeCell, { left: edge, top: 110, width: half }),
  placed('_node_attr1', attributeCell, { right: edge, top: 110, width: half }),
  placed('_node_attr2', attributeCell, { left: edge, top: 162, width: half }),
  placed('_node_attr3', attributeCell, { right: edge, top: 162, width: half }),
  heading('6_torvik_10006', { left: edge, top: 220 }),
  row('_skills', { left: edge, right: edge, top: 244, height: 60, gap: 10, justify: 'start' }),
  framed('_reward', 'ui/panel', { left: 12, right: 12, bottom: 12, height: 84 }, [
    placed('_icon', itemIcon, { left: -4, scale: 0.66 }),
    text('_txt_state', { size: 18, left: 96, right: 16, color: color.dim }),
    amberButton('_btn_claim', '1_handbook_100003', { right: 14, width: 200, height: 52, with: has(Reminder) }, [
      redDot(),
    ]),
  ]),
]);

/**
 * Two tabs of 202 with a gap of 8 make 412, which is the panel's 460 less an edge of 24 on both
 * sides. Change one of these and the others have to follow.
 */
export default screen(handbookInfoDataPrefab, [
  framed('panel', 'ui/panelBig', { ...whole, blocks: true }, [
    picture('_headGround', '', { left: 1, right: 1, top: 1, height: 106 }),
    placed('_head', panelHead, { left: 1, right: 1, top: 1 }),
    row('_tabs', { left: edge, right: edge, top: 116, height: 42, gap: 8, with: has(ToggleGroup) }, [
      tab('_tabInfo', { key: '6_fetter_10008', width: 202, height: 42, align: 'center', size: 18 }),
      tab('_tabData', { key: '6_fetter_10009', width: 202, height: 42, align: 'center', size: 18 }),
    ]),
    info,
    placed('_data', handbookDataPrefab, { left: edge, right: edge, top: 172, bottom: 14, active: false }),
  ]),
]);
