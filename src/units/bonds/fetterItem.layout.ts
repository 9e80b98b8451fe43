/*
 * Binds the nodes of one bond row, 852 by 104, to fetterItem. The component's show method finds
 * nodes through $ui by the names given here, so renaming one that starts with an underscore breaks
 * it. The _lit frame starts hidden and is switched on for an active bond.
 */
import { color } from '../../foundation/layout/look';
import { fill, framed, type Piece, placed, row, text, whole, widget } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { bondStars } from './bondSteps';
import { fetterItem } from './fetterItem';

/**
 * One pip for each entry of bondStars, named _pip0 to _pip4; show colours them by the same index.
 */
const pip = (_: number, index: number): Piece => fill(`_pip${index}`, color.line, { width: 12, height: 12, angle: 45 });

export default widget(fetterItem, 852, 104, [
  framed('ground', 'ui/row', whole),
  framed('_lit', 'ui/panelOn', { ...whole, active: false }),
  text('_name', { size: 21, bold: true, left: 18, width: 230, top: 18 }),
  row('steps', { left: 22, bottom: 24, width: 150, height: 16, gap: 12, justify: 'start' }, bondStars.map(pip)),
  row('_units', { left: 256, width: 270, height: 84, gap: 4, justify: 'start' }, [
    placed('_unit0', itemIcon, { scale: 0.8 }),
    placed('_unit1', itemIcon, { scale: 0.8 }),
    placed('_unit2', itemIcon, { scale: 0.8 }),
  ]),
  text('_gains', { size: 18, weight: 600, left: 546, right: 18, top: 20, color: color.green }),
  text('_next', { size: 16, left: 546, right: 18, bottom: 20, color: color.dim }),
]);
