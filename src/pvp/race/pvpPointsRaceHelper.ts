/*
 * Keeps the player's record of the points race and sends its requests. `requestMyData` loads the
 * record as a whole; later replies only change parts of it, such as the fights counted, the gifts
 * taken or the standing, and the red dots are worked out from it again. Screens read it through
 * `getMyData` and learn of changes by callback or event. Until it is loaded, the questions about
 * it are answered with defaults.
 */
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { Feature } from '../../data/unlocks/Feature';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf, settingsOf } from '../../foundation/config/Tables';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { AppConst } from '../../foundation/settings/AppConst';
import { askServer, type Heard, type Refused } from '../../net/askServer';
import { lookUp } from '../../net/lookUp';
import type { ItemEntry, Message, Result } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';

type PointsRaceRecord = Result<'game.pvpIngHandler.getMyData'>;

type Challenge = 'game.pvpIngHandler.challenge';
type Settlement = 'game.pvpIngHandler.challengeSettlement';
type Standing = Partial<Pick<PointsRaceRecord, 'myIntegral' | 'myRank' | 'myCrossRank'>>;

/** The points race. */
export class pvpPointsRaceHelper {
  static isInit = false;
  /**
   * `getMyData` hands out this very object, so what a screen changes in it is changed for
   * everybody.
   */
  private static myData: PointsRaceRecord | null = null;

  static init(): void {
    pvpPointsRaceHelper.isInit = true;
  }

  /** Null until it was asked for. */
  static getMyData(): PointsRaceRecord | null {
    return pvpPointsRaceHelper.myData;
  }

  static setMyData(data: PointsRaceRecord | null): void {
    pvpPointsRaceHelper.myData = data;
  }

  // ---- requests

  /** `isQuiet`: no screen waits for it. */
  static requestMyData(ok: Heard<'game.pvpIngHandler.getMyData'> = () => {}, isQuiet = false): void {
    const take: typeof ok = (reply) => {
      // Stored before anything else, because the dots and the caller's `ok` read it from here.
      pvpPointsRaceHelper.myData = reply.result;
      // From now on the record decides about the dots. The flag must be set before the change is
      // reported, since the command for `PvpIngServer` reads it and then answers 0.
      AppMain.Invoke.serverRedData.getCTakeoverSRedMap().pvpIngRedMap = true;
      ReminderProxy.changeValue(Kind.PvpIngServer);
      refreshDots();
      ok(reply);
    };
    askServer('game.pvpIngHandler.getMyData', {}, take, undefined, isQuiet);
  }

  /** Somebody has just fought the player's defence. */
  static onAttack(isChange: boolean): void {
    // The event waits for the answer, or the screen would draw the old record again.
    if (isChange) pvpPointsRaceHelper.requestMyData(() => Event.emit(EventKeyEnum.pvpPointsRace_updateUI), true);
  }

  static receiveGift(
    message: Message<'game.pvpIngHandler.receiveGift'>,
    ok: Heard<'game.pvpIngHandler.receiveGift'>,
  ): void {
    requestOnce('game.pvpIngHandler.receiveGift', message, (_, reply) => {
      // Noted here without loading the record again: `isReady` is false for this box from now on,
      // before `ok` redraws it.
      pvpPointsRaceHelper.myData?.receiveGiftArr.push(message.challengeCount);
      refreshDots();
      ok(reply);
    });
  }

  static matching(bRefresh: boolean, ok: Heard<'game.pvpIngHandler.matching'>, fail?: () => void): void {
    lookUp('game.pvpIngHandler.matching', { bRefresh }, (_, reply) => ok(reply), fail);
  }

  static challenge(message: Message<Challenge>, ok: Heard<Challenge>, fail: Refused<Challenge>): void {
    const isDebug = AppConst.isWebTest() && AppConst.getUrlParamValue('pvpDebug') === '1';
    // Counted as soon as the server has answered, so that free fights and price are right for the
    // next challenge. The boxes go by `quarterChallengeCount`, which isn't changed here and waits
    // for a new record.
    const count: Heard<Challenge> = (reply) => {
      const { myData } = pvpPointsRaceHelper;
      if (myData) {
        myData.everyChallengeCount++;
        myData.totalChallengeCount++;
        refreshDots();
      }
      ok(reply);
    };
    // Spreading false adds nothing, so `debug` is only sent when both conditions hold.
    const sent = { ...message, ...(isDebug && { debug: 1 }) };
    // A battle for the stage comes by itself; of one that is settled at once only the answer tells.
    if (message.bSkip) requestOnce('game.pvpIngHandler.challenge', sent, (_, reply) => count(reply), fail);
    else askServer('game.pvpIngHandler.challenge', sent, count, fail, true);
  }

  /** A challenge that the server settles at once, as it does with `bSkip`. */
  static challengeAndSettlement(message: Message<Challenge>, ok: Heard<Challenge>, fail: Refused<Challenge>): void {
    const take: Heard<Challenge> = (reply) => {
      // Before `ok`, so that whoever shows the result finds the new points and rank.
      takeStanding(reply.result);
      ok(reply);
    };
    pvpPointsRaceHelper.challenge(message, take, fail);
  }

