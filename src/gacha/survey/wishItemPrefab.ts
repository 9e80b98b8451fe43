/*
 * Shows one place of a survey's field, either as a small icon or as the large gold target, and
 * passes touches on to the functions that came with the data. `show` switches between the two
 * forms and fills the one in use. The getters and touch handlers read the same data later, so they
 * follow whatever was shown last. `flash` makes the visible form jump as the beam finds it.
 */
import type { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { box, framed, has, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import itemIcon from '../../home/items/itemIconPrefab';
import type { Find } from './finds';

/** What a touch on a find does: a long one always tells what it is. */
export interface ShownFind extends Find {
  /** Language key over the target. */
  title: string;
  /**
   * Run by a short touch on the target.
   */
  choose(): void;
  /**
   * Run by a touch on an ordinary find, or a long one on a target that is set.
   */
  tell(): void;
}

/**
 * Tints the icon of a find that has reached its limit.
 */
const spent = '#7d7d7d';

/** A find on its rock; the one that is looked for is larger and gold. */
export class wishItemPrefab extends DataThor<ShownFind> {
  protected override show({ pos, item, isSpent, isTarget, title }: ShownFind): void {
    const { Bag, Card, Loader } = AppMain.Invoke;
    const { $ui } = this;
    $ui._btn.active = !isTarget;
    $ui._target.active = $ui._glow.active = isTarget;
    // The ordinary rocks are told apart by place: the one at 3 loads `ui/draw/rock3`.
    Loader.loadSpriteFrame(isTarget ? 'ui/draw/targetRock' : `ui/draw/rock${pos}`, $ui._rock.$Sprite);
    // Both sizes are set each time, so the node can change from one form to the other.
    $ui._rock.setSize(isTarget ? 340 : 184, isTarget ? 260 : 144);
    // Frame and plus sign take turns with card and name, depending on whether a target is set.
    $ui._empty.active = !item;
    $ui._card.active = Boolean(item);
    $ui._labName.active = Boolean(item);
    $ui._labTarget.$i18nLabel.init(title);
    // An empty target is finished here, with its title and plus sign; everything below needs an
    // item.
    if (!item) return;
    $ui._icon.$itemIconPrefab.setData({
      id: item.id,
      num: item.num,
      isAllowPreventSwallow: true,
    });
    // White is set as well, so that the grey does not stay when the node shows another find.
    $ui._icon.$itemIconPrefab.$ui._picture.$Sprite.color = isSpent ? spent : '#ffffff';
    if (!isTarget) return;
    Loader.loadSpriteFrame(`ui/draw/target/${Card.GetHeroResourceById(item.id)}`, $ui._card.$Sprite);
    $ui._labName.$i18nLabel.init(Bag.GetNameById(item.id));
    $ui._labNum.$Label.string = item.num;
  }

  /** What lies here. */
  get itemId(): number {
    // 0 before any data has come, and for an empty target.
    return this.data?.item?.id ?? 0;
  }

  get isTarget(): boolean {
    return this.data?.isTarget ?? false;
  }

  /** The beam has found it. */
  flash(): void {
    // Only one of the two forms is active, so the jump has to go to that one.
    const node: Node = this.isTarget ? this.$ui._target : this.$ui._btn;
    // Ends a jump still under way, which would otherwise pull at the same scale as the new one.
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

  /**
   * An empty target has nothing to tell, so a long touch does nothing there.
   */
  _onTargetTouchLong(): void {
    if (this.data?.item) this.data.tell();
  }
}

const pressable = has(Button);

export default widget(wishItemPrefab, 10, 10, [
  picture('_rock', '', { centerY: -10, width: 184, height: 144 }),
  picture('_glow', 'ui/glow', {
    width: 420,
    height: 420,
    shines: true,
    color: color.amber,
    opacity: 130,
    active: false,
  }),
  box('_btn', { width: 84, height: 84, blocks: true, with: pressable }, [
    placed('_icon', itemIcon, { ...whole, width: 78, height: 78 }),
  ]),
  box('_target', { width: 168, height: 196, active: false }, [
    picture('_card', '', { top: 0, width: 168, height: 168 }, [
      text('_labNum', { right: 8, top: 6, width: 60, size: 20, bold: true, outline: 2 }),
    ]),
    box('_empty', { top: 0, width: 168, height: 168, active: false }, [
      framed('frame', 'ui/panelAmber', whole),
      picture('add', 'ui/icon/add', { width: 60, height: 60, color: color.amber }),
    ]),
    text('_labName', { top: 124, left: 6, right: 6, size: 20, bold: true, align: 'center' }),
    framed('tag', 'ui/bandTitle', { bottom: 2, width: 146, height: 32 }, [
      text('_labTarget', { size: 18, bold: true, left: 18, right: 18, align: 'center', color: color.onAmber }),
    ]),
  ]),
]);
