/*
 * Takes the player state that the server pushes, merges it into the stores and then tells the
 * screens by events. A login runs from `expectLogin` through one or more login pushes, which merge
 * without the usual change events, to `announceLogin`. Outside a login, each change is merged
 * first and announced afterwards, so that listeners read the new state. The static flags tell the
 * two phases apart, and `shown` holds the day and guild that the next comparison starts from.
 */
import { DELETE_MARKER, mergeData } from '../data/mergeData';
import { ReminderProxy } from '../data/reminders/ReminderProxy';
import { AppMain } from '../foundation/AppMain';
import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';
import { logger } from '../foundation/tools/logger';
import { features, type RecordParts } from './features';
import type { PushBody, UserInfo } from './protocol';

type LoginData = PushBody<'on_login_data'>;
type UserChange = PushBody<'on_user_change'>;
type BagChange = PushBody<'on_bag_change'>;

/** The merged part of the player record: the stores below keep what they are given, and a change is only a piece. */
const recordPart = <Key extends keyof UserInfo>(key: Key): Partial<NonNullable<UserInfo[Key]>> =>
  AppMain.Invoke.userData.getUserInfo()[key] ?? {};

/** The keys of the player record that the shared stores take; the features name theirs in `features`. */
const recordParts: RecordParts = {
  // These handlers read the merged record, so they must run after `setUserInfo`.
  shipData: () => AppMain.Invoke.Net.onCarrierData(recordPart('shipData')),
  heroFettersData: (_, isChange) => {
    AppMain.Invoke.fetterData.setFetterInfo(recordPart('heroFettersData'));
    // Only for a change; during a login this handler recomputes nothing.
    if (isChange) AppMain.Invoke.heroData.upateAllHeroAttr();
  },
  heroSyncData: ({ syncLevel }, isChange) => {
    AppMain.Invoke.syncData.initData(recordPart('heroSyncData'));
    // Looks at the pushed piece, not the merged part: a change that brings only `linkLevel` leaves
    // the units alone.
    if (isChange && syncLevel) AppMain.Invoke.heroData.upateAllHeroAttr();
  },
  // Passes on the pushed piece itself, unlike the entries above.
  passData: (pass) => Event.emit(EventKeyEnum.CHANGE_WARORDER, pass),
};

/** A login's record is whole: a part that it doesn't bring is one that this player doesn't have. */
function clearRecordParts(): void {
  // Needed because the handlers run only for keys that a record brings: a missing part would keep
  // the values of the login before.
  const { carrierData, fetterData, guildData, syncData } = AppMain.Invoke;
  guildData.forget();
  carrierData.setData({});
  fetterData.setFetterInfo({});
  syncData.initData({});
}

/** Merges the pushed player state into the stores and announces each change. */
export class netGameDataHelper {
  /**
   * Keeps a second `addEvents` from registering every handler twice.
   */
  static bAddEvents = false;
  /**
   * Serves one login: cleared when it is called, so set it again for the next.
   */
  static notifyLoginDataCb: (() => void) | undefined;
  static notifyLoginOtherDataCb: (() => void) | undefined;
  static readonly mergeData = mergeData;
  /**
   * Stays set until the first push that carries `userData`, which then clears the old record.
   */
  private static isNewLogin = false;
  /** Until a login is announced, what its lists change belongs to it. */
  private static isEntering = false;
  /** On which the open screens stand. */
  private static shown: Pick<UserInfo, 'loginDayCount' | 'guildId'> = {};

