import { Code, refuse } from '../codes';
import type { Player } from '../players/Player';
import { take } from '../rules/inventory';
import { drawRandomEvents } from './offer';
import { campaignOf, currentThread } from './progress';
import { chapterLev, chapterRow, firstThreadOf, setting } from './story';

/** Lets the player go through a finished chapter once more, to choose other events. One at a time. */
export function beginReplay(player: Player, chapterId: number): void {
  const campaign = campaignOf(player);
  const chapter = chapterRow(chapterId);
  const thread = firstThreadOf(chapterId);
  if (!chapter || !thread) throw refuse(Code.noSuchThing);
  const { backCount = 0, replay } = campaign;
  const [current] = chapterLev(currentThread(player));
  if (replay || current <= Math.max(chapterId, chapter.need_chapter) || currentThread(player) < setting('repeat_open'))
    throw refuse(Code.notActive);
  if (backCount >= setting('repeat_num')) throw refuse(Code.atItsLimit);
  take(player, chapter.cost.slice(0, 1));
  campaign.backCount = backCount + 1;
  campaign.replay = { chapterId, threadId: thread.id, recodeMap: {}, randomEvent: drawRandomEvents(player, thread.id) };
}

export function giveUpReplay(player: Player, chapterId: number): void {
  const campaign = campaignOf(player);
  if (campaign.replay?.chapterId !== chapterId) throw refuse(Code.notActive);
  delete campaign.replay;
}
