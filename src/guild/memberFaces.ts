import { orderBy } from 'es-toolkit';
import { AppMain } from '../foundation/AppMain';
import type { RankEntry } from '../rank/records';
import type { GuildFace } from './GuildRecord';

/** Also of somebody who has left this week: what they have done still shows. */
export function faceOfMember(userId: number | string): GuildFace | undefined {
  const { userMap = {}, former = {} } = AppMain.Invoke.guildData.getData() ?? {};
  return userMap[userId]?.userData ?? former[userId];
}

/** All of them by how much each has done. */
export function rankMembers(done: Record<string, number> = {}): RankEntry[] {
  const all = Object.entries(done).flatMap(([userId, integral]) => {
    const face = faceOfMember(userId);
    return face ? [{ ...face, integral }] : [];
  });
  return orderBy(all, ['integral'], ['desc']).map((entry, index) => ({ ...entry, rank: index + 1 }));
}
