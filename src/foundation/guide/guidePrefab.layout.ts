/*
 * Builds the nodes that guidePrefab moves about: the dimming sides, the frame, the arrow, the tap
 * hint, the words and the skip button. They all hang under `_view`, which starts inactive and is
 * switched on when there is a node to point at. The class reaches the underscored names through
 * `$ui`, so they have to match on both sides.
 */
import { Graphics } from '../../engine/draw/Graphics';
import { Button } from '../../engine/ui/Button';
import clickTips from '../dialogs/clickTips.layout';
import { color } from '../layout/look';
import { box, fill, framed, has, type Piece, picture, richText, screen, text, whole } from '../layout/pieces';
import { guidePrefab } from './guidePrefab';

const side = (name: string): Piece => fill(name, color.shade, { opacity: 170, blocks: true });
/**
 * They get no size here: guidePrefab lays them around the node anew in each frame while it points
 * at one.
 */
const sides = ['_left', '_right', '_above', '_below'].map(side);

export default screen(guidePrefab, [
  box('_view', { ...whole, active: false }, [
    // Without a size of its own it hears the touches of its sides alone.
    box('_sides', {}, sides),
    box('_hole', { with: has(Graphics) }),
    box('_arrow', {}, [picture('picture', 'ui/arrow', { width: 32, height: 32 })]),
    box('_hint', {}, [clickTips]),
    framed('_speech', 'ui/panelOn', { width: 430, height: 104 }, [
      picture('speaker', '$bundleRes/public/pilotBustMin/quartermaster', {
        left: 14,
        bottom: 1,
        width: 80,
        height: 100,
      }),
      richText('_labText', { left: 104, size: 19, maxWidth: 310 }),
    ]),
    // Between the title and the counters of the screens below.
    framed('_btnSkip', 'ui/button', { top: 10, width: 120, height: 44, safe: true, with: has(Button) }, [
      text('label', { key: '3_guide1', size: 18, weight: 600, width: 104, color: color.text }),
    ]),
  ]),
]);
