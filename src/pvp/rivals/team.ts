/*
 * Shows a team as a row of unit icons. The piece from team is only an empty container; showTeam
 * fills that node later, with one icon for each member.
 */
import type { Node } from '../../engine/node/Node';
import { type Box, type Piece, placed, row } from '../../foundation/layout/pieces';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import itemIcon from '../../home/items/itemIconPrefab';

interface TeamMember {
  heroId: number;
  level: number;
  /**
   * Goes before the level unless it is 0: 60 beside a level of 37 shows 60, and 0 shows 37.
   */
  syncLevel: number;
  star: number;
}

const size = 54;
const icon = placed('unit', itemIcon, { width: size, height: size });

/** The units of a team side by side; a tap tells about one. */
export const team = (name: string, place: Box & { justify?: 'start' | 'end' }): Piece =>
  row(name, { height: size, gap: 4, ...place });

export const showTeam = (node: Node, units: TeamMember[]): void =>
  fillRows(
    node,
    icon,
    units.map(({ heroId, level, syncLevel, star }) => ({
      id: heroId,
      fixedStar: star,
      fixedHeroLevel: syncLevel || level,
      isClickShowInfo: true,
    })),
  );
