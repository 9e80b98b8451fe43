import { once } from 'es-toolkit';

export interface CarrierInfo {
  combat?: number;
  level?: number;
  /** Tech id to its record; the skills set for battle carry their place in the order of release. */
  techMap?: Record<string, { useSkillMap?: Record<string, { id: number; pos: number }> } | undefined>;
  /** The unlocked ones. */
  tacticsList?: { id: number; level: number }[];
  battleLineup?: { skillSort?: number[]; keepsOrder?: boolean };
  [field: string]: unknown;
}

/** The carrier, as the player record's "shipData" describes it. */
export class carrierData {
  static readonly getInstance = once(() => new carrierData());

  private carrierInfo: CarrierInfo = {};

  /** The live record. */
  getCarrierInfo(): CarrierInfo {
    return this.carrierInfo;
  }

  isUnlockTactics(tactic: number): boolean {
    return this.carrierInfo.tacticsList?.some(({ id }) => id === tactic) ?? false;
  }

  setData(carrier: CarrierInfo): void {
    this.carrierInfo = carrier;
  }
}
