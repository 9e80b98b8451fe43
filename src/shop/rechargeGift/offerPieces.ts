import { color } from '../../foundation/layout/look';
import { framed, text } from '../../foundation/layout/pieces';

/** The price at the foot of a card; the whole card is its button. */
export const pricePlate = framed('price', 'ui/button', { left: 12, right: 12, bottom: 12, height: 46 }, [
  text('_labPrice', { left: 10, right: 10, size: 22, bold: true, align: 'center', color: color.amber }),
]);
