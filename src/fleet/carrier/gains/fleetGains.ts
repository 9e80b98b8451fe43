import { FleetGain } from './FleetGain';

/** A ship is active. */
export class carrierPageScienceSuccPrefab extends FleetGain {
  static override readonly className: string = 'carrierPageScienceSuccPrefab';
}

/** A ship has a new skill. */
export class carrierPageScienceSkillSuccPrefab extends FleetGain {
  static override readonly className: string = 'carrierPageScienceSkillSuccPrefab';
}

/** A ship has all of its skills. */
export class carrierPageSuccPrefab extends FleetGain {
  static override readonly className: string = 'carrierPageSuccPrefab';
}

export class carrierCaptainSuccPrefab extends FleetGain {
  static override readonly className: string = 'carrierCaptainSuccPrefab';
}

export class carrierTacticsActiveSuccPrefab extends FleetGain {
  static override readonly className: string = 'carrierTacticsActiveSuccPrefab';
}

export class carrierTacticsUpgradeSuccPrefab extends FleetGain {
  static override readonly className: string = 'carrierTacticsUpgradeSuccPrefab';
}

/** A tactic has a new effect. */
export class carrierTacticsGetSkillSuccPrefab extends FleetGain {
  static override readonly className: string = 'carrierTacticsGetSkillSuccPrefab';
}
