import { Button } from '../../engine/ui/Button';
import { button, panel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, has, type Piece, picture, screen, text, whole } from '../../foundation/layout/pieces';
import { campName } from '../../units/pieces/typeNames';
import { buildAttributePrefab } from './buildAttributePrefab';

/** A camp to build from. */
const tag = (name: string, camp: number, index: number): Piece =>
  framed(`_tag${name}`, 'ui/panel', { left: 16, top: 72 + index * 84, width: 232, height: 76, with: has(Button) }, [
    framed(`_on${name}`, 'ui/panelOn', { ...whole, active: false }),
    picture('sign', `$bundleRes/public/preload/cardProperty/race${camp}`, { left: 12, width: 50, height: 50 }),
    text('name', { key: campName(camp), size: 20, bold: true, left: 76, right: 10, centerY: 12 }),
    text(`_sure${name}`, { size: 16, left: 76, right: 10, centerY: -13, color: color.dim }),
  ]);

/** Builds of one camp. */
export default screen(buildAttributePrefab, [
  panel(whole, [
    text('title', { key: '4_wish44', size: 20, bold: true, left: 16, right: 16, top: 12 }),
    text('hint', { key: '4_wish45', size: 16, left: 16, right: 16, top: 40, color: color.dim }),
    tag('Yalu', 2, 0),
    tag('Tanqing', 3, 1),
    tag('Jinghe', 1, 2),
    tag('Shuwang', 6, 3),
    button('_shop', '4_wish43', { left: 16, bottom: 16, width: 232, height: 48, icon: 'ui/icon/shop' }),
  ]),
]);
