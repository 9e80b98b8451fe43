/*
 * Shows the bag and switches it between looking and selling. Whatever changes, be it tab, bag,
 * grid size or mode, ends in updateUI, which reads the bag anew through readBag, shows the parts
 * that fit the mode and fills one of the two lists. A tap chooses a thing for the detail on the
 * right. During a sale the counts live in bagSale, from which the cells get theirs, and its onEnd
 * leads back to looking.
 */
import type { BagEntry } from '../../data/bag/BagManager';
import { BagType, Currency } from '../../data/bag/itemKinds';
import { Reminder } from '../../data/reminders/Reminder';
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { NodeEvent } from '../../engine/node/Node';
import { ToggleGroup, toggled } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import { Constants } from '../../foundation/Constants';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { button, list, redDot, tab } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, column, has, placed, text, whole } from '../../foundation/layout/pieces';
import { StorageEx } from '../../foundation/tools/StorageEx';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { slideIn } from '../../foundation/ui/slideIn';
import { Thor } from '../../foundation/ui/Thor';
import type { ScrollViewE } from '../../foundation/widgets/lists/ScrollViewE';
import { fullScreen } from '../fullScreen';
import bagDetail from './bagDetail';
import { isForSale } from './bagHelper';
import thingCell, { bagItem } from './bagItem';
import saleCell, { bagItemSales } from './bagItemSales';
import bagSale from './bagSale';
import { openBagEntry } from './useDialogs';

/**
 * Must match the width of both kinds of cell, as fitCells reckons with it.
 */
const cellWidth = 100;
const leastGap = 8;
/** What the column on the right takes of the grid. */
const sideWidth = 432;
const chipMerge = 'mainScene/prefabs/CardDetails/cardChip/cardChipCompoundPrefab';

/** The bag: tabs by kind, the things in a grid, the chosen one on the right, or what is chosen for sale. */
export class bagPrefab extends Thor {
  private tab: BagType = BagType.props;
  private entries: BagEntry[] = [];
  private chosen = '';
  private isSelling = false;

  override start(): void {
    const { _sale, _grid, _tab3, _btnChipCompound } = this.$ui;
    _tab3.$Reminder.refreshReminder(ReminderProfessionType.BagPieceEnableUse);
    _btnChipCompound.$Reminder.refreshReminder(ReminderProfessionType.BAGCHIPCOMPOUND);
    // Needs a _tab node for every value of BagType; one without a node would make start fail here.
    for (const type of Object.values(BagType)) {
      const tab = this.$ui[`_tab${type}`];
      tab.on(toggled, () => this.openTab(type));
      if (type === this.tab) tab.$Toggle.isChecked = true;
    }
    _sale.$bagSale.onEnd = () => this.setSelling(false);
    // The columns and gaps depend on the width, so a new size needs a new fill.
    _grid.on(NodeEvent.sizeChanged, this.updateUI, this);
    Event.on(EventKeyEnum.change_bag, this.onBagChange, this);
    Event.on(EventKeyEnum.login_succ, this.onBagChange, this);
    Event.on(EventKeyEnum.bagPrefab_CloseEvent, this.close, this);
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    // Has to come first, since all that is shown below depends on the entries and the choice it
    // sets.
    this.readBag();
    const { _grid, _things, _sales, _detail, _sale, _labCount, _btnSales, _btnChipCompound } = this.$ui;
    const { entries, isSelling } = this;
    _things.active = !isSelling;
    _sales.active = isSelling;
    _sale.active = isSelling;
    _detail.active = !isSelling && entries.length > 0;
    // Without anything to tell about, the whole width is free.
    _grid.$Widget.place = { ..._grid.$Widget.place, right: isSelling || entries.length ? sideWidth : 16 };
    _btnSales.active = !isSelling && entries.some(isForSale);
    _btnChipCompound.active = !isSelling && entries.length > 0 && this.tab === BagType.chips;
    _labCount.$i18nLabel.init('ui_itemCount', [entries.length]);
    if (isSelling) return this.showSales();
    this.showThings();
    const chosen = entries.find(({ idAlias }) => idAlias === this.chosen);
    // In an empty tab nothing is found, and the detail, hidden by then, keeps its old data.
    if (chosen) _detail.$bagDetail.setData(chosen);
  }

  _onBtnSalesTouchEnd(): void {
    this.setSelling(true);
  }

  _onBtnChipCompoundTouchEnd(): void {
    const { Loader, userData } = AppMain.Invoke;
    Loader.loadPrefab(chipMerge, 'TopFullScreen', () => {
      // The dot stays quiet for the rest of the game day.
      StorageEx.set(
        Constants.StorageName.FIRSTDAYCHIPCOMPOUND + userData.getUserInfo().userId,
        userData.getServerTime(),
      );
      ReminderProxy.changeValue(ReminderProfessionType.BAGCHIPCOMPOUND);
    });
  }

