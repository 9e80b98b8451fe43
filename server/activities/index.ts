import { ActivityType } from '../../src/activity/activities';
import type { ActivityKind } from './activity';
import { bossChallenge } from './bossChallenge';
import { limitedBuild, wishBuild } from './builds';
import { eventPass } from './eventPass';
import { infiniteChallenge } from './infiniteChallenge';
import { loginGift } from './loginGift';
import { sevenDays } from './sevenDays';

/** The kinds of activities that the server plays, by the type in the table `activity1`. */
// biome-ignore lint/suspicious/noExplicitAny: each kind knows the form of its own state and messages
export const activityKinds: Partial<Record<number, ActivityKind<any, any>>> = {
  [ActivityType.ActivitySeven]: sevenDays,
  [ActivityType.activityPass]: eventPass,
  [ActivityType.sevenActivity]: loginGift,
  [ActivityType.boosChallenge]: bossChallenge,
  [ActivityType.infiniteChallenge]: infiniteChallenge,
  [ActivityType.limitBuild]: limitedBuild,
  [ActivityType.wishBuild]: wishBuild,
};
