import { Code, refuse } from '../codes';
import type { Player } from '../players/Player';
import { take } from '../rules/inventory';
import { isPassed } from './finish';
import { drawRandomEvents } from './offer';
import { currentThread, wayOf } from './progress';
import { chapterLev, chapterRow, firstThreadOf, settings } from './story';

/** The story's last chapter is finished without a next one. */
export function finishedChapter(player: Player): number {
  const story = wayOf(player, false)!;
  const [current] = chapterLev(story.threadId);
  return isPassed(story) ? current : current - 1;
}

/** Lets the player go through a finished chapter once more, to choose other events. One at a time. */
export function beginReplay(player: Player, chapterId: number): void {
  const campaign = player.own.campaign;
  const chapter = chapterRow(chapterId);
  const thread = firstThreadOf(chapterId);
  if (!chapter || !thread) throw refuse(Code.noSuchThing);
  const { backCount, replay } = campaign;
  // A chapter 2 that needs chapter 3 opens only after 3 is finished.
  const isFinished = finishedChapter(player) >= Math.max(chapterId, chapter.need_chapter);
  if (replay || !isFinished || currentThread(player) < settings.repeat_open[0]) throw refuse(Code.notActive);
  if (backCount >= settings.repeat_num[0]) throw refuse(Code.atItsLimit);
  // Paid after the last refusal, so a refused request costs nothing; only the first entry of the
  // cost is taken.
  take(player, chapter.cost.slice(0, 1));
  campaign.backCount = backCount + 1;
  campaign.replay = { chapterId, threadId: thread.id, recodeMap: {}, randomEvent: drawRandomEvents(player, thread.id) };
}

/**
 * Neither the price nor the count of begun replays is given back. With no replay running the
 * chapter cannot match, so that is refused too.
 */
export function giveUpReplay(player: Player, chapterId: number): void {
  const campaign = player.own.campaign;
  if (campaign.replay?.chapterId !== chapterId) throw refuse(Code.notActive);
  delete campaign.replay;
}
