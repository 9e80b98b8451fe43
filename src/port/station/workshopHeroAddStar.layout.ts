/*
 * Lays out the popup about the unit in demand: icon, name and text at the top, then a heading over
 * a column for the rates that would change. The column starts empty and is filled when the popup
 * is shown.
 */
import { popup } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { column, placed, richText, screen, text } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { workshopHeroAddStar } from './workshopHeroAddStar';

const line = { left: 0, right: 0 };

export default screen(
  workshopHeroAddStar,
  [
    popup('3_workshopHeroAddStar1', { width: 560, height: 336 }, [
      placed('_unit', itemIcon, { left: 0, top: 0 }),
      text('_name', { size: 23, bold: true, left: 124, top: 4, right: 0 }),
      text('_missing', { key: '3_workshopHeroAddStar2', size: 18, color: color.amber, left: 124, top: 40, width: 200 }),
      richText('_text', { size: 19, left: 124, right: 0, top: 68 }),
      heading('3_workShopUpgradeSucc2', { ...line, top: 140 }),
      column('_rises', { top: 168, width: 400, height: 90, gap: 4 }),
    ]),
  ],
  { blocks: true },
);
