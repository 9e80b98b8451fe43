import { unlock } from '../../content/tables/jumps';
import type { UserInfo } from '../../src/net/protocol';
import { currentThread } from '../campaign/progress';
import { threadAt } from '../campaign/story';

const rows = new Map(unlock.map((row) => [row.id, row]));

/** Whether level, story and VIP level have opened a feature to the player, by its number in the table `unlock`. */
export function isUnlocked(user: UserInfo, feature: number): boolean {
  const row = rows.get(feature);
  if (!row) return true;
  const { level = 1, vip = 0 } = user;
  return level >= row.level && vip >= row.vip && hasPassed(user, row.chapter);
}

function hasPassed(user: UserInfo, [chapter, lev]: number[]): boolean {
  return chapter === undefined || currentThread({ user }) > (threadAt(chapter, lev) ?? 0);
}