  static addEvents(): void {
    if (netGameDataHelper.bAddEvents) return;
    netGameDataHelper.bAddEvents = true;
    const { Net } = AppMain.Invoke;
    Net.on('on_login_data', netGameDataHelper.onLoginData, netGameDataHelper);
    Net.on('on_login_data_not_protobuf', netGameDataHelper.onLoginDataNotProtobuf, netGameDataHelper);
    Net.on('on_login_other_data', netGameDataHelper.onLoginOtherData, netGameDataHelper);
    Net.on('on_user_change', netGameDataHelper.onUserChange, netGameDataHelper);
    Net.on('on_bag_change', netGameDataHelper.onBagChange, netGameDataHelper);
    Net.on('on_guild_data', netGameDataHelper.onGuildData, netGameDataHelper);
    Net.on('on_guild_change', netGameDataHelper.onGuildChange, netGameDataHelper);
    Net.on('on_gvg_data', netGameDataHelper.onGuildWarData, netGameDataHelper);
    Net.on('on_gvg_change', netGameDataHelper.onGuildWarChange, netGameDataHelper);
  }

  /**
   * Holds one callback; a later call replaces one that is still waiting.
   */
  static setNotifyLoginDataCb(cb: () => void): void {
    netGameDataHelper.notifyLoginDataCb = cb;
  }

  static setNotifyLoginOtherDataCb(cb: () => void): void {
    netGameDataHelper.notifyLoginOtherDataCb = cb;
  }

  // --- login

  /** Before the data of a new login may come. */
  static expectLogin(): void {
    netGameDataHelper.isNewLogin = true;
    netGameDataHelper.isEntering = true;
    AppMain.Invoke.bagData.expectLogin();
  }

  private static onLoginData(data: LoginData): void {
    // An empty push is only logged. The callback stays in place and waits for a push with content.
    if (isEmpty(data)) return logger.warn('--------------on_login_data 异常，请求重发');
    netGameDataHelper.mergeLoginData(data);
    netGameDataHelper.reportLoginData();
  }

  private static onLoginDataNotProtobuf(data: LoginData): void {
    if (isEmpty(data)) return logger.error('--------------on_login_data_not_protobuf 异常');
    netGameDataHelper.mergeLoginData(data);
    netGameDataHelper.reportLoginData();
  }

  /**
   * Has no check for an empty message: the callback runs even when there was nothing to merge.
   */
  private static onLoginOtherData(data: LoginData): void {
    netGameDataHelper.mergeLoginData(data);
    const cb = netGameDataHelper.notifyLoginOtherDataCb;
    netGameDataHelper.notifyLoginOtherDataCb = undefined;
    cb?.();
  }

  private static reportLoginData(): void {
    const cb = netGameDataHelper.notifyLoginDataCb;
    // Cleared before the call, so that a callback set by `cb` itself isn't wiped.
    netGameDataHelper.notifyLoginDataCb = undefined;
    cb?.();
  }

  /** Each key in the order in which the message carries it. */
  private static mergeLoginData(data: LoginData): void {
    const { userData, guildData, bagData } = AppMain.Invoke;
    // Once per login. Clearing again at a later push would lose what the earlier ones brought.
    if (netGameDataHelper.isNewLogin && data.userData) {
      netGameDataHelper.isNewLogin = false;
      clearRecordParts();
      userData.forgetRecord();
    }
    // Both orders end alike. With guild 4 at level 2 first, a record without a guild id finds the
    // 4 and keeps the level; with the record first, the level is set to 0 and then to 2.
    for (const key of Object.keys(data)) {
      if (key === 'userData' && data.userData) netGameDataHelper.takeRecord(data.userData);
      else if (key === 'guildData' && data.guildData) {
        const { guildId, level } = data.guildData;
        // A missing id keeps the known one, while 0 is taken over.
        if (guildId !== undefined) userData.getUserInfo().guildId = guildId;
        if (level !== undefined) guildData.setGuildLevel(level);
      } else if (key === 'bagData') bagData.mergeBagData(data.bagData);
      else if (key === 'gvgData') guildData.setGuildWarData(data.gvgData);
    }
  }

