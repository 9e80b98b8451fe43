import { placed, text, widget } from '../../foundation/layout/pieces';
import passThing from './passThing.layout';
import { warOrderItemPrefab } from './warOrderItemPrefab';

/** Heights are those of the belts behind it, from the lower edge. */
export default widget(warOrderItemPrefab, 158, 470, [
  placed('_free', passThing, { bottom: 310 }),
  text('_labLevel', { bottom: 276, width: 120, size: 21, bold: true, align: 'center' }),
  placed('_paid0', passThing, { centerX: -38, bottom: 96, scale: 0.78 }),
  placed('_paid1', passThing, { centerX: 40, bottom: 80, scale: 0.78 }),
]);
