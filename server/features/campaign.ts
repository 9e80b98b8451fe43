/*
 * Plays the events of the story's current thread. A fight takes two requests: `join` starts the
 * battle for a map, and `finishEvent` with that map settles it; an event without enemies needs
 * only `finishEvent` with its slot. Both ways lead to `finish`, which takes the cost, changes
 * renown and wave, records the outcome, moves the thread on after a win and gives the rewards.
 * Progress lies in `user.threadData` and in `own.campaign`.
 */
import { prcipal_event, principal_chapter, principal_config } from '../../content/tables/campaign';
import { BattleSceneMapIdMgr } from '../../src/battle/BattleSceneMapIdMgr';
import type { ItemEntry, Result } from '../../src/net/protocol';
import { npcLineup } from '../battle/teams';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { settleBattle, startBattle } from '../rules/battles';
import { give, take } from '../rules/inventory';

/** How far the player has come in the story, beside the current thread, which everybody may know. */
export interface CampaignRecord {
  /** Outcome of each played slot by thread, "-" and slot: 1 won, 2 lost. */
  recodeMap: Record<string, number>;
  /** Renown by camp. */
  campMap: Record<string, number>;
  waveValue: number;
}

type Outcome = Result<'game.threadHandler.finishEvent'>;

const threads = new Map(principal_chapter.map((row) => [row.id, row]));
const events = new Map(prcipal_event.map((row) => [row.event_id, row]));
/**
 * A setting that isn't in the table counts as 0, and as an upper limit this would hold the value
 * at 0.
 */
const setting = (name: string) => Number(principal_config.find((row) => row.name === name)?.value[0] ?? 0);
const WON = 1;
const LOST = 2;
const within = (value: number, most: number) => Math.max(0, Math.min(most, value));

/** The story's fights, and the events that are over at once. */
export const campaign = feature({
  'game.threadHandler.getList': (player) => {
    const threadId = currentThread(player);
    const { chapter = 0, lev = 0 } = threads.get(threadId) ?? {};
    const noReplay = { backChapterId: -1, backThreadId: 0, backThreadPro: [0, 0], backRecodeMap: {}, backCount: 0 };
    const noEvents = { randomEvent: {}, randomEventExt: {}, backRandomEvent: {}, torture: {} };
    return { model: { threadId, threadPro: [chapter, lev], ...recordOf(player), ...noReplay, ...noEvents } };
  },

  'game.threadHandler.joinThreadBattle': join,
  'game.threadHandler.joinDimensionalMirror': join,

  'game.threadHandler.finishEvent': (player, message) => {
    const { mapId } = message;
    // No winner is passed on here, so `finish` refuses a slot that has enemies.
    if (!mapId) return finish(player, currentThread(player), message.id);
    const { threadId, id } = placeOf(mapId);
    return settleBattle(player, mapId, ({ winTeamId }) =>
      // The story may have gone on while the battle ran.
      eventAt(player, threadId, id) ? finish(player, threadId, id, winTeamId) : outcomeOf(player, winTeamId, []),
    );
  },
});

async function join(player: Player, { mapId }: { mapId: string }): Promise<object> {
  const { threadId, id } = placeOf(mapId);
  const { unit_id: enemies } = openEvent(player, threadId, id);
  if (!enemies.length) throw refuse(Code.notActive);
  await startBattle(player, { mapId, enemy: npcLineup(...enemies) });
  return {};
}

/** What the event in that slot brings, and where the story goes on. */
function finish(player: Player, threadId: number, slot: number, winTeam?: number): Outcome {
  const event = openEvent(player, threadId, slot);
  if (event.unit_id.length && !winTeam) throw refuse(Code.notActive);
  const campaign = recordOf(player);
  const place = `${threadId}-${slot}`;
  // Without a fight the winner is undefined, which counts as won.
  const isWon = winTeam !== LOST;
  // Paid after a defeat as well.
  take(player, event.event_cost);
  const changes = isWon ? event.renown_win_change : event.renown_fail_change;
  // Up to two pairs of camp and change are read: [3, 10, 5, -4] raises camp 3 by 10 and lowers
  // camp 5 by 4, within the limits. A missing pair is skipped.
  for (const index of [0, 2]) {
    const [camp, change] = changes.slice(index);
    if (camp) campaign.campMap[camp] = within((campaign.campMap[camp] ?? 0) + change, setting('camp_renown_max'));
  }
  campaign.waveValue = within(campaign.waveValue + event.wave_change, setting('wave_max'));
  // A won slot closes the whole thread in `eventAt`; a lost one may be played again.
  campaign.recodeMap[place] = isWon ? WON : LOST;
  // Where the next number isn't in the table the player stays on this thread, and the recorded win
  // keeps it closed.
  if (isWon && threads.has(threadId + 1))
    player.user.threadData = { ...player.user.threadData, threadId: threadId + 1 };
  const rewards = isWon ? [...event.win_reward, ...event.first_reward] : [];
  return outcomeOf(player, campaign.recodeMap[place], give(player, rewards));
}

function outcomeOf(player: Player, winTeam: number, rewards: ItemEntry[]): Outcome {
  // Read after `finish` has made its changes, so the thread told to the client may already be the
  // next.
  const { campMap, waveValue } = recordOf(player);
  return {
    threadId: currentThread(player),
    winTeam,
    rewards,
    levelUpRewards: [],
    campMap,
    waveValue,
    randomEvent: {},
  };
}

const currentThread = ({ user }: Player) => user.threadData?.threadId ?? principal_chapter[0].id;

function recordOf({ own }: Player): CampaignRecord {
  // Made at the first use. Callers get the record itself, so what they change in it is kept
  // without writing it back.
  own.campaign ??= { recodeMap: {}, campMap: {}, waveValue: 0 };
  return own.campaign;
}

function placeOf(mapId: string) {
  const { mainInfo } = BattleSceneMapIdMgr.parseMapId(mapId);
  // Maps of a replay are turned away here.
  if (!mainInfo || mainInfo.back) throw refuse(Code.notActive);
  return mainInfo;
}

function openEvent(player: Player, threadId: number, slot: number) {
  const event = eventAt(player, threadId, slot);
  if (!event) throw refuse(Code.notActive);
  return event;
}

/** Only events of the current thread can be played, and only until one of them is won. */
function eventAt(player: Player, threadId: number, slot: number) {
  const thread = threads.get(threadId);
  const { recodeMap } = recordOf(player);
  if (!thread || threadId !== currentThread(player)) return undefined;
  if ([1, 2, 3].some((each) => recodeMap[`${threadId}-${each}`] === WON)) return undefined;
  // Slot 2 picks `event2`. A slot outside 1 to 3 finds no column and ends as undefined, as does an
  // empty column.
  return events.get([thread.event1, thread.event2, thread.event3][slot - 1]?.[0]);
}
