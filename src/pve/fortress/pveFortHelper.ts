import { chunk } from 'es-toolkit';
import { PushedState } from '../../data/PushedState';
import { AppMain } from '../../foundation/AppMain';
import type { Line } from '../../home/items/claimRow';
import { ENUM_PVE_TYPE, pveHelper } from '../pveHelper';
import { clearedFloors } from './clearedFloors';

export interface PveFortData {
  /** No attempt is open: the last one was settled. */
  isEndBattle?: boolean;
  /** By corridor: the last stage finished and the next one. */
  progressMap?: Record<string, { finishFbId?: number; unfinishFbId?: number }>;
  [field: string]: unknown;
}

/** The fortress assault's state: "pveFortData" of the player record. */
export class pveFortHelper {
  private static readonly state = new PushedState('pveFortData');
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

  static hubState(): Line[] {
    const { openType, layer } = pveHelper.getPveData(ENUM_PVE_TYPE.FORT) ?? {};
    const name = AppMain.Invoke.Config.getRowAttr('fb_fort_type', 'type', openType ?? 0, 'name', true);
    return name && layer ? [[name], ['3_pvePrefab1', [layer]]] : [];
  }

  /** The corridor's next unfinished wave. */
  static getNextFbId(corridor: number): number | undefined {
    return pveFortHelper.getPveFortData().progressMap?.[corridor]?.unfinishFbId;
  }

  /** How many waves the floor of that wave has. */
  static getMaxWave(fbId: number): number {
    const { Config } = AppMain.Invoke;
    const row = Config.get('fb_fort_floor')?.getRowFromColName('fb_id', fbId);
    const corridor = `type_${row?.getValFromColName('type') as 1 | 2 | 3 | 4}_wave_num` as const;
    const exceptions = Config.getRowAttr('fb_fort_config', 'name', corridor, 'value', true);
    if (!row || !exceptions) return 0;
    const floor = row.getValFromColName('floor');
    const exception = chunk(exceptions, 2).find((pair) => pair.length === 2 && pair[0] === floor);
    return exception?.[1] ?? Config.getRowAttr('fb_fort_config', 'name', 'wave_num', 'value')?.[0] ?? 0;
  }

  /** How many floors of a corridor are behind the player. */
  static getClearedFloors(corridor: number): number {
    return clearedFloors(AppMain.Invoke.Config, pveFortHelper.getPveFortData(), corridor);
  }
}
