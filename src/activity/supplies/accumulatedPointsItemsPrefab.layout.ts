/*
 * Lays out a wagon of 212 by 300 with its reward, the points it needs and the claim button. Button
 * and taken text belong to different states, so the component shows at most one of them.
 */
import { Button } from '../../engine/ui/Button';
import { button } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { has, picture, text, widget } from '../../foundation/layout/pieces';
import { accumulatedPointsItemsPrefab } from './accumulatedPointsItemsPrefab';

const outline = { color: color.ink, width: 3 };

/**
 * The bottom edge is the common base from which the parts are measured; just the claim button
 * hangs from the top.
 */
export default widget(
  accumulatedPointsItemsPrefab,
  212,
  300,
  [
    picture('_light', 'ui/glow', { bottom: 90, width: 230, height: 230, color: color.amber }),
    picture('_thing', '', { bottom: 118, width: 128, height: 128 }),
    picture('wagon', 'ui/event/wagon', { bottom: 0, width: 212, height: 150 }),
    text('_labNum', { bottom: 112, right: 34, width: 90, size: 23, bold: true, outline }),
    text('_labPoints', { bottom: 66, width: 172, size: 17, weight: 600, align: 'center', color: '#2a2418' }),
    button('_btnClaim', '3_pveVirtualDrill10', { top: 0, width: 132, height: 50 }),
    text('_taken', { key: '9_activity_6', bottom: 168, width: 150, size: 19, bold: true, align: 'center', outline }),
  ],
  { with: has(Button) },
);
