import { AppMain } from '../foundation/AppMain';
import type { GuildFace } from './GuildRecord';

/** Also of somebody who has left this week: what they have done still shows. */
export function faceOfMember(userId: number | string): GuildFace | undefined {
  const { userMap = {}, former = {} } = AppMain.Invoke.guildData.getData() ?? {};
  return userMap[userId]?.userData ?? former[userId];
}
