import { sumBy } from 'es-toolkit';
import { AppMain } from '../foundation/AppMain';
import { TooltipText } from '../foundation/dialogs/TooltipText';
import type { BattleInfo, BattlingData } from '../net/protocol';
import { BattleInfoMgr, isFortPreview } from './BattleInfoMgr';
import { BattleSceneMapIdMgr } from './BattleSceneMapIdMgr';
import { BattleStorageMgr } from './BattleStorageMgr';
import { ask } from './modes/BattleMode';
import type { PlayProgress } from './record/PlayBattleInfo';

/** How far the player had watched a battle when he left it. */
interface LeftAt {
  saveServerTime: number;
  battleDataIndex: number;
  battleSkillCount: number;
}

/** How long one skill takes in the background. */
const battleSkillUseTime = 500;

const sceneOf = (mapId: string) => BattleSceneMapIdMgr.parseMapId(mapId).battleScene;
const serverTime = () => AppMain.Invoke.userData.getServerTime();

/** The player's battles that run on in server time, one a scene at most, and how far each has come. */
export class RunningBattles {
  private static battles: BattlingData[] = [];
  private static unanswered: BattlingData | null = null;
  private static readonly leftAt = new Map<string, LeftAt>();

  // --- the list

  /** Asks the server which battles run; what it answers replaces the list. */
  static async requestList(): Promise<void> {
    const reply = await ask('game.currencyHandler.getBattlingDataList', {}, true);
    if (reply.code === 200) RunningBattles.setBattlingDataList(reply.result!.list);
  }

  /** One whose settlement was asked for without an answer stays: asked again, the server gives it. */
  static setBattlingDataList(battles: BattlingData[]): void {
    const unanswered = RunningBattles.unanswered;
    RunningBattles.unanswered = null;
    RunningBattles.battles = battles;
    if (unanswered && !RunningBattles.isBattlingByScene(sceneOf(unanswered.mapId))) battles.push(unanswered);
  }

  static putBack(battle: BattlingData, isUnanswered: boolean): void {
    RunningBattles.addBattlingData(battle);
    if (isUnanswered) RunningBattles.unanswered = battle;
  }

  static getBattlingDataList(): BattlingData[] {
    return RunningBattles.battles;
  }

  static addBattlingData(battle: BattlingData): void {
    RunningBattles.delBattlingDataByScene(sceneOf(battle.mapId));
    RunningBattles.battles.push(battle);
  }

  /** A battle that has just come begins anew, also on a map where the player left one before. */
  static addBattlingDataByBattleInfo({ mapId, beginTimestamp, result }: BattleInfo): void {
    RunningBattles.leftAt.delete(mapId);
    RunningBattles.addBattlingData({
      userId: AppMain.Invoke.userData.getUserInfo().userId ?? 0,
      mapId,
      beginTimestamp,
      data: result.map(({ uuid, maxRound, skillCount, winTeamId }) => ({
        uuid,
        round: maxRound,
        skillCount,
        winTeamId,
      })),
    });
  }

  static delBattlingDataByMapId(mapId: string): void {
    RunningBattles.battles = RunningBattles.battles.filter((battle) => battle.mapId !== mapId);
  }

  static delBattlingDataByScene(scene: number): void {
    RunningBattles.battles = RunningBattles.battles.filter(({ mapId }) => sceneOf(mapId) !== scene);
  }

  static getBattlingDataByMapId(mapId: string): BattlingData | undefined {
    return RunningBattles.battles.find((battle) => battle.mapId === mapId);
  }

  static isBattlingByMapId(mapId: string): boolean {
    return RunningBattles.getBattlingDataByMapId(mapId) !== undefined;
  }

  static isBattlingByScene(scene: number): boolean {
    return RunningBattles.getBattlingMapIdByScene(scene) !== '';
  }

  static getBattlingMapIdByScene(scene: number): string {
    return RunningBattles.battles.find(({ mapId }) => sceneOf(mapId) === scene)?.mapId ?? '';
  }

  // --- how far they have come

  static calculateBattlingProgressByMapId(mapId: string): PlayProgress {
    const battle = RunningBattles.getBattlingDataByMapId(mapId);
    if (!battle?.data.length) return { battleDataIndex: 0, battleSkillCount: 0, bEnd: Boolean(battle) };
    const played = RunningBattles.playedSkills(battle);
    let sum = 0;
    for (const [battleDataIndex, { skillCount }] of battle.data.entries()) {
      sum += skillCount;
      if (played <= sum) return { battleDataIndex, battleSkillCount: skillCount - (sum - played), bEnd: false };
    }
    return { battleDataIndex: battle.data.length - 1, battleSkillCount: battle.data.at(-1)!.skillCount, bEnd: true };
  }

  private static playedSkills({ mapId, beginTimestamp, data }: BattlingData): number {
    const left = RunningBattles.leftAt.get(mapId);
    const since = (time: number) => Math.max(0, Math.floor((serverTime() - time) / battleSkillUseTime));
    if (!left) return since(beginTimestamp);
    const before = sumBy(data.slice(0, left.battleDataIndex), ({ skillCount }) => skillCount);
    return since(left.saveServerTime) + before + left.battleSkillCount;
  }

  static setBattlingPlayProgress(mapId: string, battleDataIndex: number, battleSkillCount: number): void {
    RunningBattles.leftAt.set(mapId, { saveServerTime: serverTime(), battleDataIndex, battleSkillCount });
  }

  static getBattlingPlayProgress(mapId: string): LeftAt | undefined {
    return RunningBattles.leftAt.get(mapId);
  }

  static clearBattlingPlayProgress(mapId: string): void {
    RunningBattles.leftAt.delete(mapId);
  }

  /** The player leaves the stage: from here on the battle runs by itself. */
  static setCurPlayBattleProgress(): void {
    const battle = BattleInfoMgr.getCurPlayBattleInfo();
    const reader = battle?.getCurPlayBattleData();
    if (!battle || !reader || isFortPreview(battle.getBattleInfo())) return;
    RunningBattles.setBattlingPlayProgress(battle.getMapId(), battle.getCurBattleIndex(), reader.getPlaySkillCount());
  }

  // --- what they are

  static asynGetBattleingBattleData(mapId: string, onDone: (battle: BattleInfo) => void): void {
    void RunningBattles.recordOf(mapId).then((battle) => {
      if (battle) onDone(battle);
    });
  }

  /** The record of a running battle. One that the server doesn't know any more is over: the player may fight again. */
  static async recordOf(mapId: string): Promise<BattleInfo | null> {
    const staged = BattleInfoMgr.getCurPlayBattleInfo()?.getBattleInfo();
    if (staged?.mapId === mapId && isSame(staged, RunningBattles.getBattlingDataByMapId(mapId))) return staged;
    const kept = await BattleStorageMgr.getSaveBattleInfo(mapId);
    if (kept) return kept;
    const reply = await ask('game.currencyHandler.getBattlingDetailed', { scene: sceneOf(mapId) });
    if (reply.code === 200) return reply.result!;
    if (reply.code) {
      RunningBattles.delBattlingDataByMapId(mapId);
      TooltipText.i18nShow('ui_battleGone');
    }
    return null;
  }
}

const isSame = (battle: BattleInfo, running?: BattlingData) => battle.beginTimestamp === running?.beginTimestamp;
