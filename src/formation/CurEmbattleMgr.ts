import { countBy, range } from 'es-toolkit';
import { BATTLE_MODE, BATTLE_SCENE } from '../battle/BattleGNS';
import { mainLineHelper } from '../campaign/state/mainLineHelper';
import { EventKind } from '../campaign/tables/storyEvents';
import { AppMain } from '../foundation/AppMain';
import { StorageEx } from '../foundation/tools/StorageEx';
import type { EnemyQueueData } from '../net/protocol';
import {
  type Embattle,
  type EmbattleHeroInfo,
  type EmbattleParam,
  type MainSceneParam,
  type Pairs,
  pairsOf,
} from './EmbattleParam';
import { type Team, teamOf, unitsOf } from './lineups';
import { netBattleHelper } from './netBattleHelper';
import { rosterOf, unitOf } from './unitInfo';

export const formationScreen = 'battleScene/prefabs/embattle/embattle';

/**
 * The formation session: which battle the player is placing units for, and the lineup as it stands. It outlives the
 * formation screen, because the battle and its result still read it.
 */
export class CurEmbattleMgr {
  private static param: EmbattleParam | null = null;
  /** From 1 on, as everywhere. */
  private static queueId = 1;
  private static readonly deployedTypes = new Set<number>();
  private static readonly deployedUnits = new Set<string>();

  static goEmbattle(param: Embattle, onFail?: () => void): void {
    CurEmbattleMgr.param = param;
    AppMain.Invoke.Loader.loadPrefab(formationScreen, 'TopFullScreen', undefined, onFail);
  }

  /** The formation for a fight of the story. */
  static goMainEmbattle(place: MainSceneParam): void {
    CurEmbattleMgr.goEmbattle(CurEmbattleMgr.paramOfStory(place), mainLineHelper.leaveEvent);
  }

  static paramOfStory({ threadId, id, eventId }: MainSceneParam): Embattle {
    const event = eventId ?? AppMain.Invoke.MainLineManager.GetEvent(threadId, id);
    const row = AppMain.Invoke.Config.get('prcipal_event')?.getRowFromColName('event_id', event);
    return {
      battleScene: BATTLE_SCENE.MAIN,
      battleMode: BATTLE_MODE.ATTACK,
      npcGroup: row?.unit_id ?? [],
      isMirror: row?.event_type === EventKind.mirror,
      mainSceneParam: { threadId, id, eventId, back: mainLineHelper.isReplay() },
    };
  }

  /** Takes up the lineup that was last saved for the battle, or as the player has arranged it since; without a screen. */
  static initEmbattleInfo(param: EmbattleParam, callback?: () => void): void {
    const { battleScene: scene, battleMode: mode, npcGroup, battleDataEnemy, queueTotal } = param;
    const enemies = Array.isArray(npcGroup) ? npcGroup.length : battleDataEnemy?.length;
    const known = param.battleData ?? netBattleHelper.getBattleData({ scene, mode });
    param.battleData = range(Math.max(1, enemies || queueTotal || 1)).map((index) => teamOf(known[index]));
    CurEmbattleMgr.param = param;
    CurEmbattleMgr.dropGoneUnits();
    CurEmbattleMgr.queueId = Math.min(param.queueId ?? 1, param.battleData.length);
    callback?.();
  }

  /** Leaves places empty whose unit was sold or used up since, or whose type stands elsewhere, as older lineups allowed. */
  static dropGoneUnits(): void {
    const types = new Set<number>();
    for (const team of CurEmbattleMgr.getCurBattleData()) {
      team.heroIdAliasList = team.heroIdAliasList.map((idAlias) => {
        const hero = idAlias ? CurEmbattleMgr.getEmbattleHeroInfoByIdAlias(idAlias) : null;
        if (!hero || types.has(hero.id)) return null;
        types.add(hero.id);
        return idAlias;
      });
    }
  }

  // ---- the battle

  static getCurEmbattleParam(): EmbattleParam | null {
    return CurEmbattleMgr.param;
  }

  static getServerBattleSceneId(): BATTLE_SCENE | undefined {
    return CurEmbattleMgr.param?.battleScene;
  }

  static getCurBattleMode(): BATTLE_MODE {
    return CurEmbattleMgr.param?.battleMode ?? BATTLE_MODE.ATTACK;
  }

  static getCurBattleDataEnemy(queue: number): EnemyQueueData | null {
    return CurEmbattleMgr.param?.battleDataEnemy?.[queue - 1] ?? null;
  }

  static getCurBattleDataEnemy_formationId(queue: number): number {
    return CurEmbattleMgr.getCurBattleDataEnemy(queue)?.formationId ?? 1;
  }

  static getCurBattleDataEnemy_heroList(queue: number): EnemyQueueData['heroList'] {
    return CurEmbattleMgr.getCurBattleDataEnemy(queue)?.heroList ?? [];
  }

