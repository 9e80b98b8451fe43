import { chunk, clamp } from 'es-toolkit';
import { renownWhile } from '../../src/campaign/tables/renown';
import { EventKind, LOST, placeholderEvent, slots, WON } from '../../src/campaign/tables/storyEvents';
import type { ItemEntry, Result } from '../../src/net/protocol';
import { Code, refuse } from '../codes';
import type { Player } from '../players/Player';
import { take } from '../rules/inventory';
import { levelUpRewards } from '../rules/levels';
import { firstOffersAfter, welcome } from '../shop/offers';
import { giveOrSend } from '../social/letters';
import { outcomeWithoutBattle } from './games';
import { drawRandomEvents, type OfferedEvent, offeredEvents, type StoryEvent } from './offer';
import { type Way, wayOf } from './progress';
import { chapterRow, settings, threadRow } from './story';

type Outcome = Result<'game.threadHandler.finishEvent'>;

/** An interrogation can end without the fight that it may lead to. */
const isFight = ({ unit_id, event_type }: StoryEvent) =>
  (unit_id.length > 0 && event_type !== EventKind.interrogation) || event_type === EventKind.mirror;

/** The event that a slot offers the player, who has to be strong enough for its thread. */
export function openEvent(player: Player, isReplay: boolean, slot: number): OfferedEvent & { way: Way } {
  const way = standing(player, isReplay);
  const offered = offeredEvents(player, way).get(slot);
  if (!offered) throw refuse(Code.notActive);
  return { way, ...offered };
}

/** Ends an event: what it costs and brings, and where the way goes on. After a battle, `winTeam` is who won it. */
export function finishEvent(player: Player, isReplay: boolean, slot: number, winTeam?: number): Outcome {
  const { way, event, usual } = openEvent(player, isReplay, slot);
  if (isFight(event) && !winTeam) throw refuse(Code.notActive);
  take(player, event.event_cost.slice(0, 1));
  const { level: oldLevel } = player.user;
  const outcome = (winTeam ?? outcomeWithoutBattle(player, event)) === WON ? WON : LOST;
  const isWon = outcome === WON;
  const campaign = player.own.campaign;
  const place = `${way.threadId}-${slot}`;
  const isFirst = campaign.recodeMap[place] !== WON;
  const isTorn = campaign.waveValue >= settings.wave_max[0];
  changeRenown(player, renownWhile(isTorn, isWon ? event.renown_win_change : event.renown_fail_change));
  if (isWon) campaign.waveValue = clamp(campaign.waveValue + event.wave_change, 0, settings.wave_max[0]);
  way.recodeMap[place] = outcome;
  if (isFirst) campaign.recodeMap[place] = outcome;
  if (way.randomEvent[slot]) keepRandomEvents(player, way);
  campaign.torture = {};
  // What took the place of another event pays as that does, and brings its own gift.
  const gifts = event === usual ? [usual] : [usual, event];
  const rewards = [
    ...(isWon && !isReplay ? usual.win_reward : []),
    ...(isWon && isFirst ? gifts.flatMap(({ first_reward }) => first_reward) : []),
  ];
  // Who was sent away by a guard finds another way; a lost battle can be fought again.
  if (isWon || !winTeam) rewards.push(...moveOn(player, isReplay));
  return outcomeOf(player, isReplay, outcome, giveOrSend(player, rewards), oldLevel);
}

/** Leads on from a thread that has nothing to offer to this player. */
export function passThread(player: Player, isReplay: boolean): Outcome {
  const way = standing(player, isReplay);
  if (offeredEvents(player, way).size) throw refuse(Code.notActive);
  const place = `${way.threadId}-${placeholderEvent}`;
  way.recodeMap[place] = WON;
  player.own.campaign.recodeMap[place] = WON;
  return outcomeOf(player, isReplay, WON, giveOrSend(player, moveOn(player, isReplay)));
}

export function outcomeOf(
  player: Player,
  isReplay: boolean,
  winTeam: number,
  rewards: ItemEntry[],
  oldLevel = player.user.level,
): Outcome {
  const { campMap, waveValue } = player.own.campaign;
  const { threadId = 0, randomEvent = {} } = wayOf(player, isReplay) ?? {};
  return {
    threadId,
    winTeam,
    rewards,
    levelUpRewards: levelUpRewards(oldLevel, player.user.level),
    campMap,
    waveValue,
    randomEvent,
  };
}

/** Content that grew since may go on where the story had ended for this player. */
export function catchUp(player: Player): void {
  const way = wayOf(player, false)!;
  if (isPassed(way)) moveOn(player, false);
}

function standing(player: Player, isReplay: boolean): Way {
  const way = wayOf(player, isReplay);
  const thread = way && threadRow(way.threadId);
  if (!thread || isPassed(way)) throw refuse(Code.notActive);
  if ((player.user.level ?? 1) < thread.lev_limit) throw refuse(Code.levelTooLow);
  return way;
}

/** One of its events was won: only the last thread of the story is left like that. */
export const isPassed = ({ threadId, recodeMap }: Way) =>
  [...slots, placeholderEvent].some((slot) => recodeMap[`${threadId}-${slot}`] === WON);

/** To the next thread, if there is one. The story pays for each thread, a replay at its end. */
function moveOn(player: Player, isReplay: boolean): ItemEntry[] {
  const campaign = player.own.campaign;
  const { threadId } = wayOf(player, isReplay)!;
  const next = threadRow(threadId + 1);
  if (isReplay) {
    const { replay } = campaign;
    const isOver = next?.chapter !== replay!.chapterId;
    if (!isOver) Object.assign(replay!, { threadId: next.id, randomEvent: drawRandomEvents(player, next.id) });
    else delete campaign.replay;
    return isOver ? (chapterRow(replay!.chapterId)?.repeat_challenge_reward ?? []) : [];
  }
  if (next) {
    player.user.threadData = { ...player.user.threadData, threadId: next.id };
    campaign.randomEvent = drawRandomEvents(player, next.id);
    if (threadId === firstOffersAfter) welcome(player);
  }
  return threadRow(threadId)?.reward ?? [];
}

/** Camp, change, camp, change. */
function changeRenown(player: Player, changes: number[]): void {
  const { campMap } = player.own.campaign;
  for (const [camp, change = 0] of chunk(changes, 2)) {
    if (camp) campMap[camp] = clamp((campMap[camp] ?? 0) + change, 0, settings.camp_renown_max[0]);
  }
}

/** For the maps, which show them on threads that were passed. */
function keepRandomEvents(player: Player, { threadId, randomEvent }: Way): void {
  const campaign = player.own.campaign;
  campaign.randomEventExt = { ...campaign.randomEventExt, [threadId]: { ...randomEvent } };
}
