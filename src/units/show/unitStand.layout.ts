/*
 * Stacks the bay, the lights and the stand under a `_unit` box, which moves and fades the body
 * together with its mirror, ring halves and column. Later children lie in front, so `_spine`
 * stands between the two halves and the ring seems to pass around it.
 */
import { Skeleton } from '../../engine/skeleton/Skeleton';
import { color } from '../../foundation/layout/look';
import { type Box, box, clipped, has, type Piece, picture, widget } from '../../foundation/layout/pieces';
import { unitStand } from './unitStand';

/**
 * Size of the whole ring. Each half is a window 92 / 2 = 46 high: the far one shows the upper
 * part, the near one the lower, and their anchors make them meet at one line.
 */
const ringSize = { width: 430, height: 92 };

/** One half of a ring of light: the far one passes behind the unit, the near one before it. */
const halfRing = (name: string, isFar: boolean): Piece =>
  clipped(name, { width: ringSize.width, height: ringSize.height / 2, anchorY: isFar ? 0 : 1, active: false }, [
    picture('ring', 'ui/unit/standRing', { ...ringSize, [isFar ? 'top' : 'bottom']: 0 } as Box),
  ]);

/** Its middle is the point between the unit's feet. */
export default widget(unitStand, 0, 0, [
  picture('_bay', 'ui/bg/bay', { width: 2500, height: 1100, centerY: 350 }),
  picture('_sign', '', { width: 260, height: 260, centerY: 330, opacity: 50 }),
  picture('_halo', 'ui/glow', { width: 760, height: 700, centerY: 250, opacity: 110 }),
  picture('pool', 'ui/glow', { width: 860, height: 170, centerY: -12, color: color.cyan, opacity: 110 }),
  picture('stand', 'ui/unit/stand', { width: 530, height: 140, centerY: -12 }),
  picture('_ring', 'ui/unit/standRing', { ...ringSize, centerY: 4 }),
  box('_unit', {}, [
    box('_mirror', { opacity: 28, with: has(Skeleton) }),
    halfRing('_farRing', true),
    picture('_column', 'ui/glow', { width: 360, height: 900, centerY: 240, color: color.amber, active: false }),
    box('_spine', { with: has(Skeleton) }),
    halfRing('_nearRing', false),
  ]),
]);
