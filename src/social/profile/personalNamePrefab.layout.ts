/*
 * Lays out the popup in which a player types a new name, bound to personalNamePrefab. The class
 * reaches the input through the node name `_editName`, so a rename here must be made there too.
 */
import { amberButton, button, input, popup } from '../../foundation/layout/controls';
import { picture, row, screen, text } from '../../foundation/layout/pieces';
import { personalNamePrefab } from './personalNamePrefab';

export default screen(personalNamePrefab, [
  popup('1_personalSet_100022', { width: 520, height: 300 }, [
    input('_editName', { left: 0, right: 0, top: 12, height: 56, hint: '1_personalSet_100023', maxLength: 18 }),
    row('price', { top: 84, width: 200, height: 44, gap: 6, justify: 'center' }, [
      picture('_icon', '', { width: 40, height: 40 }),
      text('_labPrice', { size: 20, weight: 600 }),
    ]),
    button('_btnCancel', '1_personalSet_100021', { left: 40, bottom: 0, width: 180 }),
    amberButton('_btnConfirm', '1_personalSet_100022', { right: 40, bottom: 0, width: 180 }),
  ]),
]);
