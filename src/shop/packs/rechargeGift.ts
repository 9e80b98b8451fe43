/*
 * Runs the shelves of gift packs and diamonds behind four tabs. A tap on a tab, a call of
 * `selectGiftId` and the account events all end in `switchGift`, which finds the shelf's position
 * in the config row and redraws title, clock and goods. `curGiftId` remembers the shelf between
 * redraws. Packs go through `periodPack` and `showPacks`, while diamonds are drawn by `showJars`.
 */
import { sum } from 'es-toolkit';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { tween } from '../../engine/time/Tween';
import { ToggleGroup, toggled } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { i18nLabel } from '../../foundation/i18n/i18nLabel';
import { list, tab } from '../../foundation/layout/controls';
import { box, column, has, picture, screen, text, whole } from '../../foundation/layout/pieces';
import { logger } from '../../foundation/tools/logger';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { slideIn } from '../../foundation/ui/slideIn';
import { Thor } from '../../foundation/ui/Thor';
import { clockRow } from '../../foundation/widgets/Countdown';
import { netPayHelper } from '../../net/pay/netPayHelper';
import type { GiftTable } from '../../net/pay/rechargeGifts';
import { periodPack } from './giftPacks';
import { showPacks } from './Pack';
import rechargeGiftItem from './rechargeGiftItem';
import rechargeShopItem, { jarWidths } from './rechargeShopItem';

/**
 * What sets one shelf apart from the others, apart from its texts and table, which come from the
 * config.
 */
interface Shelf {
  /** When its packs can be bought again; diamonds always can. */
  nextRefresh?: () => number;
  /**
   * The red dot on its tab; without one the tab is given an empty list.
   */
  dot?: Kind;
}

/**
 * Keyed by the table names in `config_id`. The refresh times are functions, so each showing of a
 * shelf works out its time anew instead of keeping the one from when the module loaded.
 */
const shelves: Partial<Record<GiftTable, Shelf>> = {
  rechargeDaily: { nextRefresh: () => TimeTool.getNextDayServerRefreshTime(), dot: Kind.rechargeDaily },
  rechargeWeekly: { nextRefresh: () => TimeTool.getNextWeekServerRefreshTime(), dot: Kind.rechargeWeekly },
  rechargeMonthly: { nextRefresh: () => TimeTool.getNextMonthServerRefreshTime(), dot: Kind.rechargeMonthly },
  rechargeShop: {},
};
/**
 * The position is the link: the tab at index 2 belongs to the third entry of `menu_2`,
 * `menu_2_text` and `config_id`.
 */
const tabs = ['_toggle0', '_toggle1', '_toggle2', '_toggle3'];
const timeTexts: [string, string, string] = ['3_rechargeGift9', '3_rechargeGift10', '3_rechargeGift11'];
/**
 * Must equal the `gap` of the `_diamonds` list, since `showJars` subtracts it when sharing out the
 * width.
 */
const jarGap = 12;

/** The gift packs by the day, week and month, and diamonds. */
export class rechargeGift extends Thor {
  curGiftId = 1;
  /** Hears which place belongs to what is on show. */
  onPlace: (name: string) => void = () => {};

  override start(): void {
    netPayHelper.firstSaveShowIds();
    for (const key of ['progress_vip_level', 'login_succ', 'change_userData'] as const) {
      // Each of these may change what is left to buy or which packs are listed, so the current
      // shelf is drawn again.
      Event.on(EventKeyEnum[key], this.updateUI, this);
    }
    const texts = columnOf('menu_2_text');
    const tables = columnOf('config_id') as GiftTable[];
    tabs.forEach((name, index) => {
      const tab = this.$ui[name];
      // A tab can hold more than one label, and all of them get the same text.
      for (const label of tab.getComponentsInChildren(i18nLabel)) label.init(texts[index]);
      tab.$Reminder.refreshReminder(shelves[tables[index]]?.dot ?? []);
      tab.on(toggled, () => {
        // Shelf ids count from 1, tab positions from 0. The goods slide in only here, so a redraw
        // by an event does not move them.
        this.switchGift(index + 1);
        slideIn(this.$ui._goods, { x: 40 });
      });
    });
    slideIn(this.$ui._tabs, { x: -40 });
    const { _ship } = this.$ui;
    // Moves by 4 one way and by 4 back, so the ship ends each round of 6 seconds where it began
    // and does not drift.
    tween(_ship).by(3, { y: 4 }, 'sineInOut').by(3, { y: -4 }, 'sineInOut').forever().start();
    this.updateUI();
  }

  override onDestroy(): void {
    netPayHelper.saveShowIds();
  }

  selectGiftId(giftId = 0): void {
    // A missing id or 0 means the first shelf.
    this.curGiftId = giftId || 1;
    this.updateUI();
  }

