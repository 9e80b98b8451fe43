/*
 * Registers the conditions behind the reminder dots of the build screen. Each command is a
 * function that ReminderProxy can run again, so it reads the bag, the level and the pools as they
 * are at that moment. Ordinary pools count only below a certain level, event pools whenever a draw
 * is free or ten are covered, and pilot pools yield a number instead of a yes or no.
 */
import { Currency } from '../data/bag/itemKinds';
import { ReminderProfessionType as Kind } from '../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../data/reminders/ReminderProxy';
import { Feature } from '../data/unlocks/Feature';
import { UnlockManager } from '../data/unlocks/UnlockManager';
import { AppMain } from '../foundation/AppMain';
import { settingsOf } from '../foundation/config/Tables';
import type { ItemEntry } from '../net/protocol';
import { buildHelper } from './buildHelper';
import { ADVANCED } from './PoolRules';
import { limitedPool, wishPool } from './pools/EventPool';
import { LastingPool } from './pools/LastingPool';
import type { Pool } from './pools/Pool';
import { type PoolRow, poolOfType, poolRow } from './pools/poolRows';

/**
 * Looks only at the first entry of the item price.
 */
const coversTen = (pool: PoolRow): boolean => AppMain.Invoke.Bag.covers(pool.ten_costitem[0]);

/** Beyond that level nobody needs to be told of ordinary draws. */
const isBeginner = () => {
  const { Config, userData } = AppMain.Invoke;
  // The limit itself is already out: with a limit of 30, level 29 is told and level 30 is not.
  return userData.getLevel() < settingsOf(Config, 'public').build_red_maxlev[0];
};

/** How much there is of what pays for a pilot, diamonds aside. */
function invitations(pool: number, size: 'one' | 'ten', isFirst: boolean): number {
  // Once the flag is cleared, or while pilots are locked, the count is 0 and there is nothing to
  // show.
  if (!isFirst || !UnlockManager.getInstance().isUnlockByCfgId(Feature.pilots)) return 0;
  const row = poolRow(pool);
  const prices = [row[`${size}_costdiamond`], row[`${size}_costitem`]];
  // A price that is not covered leaves the count as it was. If the item price is 10, owning 12
  // gives 12 and owning 9 gives 0; if both prices qualify, the later one wins.
  return prices.reduce((count, [price]) => (price ? (ownedFor(price) ?? count) : count), 0);
}

function ownedFor({ id, num }: ItemEntry): number | undefined {
  const owned = AppMain.Invoke.Bag.getPropertyCount(id);
  // Returns undefined, not 0, so that the ?? of the caller keeps its earlier count.
  return id !== Currency.diamond && owned >= num ? owned : undefined;
}

/** The dots of the build screen and of all that leads to it. */
function registerReminder(): void {
  // These two rows are looked up once, here; the event pools below are asked for on every run,
  // since an event may begin or end.
  const [advanced, friends] = [poolOfType(1), poolOfType(2)];
  // Wrapped in functions so that the flag is read when a command runs, not when it is registered.
  const ordinary = () => buildHelper.getBuildPilotNormalFirst();
  const aces = () => buildHelper.getBuildPilotAdvTenFirst();
  ReminderProxy.registerCommand(Kind.BuildHigh10, () => isBeginner() && coversTen(advanced));
  ReminderProxy.registerCommand(Kind.BuildFirendEnable10, () => isBeginner() && coversTen(friends));
  ReminderProxy.registerCommand(Kind.BuildHighFree, () => isBeginner() && new LastingPool(ADVANCED).isFree);
  ReminderProxy.registerCommand(Kind.buildLimit, () => eventWaits(limitedPool()));
  ReminderProxy.registerCommand(Kind.buildWish, () => eventWaits(wishPool()));
  ReminderProxy.registerCommand(Kind.BuildPilotNormal, () => invitations(9, 'one', ordinary()));
  ReminderProxy.registerCommand(Kind.BuildPilotAdvance, () => invitations(10, 'one', aces()));
  ReminderProxy.registerCommand(Kind.BuildPilotTenNormal, () => invitations(9, 'ten', ordinary()));
  ReminderProxy.registerCommand(Kind.BuildPilotTenAdvance, () => invitations(10, 'ten', aces()));
}

const eventWaits = (pool: Pool | undefined) => Boolean(pool && (pool.isFree || coversTen(pool.row)));

export const buildReminders = { registerReminder };
