import { ActivityHelper } from '../../activity/ActivityHelper';
import { ActivityType } from '../../activity/activities';
import type { Deed } from '../../activity/deeds';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import type { ActivityInfo, BuildData, ItemEntry } from '../../net/protocol';
import type { Odds, Target } from '../PoolRules';
import { type DrawNum, Pool, type Promised, rules } from './Pool';
import { poolRow } from './poolRows';

/** What the server keeps of the player in such an event. */
interface EventBuild extends BuildData {
  /** The place of the chosen unit among the pool's targets. */
  dropIndex?: number;
  /** Claimed rewards for so many draws. */
  exchangeMap?: Record<string, number>;
}

/** A pool that comes and goes with its event. */
export abstract class EventPool extends Pool {
  override readonly freeWord = '8_dailyGift_1';

  constructor(readonly activity: ActivityInfo) {
    super(poolRow(activity.dataList.sum!));
  }

  get state(): EventBuild {
    const { type, activityId } = this.activity;
    return ActivityHelper.getActivityData<EventBuild>(type, activityId) ?? {};
  }

  protected override wordsFor(heroId?: number): Promised['words'] {
    return heroId ? super.wordsFor(heroId) : ['4_wish40', '4_wish42', '8_build_9', '5_build4'];
  }

  get endsAt(): number {
    return AppMain.Invoke.userData.getActivityTime(this.activity.endTime ?? []);
  }

  get isRunning(): boolean {
    return ActivityHelper.isValidTimeByActivityInfo(this.activity);
  }

  /** The server tells what has changed before it answers. */
  act(args: Deed<'wishBuild'>, done: (rewards: ItemEntry[]) => void): void {
    const { type, activityId } = this.activity;
    ActivityHelper.ActivityHelper_sendMsg(type, { activityId, ...args }, ({ result: { rewards = [] } }) =>
      done(rewards),
    );
  }

  protected send(num: DrawNum, done: (rewards: ItemEntry[]) => void): void {
    this.act({ num }, done);
  }

  protected override isReady(): boolean {
    if (this.isRunning) return true;
    TooltipText.i18nShow('7_activity57');
    return false;
  }
}

/** `freeTime` is when the last free draw was. */
export class LimitedPool extends EventPool {
  get isFree(): boolean {
    const delay = 1000 * this.row.summon_freedelay;
    return delay > 0 && AppMain.Invoke.userData.getServerTime() >= (this.state.freeTime ?? 0) + delay;
  }
}

/** `freeTime` is when the next free draw is due. */
export class WishPool extends EventPool {
  get isFree(): boolean {
    const { freeTime } = this.state;
    const hasDelay = this.row.summon_freedelay > 0;
    return hasDelay && Boolean(freeTime) && AppMain.Invoke.userData.getServerTime() > freeTime!;
  }

  /** Units to choose from, each with the draws after which it is sure. */
  get targets(): Target[] {
    return rules().targets(this.row);
  }

  get target(): Target | undefined {
    return this.targets[this.state.dropIndex ?? -1];
  }

  override get odds(): Odds {
    return rules().odds(this.row, undefined, this.target);
  }

  protected override isReady(): boolean {
    if (!super.isReady()) return false;
    if (this.target) return true;
    TooltipText.i18nShow('5_buildWish6');
    return false;
  }

  protected override isPaid(num: DrawNum): boolean {
    const isPaid = super.isPaid(num);
    if (!isPaid && num === 1) TooltipText.i18nShow('4_wish23');
    return isPaid;
  }
}

/** The build that runs now and is open to the player. */
function running<P extends EventPool>(type: ActivityType, of: new (activity: ActivityInfo) => P): P | undefined {
  const activity = ActivityHelper.getEnableActivityByType(type);
  if (!activity) return undefined;
  const pool = new of(activity);
  const unlock = pool.row.system_open;
  return !unlock || UnlockManager.getInstance().isUnlockByCfgId(unlock) ? pool : undefined;
}

export const limitedPool = () => running(ActivityType.limitBuild, LimitedPool);
export const wishPool = () => running(ActivityType.wishBuild, WishPool);
