import type { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { DataThor } from '../../foundation/ui/DataThor';
import { getItems } from '../../home/items/getItems';
import type { ItemEntry } from '../../net/protocol';
import { pvpPointsRaceHelper } from './pvpPointsRaceHelper';

export interface RaceBox {
  /** Challenges of the season that open it. */
  count: number;
  reward: ItemEntry[];
  /** How far its bubble gives way to the edge of the screen. */
  moveL?: number;
}

/** What so many challenges bring, whether they were won or not. */
export class pvpPointsRaceBox extends DataThor<RaceBox> {
  static override readonly className: string = 'pvpPointsRaceBox';

  override start(): void {
    Event.on(EventKeyEnum.pvpPointsRaceBox_close_other_reward_info, this.closeBubble, this);
    Event.on(EventKeyEnum.pvePointsRace_update_boxList, this.updateUI, this);
    super.start();
  }

  protected override show({ count, reward, moveL = 0 }: RaceBox): void {
    const { $ui, node } = this;
    const { receiveGiftArr = [], quarterChallengeCount = 0 } = pvpPointsRaceHelper.getMyData() ?? {};
    const isTaken = receiveGiftArr.includes(count);
    const isReady = !isTaken && quarterChallengeCount >= count;
    $ui._closed.active = !isTaken && !isReady;
    $ui._open.active = isTaken || isReady;
    $ui._open.opacity = isTaken ? 100 : 255;
    $ui._tick.active = isTaken;
    $ui._glow.active = isReady;
    node.getChildByName('ReminderBadge')!.active = isReady;
    $ui._labClosed.$Label.string = $ui._labOpen.$Label.string = String(count);
    $ui._labBubble.$i18nLabel.init('3_pvpPointsRace14', [count]);
    $ui._rewards.$rewardRow.setData(reward);
    $ui._bubble.$Widget.place = { ...$ui._bubble.$Widget.place, centerX: -moveL };
    $ui._pointer.$Widget.place = { ...$ui._pointer.$Widget.place, centerX: moveL };
    this.wait(isReady);
  }

  /** One that waits to be opened can't stand still. */
  private wait(isReady: boolean): void {
    const { _open } = this.$ui;
    tweens.stop(_open);
    _open.scale = 1;
    if (!isReady) return;
    tween<Node>(_open).to(0.5, { scale: 1.08 }, 'sineInOut').to(0.5, { scale: 1 }, 'sineInOut').forever().start();
  }

  private closeBubble(kept: number | null): void {
    if (this.data?.count !== kept) this.$ui._bubble.active = false;
  }

  _onClosedTouchEnd(): void {
    Event.emit(EventKeyEnum.pvpPointsRaceBox_close_other_reward_info, this.data!.count);
    this.$ui._bubble.active = !this.$ui._bubble.active;
  }

  _onOpenTouchEnd(): void {
    const { count, reward } = this.data!;
    if (!pvpPointsRaceHelper.isReady(count)) return;
    pvpPointsRaceHelper.receiveGift({ challengeCount: count }, () => {
      getItems.show({ getItemList: reward, i18nTitleString: '3_pvpPointsRace15' });
      Event.emit(EventKeyEnum.pvePointsRace_update_boxList);
    });
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    pvpPointsRaceBox: pvpPointsRaceBox;
  }
}
