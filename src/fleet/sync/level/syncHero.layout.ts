/*
 * Lays out one capsule for the class syncHero: the unit's picture in a clipped window between the
 * back and front of the pod, two glows that start invisible, and a plate with the level. The class
 * moves _float rather than _unit, so the bobbing leaves the picture's own offset alone.
 */
import { color } from '../../../foundation/layout/look';
import { box, clipped, framed, picture, text, widget } from '../../../foundation/layout/pieces';
import { syncHero } from './syncHero';

/**
 * Shared by the widget and both halves of the pod, which must cover each other exactly.
 */
const size = { width: 150, height: 236 };

/** A unit in its capsule, which stands on the lower edge. */
export default widget(syncHero, size.width, size.height, [
  picture('back', 'ui/sync/pod', size),
  clipped('window', { width: 104, height: 150, bottom: 40 }, [
    box('_float', {}, [picture('_unit', '', { width: 104, height: 142, centerY: -21, active: false })]),
  ]),
  picture('_intro', 'ui/glow', { width: 120, height: 220, bottom: 20, color: color.cyan, opacity: 0 }),
  picture('_idle', 'ui/glow', { width: 130, height: 70, bottom: 16, color: color.cyan, opacity: 0 }),
  picture('front', 'ui/sync/podFront', size),
  box('_detail', { bottom: 3, width: 96, height: 30 }, [
    framed('plate', 'ui/well', { width: 96, height: 30 }),
    text('_txtLevel', { size: 20, bold: true, left: 4, right: 4, align: 'center' }),
  ]),
]);
