import { sumBy } from 'es-toolkit';
import { netBattleHelper } from '../../formation/netBattleHelper';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { answerOf } from '../../net/askServer';
import type { BattleInfo, BattlingData } from '../../net/protocol';
import { BattleInfoMgr, isFortPreview } from '../BattleInfoMgr';
import { sceneOf } from '../BattleSceneMapIdMgr';
import type { PlayProgress } from '../record/PlayBattleInfo';
import { BattleStorageMgr } from './BattleStorageMgr';
import { BattlingList } from './BattlingList';

/** How far the player had watched a battle when he left it. */
interface LeftAt {
  saveServerTime: number;
  battleDataIndex: number;
  battleSkillCount: number;
}

/** How long one skill takes in the background. */
const battleSkillUseTime = 500;

const serverTime = () => AppMain.Invoke.userData.getServerTime();

/** The battles that run on in server time, and how far each has come. */
export class RunningBattles extends BattlingList {
  private static readonly leftAt = new Map<string, LeftAt>();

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

  static isRunning(battle: BattleInfo): boolean {
    return isSame(battle, RunningBattles.getBattlingDataByMapId(battle.mapId));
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
    const running = RunningBattles.getBattlingDataByMapId(mapId);
    const staged = BattleInfoMgr.getCurPlayBattleInfo()?.getBattleInfo();
    if (staged?.mapId === mapId && isSame(staged, running)) return staged;
    const kept = await BattleStorageMgr.getSaveBattleInfo(mapId);
    // The player may have begun another one there on another device.
    if (kept && (!running || isSame(kept, running))) return kept;
    const reply = await answerOf(netBattleHelper.getBattlingDetailed, sceneOf(mapId));
    if (reply.code === 200) return reply.result!;
    if (reply.code) {
      RunningBattles.delBattlingDataByMapId(mapId);
      TooltipText.i18nShow('ui_battleGone');
    }
    return null;
  }
}

const isSame = (battle: BattleInfo, running?: BattlingData) => battle.beginTimestamp === running?.beginTimestamp;
