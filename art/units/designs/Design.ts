import type { Pose } from '../body';
import type { Gear } from '../gear';
import type { Paints } from '../paints';
import type { School } from '../schools/school';

/** What a unit alone wears in place of what its camp and its role give the others. */
export interface Design extends Partial<School & Gear> {
  /** Shades of its own; they stay near the camp's. */
  paints?: Partial<Paints>;
  /** How it stands in its pictures, where it does so in a way of its own. */
  pose?: Pose;
}

/** By the unit's number. */
export type Designs = Record<string, Design>;
