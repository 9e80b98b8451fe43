import type { GuildPosition } from './GuildRecord';

/** What a position may allow, by the numbers that the guild's rights have. */
export const GuildRight = {
  dissolve: 1,
  appoint: 2,
  remove: 3,
  settings: 4,
  applications: 5,
  /** Signing the guild up for the war, and naming its commanders. */
  war: 6,
  /** Sees what the coming war brings. */
  warPreview: 16,
} as const;

/** The lowest position that has each right. */
const lowest: Record<number, GuildPosition> = {
  [GuildRight.dissolve]: 1,
  [GuildRight.appoint]: 2,
  [GuildRight.remove]: 2,
  [GuildRight.settings]: 2,
  [GuildRight.applications]: 3,
  [GuildRight.war]: 2,
  [GuildRight.warPreview]: 3,
};

export const hasRight = (position: GuildPosition, right: number): boolean => position <= (lowest[right] ?? 0);

/** The positions that somebody may give to another member. Only the leader hands over the lead. */
export function positionsFor(own: GuildPosition, other: GuildPosition): GuildPosition[] {
  if (!hasRight(own, GuildRight.appoint) || own >= other) return [];
  return ([1, 2, 3, 4] as const).filter((position) => position !== other && (own === 1 || position > own));
}

export const mayRemove = (own: GuildPosition, other: GuildPosition): boolean =>
  hasRight(own, GuildRight.remove) && own < other;
