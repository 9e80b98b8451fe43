import { countBy, range } from 'es-toolkit';
import { BATTLE_MODE, type BATTLE_SCENE } from '../battle/BattleGNS';
import { AppMain } from '../foundation/AppMain';
import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';
import { StorageEx } from '../foundation/tools/StorageEx';
import type { EnemyQueueData } from '../net/protocol';
import { type EmbattleHeroInfo, type EmbattleParam, type Pairs, pairsOf } from './EmbattleParam';
import { type Team, teamOf, unitsOf } from './lineups';
import { netBattleHelper } from './netBattleHelper';
import { rosterOf, unitOf } from './unitInfo';

/**
 * The formation session: which battle the player is placing units for, and the lineup as it stands. It outlives the
 * formation screen, because the battle and its result still read it.
 *
 * Screens take `CurEmbattleMgr`, which adds the ways into it. Those need `src/battle/`, so that takes this half alone: the
 * imports would go round in a circle otherwise.
 */
export class EmbattleSession {
  private static param: EmbattleParam | null = null;
  /** From 1 on, as everywhere. */
  private static queueId = 1;
  private static readonly deployedTypes = new Set<number>();
  private static readonly deployedUnits = new Set<string>();

  /** Takes up the lineup that was last saved for the battle, or as the player has arranged it since; without a screen. */
  static initEmbattleInfo(param: EmbattleParam, callback?: () => void): void {
    const { battleScene: scene, battleMode: mode, npcGroup, battleDataEnemy, queueTotal } = param;
    const enemies = Array.isArray(npcGroup) ? npcGroup.length : battleDataEnemy?.length;
    const known = param.battleData ?? netBattleHelper.getBattleData({ scene, mode });
    param.battleData = range(Math.max(1, enemies || queueTotal || 1)).map((index) => teamOf(known[index]));
    EmbattleSession.begin(param);
    EmbattleSession.dropWhatIsGone();
    EmbattleSession.queueId = Math.min(param.queueId ?? 1, param.battleData.length);
    callback?.();
  }

  /** What shows an older session closes: it would go on with the teams of this one, and start its fight. */
  protected static begin(param: EmbattleParam): void {
    if (param === EmbattleSession.param) return;
    EmbattleSession.param = param;
    Event.emit(EventKeyEnum.embattle_begin, param);
  }

  /**
   * Leaves places empty whose unit was sold or used up since, or whose type stands elsewhere, as older servers allowed.
   * The device may also remember a setup from before the server went back to a backup.
   */
  static dropWhatIsGone(): void {
    const { bagData, carrierData } = AppMain.Invoke;
    const { techMap = {} } = carrierData.getCarrierInfo();
    const robots = Object.values(bagData.getBagData().reinforceMap).map(({ id }) => id);
    const types = new Set<number>();
    for (const team of EmbattleSession.getCurBattleData()) {
      if (!techMap[team.techId ?? 0]) team.techId = null;
      if (!carrierData.isUnlockTactics(team.tacticsType ?? 0)) team.tacticsType = null;
      team.reinforceIdList = team.reinforceIdList.map((robot) => (robot && robots.includes(robot) ? robot : null));
      team.heroIdAliasList = team.heroIdAliasList.map((idAlias) => {
        const hero = idAlias ? EmbattleSession.getEmbattleHeroInfoByIdAlias(idAlias) : null;
        if (!hero || types.has(hero.id)) return null;
        types.add(hero.id);
        return idAlias;
      });
    }
  }

  // ---- the battle

  static getCurEmbattleParam(): EmbattleParam | null {
    return EmbattleSession.param;
  }

  static getServerBattleSceneId(): BATTLE_SCENE | undefined {
    return EmbattleSession.param?.battleScene;
  }

  static getCurBattleMode(): BATTLE_MODE {
    return EmbattleSession.param?.battleMode ?? BATTLE_MODE.ATTACK;
  }

  static getCurBattleDataEnemy(queue: number): EnemyQueueData | null {
    return EmbattleSession.param?.battleDataEnemy?.[queue - 1] ?? null;
  }

  static getCurBattleDataEnemy_formationId(queue: number): number {
    return EmbattleSession.getCurBattleDataEnemy(queue)?.formationId ?? 1;
  }

