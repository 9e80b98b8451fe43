import { AppMain } from '../../foundation/AppMain';
import type { ItemEntry, Result } from '../../net/protocol';
import { slots, WON } from '../tables/storyEvents';
import type { ChapterLev } from '../tables/ThreadTable';
import type { MainLineInfo } from './CampaignState';

/** What a finished event brought, and whether the story went on by it. */
export interface MainEventResult {
  /** Where it was played. */
  oThreadId: number;
  oThreadPro: ChapterLev;
  event_id: number;
  event_type: number;
  bWin: boolean;
  /** The player moved on, or has come to the end of the story. */
  bFinishEvent: boolean;
  /** Into another chapter. */
  chapterNext: boolean;
  /** The story has no further thread. */
  chapterNextMax: boolean;
  /** It was the last of a chapter that was played again. */
  bReplayEnd: boolean;
  rewards: ItemEntry[];
  levelUpRewards: ItemEntry[];
  unknownId?: number | string;
  /** Renown and space-time as they were before it. */
  earlier: Pick<MainLineInfo, 'campMap' | 'waveValue'>;
  /** The player's level and experience before it. */
  oldLevel: number;
  oldExp: number;
}

type Answer = Result<'game.threadHandler.finishEvent'>;

interface PlayedEvent {
  threadId: number;
  slot: number;
  isReplay: boolean;
  oldLevel: number;
  oldExp: number;
}

/** Whether every thread has been played. */
export function isStoryOver(): boolean {
  const { MainLineManager, mainLineData } = AppMain.Invoke;
  const { threadId = 0, recodeMap = {} } = mainLineData.getMainLineInfo();
  const won = slots.some((slot) => recodeMap[`${threadId}-${slot}`] === WON);
  return won && !MainLineManager.GetChapterLev(threadId + 1);
}

/** Takes the server's answer into both stores of the campaign, and tells what the event was. */
export function takeOutcome(played: PlayedEvent, answer: Answer): MainEventResult {
  const { MainLineManager, Config, mainLineData, principalLineData } = AppMain.Invoke;
  const { threadId, slot, isReplay, oldLevel, oldExp } = played;
  const { campMap, waveValue, backChapterId } = mainLineData.getMainLineInfo();
  const event_id = mainLineData.getRandomEvents(threadId, isReplay)[slot] ?? MainLineManager.GetEvent(threadId, slot);
  const nextId = answer.threadId ?? threadId;
  const [before, after] = [placeOf(threadId), placeOf(nextId)];
  // Without a next stop: the prologue is chapter 0.
  const bReplayEnd = isReplay && MainLineManager.GetChapterLev(nextId)?.[0] !== backChapterId;

  const state = stateAfter(played, answer, bReplayEnd);
  for (const store of [mainLineData, principalLineData]) store.setMainLineInfo(state);

  const chapterNextMax = !isReplay && isStoryOver();
  return {
    oThreadId: threadId,
    oThreadPro: before,
    event_id,
    bWin: answer.winTeam === WON,
    event_type: Config.getRowAttr('prcipal_event', 'event_id', event_id, 'event_type', true) ?? 0,
    bFinishEvent: nextId !== threadId || chapterNextMax,
    chapterNext: !isReplay && before[0] !== after[0],
    chapterNextMax,
    bReplayEnd,
    rewards: answer.rewards ?? [],
    levelUpRewards: answer.levelUpRewards ?? [],
    unknownId: answer.unknownId,
    earlier: { campMap, waveValue },
    oldLevel,
    oldExp,
  };
}

const placeOf = (threadId: number): ChapterLev => AppMain.Invoke.MainLineManager.GetChapterLev(threadId) ?? [0, 0];

/** The campaign as the event leaves it: either the story goes on, or a chapter that is played again. */
function stateAfter({ threadId, slot, isReplay }: PlayedEvent, answer: Answer, isReplayOver: boolean): MainLineInfo {
  const { mainLineData } = AppMain.Invoke;
  const { campMap, waveValue, recodeMap = {}, backRecodeMap, randomEventExt } = mainLineData.getMainLineInfo();
  const randomEvent = mainLineData.getRandomEvents(threadId, isReplay);
  const place = `${threadId}-${slot}`;
  const record = { [place]: answer.winTeam ?? 0 };
  const state: MainLineInfo = {
    // What was won once stays won, whatever a replay brings.
    recodeMap: recodeMap[place] === WON ? recodeMap : { ...recodeMap, ...record },
    campMap: { ...campMap, ...answer.campMap },
    waveValue: answer.waveValue ?? waveValue,
    torture: {},
    ...(randomEvent[slot] && { randomEventExt: { ...randomEventExt, [threadId]: randomEvent } }),
  };
  const { threadId: nextId = threadId, randomEvent: next } = answer;
  if (!isReplay) return { ...state, threadId: nextId, threadPro: placeOf(nextId), randomEvent: next };
  return {
    ...state,
    backRandomEvent: next,
    // What was played stays for the chapter's end panel.
    backRecodeMap: { ...backRecodeMap, ...record },
    ...(isReplayOver
      ? { backChapterId: -1, backThreadId: 0, backThreadPro: [0, 0] }
      : { backThreadId: nextId, backThreadPro: placeOf(nextId) }),
  };
}
