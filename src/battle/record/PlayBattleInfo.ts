import type { BattleInfo, BattleResult, BattleSide } from '../../net/protocol';
import { PlayBattleData } from './PlayBattleData';

/** How far a battle has come. */
export interface PlayProgress {
  battleDataIndex: number;
  /** Skills played in that fight. */
  battleSkillCount: number;
  bEnd: boolean;
}

/** A battle on the stage: its fights one after another, each with a reader of its own. */
export class PlayBattleInfo {
  private index = 0;
  /** Undefined until somebody asks for it. */
  private reader: PlayBattleData | null | undefined;
  private bEnd = false;
  private settled = false;

  constructor(private readonly info: BattleInfo) {}

  getBattleInfo(): BattleInfo {
    return this.info;
  }

  getMapId(): string {
    return this.info.mapId;
  }

  /** The data of the fight being played. */
  getCurPlayBattleData(): PlayBattleData | null {
    if (this.reader === undefined) {
      const fight = this.info.result[this.index];
      this.reader = fight ? new PlayBattleData(fight) : null;
      if (this.bEnd) this.reader?.toEnd();
    }
    return this.reader;
  }

  getCurBattleData(): BattleResult | undefined {
    return this.info.result[this.index];
  }

  getBattleDataByIndex(index: number): BattleResult | undefined {
    return this.info.result[index];
  }

  getCurBattleIndex(): number {
    return this.index;
  }

  /** Names the battle when it is settled. */
  getLastUuid(): string {
    return this.info.result.at(-1)?.uuid ?? '';
  }

  getWinTeamId(): BattleSide {
    return this.info.winTeamId;
  }

  isFoughtBy(userId: number): boolean {
    return this.info.result.some(({ userData1, userData2 }) => [userData1.userId, userData2.userId].includes(userId));
  }

  getWinUserId(): number | undefined {
    const last = this.info.result.at(-1);
    return (this.info.winTeamId === 1 ? last?.userData1 : last?.userData2)?.userId;
  }

  /** Goes on to the next fight; false when the battle is over. */
  toNextBattle(): boolean {
    if (this.bEnd || this.index + 1 >= this.info.result.length) {
      this.bEnd = true;
      return false;
    }
    this.index++;
    this.reader = undefined;
    return true;
  }

  /** No step is left to play: the last fight has ended, or the player skipped the rest. */
  isEnd(): boolean {
    return this.bEnd;
  }

  toEnd(): void {
    this.bEnd = true;
    this.reader?.toEnd();
  }

  setPlayProgress({ battleDataIndex, battleSkillCount, bEnd }: PlayProgress): void {
    this.index = battleDataIndex;
    this.reader = undefined;
    this.getCurPlayBattleData()?.setPlaySkillCount(battleSkillCount);
    if (bEnd) this.toEnd();
  }

  /** A battle is settled or given up once. */
  isSettlementSucc(): boolean {
    return this.settled;
  }

  setSettlementSucc(settled = true): void {
    this.settled = settled;
  }
}
