/*
 * Shows a reward's icon and, where the layout has one, its name, after an optional entrance. Data
 * may come before `start`: setData then only keeps it, and `start` enters once the cell's scale is
 * known.
 */
import { tween, tweens } from '../../../engine/time/Tween';
import { AppMain } from '../../../foundation/AppMain';
import { placed, text, widget } from '../../../foundation/layout/pieces';
import { Thor } from '../../../foundation/ui/Thor';
import itemIcon from '../itemIconPrefab';
import type { RewardEntry } from './getItems';

/** A reward with its name; a new one drops in when its turn comes. */
export class rewardItem extends Thor {
  private entry: RewardEntry | null = null;
  private wait: number | undefined;
  /** Lists may make their cells smaller. */
  private scale = 1;

  setData(entry: RewardEntry): void {
    this.entry = entry;
    // Kept apart from the entry, because getItems clears `arriveAfter` once the list has been set
    // up.
    this.wait = entry.arriveAfter;
    if (this.started) this.enter();
  }

  override start(): void {
    // Read before the first entrance, which changes the node's scale.
    this.scale = this.node.scale;
    this.enter();
  }

  private enter(): void {
    const { node, wait, scale } = this;
    // A cell given new data may still be in the middle of its last entrance.
    tweens.stop(node);
    // A wait of 0 still plays the entrance; only undefined skips it.
    if (wait === undefined) {
      Object.assign(node, { scale, opacity: 255 });
      return this.show();
    }
    Object.assign(node, { scale: 1.5 * scale, opacity: 0 });
    tween(node)
      .delay(wait)
      .call(() => this.show())
      .to(0.18, { scale, opacity: 255 }, 'cubicIn')
      .start();
  }

  private show(): void {
    if (!this.entry) return;
    const { Bag } = AppMain.Invoke;
    const { _icon, _labName } = this.$ui;
    _icon.$itemIconPrefab.setData(this.entry);
    // rewardIcon and smallReward use this class without a `_labName`.
    _labName?.$i18nLabel.init(Bag.GetNameById(this.entry.id));
    if (_labName) _labName.$Label.color = Bag.GetColorValueById(this.entry.id);
  }
}

export default widget(rewardItem, 120, 164, [
  placed('_icon', itemIcon, { top: 16 }),
  text('_labName', { bottom: 0, width: 112, height: 44, size: 18, weight: 600, flow: 'fit', valign: 'top' }),
]);
