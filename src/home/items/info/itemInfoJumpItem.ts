/*
 * Draws one source of an item from its jump id and leads there on a tap. `show` finds the row of
 * the id in the table "jump" and asks `JumpManager.lockOf` whether to draw it open or locked. The
 * tap gives the same id to `JumpManager.jump` and then emits the event on which ItemDialog closes.
 */
import { JumpManager } from '../../../data/jumps/JumpManager';
import { Button } from '../../../engine/ui/Button';
import { AppMain } from '../../../foundation/AppMain';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { color } from '../../../foundation/layout/look';
import { framed, has, picture, text, whole, widget } from '../../../foundation/layout/pieces';
import { logger } from '../../../foundation/tools/logger';
import { DataThor } from '../../../foundation/ui/DataThor';

/** A place that gives an item; a tap goes there. A place that is still closed tells when it opens. */
export class itemInfoJumpItem extends DataThor<number> {
  protected override show(jumpId: number): void {
    const row = AppMain.Invoke.Config.get('jump')?.getRowFromColName('id', jumpId);
    // Set both ways, so a row hidden for an unknown id comes back when it gets a known one.
    this.node.active = Boolean(row);
    if (!row) return;
    const { _icon, _labName, _labLock, _next } = this.$ui;
    const lock = JumpManager.lockOf(jumpId);
    AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/img/jumpIcon/${row.icon}`, _icon.$Sprite);
    _icon.$Sprite.gray = Boolean(lock);
    _labName.$i18nLabel.init(row.name);
    _labName.$Label.color = lock ? color.dim : color.text;
    // An open place has its name in the middle. A locked one moves it to 10, because the lock text
    // takes the second line at -12.
    _labName.$Widget.place = { left: 52, centerY: lock ? 10 : 0 };
    _next.active = !lock;
    _labLock.active = Boolean(lock);
    if (lock) _labLock.$i18nLabel.init(lock.string, lock.params);
  }

  _onTouchEnd(): void {
    logger.log(`jumpId= ${this.data}`);
    // Locked places come this way too, and the close event follows in either case.
    JumpManager.jump(this.data);
    Event.emit(EventKeyEnum.itemInfoOther_close);
  }
}

export default widget(
  itemInfoJumpItem,
  354,
  56,
  [
    framed('ground', 'ui/row', whole),
    picture('_icon', '', { left: 10, width: 32, height: 32 }),
    text('_labName', { left: 52, width: 262, size: 18 }),
    text('_labLock', { left: 52, width: 288, centerY: -12, size: 16, color: color.dim, active: false }),
    picture('_next', 'ui/next', { right: 14, width: 10, height: 17 }),
  ],
  { with: has(Button) },
);