  private static takeRecord(record: NonNullable<LoginData['userData']>): void {
    const { userData, guildData } = AppMain.Invoke;
    userData.setUserInfo(record, false);
    // Asks the merged record, as the guild id may have come with `guildData` and not with this
    // piece.
    if (!userData.getUserInfo().guildId) guildData.setGuildLevel(0);
    netGameDataHelper.handleRecordParts(record, false);
    Event.emit(EventKeyEnum.notify_updateThreadProgress);
  }

  // --- player record

  private static onUserChange(delta: UserChange): void {
    // Comes first: the part handlers, the listeners and `look` all read the merged record.
    AppMain.Invoke.userData.setUserInfo(delta);
    netGameDataHelper.handleRecordParts(delta, true);
    AppMain.Invoke.heroData.followFeats();
    Event.emit(EventKeyEnum.change_userData, delta);
    ReminderProxy.changeAllSoon();
    // The order of the test matters: `look` replaces what it compares with, so during a login it
    // must not run before `announceLogin` does.
    if (!netGameDataHelper.isEntering && netGameDataHelper.look().isNewDay) netGameDataHelper.beginDay();
  }

  private static beginDay(): void {
    AppMain.Invoke.hearOfNewDay();
    Event.emit(EventKeyEnum.new_day);
  }

  /**
   * Compares and remembers in one step, so a difference is reported once: a day count going from 3
   * to 4 gives `isNewDay`, and the next call gives false. A guild counts as lost when an id was
   * there before and none, or 0, is there now.
   */
  private static look(): { isNewDay: boolean; hasLostGuild: boolean } {
    const before = netGameDataHelper.shown;
    const { loginDayCount, guildId } = AppMain.Invoke.userData.getUserInfo();
    netGameDataHelper.shown = { loginDayCount, guildId };
    return { isNewDay: loginDayCount !== before.loginDayCount, hasLostGuild: Boolean(before.guildId && !guildId) };
  }

  private static handleRecordParts(record: UserChange, isChange: boolean): void {
    const parts: Record<string, unknown> = record;
    // A feature's handler replaces the shared one of the same key. They run in the order of this
    // table, not in that of the message.
    const handlers: Record<string, (part: never, isChange: boolean) => void> = {
      ...recordParts,
      ...features.recordParts,
    };
    for (const [key, handle] of Object.entries(handlers)) {
      const part = parts[key];
      // A part deleted whole arrives as an empty object, so handlers needn't know the marker. A
      // part that is absent calls no handler.
      if (part !== undefined) handle((part === DELETE_MARKER ? {} : part) as never, isChange);
    }
  }

  // --- bag

  private static onBagChange(delta: BagChange): void {
    // Merged before any event, since listeners may read the bag at once.
    AppMain.Invoke.bagData.mergeBagData(delta, true);
    const { propMap, equipMap, chipMap, heroMap, pilotMap, heroBagNum } = delta;
    // A change of heroes or pilots alone doesn't raise this general event; they have their own
    // below.
    if (propMap || equipMap || chipMap) Event.emit(EventKeyEnum.change_bag);
    // The hangar also grows with the VIP level.
    if (heroBagNum) Event.emit(EventKeyEnum.updateData);
    if (delta.heroCountMap) netGameDataHelper.onHeroCounts(delta.heroCountMap);
    // The lists carry ids as strings: { 3: { num: 1 } } is announced as ['3'].
    if (propMap) Event.emit(EventKeyEnum.change_bag_propertyList, Object.keys(propMap));
    if (equipMap) Event.emit(EventKeyEnum.change_bag_equipList, Object.keys(equipMap));
    if (chipMap) Event.emit(EventKeyEnum.change_bag_chipList, Object.keys(chipMap));
    if (heroMap) Event.emit(EventKeyEnum.change_bag_heroList, Object.keys(heroMap));
    if (pilotMap) {
      AppMain.Invoke.heroData.upateAllHeroAttr();
      Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateHeroData');
    }
    // Delayed, so that changes in quick succession share one count.
    ReminderProxy.changeAllSoon();
  }

