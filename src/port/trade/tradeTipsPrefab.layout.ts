/*
 * Lays out a note of 360 by 124 with a bold title line and a text below it, both filled by
 * tradeTipsPrefab.
 */
import { framed, text, widget } from '../../foundation/layout/pieces';
import { tradeTipsPrefab } from './tradeTipsPrefab';

export default widget(tradeTipsPrefab, 360, 124, [
  framed('ground', 'ui/panelBigOn', { left: 0, right: 0, top: 0, bottom: 0 }, [
    text('_labTitle', { left: 20, right: 20, top: 14, size: 21, bold: true }),
    text('_labText', { left: 20, right: 20, top: 44, bottom: 14, size: 18, flow: 'fit', align: 'left', valign: 'top' }),
  ]),
]);
