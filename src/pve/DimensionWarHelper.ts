import { PushedState } from '../data/PushedState';

/** The dimension war's state: "planeData" of the player record. */
export class DimensionWarHelper {
  private static readonly state = new PushedState();

  static getDimensionWarData(): Record<string, unknown> {
    return DimensionWarHelper.state.record;
  }

  static mergePveFortData(delta: Record<string, unknown>): void {
    DimensionWarHelper.state.merge(delta);
  }
}
