import { PushedState } from '../data/PushedState';

/** The dispatch missions' state: "dispatchData" of the player record. */
export class dispatchHelper {
  private static readonly state = new PushedState();

  static getDispatchData(): Record<string, unknown> {
    return dispatchHelper.state.record;
  }

  static mergePveFortData(delta: Record<string, unknown>): void {
    dispatchHelper.state.merge(delta);
  }
}
