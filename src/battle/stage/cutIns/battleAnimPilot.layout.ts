/*
 * Lays out the pilot's cut-in: in each half a background strip at opacity 120, then the pilot.
 */
import { screen } from '../../../foundation/layout/pieces';
import { battleAnimPilot } from './battleAnimPilot';
import { halves, strip } from './halves';

export default screen(
  battleAnimPilot,
  halves('_node', 180, (half) => [strip('_spineBg', half, { opacity: 120 }), strip('_spine', half)]),
);
