import { ActivityType } from '../../src/activity/activities';
import type { ActivityKind } from './ActivityKind';
import { bossChallenge } from './bossChallenge';
import { limitedBuild, wishBuild } from './builds';
import { eventPass } from './eventPass';
import { exchange } from './exchange';
import { goals } from './goals';
import { infiniteChallenge } from './infiniteChallenge';
import { levelRace } from './levelRace';
import { limitedUnit } from './limitedUnit';
import { loginGift } from './loginGift';
import { luggage } from './luggage';
import { lunchBox } from './lunchBox';
import { sevenDays } from './sevenDays';
import { starUps } from './starUps';
import { story } from './story';
import { supplies } from './supplies';
import './packs';
import './topUp';

/** The kinds of activities that the server plays, by the type in the table `activity1`. */
// biome-ignore lint/suspicious/noExplicitAny: each kind knows the form of its own state and messages
export const activityKinds: Partial<Record<number, ActivityKind<any, any>>> = {
  [ActivityType.ActivitySeven]: sevenDays,
  [ActivityType.activityPass]: eventPass,
  [ActivityType.openServerLvUp]: levelRace,
  [ActivityType.limitTimeRecharge]: goals,
  [ActivityType.limitTimeHero]: limitedUnit,
  [ActivityType.reinforcement]: supplies,
  [ActivityType.turnCardActivity]: luggage,
  [ActivityType.exchangeActivity]: exchange,
  [ActivityType.sevenActivity]: loginGift,
  [ActivityType.boosChallenge]: bossChallenge,
  [ActivityType.infiniteChallenge]: infiniteChallenge,
  [ActivityType.halfMoonGiftBag]: lunchBox,
  [ActivityType.limitBuild]: limitedBuild,
  [ActivityType.plotChallenge]: story,
  [ActivityType.activityUpStarGift]: starUps,
  [ActivityType.upStarGift]: starUps,
  [ActivityType.limitTimeUpStar]: starUps,
  [ActivityType.wishBuild]: wishBuild,
};
