/*
 * Shows one prize with its name, text, stock and the amount the player owns, and lets the player
 * pick it. Name, text and owned amount are looked up in the bag by the item's id; the rest comes
 * with the data. A press is passed on to the choose callback, which atcSelectPrefab supplies, and
 * the row itself changes its look when it is shown again with another select.
 */
import { AppMain } from '../../foundation/AppMain';
import { button } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { dressFrame, framed, placed, text, whole, widget } from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import itemIconPrefab from '../../home/items/itemIconPrefab';
import type { BigRewardOption } from './activityTurnCardHelper';

export interface PrizeOption extends BigRewardOption {
  /**
   * Already bound to this prize by whoever builds the list, so the row needs no id to report.
   */
  choose(): void;
}

/** One of the prizes among which the player chooses now. */
export class atcRightItemPrefab extends DataThor<PrizeOption> {
  protected override show({ item, num, leftNum, select }: PrizeOption): void {
    const { Bag } = AppMain.Invoke;
    const { $ui } = this;
    const isThere = leftNum > 0;
    // A chosen prize that has run out loses its highlight too, since stock outweighs select here.
    dressFrame($ui._ground, select && isThere ? 'ui/panelOn' : 'ui/row');
    this.node.opacity = isThere ? 255 : 120;
    $ui._icon.$itemIconPrefab.setData({ ...item, isClickShowInfo: true, isAllowPreventSwallow: true });
    $ui._labName.$i18nLabel.init(Bag.GetNameById(item.id));
    $ui._labText.$i18nLabel.init(Bag.GetItemText(item.id));
    $ui._labStock.$i18nLabel.init('4_activity16', [`${leftNum}/${num}`]);
    $ui._labOwned.$i18nLabel.init('4_activity18', [CoinTool.carry(Bag.getPropertyCount(item.id))]);
    // Button and mark exclude each other: with stock left, select decides between them; at leftNum
    // 0 neither shows, even if the prize was chosen before.
    $ui._btnSelect.active = isThere && !select;
    $ui._selected.active = isThere && select;
  }

  _onBtnSelectTouchEnd(): void {
    this.data?.choose();
  }
}

/**
 * Shared by _btnSelect and _selected, so the mark appears just where the button was.
 */
const end = { right: 14, width: 128, height: 48 };

export default widget(atcRightItemPrefab, 640, 104, [
  framed('_ground', 'ui/row', whole),
  placed('_icon', itemIconPrefab, { left: 12, width: 80, height: 80 }),
  text('_labName', { left: 106, right: 160, top: 8, size: 20, bold: true }),
  text('_labText', {
    left: 106,
    right: 160,
    top: 34,
    height: 40,
    size: 16,
    flow: 'fit',
    valign: 'top',
    color: '#b9d3e0',
  }),
  text('_labStock', { left: 106, bottom: 7, width: 150, size: 16, color: color.dim }),
  text('_labOwned', { left: 264, bottom: 7, width: 180, size: 16, color: color.dim }),
  button('_btnSelect', '4_activity20', end),
  text('_selected', { key: '4_activity19', ...end, size: 20, bold: true, align: 'center', color: color.cyan }),
]);