  static getCurBattleDataEnemy_techId(queue: number): number | null {
    return CurEmbattleMgr.getCurBattleDataEnemy(queue)?.techId || null;
  }

  // ---- the lineup

  static getCurBattleData(): Team[] {
    return CurEmbattleMgr.param?.battleData ?? [];
  }

  static getCurBattleQueueTotal(): number {
    return CurEmbattleMgr.getCurBattleData().length;
  }

  static getCurBattleDataByQueueId(queue: number): Team {
    return CurEmbattleMgr.getCurBattleData()[queue - 1] ?? teamOf(null);
  }

  /** The team that the screen shows. */
  static getCurEmbattleQueueId(): number {
    return CurEmbattleMgr.queueId;
  }

  static setCurEmbattleQueueId(queue: number): void {
    CurEmbattleMgr.queueId = queue;
  }

  static getCurBattleData_heroIdAliasList(queue: number): (string | null)[] {
    return CurEmbattleMgr.getCurBattleDataByQueueId(queue).heroIdAliasList;
  }

  static setCurBattleData_heroIdAliasList(queue: number, units: (string | null)[]): void {
    CurEmbattleMgr.getCurBattleDataByQueueId(queue).heroIdAliasList = units;
  }

  static getCurBattleData_formationId(queue: number): number {
    return CurEmbattleMgr.getCurBattleDataByQueueId(queue).formationId;
  }

  static setCurBattleData_formationId(queue: number, layout: number): void {
    CurEmbattleMgr.getCurBattleDataByQueueId(queue).formationId = layout;
  }

  static getCurBattleData_techId(queue: number): number | null {
    return CurEmbattleMgr.getCurBattleDataByQueueId(queue).techId;
  }

  /** A tech serves one team; so do tactics and robots. Whoever had it before goes without. */
  static setCurBattleData_techId(queue: number, tech: number | null): void {
    CurEmbattleMgr.giveTo(queue, 'techId', tech);
  }

  static getCurBattleData_tacticsType(queue: number): number | null {
    return CurEmbattleMgr.getCurBattleDataByQueueId(queue).tacticsType;
  }

  static setCurBattleData_tacticsType(queue: number, tactic: number | null): void {
    CurEmbattleMgr.giveTo(queue, 'tacticsType', tactic);
  }

  static getCurBattleData_reinforceIdList(queue: number): (number | null)[] {
    return CurEmbattleMgr.getCurBattleDataByQueueId(queue).reinforceIdList;
  }

  static setCurBattleData_reinforceIdList(queue: number, robots: (number | null)[]): void {
    CurEmbattleMgr.getCurBattleData().forEach((team, index) => {
      if (index === queue - 1) team.reinforceIdList = robots;
      else team.reinforceIdList = team.reinforceIdList.map((robot) => (robots.includes(robot) ? null : robot));
    });
  }

  private static giveTo(queue: number, field: 'techId' | 'tacticsType', value: number | null): void {
    CurEmbattleMgr.getCurBattleData().forEach((team, index) => {
      if (index === queue - 1) team[field] = value;
      else if (team[field] === value) team[field] = null;
    });
  }

  // ---- who holds what; 0 for no team

  static getQueueByIdAlias(idAlias: string): number {
    return CurEmbattleMgr.teamWith(({ heroIdAliasList }) => heroIdAliasList.includes(idAlias));
  }

  static getQueueIdByTechId(tech: number): number {
    return CurEmbattleMgr.teamWith(({ techId }) => techId === tech);
  }

  static getQueueIdByTacticsType(tactic: number): number {
    return CurEmbattleMgr.teamWith(({ tacticsType }) => tacticsType === tactic);
  }

  static getQueueIdByReinforceId(robot: number): number {
    return CurEmbattleMgr.teamWith(({ reinforceIdList }) => reinforceIdList.includes(robot));
  }

  private static teamWith(holds: (team: Team) => boolean): number {
    return CurEmbattleMgr.getCurBattleData().findIndex(holds) + 1;
  }

  // ---- what the mode asks of a team

  static getCurBattleRaceLimit(): Pairs {
    return CurEmbattleMgr.param?.race_limit ?? [];
  }

  static getCurBattleJobLimit(): Pairs {
    return CurEmbattleMgr.param?.job_limit ?? [];
  }

  static getCurBattleRacePriority(): Pairs {
    return CurEmbattleMgr.param?.race_priority ?? [];
  }

  static getCurBattleJobPriority(): Pairs {
    return CurEmbattleMgr.param?.job_priority ?? [];
  }

  static getCurBattleRaceMaxPriority(): Pairs {
    return CurEmbattleMgr.param?.race_max_priority ?? [];
  }

