/*
 * A centred row of icon and count, sized by its contents, which syncLinkCost fills for one item.
 */
import { picture, row, text, widget } from '../../../foundation/layout/pieces';
import { syncLinkCost } from './syncLinkCost';

export default widget(syncLinkCost, 168, 42, [
  row('row', { left: 0, right: 0, height: 42, gap: 8, justify: 'center' }, [
    picture('_icon', '', { width: 32, height: 32 }),
    text('_txtCount', { size: 21, bold: true }),
  ]),
]);
