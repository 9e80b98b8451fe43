/*
 * Opens slots on units at the price of other units, puts groups into those slots, and raises or
 * resets the groups for the whole account. A slot in `reformMap` names its group by id alone; the
 * level is kept once, in `user.reformData`. Handlers refuse before they change anything of their
 * own, and payment comes before the gain.
 */
import { sumBy } from 'es-toolkit';
import { type ReformRow, reform, reform_config, reform_group } from '../../content/tables/reform';
import { addedUp } from '../../src/data/bag/addedUp';
import type { ItemEntry } from '../../src/net/protocol';
import { fitsSlotCost, isSlotUnlocked, slotCost } from '../../src/units/reform/reformSlots';
import type { ReformGroup } from '../../src/units/reform/reforms';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { give, take } from '../rules/inventory';
import { configTables } from '../rules/tables';
import { growthRulesFor, ownedUnit, useUp } from './ownedUnits';

/** The slots of units, and the groups that the account raises for them. */
export const reforms = feature({
  'game.reformHandler.open': (player, { heroAliasId, reformType, expend1, expend2 }) => {
    const unit = ownedUnit(player, heroAliasId);
    const cost = slotCost(configTables, unit.id, reformType);
    if (!cost || !isSlotUnlocked(configTables, unit, reformType)) throw refuse(Code.notActive);
    if (unit.reformMap[reformType]) throw refuse(Code.alreadyTaken);
    // As a set, a unit that is sent twice counts once, and the count below then falls short.
    const picked = new Set(cost.kind === 1 ? expend1 : expend2);
    const rules = growthRulesFor(player);
    const fits = [...picked].every((idAlias) => {
      const material = ownedUnit(player, idAlias);
      // The unit that gets the slot cannot pay for it, nor can one that the growth rules do not
      // hold to be free.
      return material !== unit && rules.isFree(material) && fitsSlotCost(configTables, cost, material);
    });
    if (!fits || picked.size !== cost.count) throw refuse(Code.notUsable);
    // `useUp` runs first and can still refuse, when the units carry the sync, so the slot is
    // opened after it. What it returns is the price of their levels.
    const rewards = give(player, useUp(player, [...picked]));
    // The slot names no raised group until `setHeroReform` fills it.
    unit.reformMap[reformType] = { reformType, groupId: 0 };
    return { rewards };
  },

  'game.reformHandler.setHeroReform': (player, { heroAliasId, reformType, groupId }) => {
    const slot = ownedUnit(player, heroAliasId).reformMap[reformType];
    // A group that was reset keeps its entry at level 0, so it can still be chosen.
    if (!slot || !groupsOf(player)[groupId]) throw refuse(Code.notOwned);
    if (rowOf(groupId, 0).type !== reformType) throw refuse(Code.notUsable);
    slot.groupId = groupId;
    return {};
  },

  'game.reformHandler.upGroupLevel': (player, { groupId }) => {
    if (!player.user.guildId) throw refuse(Code.notInGuild);
    const groups = groupsOf(player);
    const level = groups[groupId]?.level ?? 0;
    // This row holds the price from `level` to the next one; an unknown group is refused here,
    // before anything is looked up for it.
    const { cost } = rowOf(groupId, level);
    // The levels of all groups together unlock a further one: groups at 3 and 2 make 5, enough for
    // an `unlock_lev` of 5.
    const whole = sumBy(Object.values(groups), (one) => one.level ?? 0);
    if (whole < reform_group.find(({ group }) => group === groupId)!.unlock_lev) throw refuse(Code.notActive);
    if (!cost.length) throw refuse(Code.atItsLimit);
    take(player, cost);
    // A new object, because `accountOf` notices a change of `reformData` by identity.
    player.user.reformData = { ...groups, [groupId]: { groupId, level: level + 1 } };
    return {};
  },

  /** A group returns to its beginning, and what it took comes back. */
  'game.reformHandler.resetReform': (player, { groupId }) => {
    const groups = groupsOf(player);
    const spent = costUpTo(groupId, groups[groupId]?.level ?? 0);
    // Empty for a group that was never raised or is back at level 0, so no fee is taken for
    // nothing.
    if (!spent.length) throw refuse(Code.notUsable);
    // The fee goes before the refund comes, so the refund cannot pay for it.
    take(player, reform_config[0].value);
    player.user.reformData = { ...groups, [groupId]: { groupId, level: 0 } };
    return { rewards: give(player, addedUp(spent)) };
  },
});

function groupsOf({ user }: Player): Record<string, ReformGroup> {
  return user.reformData ?? {};
}

function rowOf(groupId: number, level: number): ReformRow {
  const row = reform.find((one) => one.group === groupId && one.lev === level);
  if (!row) throw refuse(Code.noSuchThing);
  return row;
}

/**
 * The row of the level itself is left out, since its price is for the next step: level 3 returns
 * the costs of rows 0, 1 and 2.
 */
function costUpTo(groupId: number, level: number): ItemEntry[] {
  return reform.filter((row) => row.group === groupId && row.lev < level).flatMap((row) => row.cost);
}
