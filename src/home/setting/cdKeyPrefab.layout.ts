/*
 * Lays out the gift-code dialog: a popup with one text field and a button, whose names `_editCode`
 * and `_btnUse` the component relies on.
 */
import { amberButton, input, popup } from '../../foundation/layout/controls';
import { screen } from '../../foundation/layout/pieces';
import { cdKeyPrefab } from './cdKeyPrefab';

export default screen(cdKeyPrefab, [
  popup('ui_giftCode', { width: 480, height: 250 }, [
    input('_editCode', { hint: '1_setting_100001', left: 0, right: 0, top: 16, height: 52, maxLength: 40 }),
    amberButton('_btnUse', '1_setting_100002', { bottom: 0, width: 210 }),
  ]),
]);
