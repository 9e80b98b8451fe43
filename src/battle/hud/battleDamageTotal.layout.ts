import { color } from '../../foundation/layout/look';
import { picture, text, widget } from '../../foundation/layout/pieces';
import { battleDamageTotal } from './battleDamageTotal';

export default widget(
  battleDamageTotal,
  340,
  46,
  [
    picture('back', 'ui/hudTotal', { width: 340, height: 46 }),
    text('_labTotal', { size: 42, bold: true, color: color.amber, outline: { color: '#4a1a00', width: 6 } }),
  ],
  { active: false },
);
