/*
 * Places what is special to the training popup inside the frame from growthPopup: the levels
 * before and after, the cap, the milestones and the light. The row _milestones is empty here,
 * because the popup's code fills it with one item for each milestone of the pilot.
 */
import { Skeleton } from '../../engine/skeleton/Skeleton';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { box, has, picture, row, screen, text } from '../../foundation/layout/pieces';
import { besideCard, growthPopup } from './growthPopup';
import { pilotStrongUpPrefab } from './pilotStrongUpPrefab';

/**
 * What this popup hands to growthPopup: its height and the keys of its texts.
 */
const look = { title: '6_pilot_10006', height: 512, price: '6_pilot_10008', action: '6_pilot_10009' };

export default screen(pilotStrongUpPrefab, [
  growthPopup(look, [
    heading('4_reinforce28', { left: besideCard, top: 2 }),
    row('levels', { left: besideCard, top: 24, width: 300, height: 46, gap: 14, justify: 'start' }, [
      text('_before', { size: 34, bold: true }),
      picture('_arrow', 'ui/next', { width: 14, height: 22, color: color.green }),
      text('_after', { size: 40, bold: true, color: color.green }),
    ]),
    text('_txtCap', { size: 17, right: 0, top: 38, width: 290, align: 'right', color: color.dim }),
    row('_milestones', { left: 0, right: 0, top: 236, height: 70, gap: 8, justify: 'start' }),
    box('_light', { centerX: -306, centerY: 216, with: has(Skeleton) }),
  ]),
]);
