/*
 * Tells which of the first days' gifts were claimed, whether any are left, and sends the claim.
 * All answers come from openServerSignData in the user's info, and missing data counts as nothing
 * claimed.
 */
import { AppMain } from '../../foundation/AppMain';
import type { ItemEntry } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';

/**
 * The number of claims that closes the event; it has to match the rows of the gift table.
 */
const days = 8;

/** A gift for each of a player's first eight days. */
export class openServerSignHelper {
  static isClaimed(day: number): boolean {
    return Boolean(AppMain.Invoke.userData.getUserInfo().openServerSignData?.[day]);
  }

  private static get claimed(): number {
    // Counts the keys, whatever their values.
    return Object.keys(AppMain.Invoke.userData.getUserInfo().openServerSignData ?? {}).length;
  }

  static isOpen(): boolean {
    return openServerSignHelper.claimed < days;
  }

  static openServerSignRed(): boolean {
    const { claimed } = openServerSignHelper;
    // Compares numbers of gifts: two claims on day 3 light the dot, and on day 20 the cap of 8
    // puts it out once eight are claimed.
    return claimed < Math.min(days, AppMain.Invoke.userData.getCreateUserDays());
  }

  static sign(day: number, callback: (rewards: ItemEntry[]) => void): void {
    // Hands on just the rewards of the answer.
    requestOnce('game.activityHandler.getServerSignReward', { day }, ({ rewards }) => callback(rewards));
  }
}
