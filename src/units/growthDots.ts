import { ReminderProfessionType as Kind } from '../data/reminders/ReminderProfessionType';

/** The ways in which any unit grows. Its stars and its pilot have dots of their own in some places. */
export const growthDots = [
  Kind.MainHeroLevelUpByHeroIdAlias,
  Kind.MainHeroStepUpByHeroIdAlias,
  Kind.MainHeroEquipByHeroIdAlias,
  Kind.MainHeroChipByHeroIdAlias,
];
