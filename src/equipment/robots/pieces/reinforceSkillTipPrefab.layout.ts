/*
 * Lays out a touch area with a bubble over it. The bubble's height of 100 is only a start, since
 * `updateUI` fits it to the text.
 */
import { touchArea } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { framed, screen, text } from '../../../foundation/layout/pieces';
import { reinforceSkillTipPrefab } from './reinforceSkillTipPrefab';

/**
 * The texts are 36 narrower, which leaves 18 free on each side.
 */
const width = 360;

export default screen(reinforceSkillTipPrefab, [
  touchArea('_mask'),
  framed('_bubble', 'ui/popup', { width, height: 100 }, [
    text('_name', { size: 18, bold: true, color: color.cyan, left: 18, top: 16, width: width - 36 }),
    text('_text', { size: 18, flow: 'wrap', align: 'left', left: 18, top: 42, width: width - 36 }),
  ]),
]);
