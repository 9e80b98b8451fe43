import { cloneDeep } from 'es-toolkit';
import { BATTLE_MODE, BATTLE_SCENE } from '../battle/BattleGNS';
import { BattlingList } from '../battle/BattlingList';
import { mainLineHelper } from '../campaign/state/mainLineHelper';
import { AppMain } from '../foundation/AppMain';
import type { EmbattleQueueData, Message, NetReply, Result, RouteName } from '../net/protocol';
import { type LockedUnit, lockedUnits, type SavedLineups, unitsOf, withStoredTeams } from './lineups';
import { unitOf } from './unitInfo';

type Heard<R extends RouteName = RouteName> = (reply: NetReply<Result<R>>) => void;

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
  static unlockBattleData(idAlias: string, ok?: Heard, fail?: Heard): void {
    request('game.currencyHandler.unlockBattleData', { idAlias }, ok, fail);
  }

  // ---- battles

  /** Which battles run: the answer replaces the list. */
  static getBattlingDataList(ok?: Heard<'game.currencyHandler.getBattlingDataList'>, fail?: Heard): void {
    const take: typeof ok = (reply) => {
      BattlingList.setBattlingDataList(reply.result!.list);
      ok?.(reply);
    };
    request('game.currencyHandler.getBattlingDataList', {}, take, fail);
  }

  /** The record of the battle that runs in a scene. */
  static getBattlingDetailed(
    scene: number,
    ok: Heard<'game.currencyHandler.getBattlingDetailed'>,
    fail?: Heard<'game.currencyHandler.getBattlingDetailed'>,
  ): void {
    request('game.currencyHandler.getBattlingDetailed', { scene }, ok, fail);
  }

  static getBattleRecord(asked: Message<'game.currencyHandler.getBattleRecord'>, ok: Heard, fail?: Heard): void {
    request('game.currencyHandler.getBattleRecord', asked, ok, fail);
  }

  static giveUpBattle(
    scene: number,
    ok: Heard<'game.currencyHandler.giveUpBattle'>,
    fail?: Heard<'game.currencyHandler.giveUpBattle'>,
  ): void {
    request('game.currencyHandler.giveUpBattle', { scene }, ok, fail);
  }

  static getCombat(asked: Message<'game.attrHandler.getCombat'>, ok: Heard): void {
    request('game.attrHandler.getCombat', asked, ok);
  }

  static getCombatByEmbattle(asked: Message<'game.attrHandler.getCombatOther'>, ok: (combat: number) => void): void {
    request('game.attrHandler.getCombatOther', asked, ({ result }) => ok(result?.combat ?? 0));
  }

  // ---- fights of the campaign; the stage is being built meanwhile

  static joinEngagement(asked: Message<'game.threadHandler.joinThreadBattle'>, ok: Heard, fail?: Heard): void {
    request('game.threadHandler.joinThreadBattle', asked, ok, fail, true);
  }

  static joinDimensionalMirror(
    asked: Message<'game.threadHandler.joinDimensionalMirror'>,
    ok: Heard,
    fail?: Heard,
  ): void {
    request('game.threadHandler.joinDimensionalMirror', asked, ok, fail, true);
  }

  /** Another opponent for the player's mirror. */
  static threadMatching(ok: Heard): void {
    const back = mainLineHelper.isReplay();
    request('game.threadHandler.matching', { bRefresh: true, ...(back && { back }) }, ok);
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
function request<R extends RouteName>(
  route: R,
  message: Message<R>,
  ok?: Heard<R>,
  fail?: Heard<R>,
  isQuiet = false,
): void {
  const onReply = (reply: NetReply) => {
    const heard = reply.code === 200 ? ok : fail;
    heard?.(reply as NetReply<Result<R>>);
  };
  AppMain.Invoke.Net.request(route, message, onReply, isQuiet);
}

function savedLineups(): SavedLineups {
  return AppMain.Invoke.userData.getUserInfo().commonCountData?.atkAndDefMap ?? {};
}
