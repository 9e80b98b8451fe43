import { color } from '../../foundation/layout/look';
import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { trainedAttribute } from './trainedAttribute';

export default widget(trainedAttribute, 203, 32, [
  framed('ground', 'ui/well', whole),
  picture('_icon', '', { left: 8, width: 24, height: 24 }),
  text('_name', { size: 16, left: 40, width: 84, color: color.dim }),
  text('_value', { size: 18, bold: true, right: 10, width: 66, color: color.green }),
]);