  static getCurBattleDataEnemy_heroList(queue: number): EnemyQueueData['heroList'] {
    return EmbattleSession.getCurBattleDataEnemy(queue)?.heroList ?? [];
  }

  static getCurBattleDataEnemy_techId(queue: number): number | null {
    return EmbattleSession.getCurBattleDataEnemy(queue)?.techId || null;
  }

  // ---- the lineup

  static getCurBattleData(): Team[] {
    return EmbattleSession.param?.battleData ?? [];
  }

  static getCurBattleQueueTotal(): number {
    return EmbattleSession.getCurBattleData().length;
  }

  static getCurBattleDataByQueueId(queue: number): Team {
    return EmbattleSession.getCurBattleData()[queue - 1] ?? teamOf(null);
  }

  /** The team that the screen shows. */
  static getCurEmbattleQueueId(): number {
    return EmbattleSession.queueId;
  }

  static setCurEmbattleQueueId(queue: number): void {
    EmbattleSession.queueId = queue;
  }

  static getCurBattleData_heroIdAliasList(queue: number): (string | null)[] {
    return EmbattleSession.getCurBattleDataByQueueId(queue).heroIdAliasList;
  }

  static setCurBattleData_heroIdAliasList(queue: number, units: (string | null)[]): void {
    EmbattleSession.getCurBattleDataByQueueId(queue).heroIdAliasList = units;
  }

  static getCurBattleData_formationId(queue: number): number {
    return EmbattleSession.getCurBattleDataByQueueId(queue).formationId;
  }

  static setCurBattleData_formationId(queue: number, layout: number): void {
    EmbattleSession.getCurBattleDataByQueueId(queue).formationId = layout;
  }

  static getCurBattleData_techId(queue: number): number | null {
    return EmbattleSession.getCurBattleDataByQueueId(queue).techId;
  }

  /** A tech serves one team; so do tactics and robots. Whoever had it before goes without. */
  static setCurBattleData_techId(queue: number, tech: number | null): void {
    EmbattleSession.giveTo(queue, 'techId', tech);
  }

  static getCurBattleData_tacticsType(queue: number): number | null {
    return EmbattleSession.getCurBattleDataByQueueId(queue).tacticsType;
  }

  static setCurBattleData_tacticsType(queue: number, tactic: number | null): void {
    EmbattleSession.giveTo(queue, 'tacticsType', tactic);
  }

  static getCurBattleData_reinforceIdList(queue: number): (number | null)[] {
    return EmbattleSession.getCurBattleDataByQueueId(queue).reinforceIdList;
  }

  static setCurBattleData_reinforceIdList(queue: number, robots: (number | null)[]): void {
    EmbattleSession.getCurBattleData().forEach((team, index) => {
      if (index === queue - 1) team.reinforceIdList = robots;
      else team.reinforceIdList = team.reinforceIdList.map((robot) => (robots.includes(robot) ? null : robot));
    });
  }

  private static giveTo(queue: number, field: 'techId' | 'tacticsType', value: number | null): void {
    EmbattleSession.getCurBattleData().forEach((team, index) => {
      if (index === queue - 1) team[field] = value;
      else if (team[field] === value) team[field] = null;
    });
  }

  // ---- who holds what; 0 for no team

  static getQueueByIdAlias(idAlias: string): number {
    return EmbattleSession.teamWith(({ heroIdAliasList }) => heroIdAliasList.includes(idAlias));
  }

  static getQueueIdByTechId(tech: number): number {
    return EmbattleSession.teamWith(({ techId }) => techId === tech);
  }

  static getQueueIdByTacticsType(tactic: number): number {
    return EmbattleSession.teamWith(({ tacticsType }) => tacticsType === tactic);
  }

  static getQueueIdByReinforceId(robot: number): number {
    return EmbattleSession.teamWith(({ reinforceIdList }) => reinforceIdList.includes(robot));
  }

  private static teamWith(holds: (team: Team) => boolean): number {
    return EmbattleSession.getCurBattleData().findIndex(holds) + 1;
  }

  // ---- what the mode asks of a team

  static getCurBattleRaceLimit(): Pairs {
    return EmbattleSession.param?.race_limit ?? [];
  }

  static getCurBattleJobLimit(): Pairs {
    return EmbattleSession.param?.job_limit ?? [];
  }

  static getCurBattleRacePriority(): Pairs {
    return EmbattleSession.param?.race_priority ?? [];
  }

