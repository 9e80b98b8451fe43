/*
 * Pays out free gifts and sells packs for the stars that one unit has reached. Both ways go
 * through `starOf`, which finds the unit from the event's type and state and looks up its stars in
 * the player's record. For the types that leave the unit open, `choose` has to store it in that
 * same state first. Free gifts unclaimed at the end go out by mail.
 */
import { ActivityType } from '../../../src/activity/activities';
import type { Deed } from '../../../src/activity/deeds';
import { type StarState, starGifts, starReached, unitOf, unitsToChoose } from '../../../src/activity/starUp/starGifts';
import { Code, refuse } from '../../codes';
import type { Player } from '../../players/Player';
import { configTables } from '../../rules/tables';
import { sells } from '../../shop/purchases';
import { type ActivityKind, claim, mailUnclaimed, type PlayedActivity } from '../ActivityKind';
import { playedNow } from '../schedule';

type Played = PlayedActivity<StarState>;

/** Gifts for the stars of one unit, which the event names or the player chooses, once and for all. */
export const starUps: ActivityKind<StarState, Deed<'upStarGift'>> = {
  act(player, activity, { star, heroId }) {
    const { info, state } = activity;
    // A message with a unit is only a choice: its star is ignored and nothing is paid.
    if (heroId !== undefined) {
      choose(player, activity, heroId);
      return {};
    }
    const gift = starGifts(configTables, info.type).find((one) => one.star === star);
    if (!gift) throw refuse(Code.noSuchThing);
    // The star doubles as the id of the claim, and reaching it exactly is enough.
    return claim(player, state, { id: gift.star, reward: gift.free }, gift.star <= starOf(player, activity));
  },
  end(player, activity) {
    const { info, state } = activity;
    const due = starGifts(configTables, info.type).filter(({ star }) => star <= starOf(player, activity));
    const gifts = due.map(({ star, free }) => ({ id: star, reward: free }));
    mailUnclaimed(player, state, gifts);
  },
};

const starOf = ({ user }: Player, { info, state }: Played) =>
  starReached(user.heroStarMap, unitOf(configTables, info.type, state));

function choose({ user }: Player, { info, state }: Played, heroId: number): void {
  if (info.type === ActivityType.activityUpStarGift) throw refuse(Code.notActive);
  // A choice is final, or one event could pay for the stars of several units.
  if (state.heroId) throw refuse(Code.alreadyTaken);
  if (!unitsToChoose(configTables).includes(heroId)) throw refuse(Code.noSuchThing);
  if (!starReached(user.heroStarMap, heroId)) throw refuse(Code.notOwned);
  state.heroId = heroId;
}

// Runs once on loading, so each type's pay ids are tied to its own gifts and its own running
// event.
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
      // Bought packs are kept in `exchangeArr2` by star, and each star sells once.
      if (state.exchangeArr2?.includes(star)) throw refuse(Code.soldOut);
      state.exchangeArr2 = [...(state.exchangeArr2 ?? []), star];
      return pack;
    },
  );
}
