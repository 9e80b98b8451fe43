/*
 * Keeps the rifts' pushed record and puts what the hub knows of them into lines of text.
 * hubState() reads from pveHelper and not from the record kept here, so a merge alone doesn't
 * change its answer.
 */
import { PushedState } from '../data/PushedState';
import { AppMain } from '../foundation/AppMain';
import type { Line } from '../home/items/claimRow';
import { ENUM_PVE_TYPE, pveHelper } from './pveHelper';
import { sortieSetting } from './sortieSetting';

/** The space-time rifts' state: "pveRiftData" of the player record. */
export class pveSpaceTimeHelper {
  private static readonly state = new PushedState('pveRiftData');

  static getSerData(): Record<string, unknown> {
    return pveSpaceTimeHelper.state.record;
  }

  static mergePveFortData(delta: Record<string, unknown>): void {
    pveSpaceTimeHelper.state.merge(delta);
  }

  static hubState(): Line[] {
    const { chapterId, lev, sweepCount = 0 } = pveHelper.getPveData(ENUM_PVE_TYPE.PLANE) ?? {};
    // Without an area and a level there is nothing to tell, and the sweeps are left out too.
    if (!chapterId || !lev) return [];
    // With a setting of 5 and 2 sweeps made, the second line says 3.
    const sweeps = sortieSetting(AppMain.Invoke.Config, 'fb_cracks_config', 'sweep_num');
    return [
      ['4_SPACE12', [chapterId, lev]],
      ['4_SPACE5', [sweeps - sweepCount]],
    ];
  }
}