  /**
   * Does nothing before `start`. A shelf selected earlier is kept in `curGiftId`, and the call at
   * the end of `start` shows it.
   */
  @isComponentValid
  updateUI(): void {
    if (this.started) this.switchGift(this.curGiftId);
  }

  /** Shows one shelf. */
  switchGift(giftId: number): void {
    // Kept so that `updateUI` redraws this same shelf.
    this.curGiftId = giftId;
    const giftIds = AppMain.Invoke.Config.getRowAttr('rechargeShopConfig', 'id', 1, 'menu_2') ?? [];
    // With a `menu_2` of [1, 2, 3, 4], id 3 gives index 2; an id that is not listed gives -1 and
    // is logged below.
    const index = giftId ? giftIds.indexOf(giftId) : 0;
    if (!giftIds.length || index < 0) return logger.error(`no gift packs ${giftId} among ${giftIds}`);
    const { $ui } = this;
    // Marks the tab also when the shelf was selected by code and not by a tap.
    $ui[tabs[index]].$Toggle.isChecked = true;
    const tableName = columnOf('config_id')[index] as GiftTable;
    const shelf = shelves[tableName];
    // A table without an entry in `shelves` leaves the goods as they were.
    if (!shelf) return;
    const isDiamonds = tableName === 'rechargeShop';
    this.onPlace(isDiamonds ? 'img_vault' : 'img_quay');
    $ui._labTitle.$i18nLabel.init(columnOf('menu_2_text')[index]);
    $ui._labLine.$i18nLabel.init(isDiamonds ? 'shop_line_diamonds' : 'shop_line_packs');
    // Diamonds have no refresh time, so they get 0, which hides the clock row.
    const refreshAt = shelf.nextRefresh?.() ?? 0;
    $ui._refresh.active = refreshAt > 0;
    // A period that ends puts its packs on sale again.
    $ui._labLevelTime.$Countdown.until(refreshAt, { texts: timeTexts });
    // The ship and the packs go together; the diamonds take their place in the same room.
    $ui._quay.active = $ui._packs.active = !isDiamonds;
    $ui._diamonds.active = isDiamonds;
    if (isDiamonds) this.showJars();
    else showPacks($ui._packs, netPayHelper.getRechargeGiftListByTableName(tableName).map(periodPack));
  }

  /** The more, the wider. */
  private showJars(): void {
    const { _diamonds } = this.$ui;
    const jars = netPayHelper.getRechargeGiftListByTableName('rechargeShop');
    // Jars beyond the end of `jarWidths` are as wide as its last one.
    const widths = jars.map((_, index) => jarWidths[index] ?? jarWidths.at(-1)!);
    // Three jars have two gaps, so 24 is taken off before the rest is divided in proportion. It is
    // a function so that the list's width is read when a cell is measured, not when this line
    // runs.
    const share = () => (_diamonds.width - jarGap * (jars.length - 1)) / sum(widths);
    _diamonds.$ScrollViewE.initScrollview(jars, 'rechargeShopItem', (index) => Math.floor(widths[index] * share()));
  }
}

/** A list that stands in one cell of the tab's row. */
function columnOf(column: 'menu_2_text' | 'config_id'): string[] {
  // The cell holds its list as text with commas: 'a,b' gives two entries. A missing cell gives one
  // empty string, not an empty list.
  return (AppMain.Invoke.Config.getRowAttr('rechargeShopConfig', 'id', 1, column) ?? '').split(',');
}

const shelf = (name: string) => tab(name, { width: 160, height: 48, size: 18 });

/**
 * `_packs` and `_diamonds` lie over each other in `_goods`, and `switchGift` turns on one of them.
 * The tabs reach out to the left of the screen's own edge.
 */
export default screen(rechargeGift, [
  // Beneath their own tab in the menu.
  column('_tabs', { left: -176, top: 82, width: 160, height: 240, with: has(ToggleGroup) }, [
    shelf('_toggle0'),
    shelf('_toggle1'),
    shelf('_toggle2'),
    shelf('_toggle3'),
  ]),
  box('_quay', whole, [picture('_ship', 'ui/shop/freighter', { centerX: -24, centerY: 196, width: 760, height: 250 })]),
  text('_labTitle', { left: 4, top: 14, width: 500, size: 40, bold: true, outline: 2 }),
  text('_labLine', { left: 5, top: 63, width: 560, size: 18, color: '#e8dccb', outline: 2 }),
  clockRow('_refresh', { right: 16, top: 26 }, '_labLevelTime', { outline: 2 }),
  box('_goods', { left: 0, right: 16, top: 50, bottom: 16 }, [
    list('_packs', { ...whole, horizontal: true, stretch: true, cell: rechargeGiftItem }),
    list('_diamonds', { ...whole, horizontal: true, stretch: true, gap: 12, cell: rechargeShopItem }),
  ]),
]);
