import type { Node } from '../../engine/node/Node';
import { framed, picture, richText, widget } from '../layout/pieces';
import { clickTips } from './clickTips';

// The hint may say where it belongs, so no edge may hold it.
const above = (bubble: Node) => bubble.setPosition(0, 62);

export default widget(clickTips, 0, 0, [
  picture('_ring', 'ui/ring', { width: 64, height: 64 }),
  // The finger's tip is the upper left corner of the picture.
  picture('_hand', 'ui/hand', { width: 72, height: 72, anchorX: 0.2, anchorY: 0.85 }),
  framed('_bubble', 'ui/panelOn', { width: 240, height: 60, active: false, with: above }, [
    richText('_labTip', { size: 19, maxWidth: 320 }),
  ]),
]);
