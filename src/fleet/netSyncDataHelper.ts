import { AppMain } from '../foundation/AppMain';

/** Requests of the sync centre. */
export class netSyncDataHelper {
  /** Takes a unit out of its slot. */
  static delSyncHeroByIdAlias(idAlias: string, callback?: () => void): void {
    AppMain.Invoke.Net.request('game.syncHandler.removeHero', { heroId: idAlias }, ({ code }) => {
      if (code === 200) callback?.();
    });
  }
}