  static getCurBattleJobMaxPriority(): Pairs {
    return CurEmbattleMgr.param?.job_max_priority ?? [];
  }

  static isHasEmbattleLimit(): boolean {
    return CurEmbattleMgr.getCurBattleRaceLimit().length + CurEmbattleMgr.getCurBattleJobLimit().length > 0;
  }

  /** How many units of each camp and role a team has. */
  static getJobRaceTotalByQueueId(queue: number): { raceMap: Record<number, number>; jobMap: Record<number, number> } {
    const units = unitsOf(CurEmbattleMgr.getCurBattleDataByQueueId(queue)).flatMap(
      (idAlias) => CurEmbattleMgr.getEmbattleHeroInfoByIdAlias(idAlias) ?? [],
    );
    return { raceMap: countBy(units, ({ race }) => race), jobMap: countBy(units, ({ job }) => job) };
  }

  static isEmbattleLimitByQueueId(queue: number): boolean {
    const { raceMap, jobMap } = CurEmbattleMgr.getJobRaceTotalByQueueId(queue);
    const fallsShort = (limit: Pairs, counts: Record<number, number>) =>
      pairsOf(limit).some(([key, least]) => (counts[key] ?? 0) < least);
    return (
      fallsShort(CurEmbattleMgr.getCurBattleRaceLimit(), raceMap) ||
      fallsShort(CurEmbattleMgr.getCurBattleJobLimit(), jobMap)
    );
  }

  /** Whether any team falls short of what the mode asks of it. */
  static isEmbattleLimitByAllQueue(): boolean {
    return CurEmbattleMgr.getCurBattleData().some((_, index) => CurEmbattleMgr.isEmbattleLimitByQueueId(index + 1));
  }

  // ---- units

  /** The units that this formation offers; `strict`: only those that can be placed. */
  static getEmbattleHeroList(strict: boolean): EmbattleHeroInfo[] {
    const units = rosterOf(CurEmbattleMgr.param?.battleScene);
    if (!strict) return units;
    return units.filter(({ id, hpRate }) => hpRate > 0 && !CurEmbattleMgr.isEmbattleLockHeroId(id));
  }

  /** Null when the unit is gone, or isn't available to this formation. */
  static getEmbattleHeroInfoByIdAlias(idAlias: string): EmbattleHeroInfo | null {
    return unitOf(CurEmbattleMgr.param?.battleScene, idAlias);
  }

  /** Those of a team that can fight: a run may have left some of them with nothing. */
  static standingIn(team: Team): string[] {
    return unitsOf(team).filter((idAlias) => (CurEmbattleMgr.getEmbattleHeroInfoByIdAlias(idAlias)?.hpRate ?? 0) > 0);
  }

  static isEmbattleMustHeroId(heroId: number): boolean {
    return CurEmbattleMgr.param?.mustHeroIds?.includes(heroId) ?? false;
  }

  static isEmbattleLockHeroId(heroId: number): boolean {
    return CurEmbattleMgr.param?.lockHeroIds?.includes(heroId) ?? false;
  }

  // ---- who stands in any team: a type fights once, even if the player has it twice

  static clearEmbattleHeroIdMap(): void {
    CurEmbattleMgr.deployedTypes.clear();
    CurEmbattleMgr.deployedUnits.clear();
  }

  static addHeroEmbattleHeroIdMap(heroId: number): void {
    CurEmbattleMgr.deployedTypes.add(heroId);
  }

  static delHeroEmbattleHeroIdMap(heroId: number): void {
    CurEmbattleMgr.deployedTypes.delete(heroId);
  }

  static isExistHeroEmbattleHeroIdMap(heroId: number): boolean {
    return CurEmbattleMgr.deployedTypes.has(heroId);
  }

  static addHeroEmbattleIdAliasMap(idAlias: string): void {
    CurEmbattleMgr.deployedUnits.add(idAlias);
  }

  static delHeroEmbattleIdAliasMap(idAlias: string): void {
    CurEmbattleMgr.deployedUnits.delete(idAlias);
  }

  static isExistHeroEmbattleIdAliasMap(idAlias: string): boolean {
    return CurEmbattleMgr.deployedUnits.has(idAlias);
  }

  // ---- the virtual drill: each of its types has a lineup of its own, which only this device knows

  static setStoragePveVirEmbattle(type: number, lineup: Team[]): void {
    StorageEx.set(drillKey(type), JSON.stringify(lineup));
  }

  static getStoragePveVirEmbattle(type: number): Team[] | undefined {
    const stored = StorageEx.getObject<unknown>(drillKey(type));
    return Array.isArray(stored) ? stored.map(teamOf) : undefined;
  }
}

const drillKey = (type: number) => `drillLineup_${AppMain.Invoke.userData.getUserInfo().userId}_${type}`;
