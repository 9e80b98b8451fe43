import { once } from 'es-toolkit';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { Feature } from '../../data/unlocks/Feature';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import type { ItemEntry } from '../../net/protocol';
import { type BreachEntry, SyncRules, type SyncSlot, type SyncState } from './SyncRules';

/** What a unit type has brought to the link, and what it brings next. */
interface LinkProgress {
  heroId: number;
  maxStar: number;
  nextReward: ItemEntry | undefined;
}

/** The sync centre: slots that lift units to one level, and a link that strengthens every unit. */
export class syncData {
  static readonly getInstance = once(() => new syncData());

  private state: SyncState = {};

  initData(state: SyncState): void {
    this.state = state;
    Event.emit(EventKeyEnum.syncTarget_updateUI);
  }

  get rules(): SyncRules {
    return new SyncRules(AppMain.Invoke.Config);
  }

  // ---- the level

  getSyncMinLevel(): number {
    return this.state.syncLevel ?? 0;
  }

  /** Stars above the twelfth wait for the breach of the limit. */
  isBreachLevel(): boolean {
    return Boolean(this.state.breach);
  }

  /** The units whose levels set the sync level until then. */
  getBreachEntries(): BreachEntry[] {
    return this.rules.breachEntries(AppMain.Invoke.heroData.getDatas(true));
  }

  canBreach(): boolean {
    return !this.isBreachLevel() && this.getSyncMinLevel() >= this.rules.breachLevel;
  }

  /** The price of the next level; none before the breach and at the top. */
  getUpgradeCost(): ItemEntry[] {
    return this.isBreachLevel() ? this.rules.upgradeCost(this.getSyncMinLevel()) : [];
  }

  // ---- slots

  getSyncHeroInfoByPos(pos: number): SyncSlot | undefined {
    return this.slots[pos - 1];
  }

  /** The first slot that can take a unit now; 0 for none. */
  freeSlot(): number {
    const now = AppMain.Invoke.userData.getServerTime();
    return this.slots.findIndex(({ idAlias, syncNextSetTime }) => !idAlias && syncNextSetTime <= now) + 1;
  }

  getNextUnlockInfo(): { id: number } | undefined {
    const id = this.slots.length + 1;
    return this.rules.slotRow(id) ? { id } : undefined;
  }

  private get slots(): SyncSlot[] {
    return this.state.slots ?? this.rules.firstSlots();
  }

  // ---- the link

  getSyncLinkLevel(): number {
    return this.state.linkLevel ?? 0;
  }

  isUnlockSyncLink(): boolean {
    return this.rules.isLinkOpen(this.state);
  }

  isMaxSyncLinkLevel(): boolean {
    return !this.rules.link(this.getSyncLinkLevel() + 1);
  }

  getLinkHeroRewardMaxStarList(): LinkProgress[] {
    const { rules } = this;
    return Object.entries(this.state.linkStars ?? {}).map(([heroId, maxStar]) => ({
      heroId: Number(heroId),
      maxStar,
      nextReward: rules.nextLinkReward(maxStar),
    }));
  }

  /** What new stars of the player's units have earned since the link was last looked at. */
  getPendingLinkRewards(): ItemEntry[] {
    const { heroStarMap = {} } = AppMain.Invoke.userData.getUserInfo();
    return this.rules.linkRewards(heroStarMap, this.state.linkStars ?? {}).rewards;
  }

  // ---- red dots

  static registerReminder(): void {
    const store = syncData.getInstance();
    const { Bag } = AppMain.Invoke;
    const isPaid = (cost: ItemEntry[]) => cost.length > 0 && Bag.covers(...cost);
    const kinds: [Kind, () => boolean][] = [
      [Kind.SyncDataBreachEnable, () => store.canBreach()],
      [Kind.SyncDataBreachUpgrade, () => isPaid(store.getUpgradeCost())],
      [
        Kind.SyncDataLinkUpgrade,
        () => store.isUnlockSyncLink() && isPaid(store.rules.link(store.getSyncLinkLevel())?.cost_item ?? []),
      ],
      [Kind.SyncDataLinkReward, () => store.getPendingLinkRewards().length > 0],
    ];
    for (const [kind, isReady] of kinds) {
      ReminderProxy.registerCommand(
        kind,
        () => UnlockManager.getInstance().isUnlockByCfgId(Feature.syncCentre) && isReady(),
      );
    }
  }
}