  /** After a reconnect record and bag have come anew without a word, while screens that show them are open. */
  static announceLogin(isReconnect: boolean): void {
    // Ends the login in either case; from here on `onUserChange` looks for a new day itself.
    netGameDataHelper.isEntering = false;
    // Runs before the return below, because a first login must also set the state that the next
    // comparison starts from.
    const { isNewDay, hasLostGuild } = netGameDataHelper.look();
    if (!isReconnect) return;
    Event.emit(EventKeyEnum.change_userData, AppMain.Invoke.userData.getUserInfo());
    const { propMap, equipMap, chipMap, heroMap } = AppMain.Invoke.bagData.getBagData();
    Event.emit(EventKeyEnum.change_bag);
    // The whole bag counts as changed, so the lists name every id in it and not just those that
    // differ.
    Event.emit(EventKeyEnum.change_bag_propertyList, Object.keys(propMap));
    Event.emit(EventKeyEnum.change_bag_equipList, Object.keys(equipMap));
    Event.emit(EventKeyEnum.change_bag_chipList, Object.keys(chipMap));
    Event.emit(EventKeyEnum.change_bag_heroList, Object.keys(heroMap));
    ReminderProxy.changeAllSoon();
    // Takes the same path as a pushed change, so the guild store, the level and the event follow
    // as usual.
    if (hasLostGuild) netGameDataHelper.onGuildChange({ guildId: 0 });
    if (isNewDay) netGameDataHelper.beginDay();
  }

  private static onHeroCounts(heroCountMap: Record<string, number>): void {
    const { handbookData } = AppMain.Invoke;
    // Counts are passed on only when the handbook already holds something; otherwise they are
    // dropped here.
    if (!isEmpty(handbookData.getHandBookInfo())) handbookData.setHandBookInfo({ heroCountMap });
  }

  // --- guild

  private static onGuildData(data: PushBody<'on_guild_data'>): void {
    // The store is filled inside the callback, so that the level before it can still be read.
    netGameDataHelper.changeGuild(() => AppMain.Invoke.guildData.setData(data));
    Event.emit(EventKeyEnum.GUILD_REFRESH_MEMBER);
  }

  private static onGuildChange(delta: PushBody<'on_guild_change'>): void {
    const { userData, guildData } = AppMain.Invoke;
    netGameDataHelper.changeGuild(() => {
      guildData.setChangeData(delta);
      // Part of the same change: a drop from level 2 to 0 on leaving is then noticed and the units
      // are recomputed.
      if (!userData.getUserInfo().guildId) guildData.setGuildLevel(0);
    });
    Event.emit(EventKeyEnum.GUILD_UPDATE_FLAG);
  }

  /** The guild's level strengthens all units: whoever joins, leaves or grows with it sees that at once. */
  private static changeGuild(change: () => void): void {
    const { guildData, heroData } = AppMain.Invoke;
    // Read before `change` runs, as the store keeps only the new level. Equal levels skip the
    // recompute of all units.
    const before = guildData.getGuildLevel();
    change();
    if (guildData.getGuildLevel() !== before) heroData.upateAllHeroAttr();
  }

  private static onGuildWarData({ gvgData }: PushBody<'on_gvg_data'>): void {
    AppMain.Invoke.guildData.setGuildWarData(gvgData);
    // Whole data is announced with an empty object, a change with its delta; both use the same
    // event.
    Event.emit(EventKeyEnum.GUILD_WAR_UPDATE, {});
  }

  private static onGuildWarChange(delta: PushBody<'on_gvg_change'>): void {
    logger.log('on_gvg_change', delta);
    AppMain.Invoke.guildData.mergeGuildWarData(delta);
    Event.emit(EventKeyEnum.GUILD_WAR_UPDATE, delta);
  }
}

/**
 * Counts keys, not values: { userData: undefined } isn't empty. It stands below the class, which
 * works because the handlers run only after the module has loaded.
 */
const isEmpty = (record: object) => Object.keys(record).length === 0;
