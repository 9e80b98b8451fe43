import type { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import type { Find } from './finds';

/** What a touch on a find does: a long one always tells what it is. */
export interface ShownFind extends Find {
  /** Language key over the target. */
  title: string;
  choose(): void;
  tell(): void;
}

const spent = '#7d7d7d';

export class wishItemPrefab extends DataThor<ShownFind> {
  static override readonly className: string = 'wishItemPrefab';

  protected override show({ pos, item, isSpent, isTarget, title }: ShownFind): void {
    const { Bag, Card, Loader } = AppMain.Invoke;
    const { $ui } = this;
    $ui._btn.active = !isTarget;
    $ui._target.active = $ui._glow.active = isTarget;
    Loader.loadSpriteFrame(isTarget ? 'ui/draw/targetRock' : `ui/draw/rock${pos}`, $ui._rock.$Sprite);
    $ui._rock.setSize(isTarget ? 340 : 184, isTarget ? 260 : 144);
    $ui._empty.active = !item;
    $ui._card.active = Boolean(item);
    $ui._labName.active = Boolean(item);
    $ui._labTarget.$i18nLabel.init(title);
    if (!item) return;
    $ui._icon.$itemIconPrefab.setData({
      id: item.id,
      num: item.num > 1 ? item.num : undefined,
      isAllowPreventSwallow: true,
    });
    $ui._icon.$itemIconPrefab.$ui._picture.$Sprite.color = isSpent ? spent : '#ffffff';
    if (!isTarget) return;
    Loader.loadSpriteFrame(`ui/draw/target/${Card.GetHeroResourceById(item.id)}`, $ui._card.$Sprite);
    $ui._labName.$i18nLabel.init(Bag.GetNameById(item.id));
  }

  /** What lies here. */
  get itemId(): number {
    return this.data?.item?.id ?? 0;
  }

  get isTarget(): boolean {
    return this.data?.isTarget ?? false;
  }

  /** The beam has found it. */
  flash(): void {
    const node: Node = this.isTarget ? this.$ui._target : this.$ui._btn;
    tweens.stop(node);
    node.scale = 1.35;
    tween(node).to(0.35, { scale: 1 }, 'cubicOut').start();
  }

  _onBtnTouchEnd(): void {
    this.data?.tell();
  }

  _onTargetTouchEnd(): void {
    this.data?.choose();
  }

  _onTargetTouchLong(): void {
    if (this.data?.item) this.data.tell();
  }
}
