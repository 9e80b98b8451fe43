/*
 * Lays out the commander's cut-in. One function describes both halves, and the L or R it puts at
 * the end of the names is what the component uses to find its nodes.
 */
import { picture, screen, text } from '../../../foundation/layout/pieces';
import { battleAnimCaptain } from './battleAnimCaptain';
import { halves, inward, strip } from './halves';

export default screen(
  battleAnimCaptain,
  halves('_nodeCaptain', 192, (half) => [
    strip('_spineShipCaptain1', half),
    strip('_spineShipCaptain', half),
    picture(`_imgUserImage${half}`, '', { centerX: inward(half, 116), centerY: 64, width: 210, height: 320 }),
    text(`_labShipSkillName${half}`, {
      centerX: inward(half, 384),
      centerY: 4,
      width: 320,
      size: 46,
      bold: true,
      align: 'center',
      outline: { color: '#062036', width: 5 },
    }),
  ]),
);
