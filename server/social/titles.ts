import { honorConfig } from '../../content/tables/social';
import { day } from '../../src/foundation/tools/Calendar';
import { deed } from '../players/deeds';
import type { Player } from '../players/Player';
import { configTables } from '../rules/tables';

const lasts = new Map(honorConfig.map(({ id, time }) => [id, time * day]));

/** The story's chapter in which the player is; 0 is the prologue. */
function chapterOf({ user }: Player): number {
  const thread = configTables.get('principal_chapter')?.getRowFromColName('id', user.threadData?.threadId ?? 0);
  return thread?.chapter ?? 0;
}

/** What is earned by what the player has done so far. */
const earned: [title: number, isEarned: (player: Player) => boolean][] = [
  [1, (player) => chapterOf(player) > 0],
  [2, (player) => chapterOf(player) > 1],
  [3, (player) => chapterOf(player) > 2],
  [21, ({ bag }) => Object.keys(bag.heroCountMap).length >= 20],
];

/** Brings those titles along, also to whoever has earned them long ago; one that is over is worn no more. */
export function followTitles(player: Player): void {
  const { user, now } = player;
  const { titleMap = {} } = user;
  for (const [title, isEarned] of earned)
    if (titleMap[title] === undefined && isEarned(player)) giveTitle(player, title);
  const end = titleMap[Number(user.title)];
  if (end && end <= now) user.title = 0;
}

function giveTitle({ user, now }: Player, title: number): void {
  const time = lasts.get(title);
  user.titleMap = { ...user.titleMap, [title]: time ? now + time : 0 };
}

/** What a place, a war or an event brings beside its goods: a title, or a frame for the head. */
export interface Award {
  title?: number;
  frame?: number;
}

export function giveAward(player: Player, { title, frame }: Award): void {
  if (title) giveTitle(player, title);
  if (frame) player.user.headframeMap = { ...player.user.headframeMap, [frame]: 0 };
}

/** `hand.send(userId, award, { title: 31 })` */
export const award = deed('award', giveAward);
