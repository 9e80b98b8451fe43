import { AppMain } from '../foundation/AppMain';
import type { ItemEntry } from '../net/protocol';

/** Reads the tables of the carrier. */
export class CarrierManager {
  private static instance?: CarrierManager;

  static getInstance(): CarrierManager {
    CarrierManager.instance ??= new CarrierManager();
    return CarrierManager.instance;
  }

  /** What the captain gets for reaching a rank. */
  getStepRewards(step: number | string): ItemEntry[] {
    return AppMain.Invoke.Config.getRowAttr<ItemEntry[] | null>('player_upgrade', 'step', step, 'reward', true) ?? [];
  }
}
