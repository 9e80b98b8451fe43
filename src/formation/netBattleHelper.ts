import { cloneDeep } from 'es-toolkit';
import { BATTLE_MODE, BATTLE_SCENE } from '../battle/BattleGNS';
import { AppMain } from '../foundation/AppMain';
import type { EmbattleQueueData, Message, NetReply, Result, RouteName } from '../net/protocol';
import { type LockedUnit, lockedUnits, type SavedLineups, unitsOf, withStoredTeams } from './lineups';
import { unitOf } from './unitInfo';

type Heard<R extends RouteName> = (reply: NetReply<Result<R>>) => void;

/** Their formation may show fewer teams than are stored. */
const keepsFurtherTeams: number[] = [BATTLE_SCENE.MAIN, BATTLE_SCENE.PVE_VIR];

/** The saved lineups, and the requests about them. */
export class netBattleHelper {
  // ---- what the player record holds

  /** A copy of the teams last saved for that scene and mode. */
  static getBattleData({ scene, mode }: { scene: number; mode: number }): (EmbattleQueueData | null)[] {
    return cloneDeep(savedLineups()[`${scene}-${mode}`] ?? []);
  }

  /** The campaign's attack lineup: its first team is the main team of the unit screens. */
  static getSaveMainBattleTeamList(): (EmbattleQueueData | null)[] {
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

  // ---- lineups

  static setBattleData(
    { mode, scene, list }: Message<'game.currencyHandler.setBattleData'>,
    ok?: Heard<'game.currencyHandler.setBattleData'>,
  ): void {
    const sent = keepsFurtherTeams.includes(scene)
      ? withStoredTeams(list, netBattleHelper.getBattleData({ scene, mode }), firstOfType(scene, list.flatMap(unitsOf)))
      : list;
    request('game.currencyHandler.setBattleData', { mode, scene, list: sent }, ok);
  }

  /** The teams that another player has saved for that scene and mode. */
  static getOtherBattleData(
    asked: Message<'game.currencyHandler.getOtherBattleData'>,
    ok: Heard<'game.currencyHandler.getOtherBattleData'>,
  ): void {
    request('game.currencyHandler.getOtherBattleData', asked, ok);
  }

  /** Takes a unit out of the lineups that protect it. */
  static unlockBattleData(idAlias: string, ok?: (reply: NetReply) => void, fail?: (reply: NetReply) => void): void {
    request('game.currencyHandler.unlockBattleData', { idAlias }, ok, fail);
  }
}

/** Tells whether a unit is there and no other of its type stands before it. */
function firstOfType(scene: number, placed: string[]): (idAlias: string) => boolean {
  const types = new Set(placed.map((idAlias) => unitOf(scene, idAlias)?.id));
  return (idAlias) => {
    const id = unitOf(scene, idAlias)?.id;
    if (!id || types.has(id)) return false;
    types.add(id);
    return true;
  };
}

/** The player has been told of a refusal when `fail` hears of it. */
function request<R extends RouteName>(route: R, message: Message<R>, ok?: Heard<R>, fail?: Heard<R>): void {
  AppMain.Invoke.Net.request(route, message, (reply) => {
    const heard = reply.code === 200 ? ok : fail;
    heard?.(reply as NetReply<Result<R>>);
  });
}

function savedLineups(): SavedLineups {
  return (AppMain.Invoke.userData.getUserInfo().commonCountData?.atkAndDefMap ?? {}) as SavedLineups;
}
