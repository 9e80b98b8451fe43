/*
 * Lays out the tactic with its level and the two robots for foeSetup; the three pictures start
 * inactive, since they have no image until a team is shown.
 */
import { color } from '../../foundation/layout/look';
import { picture, row, text, whole, widget } from '../../foundation/layout/pieces';
import { foeSetup } from './foeSetup';

const outline = { color: color.shade, width: 4 };

export default widget(foeSetup, 200, 40, [
  row('choices', { ...whole, gap: 8, justify: 'end' }, [
    picture('_tactic', '', { width: 36, height: 36, active: false }, [
      text('_labLevel', { size: 16, weight: 600, bottom: -6, width: 60, align: 'center', outline }),
    ]),
    picture('_robot0', '', { width: 40, height: 40, active: false }),
    picture('_robot1', '', { width: 40, height: 40, active: false }),
  ]),
]);
