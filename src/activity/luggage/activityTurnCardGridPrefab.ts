/*
 * Draws one locker, shut with a numbered plate or open with its find, and plays a short jump when
 * it opens in view. The panel sends fresh data on each redraw; `show` compares it with the last to
 * tell a door just opened from one that was open before. A touch on a shut locker calls `open`, on
 * an open one it shows the item.
 */
import { tween, tweens } from '../../engine/time/Tween';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { fill, has, picture, text, widget } from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { itemInfoPrefab } from '../../home/items/info/itemInfoPrefab';
import { thingPicture } from '../../home/items/thingPicture';
import type { ItemEntry } from '../../net/protocol';

export interface Locker {
  number: number;
  /** What lies in it, once it is open. */
  find?: ItemEntry;
  isGrand: boolean;
  open(): void;
}

const paints = 5;

/** A locker: shut until its key is paid for, then open for everybody to see. */
export class activityTurnCardGridPrefab extends DataThor<Locker> {
  /**
   * What was drawn last, kept to notice the moment of opening.
   */
  private before: Locker | null = null;

  protected override show(locker: Locker): void {
    const { number, find, isGrand } = locker;
    const { $ui } = this;
    const { Loader } = AppMain.Invoke;
    // Mixes the pictures by number: 203 gives (1421 + 40) % 5 = 1, 204 gives 3, and a locker keeps
    // its picture from one redraw to the next.
    const door = find
      ? `lockerOpen${isGrand ? 'Gold' : ''}`
      : `lockerShut${(number * 7 + Math.floor(number / 5)) % paints}`;
    Loader.loadSpriteFrame(`ui/event/${door}`, $ui._door.$Sprite);
    $ui._plate.active = !find;
    $ui._labNumber.$Label.string = number;
    $ui._find.active = Boolean(find);
    $ui._labNum.$Label.string = find ? CoinTool.overLength(find.num) : '';
    if (find) Loader.loadSpriteFrame(thingPicture(find.id), $ui._find.$Sprite);
    // The number is compared because the node may now stand for another locker, and an open one
    // drawn for the first time must not jump.
    if (find && this.before?.number === number && !this.before.find) this.jump();
    this.before = locker;
  }

  /** What is found jumps a little as the door swings. */
  private jump(): void {
    const { _find } = this.$ui;
    // A jump still under way is stopped and the picture put back in place; otherwise `y` would be
    // taken in mid-air and become the new resting height.
    tweens.stop(_find);
    _find.$Widget.align();
    const { y } = _find;
    tween(_find)
      .set({ opacity: 0, scale: 0.6 })
      .to(0.2, { y: y + 20, opacity: 255, scale: 1.1 }, 'cubicOut')
      .to(0.2, { y, scale: 1 }, 'bounceOut')
      .start();
  }

  _onTouchEnd(): void {
    const { find, open } = this.content;
    if (find) itemInfoPrefab.show({ id: find.id });
    else open();
  }
}

const door = { width: 187, height: 180 };

export default widget(
  activityTurnCardGridPrefab,
  door.width,
  door.height,
  [
    picture('_door', '', door),
    fill('_plate', '#d8c9a4', { left: 14, top: 14, width: 52, height: 28 }, [
      text('_labNumber', { width: 48, size: 19, bold: true, align: 'center', color: '#2a2418' }),
    ]),
    picture('_find', '', { centerY: 8, width: 112, height: 112 }),
    text('_labNum', {
      right: 14,
      bottom: 10,
      width: 100,
      size: 21,
      bold: true,
      outline: 3,
    }),
  ],
  { with: has(Button) },
);
