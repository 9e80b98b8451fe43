import { cloneDeep } from 'es-toolkit';
import { BATTLE_MODE, BATTLE_SCENE } from '../battle/BattleGNS';
import { BattlingList } from '../battle/running/BattlingList';
import { mainLineHelper } from '../campaign/state/mainLineHelper';
import { AppMain } from '../foundation/AppMain';
import { askServer, type Heard, type Refused } from '../net/askServer';
import type { EmbattleQueueData, Message } from '../net/protocol';
import { type LockedUnit, lockedUnits, type SavedLineups, unitsOf, withStoredTeams } from './lineups';
import { unitOf } from './unitInfo';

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
    fail?: Refused,
  ): void {
    const sent = keepsFurtherTeams.includes(scene)
      ? withStoredTeams(list, netBattleHelper.getBattleData({ scene, mode }), firstOfType(scene, list.flatMap(unitsOf)))
      : list;
    askServer('game.currencyHandler.setBattleData', { mode, scene, list: sent }, ok, fail);
  }

  /** The teams that another player has saved for that scene and mode. */
  static getOtherBattleData(
    asked: Message<'game.currencyHandler.getOtherBattleData'>,
    ok: Heard<'game.currencyHandler.getOtherBattleData'>,
  ): void {
    askServer('game.currencyHandler.getOtherBattleData', asked, ok);
  }

  /** Takes a unit out of the lineups that protect it. */
  static unlockBattleData(idAlias: string, ok?: Heard, fail?: Refused): void {
    askServer('game.currencyHandler.unlockBattleData', { idAlias }, ok, fail);
  }

  // ---- battles

  /** Which battles run: the answer replaces the list. */
  static getBattlingDataList(ok?: Heard<'game.currencyHandler.getBattlingDataList'>, fail?: Refused): void {
    const take: typeof ok = (reply) => {
      BattlingList.setBattlingDataList(reply.result.list);
      ok?.(reply);
    };
    askServer('game.currencyHandler.getBattlingDataList', {}, take, fail);
  }

  /** The record of the battle that runs in a scene. */
  static getBattlingDetailed(
    scene: number,
    ok: Heard<'game.currencyHandler.getBattlingDetailed'>,
    fail?: Refused<'game.currencyHandler.getBattlingDetailed'>,
  ): void {
    askServer('game.currencyHandler.getBattlingDetailed', { scene }, ok, fail);
  }

  static getBattleRecord(asked: Message<'game.currencyHandler.getBattleRecord'>, ok: Heard, fail?: Refused): void {
    askServer('game.currencyHandler.getBattleRecord', asked, ok, fail);
  }

  static giveUpBattle(
    scene: number,
    ok: Heard<'game.currencyHandler.giveUpBattle'>,
    fail?: Refused<'game.currencyHandler.giveUpBattle'>,
  ): void {
    askServer('game.currencyHandler.giveUpBattle', { scene }, ok, fail);
  }

  static getCombat(asked: Message<'game.attrHandler.getCombat'>, ok: Heard): void {
    askServer('game.attrHandler.getCombat', asked, ok);
  }

  static getCombatByEmbattle(asked: Message<'game.attrHandler.getCombatOther'>, ok: (combat: number) => void): void {
    askServer('game.attrHandler.getCombatOther', asked, ({ result }) => ok(result?.combat ?? 0));
  }

  // ---- fights of the campaign; the stage is being built meanwhile

  static joinEngagement(asked: Message<'game.threadHandler.joinThreadBattle'>, ok: Heard, fail?: Refused): void {
    askServer('game.threadHandler.joinThreadBattle', asked, ok, fail, true);
  }

  static joinDimensionalMirror(
    asked: Message<'game.threadHandler.joinDimensionalMirror'>,
    ok: Heard,
    fail?: Refused,
  ): void {
    askServer('game.threadHandler.joinDimensionalMirror', asked, ok, fail, true);
  }

  /** Another opponent for the player's mirror. */
  static threadMatching(ok: Heard): void {
    const back = mainLineHelper.isReplay();
    askServer('game.threadHandler.matching', { bRefresh: true, ...(back && { back }) }, ok);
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

function savedLineups(): SavedLineups {
  return AppMain.Invoke.userData.getUserInfo().commonCountData?.atkAndDefMap ?? {};
}
