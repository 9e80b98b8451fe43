/*
 * Ties the guild's reminders to the methods that work them out. Each kind is paired with a count,
 * and registerReminder hands all pairs to ReminderProxy. The methods first check that there is a
 * guild or that the player has the needed right, then leave the counting to helpers of the guild's
 * other parts. Those helpers aren't handed the guild record, so the check has to come before the
 * call. A result is either a number or a plain yes or no.
 */
import { ReminderProfessionType as Kind } from '../data/reminders/ReminderProfessionType';
import { type ReminderCount, ReminderProxy } from '../data/reminders/ReminderProxy';
import { AppMain } from '../foundation/AppMain';
import { canRaid, ownBoxes } from './adventure/adventureState';
import { damageMarks, fightsLeft } from './boss/bossState';
import { activeBoxes, nextDonation } from './council/donations';
import type { GuildRecord } from './GuildRecord';
import { errands, interiorCost, isBack, unitsToSend } from './interior/errands';
import { GuildRight } from './rights';
import { canSignUp } from './war/gate';
import { canPlace, isAtWar } from './war/warState';
import { giftsToOpen, giftsToSend } from './welfare/gifts';

/** What waits in the guild, each kind by itself. */
export abstract class GuildReds {
  abstract getData(): GuildRecord | null;
  abstract may(right: number): boolean;

  /**
   * The arrow functions put off the work until a count is asked for. The list is built while the
   * object is still being constructed, when the fields of a subclass aren't set yet.
   */
  private readonly counts: [Kind, ReminderCount][] = [
    [Kind.Guild, () => this.getRed()],
    [Kind.GuildGifts, () => this.getGiftsRed()],
    [Kind.GuildSendLuchetGifts, () => this.getLucketGiftsRed()],
    [Kind.GuildBuildDonate, () => this.getBuildRed()],
    [Kind.GuildActiveBox, () => this.getActiveBoxRed()],
    [Kind.GuildInterior, () => this.getInteriorRed()],
    [Kind.GuildInteriorUpLevel, () => this.getInteriorUpRed()],
    [Kind.GuildInteriorGo, () => this.getInteriorGoRed()],
    [Kind.GuildBossChallenge, () => this.getBossRed()],
    [Kind.GuildWar, () => this.getWarRed()],
    [Kind.GuildWarSignUp, () => this.getWarSignUpRed()],
    [Kind.GuildWaring, () => this.getWaringRed()],
    [Kind.GuildAdventureBox, () => this.getAdventureBoxRed()],
    [Kind.GuildAdventureChallenge, () => this.getAdventureChallengeRed()],
  ];

  registerReminder(): void {
    for (const [kind, count] of this.counts) ReminderProxy.registerCommand(kind, count);
  }

  /** Somebody asks to join. */
  getRed(): number {
    // Without a guild the empty map stands in, which gives 0.
    return this.may(GuildRight.applications) ? Object.keys(this.getData()?.applyMap ?? {}).length : 0;
  }

  getGiftsRed(): number {
    return this.getData() ? giftsToOpen() : 0;
  }

  getLucketGiftsRed(): number {
    return this.getData() ? giftsToSend() : 0;
  }

  getBuildRed(): boolean {
    const next = this.getData() && nextDonation();
    // `next!` is reached only when there is a next donation, as `&&` stops before it otherwise.
    return Boolean(next) && AppMain.Invoke.Bag.covers(...next!.cost);
  }

  getActiveBoxRed(): number {
    return this.getData() ? activeBoxes().filter(({ state }) => state === 'ready').length : 0;
  }

  getInteriorRed(): number {
    return this.getData() ? errands().filter(isBack).length : 0;
  }

  getInteriorUpRed(): boolean {
    const cost = this.getData() ? interiorCost() : [];
    // An empty cost means that there is nothing to pay for, so it must not count as affordable.
    return cost.length > 0 && AppMain.Invoke.Bag.covers(...cost);
  }

  getInteriorGoRed(): boolean {
    return this.getData() !== null && errands().some(unitsToSend);
  }

  /** A fight is left today, or a mark of the own damage pays. */
  getBossRed(): number {
    // Fights left are held at 0 or above, so that a negative number can't eat up the marks: -1
    // fights and 2 ready marks give 2, not 1. With 2 fights and 1 mark it is 3.
    return this.getData()
      ? Math.max(0, fightsLeft()) + damageMarks().filter(({ state }) => state === 'ready').length
      : 0;
  }

  getAdventureBoxRed(): number {
    return this.getData() ? ownBoxes() : 0;
  }

  getAdventureChallengeRed(): boolean {
    // canRaid also asks for the guild level that unlocks the adventure, an adventure that isn't
    // over, and one of the day's three raids still unused.
    return this.getData() !== null && canRaid();
  }

  /** A team could take up its place. */
  getWarRed(): boolean {
    return this.getData() !== null && canPlace();
  }

  getWarSignUpRed(): boolean {
    return this.may(GuildRight.war) && canSignUp();
  }

  getWaringRed(): boolean {
    return this.getData() !== null && isAtWar();
  }
}
