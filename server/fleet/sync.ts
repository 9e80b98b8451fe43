/*
 * Handles the requests of the sync centre: filling, emptying and opening slots, raising the sync
 * level and raising the link. Reads go through centreOf, which refuses while the centre is locked,
 * and changes are stored with changeSync. Placing a unit only notes it in a slot; followSync sets
 * the unit's level afterwards. Removing one resets the unit at once and lets the slot rest.
 */
import { LEVEL_UPS } from '../../content/taskTypes';
import { emptySlot } from '../../src/fleet/sync/SyncRules';
import { did } from '../activity/taskProgress';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { give, owned, take } from '../rules/inventory';
import { ownedUnit } from '../units/ownedUnits';
import { changeSync, isSyncOpen, letGo, syncOf, syncRules } from './syncRecord';

/** The sync centre: slots that lift units to one level, and a link that strengthens them all. */
export const sync = feature({
  /** Its new level follows with the slots, when the request is done. */
  'game.syncHandler.placeHero': (player, { heroId, pos }) => {
    const unit = ownedUnit(player, heroId);
    const { syncLevel } = centreOf(player);
    const { idAlias, syncNextSetTime } = slotAt(player, pos);
    // A slot is free when it holds no unit and its rest is over; a rest that ends exactly now is
    // over.
    if (idAlias || syncNextSetTime > player.now) throw refuse(Code.slotNotFree);
    if (unit.syncLevel) throw refuse(Code.inUse);
    // A unit at or above the sync level would gain nothing and only block the slot.
    if (unit.level >= syncLevel) throw refuse(Code.nothingToLift);
    setSlot(player, pos, { idAlias: heroId, syncNextSetTime: 0 });
    return {};
  },

  'game.syncHandler.removeHero': (player, { heroId }) => {
    const unit = ownedUnit(player, heroId);
    const index = centreOf(player).slots.findIndex(({ idAlias }) => idAlias === heroId);
    if (index < 0) throw refuse(Code.notUsable);
    letGo(player, unit);
    // findIndex counts from 0 and setSlot from 1, hence the added 1. The slot can't be filled
    // again until restMs have passed, unless cleanCD ends the rest.
    setSlot(player, index + 1, { idAlias: '', syncNextSetTime: player.now + syncRules.restMs });
    return {};
  },

  'game.syncHandler.cleanCD': (player, { pos }) => {
    const { syncNextSetTime } = slotAt(player, pos);
    // The rest may have ended on the way, or by the tap before: nobody pays for that.
    if (syncNextSetTime <= player.now) return {};
    // Without a configured price the rest is ended for nothing.
    take(player, syncRules.restPrice ? [syncRules.restPrice] : []);
    setSlot(player, pos, emptySlot());
    return {};
  },

  'game.syncHandler.openSlot': (player) => {
    const { slots } = centreOf(player);
    const price = syncRules.slotPrice(slots.length + 1, (id) => owned(player, id));
    if (!price) throw refuse(Code.atItsLimit);
    take(player, [price]);
    changeSync(player, { slots: [...slots, emptySlot()] });
    return {};
  },

  'game.syncHandler.breach': (player) => {
    const { breach, syncLevel } = centreOf(player);
    if (breach) throw refuse(Code.alreadyTaken);
    if (syncLevel < syncRules.breachLevel) throw refuse(Code.levelTooLow);
    // From here on upLevel may raise the level for items, and followSync no longer derives it from
    // the units.
    changeSync(player, { breach: 1 });
    return {};
  },

  'game.syncHandler.upLevel': (player) => {
    const { breach, slots, syncLevel } = centreOf(player);
    if (!breach) throw refuse(Code.notActive);
    const cost = syncRules.upgradeCost(syncLevel);
    // An empty cost means that there is no further level, not that the next one is free.
    if (!cost.length) throw refuse(Code.atItsLimit);
    take(player, cost);
    changeSync(player, { syncLevel: syncLevel + 1 });
    // One step of the centre lifts every unit in a slot, so each filled slot counts as a level-up:
    // with five slots and three units, three are reported.
    did(player, LEVEL_UPS, slots.filter(({ idAlias }) => idAlias).length);
    return {};
  },

  'game.syncHandler.upLink': (player) => {
    const state = centreOf(player);
    if (!syncRules.isLinkOpen(state)) throw refuse(Code.notActive);
    if (!syncRules.link(state.linkLevel + 1)) throw refuse(Code.atItsLimit);
    // The row of the present link level holds the price of the next. The check above makes sure
    // that there is a next one before anything is taken.
    take(player, syncRules.link(state.linkLevel)!.cost_item);
    changeSync(player, { linkLevel: state.linkLevel + 1 });
    return {};
  },

  'game.syncHandler.receiveLinkReward': (player) => {
    const { linkStars, rewards } = syncRules.linkRewards(player.user.heroStarMap ?? {}, centreOf(player).linkStars);
    // The next call starts from these linkStars, so they are stored together with handing out the
    // rewards.
    changeSync(player, { linkStars });
    return { rewards: give(player, rewards) };
  },
});

function centreOf(player: Player) {
  if (!isSyncOpen(player)) throw refuse(Code.levelTooLow);
  return syncOf(player);
}

function slotAt(player: Player, pos: number) {
  // Positions count from 1; position 0 or one past the last slot finds nothing and is refused.
  const slot = centreOf(player).slots[pos - 1];
  if (!slot) throw refuse(Code.slotNotFree);
  return slot;
}

function setSlot(player: Player, pos: number, slot: ReturnType<typeof emptySlot>): void {
  const { slots } = syncOf(player);
  // The array is copied with one entry replaced. An index outside it would throw a RangeError, so
  // callers check the position first.
  changeSync(player, { slots: slots.with(pos - 1, slot) });
}
