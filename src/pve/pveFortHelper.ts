import { PushedState } from '../data/PushedState';
import { AppMain } from '../foundation/AppMain';

export interface PveFortData {
  /** No attempt is open: the last one was settled. */
  isEndBattle?: boolean;
  /** By corridor: the last stage finished and the next one. */
  progressMap?: Record<string, { finishFbId?: number; unfinishFbId?: number }>;
  [field: string]: unknown;
}

/** The fortress assault's state: "pveFortData" of the player record. */
export class pveFortHelper {
  private static readonly state = new PushedState<PveFortData>();
  private static choiceWaits = false;

  static getPveFortData(): PveFortData {
    return pveFortHelper.state.record;
  }

  static mergePveFortData(delta: PveFortData): void {
    pveFortHelper.state.merge(delta);
  }

  /** Whether a battle in the background waits for the player to choose a supply. */
  static isBackSelectSkillTag(): boolean {
    return pveFortHelper.choiceWaits;
  }

  static setBackSelectSkillTag(waits: boolean): void {
    pveFortHelper.choiceWaits = waits;
  }

  /** How many floors of a corridor are behind the player. */
  static getClearedFloors(corridor: number): number {
    const { isEndBattle, progressMap } = pveFortHelper.getPveFortData();
    const { finishFbId = 0, unfinishFbId = 0 } = progressMap?.[corridor] ?? {};
    const stage = isEndBattle ? unfinishFbId : finishFbId || unfinishFbId;
    const floor = AppMain.Invoke.Config.getRowAttr('fb_fort_floor', 'fb_id', stage, 'floor', true) ?? 1;
    return Math.max(0, finishFbId === unfinishFbId ? floor : floor - 1);
  }
}