  static getCurBattleJobPriority(): Pairs {
    return EmbattleSession.param?.job_priority ?? [];
  }

  static getCurBattleRaceMaxPriority(): Pairs {
    return EmbattleSession.param?.race_max_priority ?? [];
  }

  static getCurBattleJobMaxPriority(): Pairs {
    return EmbattleSession.param?.job_max_priority ?? [];
  }

  static isHasEmbattleLimit(): boolean {
    return EmbattleSession.getCurBattleRaceLimit().length + EmbattleSession.getCurBattleJobLimit().length > 0;
  }

  /** How many units of each camp and role a team has. */
  static getJobRaceTotalByQueueId(queue: number): { raceMap: Record<number, number>; jobMap: Record<number, number> } {
    const units = unitsOf(EmbattleSession.getCurBattleDataByQueueId(queue)).flatMap(
      (idAlias) => EmbattleSession.getEmbattleHeroInfoByIdAlias(idAlias) ?? [],
    );
    return { raceMap: countBy(units, ({ race }) => race), jobMap: countBy(units, ({ job }) => job) };
  }

  static isEmbattleLimitByQueueId(queue: number): boolean {
    const { raceMap, jobMap } = EmbattleSession.getJobRaceTotalByQueueId(queue);
    const fallsShort = (limit: Pairs, counts: Record<number, number>) =>
      pairsOf(limit).some(([key, least]) => (counts[key] ?? 0) < least);
    return (
      fallsShort(EmbattleSession.getCurBattleRaceLimit(), raceMap) ||
      fallsShort(EmbattleSession.getCurBattleJobLimit(), jobMap)
    );
  }

  /** Whether any team falls short of what the mode asks of it. */
  static isEmbattleLimitByAllQueue(): boolean {
    return EmbattleSession.getCurBattleData().some((_, index) => EmbattleSession.isEmbattleLimitByQueueId(index + 1));
  }

  // ---- units

  /** The units that this formation offers; `strict`: only those that can be placed. */
  static getEmbattleHeroList(strict: boolean): EmbattleHeroInfo[] {
    const units = rosterOf(EmbattleSession.param?.battleScene);
    if (!strict) return units;
    return units.filter(({ id, hpRate }) => hpRate > 0 && !EmbattleSession.isEmbattleLockHeroId(id));
  }

  /** Null when the unit is gone, or isn't available to this formation. */
  static getEmbattleHeroInfoByIdAlias(idAlias: string): EmbattleHeroInfo | null {
    return unitOf(EmbattleSession.param?.battleScene, idAlias);
  }

  /** Those of a team that can fight: a run may have left some of them with nothing. */
  static standingIn(team: Team): string[] {
    return unitsOf(team).filter((idAlias) => (EmbattleSession.getEmbattleHeroInfoByIdAlias(idAlias)?.hpRate ?? 0) > 0);
  }

  static isEmbattleMustHeroId(heroId: number): boolean {
    return EmbattleSession.param?.mustHeroIds?.includes(heroId) ?? false;
  }

  static isEmbattleLockHeroId(heroId: number): boolean {
    return EmbattleSession.param?.lockHeroIds?.includes(heroId) ?? false;
  }

  // ---- who stands in any team: a type fights once, even if the player has it twice

  static clearEmbattleHeroIdMap(): void {
    EmbattleSession.deployedTypes.clear();
    EmbattleSession.deployedUnits.clear();
  }

  static addHeroEmbattleHeroIdMap(heroId: number): void {
    EmbattleSession.deployedTypes.add(heroId);
  }

  static delHeroEmbattleHeroIdMap(heroId: number): void {
    EmbattleSession.deployedTypes.delete(heroId);
  }

  static isExistHeroEmbattleHeroIdMap(heroId: number): boolean {
    return EmbattleSession.deployedTypes.has(heroId);
  }

  static addHeroEmbattleIdAliasMap(idAlias: string): void {
    EmbattleSession.deployedUnits.add(idAlias);
  }

  static delHeroEmbattleIdAliasMap(idAlias: string): void {
    EmbattleSession.deployedUnits.delete(idAlias);
  }

  static isExistHeroEmbattleIdAliasMap(idAlias: string): boolean {
    return EmbattleSession.deployedUnits.has(idAlias);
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
