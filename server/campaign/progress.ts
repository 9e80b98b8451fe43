import { pick } from 'es-toolkit';
import type { Torture } from '../../src/campaign/games/crossExamination/questioning';
import type { UserInfo } from '../../src/net/protocol';
import type { Player } from '../players/Player';
import type { RunningGame } from './games';
import { chapterLev, firstThread } from './story';

/** Outcome of a played slot by thread, "-" and slot: 1 won, 2 lost. */
type Outcomes = Record<string, number>;
/** Events that stand in the place of others, by slot. */
export type EventsBySlot = Record<string, number>;

/** A way through the story: its own, or that of a chapter that is played again. */
export interface Way {
  threadId: number;
  recodeMap: Outcomes;
  randomEvent: EventsBySlot;
}

interface Replay extends Way {
  chapterId: number;
}

/** How far the player has come in the story, beside the current thread, which everybody may know. */
export interface CampaignRecord {
  /** Of the story and of all replays. */
  recodeMap: Outcomes;
  /** Renown by camp. */
  campMap: Record<string, number>;
  waveValue: number;
  randomEvent: EventsBySlot;
  /** Of threads that were passed. */
  randomEventExt: Record<string, EventsBySlot>;
  replay?: Replay;
  /** Replays that were begun. */
  backCount: number;
  /** The interrogation that is under way. */
  torture: Torture | { whether?: undefined };
  /** What the player's papers said, line by line. */
  papers?: number[];
  /** The small game that runs. */
  game?: RunningGame;
}

export const currentThread = ({ user }: { user: UserInfo }): number => user.threadData?.threadId ?? firstThread;

/** Puts the player before a thread, as if nothing had happened there or later. */
export function standAt(player: Player, threadId: number): void {
  const campaign = player.own.campaign;
  player.user.threadData = { ...player.user.threadData, threadId };
  for (const place of Object.keys(campaign.recodeMap)) {
    if (Number.parseInt(place, 10) >= threadId) delete campaign.recodeMap[place];
  }
  campaign.torture = {};
  delete campaign.game;
}

/** Where the player stands in the story, or in the replay: nowhere if none runs. */
export function wayOf(player: Player, isReplay: boolean): Way | undefined {
  const { recodeMap, randomEvent, replay } = player.own.campaign;
  return isReplay ? replay : { threadId: currentThread(player), recodeMap, randomEvent };
}

const shown = ['campMap', 'recodeMap', 'waveValue', 'randomEvent', 'randomEventExt', 'torture', 'backCount'] as const;

/** The state as the campaign's screens know it. */
export function modelOf(player: Player) {
  const { replay } = player.own.campaign;
  const threadId = currentThread(player);
  return {
    ...pick(player.own.campaign, shown),
    threadId,
    threadPro: chapterLev(threadId),
    backChapterId: replay?.chapterId ?? -1,
    backThreadId: replay?.threadId ?? 0,
    backThreadPro: chapterLev(replay?.threadId ?? 0),
    backRecodeMap: replay?.recodeMap ?? {},
    backRandomEvent: replay?.randomEvent ?? {},
  };
}