  static challengeSettlement(message: Message<Settlement>, ok: Heard<Settlement>, fail: Refused<Settlement>): void {
    const take: Heard<Settlement> = (reply) => {
      takeStanding(reply.result);
      // Here the screen is told as well, after the standing was taken over and before the caller
      // goes on; `challengeAndSettlement` leaves that to its caller.
      Event.emit(EventKeyEnum.pvpPointsRace_updateUI);
      ok(reply);
    };
    askServer('game.pvpIngHandler.challengeSettlement', message, take, fail);
  }

  static getBattleList(ok: Heard<'game.pvpIngHandler.getBattleList'>): void {
    askServer('game.pvpIngHandler.getBattleList', {}, ok);
  }

  static getBattleStatistics(ok: Heard<'game.pvpIngHandler.getBattleStatistics'>): void {
    askServer('game.pvpIngHandler.getBattleStatistics', {}, ok);
  }

  static getUserInfo(
    message: Message<'game.currencyHandler.getUserInfo'>,
    ok: Heard<'game.currencyHandler.getUserInfo'>,
  ): void {
    askServer('game.currencyHandler.getUserInfo', message, ok);
  }

  // ---- what is left to do

  static freeCount(): number {
    const { myData } = pvpPointsRaceHelper;
    // Paid fights count too, so the difference can fall below zero: with 5 free and 7 fought it
    // would be -2, and 0 is given.
    return myData ? Math.max(0, settings().free_count[0] - myData.everyChallengeCount) : 0;
  }

  /** What the next challenge costs, if it isn't free. */
  static price(): ItemEntry | undefined {
    if (pvpPointsRaceHelper.freeCount()) return undefined;
    return settings().extra_price[0];
  }

  /** From its end on nobody fights until the next one begins. */
  static isSeasonOver(): boolean {
    // Without a record the season counts as running. The moment of the end itself already counts
    // as over.
    const { endTimestamp = Infinity } = pvpPointsRaceHelper.myData ?? {};
    return endTimestamp <= AppMain.Invoke.userData.getServerTime();
  }

  static isSpent(): boolean {
    // Free and paid fights together: with 5 and 10, the fifteenth is the last.
    const most = settings().free_count[0] + settings().extra_count[0];
    return (pvpPointsRaceHelper.myData?.everyChallengeCount ?? 0) >= most;
  }

  static boxes(): { count: number; reward: ItemEntry[] }[] {
    // The page's bar needs the counts to rise from row to row.
    return rowsOf(AppMain.Invoke.Config, 'pvp_sport_challenge_award');
  }

  static isReady(count: number): boolean {
    const { quarterChallengeCount = 0, receiveGiftArr = [] } = pvpPointsRaceHelper.myData ?? {};
    return count <= quarterChallengeCount && !receiveGiftArr.includes(count);
  }

  static registerReminder(): void {
    ReminderProxy.registerCommand(Kind.PvpIngServer, () => {
      const { serverRedData } = AppMain.Invoke;
      // The server's hint is only good until the player's own record is there; after that the two
      // commands below take over, and both together would show the same thing twice.
      if (serverRedData.getCTakeoverSRedMap().pvpIngRedMap) return 0;
      const { bReceiveGift, bFreeCount } = serverRedData.getServerRedData().pvpIngRedMap ?? {};
      return bReceiveGift || bFreeCount ? 1 : 0;
    });
    // Gives the number of free fights itself, while the gifts below give just 1 or 0, however many
    // boxes are ready.
    ReminderProxy.registerCommand(Kind.PvpIngFreeCount, () => pvpPointsRaceHelper.freeCount());
    ReminderProxy.registerCommand(Kind.PvpIngReceiveGift, () =>
      pvpPointsRaceHelper.boxes().some(({ count }) => pvpPointsRaceHelper.isReady(count)) ? 1 : 0,
    );
  }

  /** After a login: others may have been here meanwhile. */
  static lookForVisitors(): void {
    // Asks only if the arena is unlocked, and quietly, as the player may be on any screen.
    if (UnlockManager.getInstance().isUnlockByCfgId(Feature.arena)) pvpPointsRaceHelper.requestMyData(undefined, true);
  }
}

/**
 * Looked up at each call, so the tables needn't be loaded when this module is.
 */
const settings = () => settingsOf(AppMain.Invoke.Config, 'pvp_sport_config');

/**
 * Needed after each change to the fights counted or the gifts taken, since both reminders are
 * worked out from them.
 */
function refreshDots(): void {
  ReminderProxy.changeValue(Kind.PvpIngFreeCount);
  ReminderProxy.changeValue(Kind.PvpIngReceiveGift);
}

/** What a reply leaves out stays as it was. */
function takeStanding({ myIntegral, myRank, myCrossRank }: Standing = {}): void {
  const myData = pvpPointsRaceHelper.getMyData();
  // With nothing loaded there is nothing to update; the next full record brings these values
  // anyway.
  if (!myData) return;
  for (const [name, value] of Object.entries({ myIntegral, myRank, myCrossRank })) {
    // Only undefined is passed over: a 0 is a real value and replaces the old one.
    if (value !== undefined) Object.assign(myData, { [name]: value });
  }
}
