/*
 * Draws one tab of the recharge menu and tells when it is tapped. A tap changes nothing in the
 * cell: it sends the id by `rechargePrefab_select`, the screen chooses the tab and fills the menu
 * again, and `show` then compares `id` with `curId` to dress the cell as open or closed.
 */
import { AppMain } from '../foundation/AppMain';
import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';
import { dottedButton, redDot } from '../foundation/layout/controls';
import { color } from '../foundation/layout/look';
import { dressFrame, framed, picture, text, whole, widget } from '../foundation/layout/pieces';
import { DataThor } from '../foundation/ui/DataThor';
import { rechargeDots } from './openShop';

export interface TabCellData {
  id: number;
  /** The tab that is open. */
  curId: number;
}

const pictures = 'mainScene/img/rechargePrefab/item/';

/** A tab in the menu of the recharge screen. */
export class recharge_item extends DataThor<TabCellData> {
  protected override show({ id, curId }: TabCellData): void {
    const { Config, Loader } = AppMain.Invoke;
    const { _ground, _labTitle, _img1, _img2 } = this.$ui;
    dressFrame(_ground, id === curId ? 'ui/panelOn' : 'ui/panel');
    _labTitle.$Label.color = id === curId ? color.cyan : color.text;
    // A tab without an entry in `rechargeDots` watches no reminders.
    this.node.$Reminder.refreshReminder(rechargeDots[id] ?? []);
    _labTitle.$i18nLabel.init(Config.getRowAttr('rechargeShopConfig', 'id', id, 'menu_1_text') ?? '');
    // Both pictures lie in the same place, so exactly one is active.
    _img1.active = id !== curId;
    _img2.active = id === curId;
    Loader.loadSpriteFrame(`${pictures}${id}_1`, _img1.$Sprite);
    Loader.loadSpriteFrame(`${pictures}${id}_2`, _img2.$Sprite);
  }

  _onTouchEnd(): void {
    // Sent for the open tab too, which is then shown anew.
    if (this.data) Event.emit(EventKeyEnum.rechargePrefab_select, this.data.id);
  }
}

const icon = { left: 14, width: 26, height: 26 };

export default widget(
  recharge_item,
  176,
  54,
  [
    framed('_ground', 'ui/panel', whole),
    picture('_img1', '', icon),
    picture('_img2', '', icon),
    text('_labTitle', { left: 52, right: 12, size: 20, weight: 600 }),
    redDot({ top: 0 }),
  ],
  {
    with: dottedButton,
  },
);
