/*
 * Turns the description of an enemy into a flat list of jointed parts. Pieces are painted and
 * moved to their joint first, so heights count from the ground. `clearanceOf` takes the lowest
 * corner of the same hull solids, and needs at least one, as the minimum of nothing is Infinity.
 */
import { mirror, move, type Solid } from '../solids/solid';
import type { BodyPart, PartName } from '../units/body';
import type { Paints } from '../units/paints';
import type { Enemy, Limb } from './Enemy';

/** Of the pieces that rarer units wear more of they have all. */
const MOST = 5;

const solidsOf = (paints: Paints, { at, pieces }: Limb): Solid[] =>
  move(
    pieces.flatMap((piece) => piece(paints, MOST)),
    at,
  );
/** How high the hull hangs over the ground. */
export const clearanceOf = ({ paints, hull }: Enemy) =>
  Math.max(0, Math.min(...solidsOf(paints, hull).flatMap(({ corners }) => corners.map(([, y]) => y))));

/** An enemy's parts as it stands, parents before their children; `layer` tells which ones a battle sees in front. */
export function enemyBody({ paints, hull, head, weapon, weaponL, legs = [], under, fittings = [] }: Enemy): BodyPart[] {
  const part = (name: PartName, parent: PartName | undefined, limb: Limb, layer: number): BodyPart => ({
    name,
    parent,
    joint: limb.at,
    solids: solidsOf(paints, limb),
    layer,
  });
  // Name, parent and layer pass through as they are, so the part must already carry those of the
  // right side; a joint at x 90 goes to -90.
  const other = ({ joint: [x, y, z], solids, ...rest }: BodyPart): BodyPart => ({
    ...rest,
    joint: [-x, y, z],
    solids: mirror(solids),
  });
  // The hull lies at 40, so legs under it pass behind it at 20, and legs beside it pass before it
  // at 60.
  const nearLegs = under ? 20 : 60;
  return [
    part('hips', undefined, { at: hull.at, pieces: [] }, 0),
    part('chest', 'hips', hull, 40),
    part('head', 'chest', head, 45),
    ...legs.flatMap(({ hip, knee, foot }, i) =>
      (['L', 'R'] as const).flatMap((side) => {
        // The rear pair goes without a number: thighL, then thighL1 and thighL2.
        const name = (joint: 'thigh' | 'shin' | 'foot'): PartName => `${joint}${side}${i || ''}` as PartName;
        // The fractions below put the shin over the foot and the foot over the thigh, and stay
        // under 1 so that pairs don't mix: 60.2 is still behind 61.
        const layer = (side === 'L' ? 10 : nearLegs) + i;
        const limb = [
          part(name('thigh'), 'hips', hip, layer),
          part(name('shin'), name('thigh'), knee, layer + 0.2),
          part(name('foot'), name('shin'), foot, layer + 0.1),
        ];
        return side === 'L' ? limb : limb.map(other);
      }),
    ),
    ...fittings.map((fitting, i) =>
      part(`fitting${i + 1}` as PartName, fitting.stays ? undefined : 'chest', fitting, (fitting.behind ? 30 : 50) + i),
    ),
    ...(weaponL ? [part('weaponL', 'chest', weaponL, 5)] : []),
    ...(weapon ? [part('weapon', 'chest', weapon, 80)] : []),
  ];
}
