import { PushedState } from '../data/PushedState';

export interface WorkShopInfo {
  /** Server time of the last collection; 0 when nothing waits. */
  receiveTime?: number;
  level?: number;
  [field: string]: unknown;
}

/** The workshop's state: "workShopData" of the player record. */
export class workshopHelper {
  private static readonly state = new PushedState<WorkShopInfo>();

  static getWorkShopInfo(): WorkShopInfo {
    return workshopHelper.state.record;
  }

  static onWorkShopChange(delta: WorkShopInfo): void {
    workshopHelper.state.merge(delta);
  }
}
