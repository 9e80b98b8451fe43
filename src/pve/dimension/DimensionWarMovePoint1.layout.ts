/*
 * Lays out one stop of the map at the size stopView gives. The mirror, glow and foe start hidden,
 * while the stop's own picture fills the node.
 */
import { Button } from '../../engine/ui/Button';
import { has, picture, widget } from '../../foundation/layout/pieces';
import { DimensionWarMovePoint1 } from './DimensionWarMovePoint1';
import { stopView } from './mapView';

/**
 * ground counts down from the top but anchorY up from the bottom, hence 1 - ground / height.
 */
const { width, height, ground } = stopView;

/** Its node stands where the middle of the plinth's top is. */
export default widget(
  DimensionWarMovePoint1,
  width,
  height,
  [
    picture('_mirror', '', { top: ground + 40, width: 126, height: 150, active: false }),
    picture('_stop', '', { left: 0, top: 0, width, height }),
    picture('_glow', 'ui/glow', { bottom: 60, width: 200, height: 210, color: '#c8f088', opacity: 150, active: false }),
    picture('_foe', '', { bottom: height - ground - 12, width: 152, height: 180, active: false }),
  ],
  { anchorY: 1 - ground / height, with: has(Button) },
);