  /** Keeps the choice; when the chosen thing is gone, the one in its place follows. */
  private readBag(): void {
    const { Bag } = AppMain.Invoke;
    // Must be looked up before the entries are replaced, because it is a place in the old list.
    const place = this.entries.findIndex(({ idAlias }) => idAlias === this.chosen);
    const entries = Bag.SortItemList(Bag.GetItemListByBagType(this.tab));
    this.entries = this.isSelling ? entries.filter(isForSale) : entries;
    if (this.entries.some(({ idAlias }) => idAlias === this.chosen)) return;
    // If the fifth of five things is gone, place is 4 and the last of the remaining four, at 3,
    // follows. With no earlier choice place is -1 and the first is taken; an empty list gives ''.
    this.chosen = this.entries[Math.min(Math.max(0, place), this.entries.length - 1)]?.idAlias ?? '';
  }

  private showThings(): void {
    this.fitCells(this.$ui._things.$ScrollViewE).fill(this.entries, bagItem, (item, entry) => {
      item.onTap = (tapped) => this.onTap(tapped);
      item.setChosen(entry.idAlias === this.chosen);
      item.setData(entry);
    });
  }

  private showSales(): void {
    const { _sales, _sale } = this.$ui;
    this.fitCells(_sales.$ScrollViewE).fill(this.entries, bagItemSales, (item, entry) => {
      // The count comes from bagSale and not from the cell, so a choice survives a refill or a
      // change of tab.
      item.setData(entry, _sale.$bagSale.countOf(entry.idAlias));
    });
  }

  /** As many cells in a row as fit; what is left of the width stands between them. */
  private fitCells(list: ScrollViewE): ScrollViewE {
    const { width } = list.node;
    // The last cell needs no gap after it, hence the added leastGap. A width of 700 gives 708 /
    // 108, so 6 columns with gaps of 100 / 5 = 20. At least 2 columns are kept, as a single one
    // would divide by zero below.
    const columns = Math.max(2, Math.floor((width + leastGap) / (cellWidth + leastGap)));
    list.itemCellCount = columns;
    list.intervalAdd = list.interval = (width - columns * cellWidth) / (columns - 1);
    return list;
  }

  /** The thing opens, and stays chosen beside the grid. */
  private onTap(entry: BagEntry): void {
    openBagEntry(entry);
    this.chosen = entry.idAlias;
    // Only the marks change, so the cells already there are updated without a new fill.
    for (const item of this.$ui._things.getComponentsInChildren(bagItem)) {
      item.setChosen(item.data?.idAlias === this.chosen, 0.1);
    }
    this.$ui._detail.$bagDetail.setData(entry);
  }

  /**
   * Forgetting the choice and the entries makes readBag take the first thing of the new tab. A
   * sale goes on across tabs, since neither isSelling nor what bagSale holds is touched.
   */
  private openTab(type: BagType): void {
    this.tab = type;
    this.chosen = '';
    this.entries = [];
    this.updateUI();
    // Both lists go to the top, also the hidden one, which would otherwise come up scrolled as in
    // the last tab.
    for (const list of [this.$ui._things, this.$ui._sales]) list.$ScrollView.scrollToTop();
    slideIn(this.$ui._grid, { y: -16 });
  }

  private setSelling(on: boolean): void {
    this.isSelling = on;
    this.updateUI();
  }

  private onBagChange(): void {
    // bagSale first drops what is gone, because updateUI then reads the counts for the cells from
    // it.
    if (this.isSelling) this.$ui._sale.$bagSale.followBag();
    this.updateUI();
  }
}

/**
 * With its margin this takes 418 from the right edge, which must stay within sideWidth.
 */
const side = { right: 16, top: 84, bottom: 30, width: 402, safe: true } as const;

export default fullScreen(bagPrefab, { title: 'ui_bag', currencies: [Currency.gold, Currency.diamond] }, [
  column('_tabs', { left: 16, top: 84, width: 176, height: 400, align: 'start', safe: true, with: has(ToggleGroup) }, [
    tab('_tab2', { key: '3_10002' }),
    tab('_tab3', { key: '3_10003' }),
    tab('_tab4', { key: '3_10004' }),
    tab('_tab1', { key: '3_10001' }),
    tab('_tab7', { key: '3_10007' }),
  ]),
  box('_grid', { left: 208, right: 432, top: 84, bottom: 84, safe: true }, [
    list('_things', { ...whole, cell: thingCell, empty: 'ui_bagEmpty' }),
    list('_sales', { ...whole, cell: saleCell, active: false, empty: 'ui_bagEmpty' }),
  ]),
  text('_labCount', { left: 210, bottom: 44, width: 180, size: 16, color: color.dim, safe: true }),
  button('_btnSales', 'ui_sellSeveral', { right: 432, bottom: 30, height: 44, size: 18, safe: true }),
  button(
    '_btnChipCompound',
    '6_bag_10001',
    { right: 608, bottom: 30, height: 44, size: 18, safe: true, with: has(Reminder) },
    [redDot()],
  ),
  placed('_detail', bagDetail, side),
  placed('_sale', bagSale, { ...side, active: false }),
]);
