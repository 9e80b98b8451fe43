/*
 * Lays out a small tappable row: an icon at the left and a bold text field beside it.
 */
import { Button } from '../../engine/ui/Button';
import { has, picture, text, widget } from '../../foundation/layout/pieces';
import { packThing } from './packThing';

export default widget(
  packThing,
  136,
  38,
  [
    picture('_icon', '', { left: 18, width: 38, height: 38 }),
    text('_labNum', { left: 66, width: 66, size: 21, bold: true }),
  ],
  { with: has(Button) },
);
