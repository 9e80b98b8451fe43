import { playerLevel } from '../../content/tables/growth';
import { vip } from '../../content/tables/recharge';
import { addedUp } from '../../src/data/bag/addedUp';
import { VipRight, vipRight } from '../../src/data/vipRight';
import type { ItemEntry } from '../../src/net/protocol';
import type { Player } from '../players/Player';
import { configTables } from './tables';

const experienceOf = new Map(playerLevel.map(({ lev, exp }) => [lev, exp]));

/** Experience fills the level and carries over into the next; at the top it stays full. */
export function addPlayerExp({ user }: Player, gained: number): void {
  let level = user.level ?? 1;
  let exp = (user.levelExp ?? 0) + gained;
  while (exp >= needed(level) && experienceOf.has(level + 1)) {
    exp -= needed(level);
    level++;
  }
  user.level = level;
  user.levelExp = Math.min(exp, needed(level));
}

/** What the levels between the two bring; `give` has handed it out. */
export const levelUpRewards = (from = 1, to = 1): ItemEntry[] =>
  addedUp(playerLevel.filter(({ lev }) => lev > from && lev <= to).flatMap(({ reward }) => reward));

export function addVipExp(player: Player, gained: number): void {
  const experience = (player.user.vipExp ?? 0) + gained;
  reachVip(player, vip.findLast((row) => row.pay <= experience)?.id ?? 0, experience);
}

/** The hangar grows with the level. */
export function reachVip({ user, bag }: Player, level: number, experience: number): void {
  const roomAt = (vipLevel = 0) => vipRight(configTables, vipLevel, VipRight.hangar);
  bag.heroBagNum += roomAt(level) - roomAt(user.vip);
  user.vip = level;
  user.vipExp = experience;
}

function needed(level: number): number {
  return experienceOf.get(level) ?? Number.POSITIVE_INFINITY;
}
