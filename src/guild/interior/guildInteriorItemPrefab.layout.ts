/*
 * Describes one row of the errand list, 760 by 78, for the class guildInteriorItemPrefab: text and
 * needs at the left, then the units sent, the reward and the control at the right end. The class
 * fills the nodes with a leading underscore and decides which control is visible.
 */
import { button } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, picture, row, text, whole, widget } from '../../foundation/layout/pieces';
import { countdown } from '../../foundation/widgets/Countdown';
import { rewards } from '../../home/items/rewardRow';
import { guildInteriorItemPrefab } from './guildInteriorItemPrefab';

/**
 * One place for four things: the button, the note that units are missing, the countdown and the
 * word that they are back. They would overlap if more than one were active.
 */
const end = { right: 10, width: 130, height: 50 };

/**
 * Counted from the right edge, the control ends at 140, the reward takes 154 to 216 and the units
 * start at 226.
 */
export default widget(guildInteriorItemPrefab, 760, 78, [
  framed('_ground', 'ui/row', whole),
  text('_labText', { left: 18, right: 340, top: 13, size: 20, bold: true }),
  row('needs', { left: 18, bottom: 11, width: 300, height: 24, gap: 8 }, [
    picture('units', 'ui/icon/mech', { width: 20, height: 20, color: color.dim }),
    text('_labUnits', { size: 17, color: color.dim }),
    picture('time', 'ui/icon/clock', { width: 20, height: 20, color: color.dim }),
    text('_labHours', { size: 17, color: color.dim }),
  ]),
  row('_sent', { right: 226, width: 116, height: 40, gap: 4, justify: 'end' }),
  rewards('_rewards', { right: 154, width: 62, size: 60, most: 1 }),
  button('_btnGo', '7_guild185', end),
  text('_labMissing', { key: '3_pveVirtualDrill11', ...end, size: 18, align: 'center', color: color.dim }),
  box('_away', end, [
    text('word', { key: '2_10316', left: 0, right: 0, top: 2, size: 16, align: 'center', color: color.dim }),
    countdown('_time', { left: 0, right: 0, bottom: 2, size: 18, weight: 600, align: 'center', color: color.cyan }),
  ]),
  text('_labBack', { key: '7_guild201', ...end, size: 19, bold: true, align: 'center', color: color.amber }),
]);
