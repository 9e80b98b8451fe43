/*
 * Lays the pieces of the building site on a board of 560 by 600: glow, stand, the drawing, the
 * steel clipped over it, and the scaffold with its lift. The names with an underscore are the ones
 * buildSite reaches through $ui.
 */
import { color } from '../../foundation/layout/look';
import { box, clipped, picture, whole, widget } from '../../foundation/layout/pieces';
import { buildSite } from './buildSite';
import { liftBox, machineBox, mastsBox, siteBox, standBox } from './buildSiteBoxes';

/**
 * feet keeps centerX and bottom, so the clip and the drawing stand on the same spot.
 */
const { width, height, ...feet } = machineBox;

export default widget(buildSite, siteBox.width, siteBox.height, [
  picture('_glow', 'ui/glow', { centerX: 0, bottom: 120, width: 560, height: 460, color: color.cyan, opacity: 60 }),
  picture('stand', 'ui/event/buildStand', standBox),
  picture('_drawing', '', machineBox),
  clipped('_done', { ...feet, width, height }, [picture('_steel', '', { bottom: 0, width, height })]),
  box('_scaffold', whole, [
    picture('masts', 'ui/event/buildMasts', mastsBox),
    picture('_lift', 'ui/event/buildLift', liftBox, [
      picture('_sparks', 'ui/event/weld', { centerX: 0, centerY: 6, width: 320, height: 120 }),
    ]),
  ]),
]);
