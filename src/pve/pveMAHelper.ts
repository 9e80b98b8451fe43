import { PushedState } from '../data/PushedState';

/** The annihilation's state: "annihilationData" of the player record. */
export class pveMAHelper {
  private static readonly state = new PushedState();

  static getAnnihilationData(): Record<string, unknown> {
    return pveMAHelper.state.record;
  }

  static mergePveFortData(delta: Record<string, unknown>): void {
    pveMAHelper.state.merge(delta);
  }
}
