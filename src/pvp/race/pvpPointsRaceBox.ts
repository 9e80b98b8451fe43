/*
 * Shows one reward box and lets the player look into it or open it. The page hands over the count
 * and the reward, but whether the box is closed, ready or taken is read from pvpPointsRaceHelper
 * at each drawing, so an event is enough to bring it up to date. Opening goes through the helper,
 * which notes the gift, and then an event redraws the boxes and the page's bar.
 */
import { tween, tweens } from '../../engine/time/Tween';
import { Button } from '../../engine/ui/Button';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { redDot, showDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, has, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { getItems } from '../../home/items/rewards/getItems';
import { rewards } from '../../home/items/rewards/rewardRow';
import type { ItemEntry } from '../../net/protocol';
import { pvpPointsRaceHelper } from './pvpPointsRaceHelper';

/**
 * The count is also the box's identity: taken gifts, the request to open one and the closing of
 * bubbles all go by it.
 */
interface RaceBox {
  /** Challenges of the season that open it. */
  count: number;
  reward: ItemEntry[];
  /** How far its bubble gives way to the edge of the screen. */
  moveL?: number;
}

/** A box on the bar of challenges: what so many of them bring, won or not. Its bubble tells what is in it. */
export class pvpPointsRaceBox extends DataThor<RaceBox> {
  override start(): void {
    Event.on(EventKeyEnum.pvpPointsRaceBox_close_other_reward_info, this.closeBubble, this);
    Event.on(EventKeyEnum.pvePointsRace_update_boxList, this.updateUI, this);
    super.start();
  }

  protected override show({ count, reward, moveL = 0 }: RaceBox): void {
    const { $ui, node } = this;
    // Before the record is there nothing counts as taken or reached, so a box that asks for at
    // least one challenge shows as closed.
    const { receiveGiftArr = [], quarterChallengeCount = 0 } = pvpPointsRaceHelper.getMyData() ?? {};
    const isTaken = receiveGiftArr.includes(count);
    // With a count of 10, 7 challenges leave it closed and 12 make it ready; once 10 is among the
    // gifts received it stays open, but faded and ticked.
    const isReady = !isTaken && quarterChallengeCount >= count;
    $ui._closed.active = !isTaken && !isReady;
    $ui._open.active = isTaken || isReady;
    $ui._open.opacity = isTaken ? 100 : 255;
    $ui._tick.active = isTaken;
    $ui._glow.active = isReady;
    showDot(node, isReady);
    $ui._labClosed.$Label.string = $ui._labOpen.$Label.string = count;
    $ui._labBubble.$i18nLabel.init('3_pvpPointsRace14', [count]);
    $ui._rewards.$rewardRow.setData(reward);
    // Bubble and pointer move by the same amount in opposite directions. The pointer is part of
    // the bubble, so with 40 the bubble goes to -40 and the pointer still ends up over the box.
    $ui._bubble.$Widget.place = { ...$ui._bubble.$Widget.place, centerX: -moveL };
    $ui._pointer.$Widget.place = { ...$ui._pointer.$Widget.place, centerX: moveL };
    this.wait(isReady);
  }

  /** One that waits to be opened can't stand still. */
  private wait(isReady: boolean): void {
    const { _open } = this.$ui;
    // `show` runs again with each update. Without this the endless tweens would pile up, and a
    // stopped one could leave the chest at a size in between.
    tweens.stop(_open);
    _open.scale = 1;
    if (!isReady) return;
    tween(_open).to(0.5, { scale: 1.08 }, 'sineInOut').to(0.5, { scale: 1 }, 'sineInOut').forever().start();
  }

  private closeBubble(kept: number | null): void {
    // The box whose count is passed keeps its bubble as it is; null spares none.
    if (this.data?.count !== kept) this.$ui._bubble.active = false;
  }

  _onClosedTouchEnd(): void {
    // Passing its own count closes the others only. If it closed this one too, the line below
    // would open it again, and a second tap could never close a bubble.
    Event.emit(EventKeyEnum.pvpPointsRaceBox_close_other_reward_info, this.content.count);
    this.$ui._bubble.active = !this.$ui._bubble.active;
  }

  _onOpenTouchEnd(): void {
    const { count, reward } = this.content;
    // A box already taken shows the open chest as well, so its taps arrive here and must end here.
    if (!pvpPointsRaceHelper.isReady(count)) return;
    pvpPointsRaceHelper.receiveGift({ challengeCount: count }, () => {
      getItems.show({ getItemList: reward, i18nTitleString: '3_pvpPointsRace15' });
      // The helper has put the count among the gifts by now, so this redraw finds the box taken.
      Event.emit(EventKeyEnum.pvePointsRace_update_boxList);
    });
  }
}

const chest = { top: 0, width: 76, height: 76 };
const count = { bottom: 0, size: 17, bold: true } as const;

/**
 * The names must fit what `show` and the touch handlers use. Both chests are buttons on the same
 * spot, and since only one is active at a time, a tap either shows the bubble or opens the box.
 */
export default widget(pvpPointsRaceBox, 84, 104, [
  picture('_glow', 'ui/glow', { top: -12, width: 104, height: 104, color: color.amber, shines: true, active: false }),
  picture('_closed', '$bundleRes/public/itemIcon/chest_1', { ...chest, with: has(Button) }, [
    text('_labClosed', { ...count, bottom: -28, color: color.dim }),
  ]),
  picture('_open', '$bundleRes/public/itemIcon/chest_4', { ...chest, active: false, with: has(Button) }, [
    text('_labOpen', { ...count, bottom: -28 }),
  ]),
  picture('_tick', 'ui/check', { top: 24, width: 28, height: 28, active: false }),
  redDot({ right: 6, top: 8 }),
  box('_bubble', { bottom: 108, width: 250, height: 116, active: false }, [
    framed('ground', 'ui/panelOn', { ...whole, blocks: true }),
    picture('_pointer', 'ui/arrow', { bottom: -14, width: 20, height: 16, color: color.cyan, angle: 180 }),
    text('_labBubble', { left: 10, right: 10, top: 10, size: 17, align: 'center', color: color.cyan }),
    rewards('_rewards', { bottom: 12, width: 230, size: 64, most: 3, justify: 'center' }),
  ]),
]);

/**
 * Adds the class to the known component names for the type checker; nothing of it exists at
 * runtime.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    pvpPointsRaceBox: pvpPointsRaceBox;
  }
}
