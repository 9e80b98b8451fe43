import type * as v from 'valibot';
import { amount, between, flag, int, maybe, shape, text, upTo } from '../net/protocol/shapes';
import { ActivityType } from './activities';
import { lockers } from './luggage/luggage';

const claim = shape({ id: int });
const starGift = shape({ star: maybe(int), heroId: maybe(int) });
const build = shape({ num: maybe(int), select: maybe(int), reward: maybe(int) });

/** What players do in an activity, by its type: the form of the `args` that say it. */
export const deeds = {
  [ActivityType.ActivitySeven]: shape({ taskId: int, mode: int }),
  [ActivityType.activityPass]: shape({ mode: int, track: maybe(int), level: maybe(int), num: maybe(int) }),
  /** With `get` the player only asks. */
  [ActivityType.openServerLvUp]: shape({ id: int, get: maybe(int) }),
  [ActivityType.limitTimeRecharge]: claim,
  [ActivityType.limitTimeHero]: claim,
  [ActivityType.reinforcement]: claim,
  [ActivityType.turnCardActivity]: shape({
    bigId: maybe(int),
    grid: maybe(between(1, lockers)),
    diamonds: maybe(flag),
    next: maybe(flag),
  }),
  [ActivityType.exchangeActivity]: shape({ orderId: int, num: amount }),
  [ActivityType.sevenActivity]: claim,
  [ActivityType.boosChallenge]: shape({ bossType: int, mapId: text, del: maybe(int) }),
  /** `mode` 1: the battle begins, 2: it is over; so in a story. */
  [ActivityType.infiniteChallenge]: shape({ order: int, mapId: text, mode: int }),
  [ActivityType.halfMoonGiftBag]: shape({ id: int, choice: maybe(int) }),
  [ActivityType.limitBuild]: build,
  [ActivityType.plotChallenge]: shape({
    id: int,
    order: int,
    mode: int,
    mapId: text,
    battleList: maybe(upTo(6, int)),
    formationId: maybe(int),
  }),
  [ActivityType.activityUpStarGift]: starGift,
  [ActivityType.upStarGift]: starGift,
  [ActivityType.limitTimeUpStar]: starGift,
  [ActivityType.wishBuild]: build,
};

export type Deeds = { [Type in keyof typeof deeds]: v.InferOutput<(typeof deeds)[Type]> & { activityId?: number } };
/** By the name of the type. */
export type Deed<Name extends keyof typeof ActivityType> = Deeds[(typeof ActivityType)[Name] & keyof Deeds];
