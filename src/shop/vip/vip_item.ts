/*
 * Draws one VIP pack and sells it. show() reads the pack's config row and the player's state, then
 * sets the crate, the contents, the price and the button from them. A player whose level is too
 * low sees a dimmed card with the button still active, so the tap handler tests the level and the
 * costs itself before it sends a request. The widget below supplies the nodes under the names that
 * show() uses.
 */
import { Reminder } from '../../data/reminders/Reminder';
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import { button, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, column, framed, has, picture, placed, row, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { getItems } from '../../home/items/rewards/getItems';
import { checkCosts } from '../../home/prices/costs';
import { requestOnce } from '../../net/requestOnce';
import line from '../packs/packContent';
import packCrate, { crateSizes } from '../packs/packCrate';

/**
 * Highest crate step; crateSizes needs an entry for each step from 0 up to this one.
 */
const largest = 3;
/**
 * The size a crate has after scaling, whichever step it shows: show() divides this by the step's
 * own size.
 */
const crateSize = 0.46;

/** A pack for whoever has reached a VIP level: sold once, for diamonds. */
export class vip_item extends DataThor<number> {
  protected override show(id: number): void {
    const { Bag, Loader, userData } = AppMain.Invoke;
    const { $ui } = this;
    const level = this.row.limit_vip;
    const contents = this.row.reward;
    const [price] = this.row.cost;
    const isBought = userData.getUserInfo().commonCountData?.vipReceiveList?.includes(id) ?? false;
    const isHighEnough = userData.getVip().vip >= level;
    const terms = [i18nMgr._getLabel('2_10023', [level]), i18nMgr._getLabel('3_vip1')];
    $ui._labLevel.$i18nLabel.showPlain(terms.join(' · '));
    $ui._labLevel.$Label.color = isHighEnough ? color.amber : color.dim;
    // Four levels make a step, cut off at the largest: level 3 gives 0, level 6 gives 1, and level
    // 20 gives 5, which becomes 3.
    const step = Math.min(largest, Math.floor(level / 4));
    $ui._crateOf.$packCrate.setData({ step, contents });
    // All stand in the same room.
    $ui._stand.scale = crateSize / crateSizes[step];
    $ui._crateOf.$packCrate.setGone(isBought);
    fillRows(
      $ui._contents,
      line,
      contents.map((item) => ({ ...item, isClickShowInfo: true })),
    );
    // The rows exist only after fillRows, so they get their size here. The column's height of 108
    // holds four rows of 27.
    for (const row of $ui._contents.children) row.setSize($ui._contents.width, 27);
    $ui._btnBuy.active = !isBought;
    $ui._labBought.active = isBought;
    Loader.loadSpriteFrame(Bag.smallPicture(price.id), $ui._coin.$Sprite);
    $ui._labPrice.$Label.string = price.num;
    $ui._labPrice.$Label.color = Bag.covers(price) ? color.text : color.red;
    this.node.opacity = isHighEnough && !isBought ? 255 : 170;
    $ui._btnBuy.$Reminder.refreshReminder(ReminderProfessionType.vipReceive, id);
  }

  _onBtnBuyTouchEnd(): void {
    const id = this.content;
    const level = this.row.limit_vip;
    // The level comes first, then the costs; if either falls short, the tap ends before a request
    // goes out.
    if (AppMain.Invoke.userData.getVip().vip < level) return TooltipText.i18nShow('2_10023', [level]);
    if (!checkCosts(this.row.cost)) return;
    requestOnce('game.userHandler.buyVipPack', { id }, ({ rewards }) => getItems.show({ getItemList: rewards }));
  }

  /**
   * Looked up again on each read, from the current content. The assertions check nothing at run
   * time, so an id without a row would fail at the first property read.
   */
  private get row() {
    return AppMain.Invoke.Config.get('vipPack')!.getRowFromColName('id', this.content)!;
  }
}

const edge = { left: 12, right: 12, align: 'center' as const };

export default widget(vip_item, 222, 368, [
  framed('ground', 'ui/panelBig', whole),
  text('_labLevel', { ...edge, top: 13, size: 17, bold: true }),
  box('_stand', { bottom: 186, width: 330, height: 300, anchorY: 0 }, [placed('_crateOf', packCrate, { bottom: 0 })]),
  column('_contents', { left: 0, right: 0, top: 184, height: 108, gap: 0 }),
  button('_btnBuy', '', { left: 12, right: 12, bottom: 14, height: 50, with: has(Reminder) }, [
    row('price', { ...whole, gap: 8, justify: 'center' }, [
      picture('_coin', '', { width: 30, height: 30 }),
      text('_labPrice', { size: 22, bold: true }),
    ]),
    redDot(),
  ]),
  text('_labBought', { key: '2_10021', ...edge, bottom: 26, size: 20, color: color.dim }),
]);
