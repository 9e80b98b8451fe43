/*
 * Lays out one milestone. The frame _reached covers the ground and starts hidden, until the item's
 * code finds that the pilot has the level.
 */
import { color } from '../../foundation/layout/look';
import { framed, text, whole, widget } from '../../foundation/layout/pieces';
import { pilotStrongUpAddItem } from './pilotStrongUpAddItem';

export default widget(pilotStrongUpAddItem, 148, 70, [
  framed('ground', 'ui/row', whole),
  framed('_reached', 'ui/panelOn', { ...whole, active: false }),
  text('_level', { size: 20, bold: true, left: 8, right: 8, top: 8, align: 'center' }),
  text('_growth', { size: 16, left: 8, right: 8, bottom: 10, align: 'center', color: color.dim }),
]);
