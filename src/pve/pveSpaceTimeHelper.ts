import { PushedState } from '../data/PushedState';

/** The space-time rifts' state: "pveRiftData" of the player record. */
export class pveSpaceTimeHelper {
  private static readonly state = new PushedState();

  static getSerData(): Record<string, unknown> {
    return pveSpaceTimeHelper.state.record;
  }

  static mergePveFortData(delta: Record<string, unknown>): void {
    pveSpaceTimeHelper.state.merge(delta);
  }
}
