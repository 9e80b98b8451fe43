import { PushedState } from '../data/PushedState';

/** The unit recruitment's state: "activityBuildData" of the player record. */
export class activityBuildHelper {
  private static readonly state = new PushedState();

  static getActivityBuildData(): Record<string, unknown> {
    return activityBuildHelper.state.record;
  }

  static mergePveFortData(delta: Record<string, unknown>): void {
    activityBuildHelper.state.merge(delta);
  }
}
