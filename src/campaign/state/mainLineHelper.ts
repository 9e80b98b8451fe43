import { BattleSceneMapIdMgr } from '../../battle/BattleSceneMapIdMgr';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { GuideManager } from '../../foundation/guide/GuideManager';
import type { ItemEntry, Message, Result, RouteName } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';
import { LastWord } from '../talk/LastWord';
import type { CampaignState, MainLineInfo } from './CampaignState';
import { markCampaignDots, registerMapDots, setShop } from './campaignDots';
import { isStoryOver, type MainEventResult, takeOutcome } from './eventOutcome';

/** Where the player stands, in the story and in a replay. */
const places = ['threadId', 'backThreadId'] as const;

/** The requests of the campaign map, and its part in the flow of the story. */
export class mainLineHelper {
  private static _bProgress = false;
  private static begunOn: CampaignState | null = null;

  /** Whether an event is on its way: other popups wait for its end. */
  static isProgress(): boolean {
    return mainLineHelper._bProgress;
  }

  static setProgress(isRunning: boolean): void {
    mainLineHelper._bProgress = isRunning;
  }

  /** An event has begun, on the map unless told otherwise: no other can begin before its end. */
  static beginFlow(view: CampaignState = AppMain.Invoke.mainLineData): void {
    mainLineHelper.begunOn = view;
    AppMain.Invoke.mainLineData.setStartWayAllowState(false);
    mainLineHelper.setProgress(true);
  }

  static endFlow(): void {
    mainLineHelper.begunOn = null;
    AppMain.Invoke.mainLineData.setStartWayAllowState(true);
    mainLineHelper.setProgress(false);
  }

  /** Nothing came of the event: the views wait for another start. */
  static leaveEvent(): void {
    mainLineHelper.endFlow();
    Event.emit(EventKeyEnum.switch_principalLine, 'closeEventUIAnimate');
  }

  /** Whether the event under way belongs to the replay of a chapter. Only the view on which it was begun knows. */
  static isReplay(): boolean {
    return (mainLineHelper.begunOn ?? AppMain.Invoke.mainLineData).getBackChapterState();
  }

  /** At once when the state is there, else as soon as it was fetched. */
  static whenLoaded(onDone: () => void): void {
    if (AppMain.Invoke.mainLineData.getMainLineInfo().threadId) onDone();
    else mainLineHelper.getList(onDone);
  }

  /**
   * Fetches the state for both views of the campaign, again with every login: the answer that told of the next stop may have
   * been lost with the connection.
   */
  static getList(onDone: () => void = () => {}): void {
    AppMain.Invoke.Net.request('game.threadHandler.getList', {}, ({ code, result }) => {
      if (code === 200) {
        const known = AppMain.Invoke.mainLineData.getMainLineInfo();
        const isElsewhere = places.some((place) => known[place] !== undefined && known[place] !== result.model[place]);
        takeState(result.model);
        if (isElsewhere) Event.emit(EventKeyEnum.switch_principalLine, 'storyWentOn');
      }
      onDone();
    });
  }

  /** Begins the replay of a chapter, or gives it up. */
  static threadBack(message: Message<'game.threadHandler.backChapter'>, onDone: () => void = () => {}): void {
    requestOnce('game.threadHandler.backChapter', message, ({ model }) => {
      takeState(model);
      onDone();
    });
  }

  /** Ends the event in a slot; after a battle the message names its map id. */
  static finishEvent(
    message: Message<'game.threadHandler.finishEvent'>,
    onDone: (outcome: MainEventResult) => void,
    onFail: (code: number) => void,
  ): void {
    const { mainLineData, userData } = AppMain.Invoke;
    const isReplay = message.back ?? mainLineHelper.isReplay();
    const { level: oldLevel = 1, levelExp: oldExp = 0 } = userData.getUserInfo();
    // A battle may end when the story has already gone on without it.
    const battle = message.mapId ? BattleSceneMapIdMgr.parseMapId(message.mapId).mainInfo : null;
    const threadId = battle?.threadId ?? mainLineData.getFocus(isReplay).threadId;
    const played = { threadId, slot: message.id, isReplay, oldLevel, oldExp };
    const finished = (result: Result<'game.threadHandler.finishEvent'>) => {
      const outcome = takeOutcome(played, result);
      if (outcome.bWin) LastWord.expect(outcome.event_id);
      onDone(outcome);
      markCampaignDots();
      // Some of its steps wait for their stop.
      if (outcome.bFinishEvent) GuideManager.startServerGuide();
    };
    const sent = { ...message, ...(isReplay && { back: true }) };
    requestOnce('game.threadHandler.finishEvent', sent, finished, ({ code }) => onFail(code));
  }

  /** Brings a camp something, `num` times, for its renown. */
  static addCamp(message: Message<'game.threadHandler.addCamp'>, onDone: () => void): void {
    requestOnce('game.threadHandler.addCamp', message, ({ campMap }) => {
      for (const store of stores()) {
        store.setMainLineInfo({ campMap: { ...store.getMainLineInfo().campMap, ...campMap } });
      }
      onDone();
    });
  }

  /** Calms space-time. */
  static addWave(message: Message<'game.threadHandler.addWave'>, onDone: () => void): void {
    requestOnce('game.threadHandler.addWave', message, ({ waveValue }) => {
      for (const store of stores()) store.setMainLineInfo({ waveValue });
      Event.emit(EventKeyEnum.notify_updateThreadProgress);
      onDone();
      markCampaignDots();
    });
  }

  /** Buys from the campaign's shop, and tells what came. */
  static buyItem(message: Message<'game.threadHandler.buyItem'>, onDone: (rewards: ItemEntry[]) => void): void {
    requestOnce('game.threadHandler.buyItem', message, ({ rewards }) => onDone(rewards));
  }

  // ---- what the games of events ask; `onFail` hears of a refusal

  static readonly finishGame = asks('game.threadHandler.finishGame');
  static readonly finishDecipher = asks('game.threadHandler.finishDecipher');
  /** A step of a questioning. */
  static readonly eventGatherHandle = asks('game.threadHandler.tortureEvent');
  static readonly choiceFeign = asks('game.threadHandler.choiceFeign');
  static readonly getFeignRateIsWin = asks('game.threadHandler.getFeignRateIsWin');
  static readonly bribery = asks('game.threadHandler.bribery');

  /** Uses up something that mends a storm. */
  static repair(message: Message<'game.threadHandler.repair'>, onDone: () => void): void {
    requestOnce('game.threadHandler.repair', message, onDone);
  }

  // ---- what screens and dots tell

  /** Whether every thread has been played. */
  static readonly getMainLineChapterMaxInfos = isStoryOver;
  /** The player has seen the shop: its dot stays off on this device. */
  static readonly setShop = setShop;

  static registerReminder(): void {
    registerMapDots();
  }
}

function asks<R extends RouteName>(route: R) {
  return (message: Message<R>, onDone: (result: Result<R>) => void, onFail: (code: number) => void = () => {}): void =>
    requestOnce(route, message, onDone, ({ code }) => onFail(code));
}

const stores = () => [AppMain.Invoke.mainLineData, AppMain.Invoke.principalLineData];

/** Both views of the campaign show the same state. */
function takeState(model: MainLineInfo): void {
  for (const store of stores()) store.setMainLineInfo(structuredClone(model));
  markCampaignDots();
}
