/*
 * Answers the requests about passes: listing them, claiming a level, taking the weekly experience,
 * buying levels and unlocking. Each handler looks up the pass in the tables and the player's
 * record with `passOf`, refuses before it changes anything, and then alters that record in place.
 */
import { passConfig } from '../../content/tables/recharge';
import { expAfter } from '../../src/shop/pass/ladder';
import { Code, feature, refuse } from '../feature';
import { give, take, times } from '../rules/inventory';
import { addPassExp, claimed, levelsOf, passConfigOf, passOf } from './passRecord';

/** The passes: two rows of rewards, for everybody and for who has paid. */
export const passes = feature({
  'game.warMakesHandler.warMakesList': (player) => ({
    warMakesInfo: Object.fromEntries(passConfig.map(({ id }) => [id, passOf(player, id)])),
  }),

  'game.warMakesHandler.receive': (player, { warMakesId, rewardType, level }) => {
    const { id } = passConfigOf(warMakesId);
    const record = passOf(player, id);
    // Whatever isn't 0 counts as the paid row.
    const rewards = give(player, claimed(levelsOf(id), record, rewardType ? 1 : 0, level));
    // Read after the claim, so that the reply shows it; a record without claims has no lists yet.
    const { exchangeList = [], exchangeList2 = [] } = record;
    return { warMakesInfo: { exchangeList, exchangeList2 }, rewards };
  },

  'game.warMakesHandler.receiveWeekExp': (player, { warMakesId }) => {
    const { weekly_exp } = passConfigOf(warMakesId);
    const record = passOf(player, warMakesId);
    if (!weekly_exp.length || !record.unLock2) throw refuse(Code.notActive);
    // Only whether a time is set counts here, not how long ago it was.
    if (record.weekExpTime) throw refuse(Code.alreadyTaken);
    record.weekExpTime = player.now;
    addPassExp(player, warMakesId, weekly_exp[0]);
    return {};
  },

  'game.warMakesHandler.buyPassLevel': (player, { warMakesId, num }) => {
    const { level_cost } = passConfigOf(warMakesId);
    const record = passOf(player, warMakesId);
    const levels = levelsOf(warMakesId);
    const { exp = 0 } = record;
    // Levels still above the player's experience: with 22 of 30 reached, 8 are left and an order
    // for 9 is refused.
    const left = levels.filter(({ needed_exp }) => needed_exp > exp).length;
    if (!level_cost.length || num > left) throw refuse(Code.atItsLimit);
    // Paid first: if this throws, the experience stays as it was.
    take(player, times(level_cost, num));
    record.exp = expAfter(levels, exp, num);
    return {};
  },

  'game.warMakesHandler.unLockWarMakes': (player, { warMakesId }) => {
    const { unlock_param_0 } = passConfigOf(warMakesId);
    const record = passOf(player, warMakesId);
    if (record.unLock) throw refuse(Code.alreadyTaken);
    // Only the first entry is the price.
    take(player, unlock_param_0.slice(0, 1));
    record.unLock = true;
    return { warMakesInfo: { unLock: true } };
  },
});
