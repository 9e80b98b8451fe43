/*
 * Chooses the icon and words for a stop within reach. The gate is settled first, then a stop with
 * an invader, and what remains is looked up by the type in its table row.
 */
import { DimensionWarHelper } from '../DimensionWarHelper';
import { lastFloor, nameOf, Stop } from '../runRules';
import type { MapStop } from './DimensionWarMovePoint1';
import type { StopTag } from './stopTag';

/**
 * Fights have no entry, because their tag is made from the invader's name and power.
 */
const tags: Record<number, StopTag> = {
  [Stop.repair]: { icon: 'wrench', name: ['2_10214'], brings: ['plane_repairs'], stars: 0 },
  [Stop.revive]: { icon: 'heart', name: ['2_10215'], brings: ['plane_revives'], stars: 0 },
  [Stop.support]: { icon: 'mech', name: ['plane_support'], brings: ['plane_supports'], stars: 0 },
  [Stop.shop]: { icon: 'shop', name: ['plane_shop'], brings: ['plane_discount'], stars: 0 },
};

const gateOpens: StopTag = { icon: 'gift', name: ['plane_gateOpens'], brings: ['3_pveVirtualDrill10'], stars: 0 };
const gateLeadsOn: StopTag = { icon: 'next', name: ['plane_gateNext'], brings: ['plane_go'], stars: 0 };

/** What the player is told of a stop within reach. */
export function tagOf({ floor, index }: MapStop): StopTag {
  // The gate counts by its floor alone, before invaders or rows are looked up.
  if (floor === lastFloor) return DimensionWarHelper.isGateReady() ? gateOpens : gateLeadsOn;
  const invader = DimensionWarHelper.getDimensionWarData().invaders?.[nameOf(floor, index)];
  if (invader)
    return {
      icon: 'fight',
      name: { text: invader.nickname },
      brings: ['plane_power', [invader.combat]],
      stars: 2,
    };
  // A stop without a row is shown as a repair bay.
  return tags[DimensionWarHelper.stopRow(floor, index)?.type ?? Stop.repair];
}
