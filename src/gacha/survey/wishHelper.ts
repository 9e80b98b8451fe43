/*
 * Answers what a survey costs, sends its requests and registers its reminders. Prices come from
 * the settings table, and the reminders use the same price as the draw, so a cheaper ten also
 * counts for the dot.
 */
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { Feature } from '../../data/unlocks/Feature';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { AppMain } from '../../foundation/AppMain';
import { settingsOf } from '../../foundation/config/Tables';
import { askServer, type Heard } from '../../net/askServer';
import type { ItemEntry, Message } from '../../net/protocol';
import { sends } from '../../net/requestOnce';
import type { DrawNum } from '../pools/Pool';

/** 1 the open field, 2 the secret one. */
export type SurveyType = 1 | 2;

/** The VIP right that makes ten surveys cheaper. */
const cheaperTens = 14;

/** The open field alone knows VIPs. */
export const hasCheaperTens = (type: SurveyType): boolean =>
  type === 1 && AppMain.Invoke.userData.getVipRightValue(cheaperTens) !== 0;

/**
 * A function and not a constant, so that Config is read at each call and not while the module
 * loads.
 */
export const surveySettings = () => settingsOf(AppMain.Invoke.Config, 'wishingConfig');

/** The survey's prices, requests and red dots. */
export class wishHelper {
  /**
   * One survey in field 1 costs `type_1_cost[0]` and ten cost `type_1_cost[1]`, or
   * `vip_countcost[0]` for those with the VIP right. Field 2 never gets the cheaper price.
   */
  static getWishCost(type: SurveyType, num: DrawNum): ItemEntry {
    const isCheaper = num === 10 && hasCheaperTens(type);
    const settings = surveySettings();
    return isCheaper ? settings.vip_countcost[0] : settings[`type_${type}_cost`][num === 1 ? 0 : 1];
  }

  static readonly refPoolRequest = sends('game.wishingHandler.refPool');
  static readonly setChoicesRequest = sends('game.wishingHandler.setChoices');
  static readonly drawRequest = sends('game.wishingHandler.draw');

  static listRequest(message: Message<'game.wishingHandler.list'>, cb: Heard<'game.wishingHandler.list'>): void {
    askServer('game.wishingHandler.list', message, cb);
  }

  static getMsgRequest(message: Message<'game.wishingHandler.getMsg'>, cb: Heard<'game.wishingHandler.getMsg'>): void {
    askServer('game.wishingHandler.getMsg', message, cb);
  }

  static registerReminder(): void {
    // Given as functions, so that the bag and the price are looked up when the reminder is worked
    // out.
    ReminderProxy.registerCommand(Kind.Wishing10Type1, () => coversTen(1));
    // The lock is asked first: a closed field shows no reminder, however much the bag holds.
    ReminderProxy.registerCommand(Kind.Wishing10Type2, () => isSecretOpen() && coversTen(2));
  }
}

/**
 * Stands below the class as a constant, so `registerReminder` may only be called after this module
 * has loaded.
 */
const coversTen = (type: SurveyType) => AppMain.Invoke.Bag.covers(wishHelper.getWishCost(type, 10));
/** The secret field opens with the research lab. */
export const isSecretOpen = () => UnlockManager.getInstance().isUnlockByCfgId(Feature.research);
