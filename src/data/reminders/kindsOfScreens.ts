import { ReminderProfessionType as Kind } from './ReminderProfessionType';

/** The dots behind a screen's door: the door shows them together, and a change of items counts them again. */
export const carrierKinds = [
  Kind.CarrierUnLockScience,
  Kind.CarrierTacticsPage,
  Kind.CarrierCaptainUpgrade,
  Kind.CarrierCommander,
  Kind.CarrierReinforce,
  Kind.CarrierUpgrade,
];

export const unitKinds = [
  Kind.MainHeroLevelUp,
  Kind.MainHeroStepUp,
  Kind.MainHeroStarUp,
  Kind.MainHeroEquip,
  Kind.MainHeroChip,
  Kind.AddPilotByMainHero,
  Kind.PILOTBAG_ALLREMINDER,
];

export const buildKinds = [
  Kind.BuildFirendEnable10,
  Kind.BuildHighFree,
  Kind.BuildHigh10,
  Kind.buildLimit,
  Kind.BuildPilotNormal,
  Kind.BuildPilotAdvance,
  Kind.buildWish,
];
