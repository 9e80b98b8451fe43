import { cloneDeep } from 'es-toolkit';
import { BATTLE_MODE, BATTLE_SCENE } from '../battle/BattleGNS';
import { AppMain } from '../foundation/AppMain';
import type { NetReply } from '../net/protocol';
import { type LockedUnit, lockedUnits, type SavedLineups, type SavedQueue, unitsOf } from './lineups';

/** The saved lineups, and the requests around battles. */
export class netBattleHelper {
  /** A copy of the teams last saved for that scene and mode. */
  static getBattleData({ scene, mode }: { scene: number; mode: number }): (SavedQueue | null)[] {
    return cloneDeep(savedLineups()[`${scene}-${mode}`] ?? []);
  }

  /** The campaign's attack lineup: its first team is the main team of the unit screens. */
  static getSaveMainBattleTeamList(): (SavedQueue | null)[] {
    return netBattleHelper.getBattleData({ scene: BATTLE_SCENE.MAIN, mode: BATTLE_MODE.ATTACK });
  }

  /** The number of the main lineup's first team with that unit; 0 when it stands in none. */
  static getMainBattleTeamByIdAlias(idAlias: string): number {
    return netBattleHelper.getSaveMainBattleTeamList().findIndex((queue) => unitsOf(queue).includes(idAlias)) + 1;
  }

  static getLockBattleHeros(): LockedUnit[] {
    return lockedUnits(AppMain.Invoke.Config, savedLineups());
  }

  static isLockBattleHero(idAlias: string): boolean {
    return netBattleHelper.getLockBattleHeros().some((locked) => locked.idAlias === idAlias);
  }

  /** Takes a unit out of the lineups that protect it. */
  static unlockBattleData(idAlias: string, ok?: (reply: NetReply) => void, fail?: (reply: NetReply) => void): void {
    AppMain.Invoke.Net.request('game.currencyHandler.unlockBattleData', { idAlias }, (reply) => {
      if (reply.code === 200) ok?.(reply);
      else fail?.(reply);
    });
  }
}

function savedLineups(): SavedLineups {
  return (AppMain.Invoke.userData.getUserInfo().commonCountData?.atkAndDefMap ?? {}) as SavedLineups;
}
