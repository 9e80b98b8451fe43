/*
 * Lays out the goal card of a facility: task text, progress and gain stacked above the upgrade
 * button, and a separate text for the top level. The nodes whose names begin with an underscore
 * are looked up by the class, which fills or hides them.
 */
import { Reminder } from '../../data/Reminder';
import { amberButton, progressBar, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, has, text, whole, widget } from '../../foundation/layout/pieces';
import { workshopFacilitiesTask } from './workshopFacilitiesTask';

const inside = { left: 18, right: 18 };

/**
 * In the 354 wide card, _nextName ends at 18 + 160 = 178 and _next begins at 354 - 18 - 120 = 216,
 * so they share a row without touching.
 */
export default widget(workshopFacilitiesTask, 354, 240, [
  framed('ground', 'ui/well', whole),
  text('_text', { size: 20, weight: 600, ...inside, top: 16, height: 54, flow: 'fit', valign: 'top' }),
  text('_progress', { size: 18, weight: 600, color: color.cyan, ...inside, top: 76, align: 'right' }),
  progressBar('_bar', { ...inside, top: 104, height: 8 }),
  text('_nextName', { key: '3_workshopFacilities10', size: 18, color: color.dim, left: 18, top: 126, width: 160 }),
  text('_next', { size: 21, weight: 600, color: '#7df08a', right: 18, top: 124, width: 120, align: 'right' }),
  text('_top', { key: '3_workshopFacilities9', size: 24, weight: 600, color: color.amber }),
  amberButton('_btnUp', '3_workshopFacilities8', { ...inside, bottom: 16, height: 54, size: 24, with: has(Reminder) }, [
    redDot({ right: -4, top: -6 }),
  ]),
]);
