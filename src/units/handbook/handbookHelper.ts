import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { Feature } from '../../data/unlocks/Feature';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { AppMain } from '../../foundation/AppMain';
import { askServer } from '../../net/askServer';
import type { ItemEntry } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';
import { HandBookState } from './handbookData';

/** The handbook's requests and red dots. */
export class handbookHelper {
  /** At once when the list is there already: what happens keeps it up to date. */
  static getList(callback?: () => void, target?: unknown): void {
    if (AppMain.Invoke.handbookData.getHandBookInfo().heroCountMap) callback?.call(target);
    else handbookHelper.load(callback, target);
  }

  /** At each login, since answers may have been lost with the line. */
  static load(callback?: () => void, target?: unknown): void {
    askServer('game.atlasHandler.getList', {}, ({ result }) => {
      AppMain.Invoke.handbookData.setHandBookInfo(result);
      callback?.call(target);
    });
  }

  /** Claims the reward of a unit type. */
  static receive(heroId: number, callback?: (rewards: ItemEntry[]) => void, target?: unknown): void {
    requestOnce('game.atlasHandler.receive', { heroId }, ({ data, rewards }) => {
      AppMain.Invoke.handbookData.setHandBookInfo({ data });
      callback?.call(target, rewards);
    });
  }

  /** Trains a unit type: every unit of it grows, and the account's data with it. */
  static usePro(heroId: number, cost: ItemEntry[], callback?: () => void, target?: unknown): void {
    requestOnce('game.atlasHandler.usePro', { heroId, cost }, ({ data }) => {
      const { handbookData, heroData, userData } = AppMain.Invoke;
      handbookData.setHandBookInfo({ data });
      userData.getUserInfo().atlasData = data;
      heroData.upateAllHeroAttr();
      heroData.updateHeroAttrs(heroData.getDatas(true).filter(({ id }) => id === heroId));
      callback?.call(target);
    });
  }

  static registerReminder(): void {
    ReminderProxy.registerCommand(ReminderProfessionType.HANDBOOKPREFABALLNEWHERO, handbookHelper.hasAnyReward);
    ReminderProxy.registerCommand(ReminderProfessionType.HANDBOOKPREFABBYNEWHEROID, (hero) =>
      handbookHelper.hasReward(hero as string | number | undefined),
    );
  }

  private static isOpen(): boolean {
    return UnlockManager.getInstance().isUnlockByCfgId(Feature.codex);
  }

  private static hasAnyReward(): boolean {
    const { heroCountMap, data } = AppMain.Invoke.handbookData.getHandBookInfo();
    if (!handbookHelper.isOpen() || !heroCountMap || !data) return false;
    return Object.keys(heroCountMap).length !== (data.completeHeroIdList?.length ?? 0);
  }

  /** Asks for a unit type, or for the type of an owned unit named by its key. */
  private static hasReward(hero: string | number | undefined): boolean {
    if (!hero || !handbookHelper.isOpen()) return false;
    const { handbookData, heroData } = AppMain.Invoke;
    const heroId = typeof hero === 'number' ? hero : heroData.getMap(true)[hero]?.id;
    return Boolean(heroId) && handbookData.getHandBookState(heroId) === HandBookState.rewardWaits;
  }
}
