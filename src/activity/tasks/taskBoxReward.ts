import type { Point } from '../../engine/node/matrix';
import { NodeEvent } from '../../engine/node/Node';
import { capture, Touch } from '../../engine/touch/TouchEvent';
import { touchArea } from '../../foundation/layout/controls';
import { framed, screen, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import type { Line } from '../../home/items/rewards/claimRow';
import { rewards } from '../../home/items/rewards/rewardRow';
import type { ItemEntry } from '../../net/protocol';

interface BoxTip {
  title: Line;
  rewards: ItemEntry[];
  /** In the world: the tip stands below it, or above where there is no room. */
  at: Point;
}

/** What a box holds; the next touch puts it away, and a turn of the phone, which moves the box. */
export class taskBoxReward extends DataThor<BoxTip> {
  protected override show({ title: [key, params = []], rewards, at }: BoxTip): void {
    const { _tip, _txtPoints, _rewards } = this.$ui;
    const { x, y } = this.node.fromWorld(at);
    const edge = this.node.width / 2 - _tip.width / 2 - 16;
    const hasRoom = y - _tip.height > -this.node.height / 2;
    const boxHeight = 130;
    const middle = hasRoom ? y - _tip.height / 2 : y + boxHeight + _tip.height / 2;
    _tip.setPosition(Math.max(-edge, Math.min(edge, x)), middle);
    _txtPoints.$i18nLabel.init(key, params);
    _rewards.$rewardRow.setData(rewards);
  }

  override start(): void {
    super.start();
    for (const end of [Touch.end, Touch.cancel]) this.$ui._tip.on(capture(end), () => this.closeSoon());
    this.node.on(NodeEvent.sizeChanged, this.closeSoon, this);
  }

  /** What lies beneath is touched all the same. */
  _onMaskTouchStart(): boolean {
    this.closeSoon();
    return false;
  }

  /** What was touched hears it first. */
  private closeSoon(): void {
    this.scheduleOnce(() => this.close(), 0);
  }
}

export default screen(taskBoxReward, [
  touchArea('_mask'),
  framed('_tip', 'ui/popup', { width: 300, height: 146, blocks: true }, [
    text('_txtPoints', { top: 14, left: 16, right: 16, size: 18, align: 'center' }),
    rewards('_rewards', { top: 50, left: 16, right: 16, size: 78, most: 3, justify: 'center' }),
  ]),
]);
