import { once } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { type FleetState, firstStep, type ShipData } from './FleetRules';

interface CarrierInfo extends Omit<ShipData, 'tacticsList'> {
  /** What the fleet adds to the power of every team. */
  combat: number;
}

interface CarrierTacticsInfo {
  /** The activated ones. */
  tacticsList: { id: number; level: number }[];
}

/** The carrier, as the player record's "shipData" describes it. */
export class carrierData {
  static readonly getInstance = once(() => new carrierData());

  private carrierInfo: CarrierInfo = { combat: 0 };
  private tacticsInfo: CarrierTacticsInfo = { tacticsList: [] };

  /** The live record. */
  getCarrierInfo(): CarrierInfo {
    const { rules } = AppMain.Invoke.Carrier;
    this.carrierInfo.combat = rules.powerOf(this.getFleet()) + rules.powerOfTactics(this.tacticsInfo.tacticsList);
    return this.carrierInfo;
  }

  getCarrierTacticsInfo(): CarrierTacticsInfo {
    return this.tacticsInfo;
  }

  /** Everything that the fleet's attributes come from. */
  getFleet(): FleetState {
    const { level = 1, techMap = {} } = this.carrierInfo;
    return {
      captainStep: this.getStep(),
      captainLv: AppMain.Invoke.userData.getUserInfo().level ?? 1,
      monthershipLv: level,
      techList: techMap,
    };
  }

  /** The captain's rank. */
  getStep(): number {
    return AppMain.Invoke.userData.getUserInfo().userStep || firstStep;
  }

  /** 0 for a tactic that isn't activated. */
  getTacticsLevel(tactic: number): number {
    return this.tacticsInfo.tacticsList.find(({ id }) => id === tactic)?.level ?? 0;
  }

  isUnlockTactics(tactic: number): boolean {
    return this.getTacticsLevel(tactic) > 0;
  }

  setData({ tacticsList = [], ...carrier }: ShipData): void {
    this.carrierInfo = { ...carrier, combat: 0 };
    this.tacticsInfo = { tacticsList };
  }
}
