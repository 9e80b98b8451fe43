import { once } from 'es-toolkit';
import { AppMain } from '../foundation/AppMain';
import type { ItemEntry } from '../net/protocol';

/** Reads the tables of the carrier. */
export class CarrierManager {
  static readonly getInstance = once(() => new CarrierManager());

  /** What the captain gets for reaching a rank. */
  getStepRewards(step: number | string): ItemEntry[] {
    return AppMain.Invoke.Config.getRowAttr('player_upgrade', 'step', step, 'reward', true) ?? [];
  }
}
