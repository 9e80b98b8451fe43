import { ActivityType } from '../../src/activity/activities';
import type { Deeds } from '../../src/activity/deeds';
import type { ActivityKind } from './ActivityKind';
import { bossChallenge } from './kinds/bossChallenge';
import { limitedBuild, wishBuild } from './kinds/builds';
import { eventPass } from './kinds/eventPass';
import { exchange } from './kinds/exchange';
import { goals } from './kinds/goals';
import { infiniteChallenge } from './kinds/infiniteChallenge';
import { levelRace } from './kinds/levelRace';
import { limitedUnit } from './kinds/limitedUnit';
import { loginGift } from './kinds/loginGift';
import { luggage } from './kinds/luggage';
import { lunchBox } from './kinds/lunchBox';
import { sevenDays } from './kinds/sevenDays';
import { starUps } from './kinds/starUps';
import { story } from './kinds/story';
import { supplies } from './kinds/supplies';
import './kinds/packs';
import './kinds/topUp';

// biome-ignore lint/suspicious/noExplicitAny: each kind knows the form of its own state and messages
type Own = any;

/** The kinds of activities that the server plays, by the type in the table `activity1`. */
export const activityKinds: Partial<Record<number, ActivityKind<Own, Own>>> = {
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
} satisfies { [Type in keyof Deeds]: ActivityKind<Own, Deeds[Type]> };
