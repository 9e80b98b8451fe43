/*
 * Shows a tab of the store and reacts to touches on it. The store screen passes in title, state
 * and a choose callback, so the tab itself knows nothing of how a shop is opened. shopTab builds
 * the same tab in different sizes, here for the main column and elsewhere for the row of sub-tabs.
 */
import { Reminder } from '../../data/reminders/Reminder';
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { Button } from '../../engine/ui/Button';
import { redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { dressFrame, framed, has, type Piece, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';

export interface ShopTab {
  title: string;
  isChosen: boolean;
  /** The feature that it waits for; 0: it is open. */
  locked: number;
  /**
   * All shops behind the tab, locked ones included; the reminder is asked about the whole group.
   */
  shopIds: number[];
  choose(): void;
}

/** What a lock takes from the title's room, with the gap between them. */
const lockWidth = 32;

/** A tab of the stores: some shops of one kind, or one of these. */
export class shop_item1 extends DataThor<ShopTab> {
  protected override show({ title, isChosen, locked, shopIds }: ShopTab): void {
    const { _ground, _labTitle, _locked } = this.$ui;
    dressFrame(_ground, isChosen ? 'ui/panelOn' : 'ui/panel');
    _labTitle.$i18nLabel.init(title);
    // Being chosen outweighs being locked: a locked shop that is on show still has the bright
    // title.
    _labTitle.$Label.color = isChosen ? color.cyan : locked ? color.dim : color.text;
    _locked.active = locked > 0;
    const { place } = _labTitle.$Widget;
    // Both ways are needed, since the tab may be filled again. With an edge of 18 the right side
    // goes to 32 for the lock and returns to 18, taken from the untouched left side.
    _labTitle.$Widget.place = { ...place, right: locked ? lockWidth : place.left };
    _ground.$Reminder.refreshReminder(ReminderProfessionType.ShopExistFreeByShopIds, shopIds);
  }

  _onGroundTouchEnd(): void {
    const { locked, isChosen, choose } = this.content;
    // A locked tab only tells what it waits for and does not call choose. Touching the chosen tab
    // does nothing.
    if (locked) UnlockManager.getInstance().showUnlockTips(locked);
    else if (!isChosen) choose();
  }
}

export const shopTab = (width: number, height: number, edge: number): Piece =>
  widget(shop_item1, width, height, [
    framed(
      '_ground',
      'ui/panel',
      {
        ...whole,
        with: (node) => {
          has(Button)(node);
          has(Reminder)(node);
        },
      },
      [
        text('_labTitle', { left: edge, right: edge, size: 19, weight: 600, align: edge > 10 ? 'left' : 'center' }),
        picture('_locked', 'ui/lock', { right: 10, width: 16, height: 19, color: color.dim }),
        redDot(),
      ],
    ),
  ]);

export default shopTab(176, 54, 18);
