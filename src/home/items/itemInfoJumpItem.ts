/*
 * Shows one row of the jump table as a place to go to. The row is drawn once both the id and
 * start() have come, in either order, and each later setData() draws it again. A tap hands the id
 * to JumpManager and then emits the close event.
 */
import { JumpManager } from '../../data/JumpManager';
import { UnlockManager } from '../../data/UnlockManager';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { logger } from '../../foundation/tools/logger';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';

/** A place that gives an item; a tap goes there. A place that is still closed tells when it opens. */
export class itemInfoJumpItem extends Thor {
  static override readonly className: string = 'itemInfoJumpItem';

  private jumpId = 0;
  private is_start = false;

  setData(jumpId: number): void {
    this.jumpId = jumpId;
    this.updateUI();
  }

  override start(): void {
    this.is_start = true;
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    // setData() may come before start(); the id is then only stored, and start() does the drawing.
    if (!this.is_start) return;
    const row = AppMain.Invoke.Config.get('jump')?.getRowFromColName('id', this.jumpId);
    // An id that the table doesn't have hides the whole row; a later known id brings it back.
    this.node.active = Boolean(row);
    if (!row) return;
    const { _icon, _labName, _labLock, _next } = this.$ui;
    const unlockId = row.getValFromColName<number>('unlock_id');
    const unlocks = UnlockManager.getInstance();
    // An unlock_id of 0 or none means that the place is open. Otherwise lock holds the text and
    // its parameters, and being non-null it also drives the grey icon, the dim name and the hidden
    // arrow below.
    const lock = unlockId && !unlocks.isUnlockByCfgId(unlockId) ? unlocks.getI18nUnlockTips(unlockId) : null;
    AppMain.Invoke.Loader.loadSpriteFrame(
      `$bundleRes/public/img/jumpIcon/${row.getValFromColName('icon')}`,
      _icon.$Sprite,
    );
    _icon.$Sprite.gray = Boolean(lock);
    _labName.$i18nLabel.init(row.getValFromColName('name'));
    _labName.$Label.color = lock ? color.dim : color.text;
    // The name is centred when it stands alone and shifted by 9 when the lock text shares the row.
    _labName.$Widget.place = { left: 52, centerY: lock ? 9 : 0 };
    _next.active = !lock;
    _labLock.active = Boolean(lock);
    if (lock) _labLock.$i18nLabel.init(lock.string, lock.params);
  }

  _onTouchEnd(): void {
    logger.log(`jumpId= ${this.jumpId}`);
    JumpManager.jump(this.jumpId);
    // Emitted after the jump call, for open and locked rows alike.
    Event.emit(EventKeyEnum.itemInfoOther_close);
  }
}
