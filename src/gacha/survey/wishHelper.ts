import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { Feature } from '../../data/unlocks/Feature';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { AppMain } from '../../foundation/AppMain';
import { settingsOf } from '../../foundation/config/Tables';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { askServer } from '../../net/askServer';
import { lookUp } from '../../net/lookUp';
import type { ItemEntry, Message, Result, WishingInfo } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';
import { LostDraw } from '../LostDraw';
import type { DrawNum } from '../pools/Pool';

/** 1 the open field, 2 the secret one. */
export type SurveyType = 1 | 2;
type Found = Result<'game.wishingHandler.draw'>;

/** The VIP right that makes ten surveys cheaper. */
const cheaperTens = 14;

export const surveySettings = () => settingsOf(AppMain.Invoke.Config, 'wishingConfig');

/** The survey's prices, requests and red dots. */
export class wishHelper {
  static getWishCost(type: SurveyType, num: DrawNum): ItemEntry {
    const isCheaper = type === 1 && num === 10 && AppMain.Invoke.userData.getVipRightValue(cheaperTens) !== 0;
    const settings = surveySettings();
    return isCheaper ? settings.vip_countcost[0] : settings[`type_${type}_cost`][num === 1 ? 0 : 1];
  }

  static listRequest(type: SurveyType, cb: (info: WishingInfo) => void): void {
    askServer('game.wishingHandler.list', { type }, ({ result }) => cb(result.wishingInfo));
  }

  static refPoolRequest(type: SurveyType, cb: (info: WishingInfo) => void): void {
    requestOnce('game.wishingHandler.refPool', { type }, ({ wishingInfo }) => cb(wishingInfo));
  }

  static drawRequest(type: SurveyType, num: DrawNum, cb: (found: Found) => void): void {
    LostDraw.begin();
    requestOnce('game.wishingHandler.draw', { type, num }, (found) => {
      LostDraw.arrive();
      for (const kind of [Kind.Wishing10Type1, Kind.Wishing10Type2]) ReminderProxy.changeValue(kind);
      cb(found);
    });
  }

  static getMsgRequest(type: SurveyType, cb: (lines: Result<'game.wishingHandler.getMsg'>) => void): void {
    lookUp('game.wishingHandler.getMsg', { type }, cb);
  }

  static setChoicesRequest(message: Message<'game.wishingHandler.setChoices'>, cb: (info: WishingInfo) => void): void {
    requestOnce('game.wishingHandler.setChoices', message, ({ wishingInfo }) => cb(wishingInfo));
  }

  static registerReminder(): void {
    ReminderProxy.registerCommand(Kind.Wishing10Type1, () => coversTen(1));
    ReminderProxy.registerCommand(Kind.Wishing10Type2, () => isSecretOpen() && coversTen(2));
    Event.on(EventKeyEnum.change_bag_propertyList, wishHelper.onItems, wishHelper);
  }

  private static onItems(ids: string[]): void {
    if (ids.includes(String(wishHelper.getWishCost(1, 10).id))) ReminderProxy.changeValue(Kind.Wishing10Type1);
    if (ids.includes(String(wishHelper.getWishCost(2, 10).id))) ReminderProxy.changeValue(Kind.Wishing10Type2);
  }
}

const coversTen = (type: SurveyType) => AppMain.Invoke.Bag.covers(wishHelper.getWishCost(type, 10));
/** The secret field opens with the research lab. */
export const isSecretOpen = () => UnlockManager.getInstance().isUnlockByCfgId(Feature.research);
