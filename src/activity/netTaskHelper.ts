import { AppMain } from '../foundation/AppMain';

/** Requests of the tasks. */
export class netTaskHelper {
  /** Tells the server the player's total combat power, which some tasks count. */
  static updateUserCombat(heroAliasArr: string[], combat: number, callback?: () => void): void {
    AppMain.Invoke.Net.request('game.attrHandler.updateUserCombat', { heroAliasArr, combat }, ({ code }) => {
      if (code === 200) callback?.();
    });
  }
}
