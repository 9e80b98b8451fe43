import { ActivityType } from '../../../src/activity/activities';
import { type StarState, starGifts, starReached, unitOf, unitsToChoose } from '../../../src/activity/starUp/starGifts';
import { int, maybe, shape } from '../../../src/net/protocol/shapes';
import { Code, refuse } from '../../codes';
import type { Player } from '../../players/Player';
import { give } from '../../rules/inventory';
import { configTables } from '../../rules/tables';
import { sells } from '../../shop/purchases';
import { sendLeftovers } from '../../social/letters';
import { type ActivityKind, claim, type PlayedActivity } from '../ActivityKind';
import { playedNow } from '../schedule';

type Played = PlayedActivity<StarState>;

/** Gifts for the stars of one unit, which the event names or the player chooses, once and for all. */
export const starUps: ActivityKind<StarState, { star?: number; heroId?: number }> = {
  args: shape({ star: maybe(int), heroId: maybe(int) }),
  act(player, activity, { star, heroId }) {
    const { info, state } = activity;
    if (heroId !== undefined) {
      choose(player, activity, heroId);
      return {};
    }
    const gift = starGifts(configTables, info.type).find((one) => one.star === star);
    if (!gift) throw refuse(Code.noSuchThing);
    claim(state, gift.star, gift.star <= starOf(player, activity));
    return { rewards: give(player, gift.free) };
  },
  end(player, activity) {
    const { info, state } = activity;
    const left = starGifts(configTables, info.type).filter(
      ({ star }) => star <= starOf(player, activity) && !state.exchangeArr?.includes(star),
    );
    for (const { star } of left) claim(state, star, true);
    sendLeftovers(
      player,
      left.flatMap(({ free }) => free),
    );
  },
};

const starOf = ({ user }: Player, { info, state }: Played) =>
  starReached(user.heroStarMap, unitOf(configTables, info.type, state));

function choose({ user }: Player, { info, state }: Played, heroId: number): void {
  if (info.type === ActivityType.activityUpStarGift) throw refuse(Code.notActive);
  if (state.heroId) throw refuse(Code.alreadyTaken);
  if (!unitsToChoose(configTables).includes(heroId)) throw refuse(Code.noSuchThing);
  if (!starReached(user.heroStarMap, heroId)) throw refuse(Code.notOwned);
  state.heroId = heroId;
}

for (const type of [ActivityType.activityUpStarGift, ActivityType.upStarGift, ActivityType.limitTimeUpStar]) {
  const gifts = starGifts(configTables, type);
  sells(
    gifts.map(({ payId }) => payId),
    (player, row) => {
      const activity = playedNow<StarState>(player, type);
      if (!activity) throw refuse(Code.eventOver);
      const { star, pack } = gifts.find(({ payId }) => payId === row.id)!;
      const { state } = activity;
      if (star > starOf(player, activity)) throw refuse(Code.notActive);
      if (state.exchangeArr2?.includes(star)) throw refuse(Code.soldOut);
      state.exchangeArr2 = [...(state.exchangeArr2 ?? []), star];
      return pack;
    },
  );
}
