/*
 * Lays out the support robot's cut-in: in each half a strip and a name, placed by `inward` so that
 * one description serves both.
 */
import { screen, text } from '../../../foundation/layout/pieces';
import { battleAnimReinforce } from './battleAnimReinforce';
import { halves, inward, strip } from './halves';

export default screen(
  battleAnimReinforce,
  halves('_nodeReinforce', 190, (half) => [
    strip('_spineReinforce', half),
    text(`_labReinforce${half}`, {
      centerX: inward(half, 230),
      width: 380,
      size: 40,
      bold: true,
      align: 'center',
      outline: { color: '#06281c', width: 5 },
    }),
  ]),
);
