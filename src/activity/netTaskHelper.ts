import { AppMain } from '../foundation/AppMain';

/** Requests of the tasks. */
export class netTaskHelper {
  /** Tells the server the player's total combat power, which some tasks count. Nobody has to wait for it. */
  static updateUserCombat(heroAliasArr: string[], combat: number, callback?: () => void): void {
    const onReply = ({ code }: { code: number }) => {
      if (code === 200) callback?.();
    };
    AppMain.Invoke.Net.request('game.attrHandler.updateUserCombat', { heroAliasArr, combat }, onReply, true);
  }
}
