/*
 * Arranges one attribute line for the trainedAttribute component: icon, name, and the present and
 * additional gain.
 */
import { color } from '../../foundation/layout/look';
import { framed, picture, row, text, whole, widget } from '../../foundation/layout/pieces';
import { trainedAttribute } from './trainedAttribute';

/**
 * The gains are aligned to the right end, and trainedAttribute shows or hides each by its name.
 */
export default widget(trainedAttribute, 203, 32, [
  framed('ground', 'ui/well', whole),
  picture('_icon', '', { left: 8, width: 24, height: 24 }),
  text('_name', { size: 16, left: 40, width: 78, color: color.dim }),
  row('gains', { right: 10, width: 92, height: 32, gap: 6, justify: 'end' }, [
    text('_value', { size: 18, bold: true, color: color.dim }),
    text('_more', { size: 18, bold: true, color: '#7df08a' }),
  ]),
]);
