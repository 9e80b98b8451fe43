import { BattleSceneMapIdMgr } from '../../battle/BattleSceneMapIdMgr';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { GuideManager } from '../../foundation/guide/GuideManager';
import { askServer } from '../../net/askServer';
import type { ItemEntry, Message, NetReply, Result, RouteName } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';
import type { Torture } from '../games/crossExamination/questioning';
import { lastWord } from '../talk/lastWord';
import type { CampaignState, MainLineInfo } from './CampaignState';
import { markCampaignDots, registerMapDots, setShop } from './campaignDots';
import { isStoryOver, type MainEventResult, takeOutcome } from './eventOutcome';

type Reply<R extends RouteName> = Required<NetReply<Result<R>>>;
type OnFail = (code: number) => void;
/** `onDone` hears the reply once it was granted, and `More` of what it holds. */
type Ask<R extends RouteName, More extends unknown[] = []> = (
  message: Message<R>,
  onDone: (reply: Reply<R>, ...more: More) => void,
  onFail?: OnFail,
) => void;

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
  static whenLoaded(onDone: () => void, onFail?: OnFail): void {
    if (AppMain.Invoke.mainLineData.getMainLineInfo().threadId) onDone();
    else mainLineHelper.getList(onDone, onFail);
  }

  /**
   * Fetches the state for both views of the campaign, again with every login: the answer that told of the next stop may have
   * been lost with the connection.
   */
  static getList(onDone: (state: MainLineInfo) => void = () => {}, onFail: OnFail = () => {}): void {
    const take = ({ result: { model } }: Reply<'game.threadHandler.getList'>) => {
      const known = AppMain.Invoke.mainLineData.getMainLineInfo();
      const isElsewhere = places.some((place) => known[place] !== model[place]);
      takeState(model);
      if (isElsewhere) Event.emit(EventKeyEnum.switch_principalLine, 'storyWentOn');
      onDone(model);
    };
    askServer('game.threadHandler.getList', {}, take, ({ code }) => onFail(code));
  }

  /** Begins the replay of a chapter, or gives it up. */
  static readonly threadBack = asks('game.threadHandler.backChapter', ({ model }) => takeState(model));

  /** Ends the event in a slot; after a battle the message names its map id. */
  static finishEvent(
    message: Message<'game.threadHandler.finishEvent'>,
    onDone: (outcome: MainEventResult, reply: Reply<'game.threadHandler.finishEvent'>) => void,
    onFail: OnFail,
  ): void {
    const { mainLineData, userData } = AppMain.Invoke;
    const isReplay = message.back ?? mainLineHelper.isReplay();
    const { level: oldLevel = 1, levelExp: oldExp = 0 } = userData.getUserInfo();
    // A battle may end when the story has already gone on without it.
    const battle = message.mapId ? BattleSceneMapIdMgr.parseMapId(message.mapId).mainInfo : null;
    const threadId = battle?.threadId ?? mainLineData.getFocus(isReplay).threadId;
    const played = { threadId, slot: message.id, isReplay, oldLevel, oldExp };
    requestOnce(
      'game.threadHandler.finishEvent',
      { ...message, ...(isReplay && { back: true }) },
      (result, reply) => {
        const outcome = takeOutcome(played, result);
        if (outcome.bWin) lastWord.owe(outcome.event_id);
        onDone(outcome, reply);
        markCampaignDots();
        // Some of its steps wait for their stop.
        if (outcome.bFinishEvent) GuideManager.startServerGuide();
      },
      ({ code }) => onFail(code),
    );
  }

  /** Brings a camp something, `num` times, for its renown. */
  static readonly addCamp = asks('game.threadHandler.addCamp', ({ campMap }) => {
    for (const store of stores()) {
      store.setMainLineInfo({ campMap: { ...store.getMainLineInfo().campMap, ...campMap } });
    }
  });

  /** Calms space-time. */
  static readonly addWave = asks('game.threadHandler.addWave', ({ waveValue }) => {
    for (const store of stores()) store.setMainLineInfo({ waveValue });
    Event.emit(EventKeyEnum.notify_updateThreadProgress);
    markCampaignDots();
  });

  static readonly buyItem: Ask<'game.threadHandler.buyItem', [rewards: ItemEntry[]]> = (message, onDone, onFail) =>
    buy(message, (reply) => onDone(reply, reply.result.rewards), onFail);

  static readonly give = asks('game.threadHandler.give');

  /** Calls back after a refusal, too. */
  static getRandomEvent(
    message: Message<'game.threadHandler.getRandomEvent'>,
    onDone: (reply: NetReply) => void,
  ): void {
    requestOnce('game.threadHandler.getRandomEvent', message, (_, reply) => onDone(reply), onDone);
  }

  // ---- what the games of events ask

  static readonly finishGame = asks('game.threadHandler.finishGame');
  static readonly finishDecipher = asks('game.threadHandler.finishDecipher');
  /** Uses up something that mends a storm. */
  static readonly repair = asks('game.threadHandler.repair');
  static readonly choiceFeign = asks('game.threadHandler.choiceFeign');
  static readonly getFeignRateIsWin = asks('game.threadHandler.getFeignRateIsWin');
  static readonly bribery = asks('game.threadHandler.bribery');
  /** A step of a questioning. */
  static readonly eventGatherHandle: Ask<'game.threadHandler.tortureEvent', [torture: Torture]> = (
    message,
    onDone,
    onFail,
  ) => question(message, (reply) => onDone(reply, reply.result.torture), onFail);

  // ---- what screens and dots tell

  /** Whether every thread has been played. */
  static readonly getMainLineChapterMaxInfos = isStoryOver;
  /** The player has seen the shop: its dot stays off on this device. */
  static readonly setShop = setShop;

  static registerReminder(): void {
    registerMapDots();
  }
}

/** `take` brings the stores up to date before others hear the reply. */
function asks<R extends RouteName>(route: R, take: (result: Result<R>) => void = () => {}): Ask<R> {
  return (message, onDone, onFail = () => {}) => {
    const granted = (result: Result<R>, reply: Reply<R>) => {
      take(result);
      onDone(reply);
    };
    requestOnce(route, message, granted, ({ code }) => onFail(code));
  };
}

const buy = asks('game.threadHandler.buyItem');
const question = asks('game.threadHandler.tortureEvent');

const stores = () => [AppMain.Invoke.mainLineData, AppMain.Invoke.principalLineData];

/** Both views of the campaign show the same state. */
function takeState(model: MainLineInfo): void {
  for (const store of stores()) store.setMainLineInfo(structuredClone(model));
  markCampaignDots();
}
