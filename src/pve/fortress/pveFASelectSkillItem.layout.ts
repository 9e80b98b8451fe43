/*
 * Lays out a supply crate, with everything inside `_face`. pveFASelectSkillItem moves and scales
 * that frame alone, so the crate's own place in the row stays put.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { dressed, framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { pveFASelectSkillItem } from './pveFASelectSkillItem';

const line = { left: 20, right: 20, align: 'center' } as const;

/**
 * The effect ends at 344 and the text starts at 350, so both fit their words into 50.
 */
export default widget(pveFASelectSkillItem, 300, 418, [
  framed('_face', 'ui/panelBig', dressed(whole, has(Button)), [
    picture('_picture', '', { left: 3, top: 3, width: 294, height: 230 }),
    text('_labName', { ...line, top: 250, size: 30, bold: true }),
    text('_labEffect', { ...line, top: 294, height: 50, size: 20, flow: 'fit', weight: 700, color: color.synced }),
    text('_labText', { ...line, bottom: 18, height: 50, size: 18, flow: 'fit', color: '#a9bccb' }),
  ]),
]);
