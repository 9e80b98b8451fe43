/*
 * Decides when the handbook's red dots show: one for the handbook as a whole, one for a single
 * unit type. registerReminder hands both checks to ReminderProxy, and both stay off while the
 * handbook is locked.
 */
import { ReminderProfessionType } from '../data/ReminderProfessionType';
import { ReminderProxy } from '../data/ReminderProxy';
import { UnlockManager } from '../data/UnlockManager';
import { AppMain } from '../foundation/AppMain';
import { HandBookState } from './handbookData';

const HANDBOOK = 162;

/** The handbook's red dots. */
export class handbookHelper {
  static registerReminder(): void {
    // Can be passed without binding, because it calls its neighbors through the class name and not
    // through `this`.
    ReminderProxy.registerCommand(ReminderProfessionType.HANDBOOKPREFABALLNEWHERO, handbookHelper.hasAnyReward);
    ReminderProxy.registerCommand(ReminderProfessionType.HANDBOOKPREFABBYNEWHEROID, (hero) =>
      handbookHelper.hasReward(hero as string | number | undefined),
    );
  }

  private static isOpen(): boolean {
    return UnlockManager.getInstance().isUnlockByCfgId(HANDBOOK);
  }

  private static hasAnyReward(): boolean {
    const { heroCountMap, data } = AppMain.Invoke.handbookData.getHandBookInfo();
    if (!handbookHelper.isOpen() || !heroCountMap || !data) return false;
    // Compares counts only: 5 owned types with 4 claimed ones means that a reward waits.
    return Object.keys(heroCountMap).length !== (data.completeHeroIdList?.length ?? 0);
  }

  /** Of a unit type, or of the type of an owned unit named by its key. */
  private static hasReward(hero: string | number | undefined): boolean {
    if (!hero || !handbookHelper.isOpen()) return false;
    const { handbookData, heroData } = AppMain.Invoke;
    // A number is taken as the type itself, a string as the key of an owned unit. A key that is no
    // longer owned finds no type and gives false.
    const heroId = typeof hero === 'number' ? hero : heroData.getMap(true)[hero]?.id;
    return Boolean(heroId) && handbookData.getHandBookState(heroId) === HandBookState.rewardWaits;
  }
}
