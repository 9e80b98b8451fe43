import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import { color } from '../../foundation/layout/look';
import type { Line } from '../../home/items/rewards/claimRow';
import type { QualifyingState } from '../../net/protocol';

export const groupNames = ['', '5_pvpQualifying2', '5_pvpQualifying3', '5_pvpQualifying4'];
export const placeNames = ['', '5_pvpQualifying11', '5_pvpQualifying12', '5_pvpQualifying13'];
export const groupCount = 3;
/** Where everybody begins. */
export const firstGroup = 1;
/** Bronze, silver, gold. */
export const groupMetals = ['', '#d08a5a', '#c3d0dc', color.amber];

interface PromotionRule {
  rank: number;
  level: number;
  day: number;
}

/** What a group asks of those who want to leave it upwards; the last one has no way up. */
export function promotionFrom(group: number): PromotionRule | null {
  const [row] = rowsOf(AppMain.Invoke.Config, 'pvp_qualifying_group', 'type', group);
  const rank = row?.promote_rank ?? 0;
  return rank ? { rank, level: row.promote_lev, day: row.promote_day } : null;
}

/** What the group before asks of those who come up. */
export function wayInto(group: number): string {
  const { rank, level } = promotionFrom(group - 1)!;
  return [i18nMgr._getLabel('5_pvpQualifying24', [rank]), i18nMgr._getLabel('5_pvpQualifying23', [level])].join('\n');
}

export const sizeOf = (group: number): number =>
  AppMain.Invoke.Config.getRowAttr('pvp_qualifying_group', 'type', group, 'places') ?? 0;

/** What still stands between the player and the next group; nothing when only the tap is missing. */
export function missingFor({ rank, level, day }: PromotionRule, state: QualifyingState): Line | null {
  if (state.serverDay < day) return ['5_pvpQualifying31', [day]];
  if (AppMain.Invoke.userData.getLevel() < level) return ['5_pvpQualifying23', [level]];
  return state.rank > rank ? ['5_pvpQualifying24', [rank]] : null;
}
