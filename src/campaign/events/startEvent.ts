/*
 * Routes a story event by the kind in its table row: to a conversation, the battle line-up, a
 * small game or an immediate finish. A conversation leads on to the line-up when the row names
 * units, and otherwise to the finish. Finishes started here share one helper, which broadcasts the
 * outcome on success and leaves the event on failure. The road passed in decides which folder the
 * games load from and which function does the finishing.
 */
import type { Component } from '../../engine/node/Component';
import { tween } from '../../engine/time/Tween';
import { CurEmbattleMgr } from '../../formation/CurEmbattleMgr';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import type { Message } from '../../net/protocol';
import { mainLineHelper } from '../state/mainLineHelper';
import { EventKind, placeholderEvent } from '../tables/storyEvents';
import { hasOpeningTalk, playTalk } from '../talk/playTalk';
import type { EventSlotEntry } from './eventSlots';

const talks = [EventKind.talk, EventKind.standoff];
const battles = [EventKind.battle, EventKind.mirror];
const instant = [EventKind.supplies, EventKind.camp, EventKind.hub];
const games: Record<number, string> = {
  [EventKind.interrogation]: 'crossExaminationPrefab/crossExaminationPrefab',
  [EventKind.infiltration]: 'littleGamePrefab/sneakInPrefab',
  [EventKind.decipher]: 'littleGamePrefab/decipherPrefab',
  [EventKind.unknown]: 'unKnownSpacePrefab/unKnownSpacePrefab',
};
/**
 * The second method is optional: startGame looks for it before falling back to init.
 */
type GameScreen = Component & { init(event: object): void; anserResultLayer?(event: object): void };

/** What differs between the views of the story: where their small games lie, and who ends an event. */
export interface EventRoad {
  folder: string;
  finishEvent: typeof mainLineHelper.finishEvent;
}
const onMap: EventRoad = {
  folder: 'mainScene/prefabs/mainLinePrefab/',
  finishEvent: mainLineHelper.finishEvent,
};

/** Plays an event of the current thread. Whatever way it takes, its end reaches the views as "finishMainEvent". */
export function startEvent(entry: EventSlotEntry, road = onMap): void {
  // The slot number is called id here, as the finish and battle calls name it; eventId is the key
  // of the table row.
  const { eventId, indexPos: id, threadId } = entry;
  const row = AppMain.Invoke.Config.get('prcipal_event')?.getRowFromColName('event_id', eventId);
  const kind = row?.event_type ?? 0;
  if (talks.includes(kind)) return startTalk(entry, Boolean(row!.unit_id.length), road);
  if (battles.includes(kind)) return CurEmbattleMgr.goMainEmbattle({ threadId, id, eventId });
  if (instant.includes(kind)) return finish({ id }, road);
  if (games[kind]) return startGame(entry, games[kind], road);
  // The placeholder is finished by its event id together with jump, other events of this kind by
  // their slot.
  if (kind === EventKind.moveOn) return finish(eventId === placeholderEvent ? { jump: 1, id: eventId } : { id }, road);
  // Kinds matched by none of the branches end the flow without a finish. From here on the event is
  // a market, which finishes if its cost is covered.
  if (kind !== EventKind.market) return mainLineHelper.endFlow();
  if (canPay(eventId)) return finish({ id }, road);
  TooltipText.i18nShow('4_wish23');
  mainLineHelper.endFlow();
}

/** A conversation that no fight follows. */
export function isOnlyTalk(eventId: number): boolean {
  const row = AppMain.Invoke.Config.get('prcipal_event')?.getRowFromColName('event_id', eventId);
  return talks.includes(row?.event_type ?? 0) && !row!.unit_id.length && hasOpeningTalk(eventId);
}

export function canPay(eventId: number): boolean {
  // A missing or empty cost counts as payable. The first entry is the one compared with the bag.
  const [cost] = AppMain.Invoke.Config.getRowAttr('prcipal_event', 'event_id', eventId, 'event_cost', true) ?? [];
  return !cost || AppMain.Invoke.Bag.covers(cost);
}

function startTalk({ eventId, indexPos: id, threadId }: EventSlotEntry, isEmbattle: boolean, road: EventRoad): void {
  const { MainLineManager, mainLineData } = AppMain.Invoke;
  const [chapter, lev] = mainLineData.getMainLineInfo().threadPro ?? [0, 0];
  const place = MainLineManager.GetChapterNameLevShow(chapter, lev).join('_');
  Event.emit(`${EventKeyEnum.GUIDEPRINCIPALLINESTARWAY}_${place}`);
  // Serves both ways on: handed to the talk as its ending, or run at once when the event has no
  // opening talk.
  const endEvent = () => {
    if (isEmbattle) CurEmbattleMgr.goMainEmbattle({ threadId, id });
    else fadeIn(() => finish({ id }, road));
  };
  if (hasOpeningTalk(eventId)) playTalk({ event_id: eventId, isEmbattle, endEvent });
  else endEvent();
}

function startGame({ eventId, indexPos: pos, threadId }: EventSlotEntry, path: string, { folder }: EventRoad): void {
  // The last part of the path is also the component's name: littleGamePrefab/sneakInPrefab looks
  // for sneakInPrefab. Prefab and component have to be renamed together.
  const name = path.slice(path.lastIndexOf('/') + 1);
  const { whether } = AppMain.Invoke.mainLineData.getMainLineInfo().torture ?? {};
  // Games name things differently from the finish message: id is the event here, and pos its slot.
  const event = { threadId, id: eventId, pos };
  const open = (game: GameScreen) => {
    // The interrogation has come to its answer already.
    if (game.anserResultLayer && whether !== undefined) game.anserResultLayer(event);
    else game.init(event);
  };
  AppMain.Invoke.Loader.loadPrefab(
    folder + path,
    'Canvas',
    (node) => open(node.getComponent<GameScreen>(name)!),
    mainLineHelper.leaveEvent,
  );
}

function finish(message: Message<'game.threadHandler.finishEvent'>, { finishEvent }: EventRoad): void {
  finishEvent(
    message,
    (outcome) => Event.emit(EventKeyEnum.switch_principalLine, 'finishMainEvent', outcome),
    mainLineHelper.leaveEvent,
  );
}

/** The map comes back out of the dark. */
export function fadeIn(onDone: () => void): void {
  const canvas = AppMain.Invoke.Loader.getNodeTop()!.parent!;
  // Turns transparent at once, comes back within 0.3 seconds and rests for another 0.3, so onDone
  // runs after about 0.6.
  canvas.opacity = 0;
  tween(canvas).to(0.3, { opacity: 255 }).delay(0.3).call(onDone).start();
}
