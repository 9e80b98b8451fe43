import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/fillRows';
import { netPayHelper } from '../../net/netPayHelper';
import type { ActivityInfo } from '../../net/protocol';
import { ActivityHelper } from '../ActivityHelper';
import { ActivityType } from '../activities';
import { eventPacks } from '../packs/eventPacks';
import present from './christmasGiftItemPrefab.layout';

/** Presents under the crane. */
export class christmasGiftPrefab extends Thor {
  static override readonly className: string = 'christmasGiftPrefab';

  private packs: ActivityInfo | undefined;

  /** `activity` tells until when; the packs belong to another one of the list. */
  setActivity(activity: ActivityInfo | undefined, all: ActivityInfo[]): void {
    this.packs = all.find(({ type }) => type === ActivityType.limitTimeGift);
    if (activity) this.$ui._timeLeft.$Countdown.until(AppMain.Invoke.userData.getActivityTime(activity.endTime ?? []));
    this.updateUI();
  }

  override start(): void {
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    const { packs } = this;
    if (!packs) return;
    ActivityHelper.markSeen(packs);
    const state = ActivityHelper.getActivityData(packs.type, packs.activityId) ?? {};
    // All that is in them lies open already.
    const buy = (payId: number) => netPayHelper.pay(payId);
    fillRows(this.$ui._presents, present, eventPacks(packs, state, buy));
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    christmasGiftPrefab: christmasGiftPrefab;
  }
}
