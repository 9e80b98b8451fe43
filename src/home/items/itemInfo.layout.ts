/*
 * Lays out the details of an item. The head with background, icon, name, type and owned count
 * stays in place, while text, attributes, contents and sources scroll below it. The scrolled
 * column fits its height to its children, so sections that itemInfo hides can close up.
 */
import type { Node } from '../../engine/node/Node';
import { list, scrollArea } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { column, picture, placed, row, screen, text } from '../../foundation/layout/pieces';
import { ScrollViewE } from '../../foundation/widgets/ScrollViewE';
import bagDrop from '../bag/bagDrop.layout';
import itemIcon from './itemIconPrefab.layout';
import { itemInfo } from './itemInfo';

/**
 * Shared by the pieces of the scrolled column, so that their edges line up.
 */
const width = 354;
/**
 * Section headings are named nodes because itemInfo hides each one together with its section.
 */
const caption = (name: string, key: string) =>
  text(name, { key, size: 16, weight: 600, width, height: 24, align: 'left', color: color.dim });
/**
 * Runs on the list's node and expects list() to have put a ScrollViewE there already; without one
 * it would throw.
 */
const smallCells = (node: Node) => {
  node.getComponent(ScrollViewE)!.cellScale = 0.9;
};

export default screen(itemInfo, [
  picture('_bg', '', { left: 1, right: 1, top: 1, height: 148 }),
  placed('_icon', itemIcon, { left: 24, top: 24 }),
  text('_labName', { left: 140, right: 16, top: 20, height: 58, size: 25, bold: true, flow: 'fit', align: 'left' }),
  text('_labType', { left: 140, width: 200, top: 80, size: 17, weight: 600 }),
  row('owned', { left: 140, width: 240, top: 104, height: 24, gap: 6 }, [
    text('caption', { key: '3_20000', size: 17 }),
    text('_labOwned', { size: 17, weight: 600 }),
  ]),
  scrollArea(
    '_more',
    { left: 24, right: 12, top: 162, bottom: 0 },
    column('content', { width, gap: 10, fit: true, align: 'start' }, [
      text('_labText', { width, size: 18, flow: 'wrap', align: 'left' }),
      column('_attributes', { width, gap: 2, fit: true, active: false }),
      caption('_labContents', '3_20007'),
      list('_contents', { width, height: 90, cell: bagDrop, horizontal: true, gap: 8, with: smallCells }),
      caption('_labSources', '3_20008'),
      column('_sources', { width, fit: true }),
    ]),
  ),
]);
