/*
 * Runs the gift shop: four tabs, each showing the goods of one table. Tabs, selectGiftId() and the
 * events all end in switchGift(), which sets the tab, banner, title and refresh time and then
 * fills the packs or the diamonds list. The comma-separated columns of rechargeShopConfig and the
 * menu_2 ids are matched by position. A clock compares refreshAt with the server time each second
 * and redraws the shelf when its period is over.
 */
import { clamp } from 'es-toolkit';
import { ReminderProfessionType as Kind } from '../../data/ReminderProfessionType';
import { toggled } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { i18nLabel } from '../../foundation/i18n/i18nLabel';
import { logger } from '../../foundation/tools/logger';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { getActivityTime } from '../../foundation/tools/Util';
import { slideIn } from '../../foundation/ui/slideIn';
import { Thor } from '../../foundation/ui/Thor';
import { netPayHelper } from '../../net/netPayHelper';
import type { GiftTable } from '../../net/rechargeGifts';

/**
 * What a shelf has besides its goods; a field left out switches that part off.
 */
interface Shelf {
  /**
   * Name of the banner's node in the layout.
   */
  banner: string;
  /** When its packs can be bought again; diamonds always can. */
  nextRefresh?: () => number;
  /**
   * The kind of red dot on the tab; without it the tab gets an empty list of kinds.
   */
  dot?: Kind;
}

/**
 * Keyed by table name. A table without an entry here makes switchGift() stop before it touches
 * banner, title or goods.
 */
const shelves: Partial<Record<GiftTable, Shelf>> = {
  rechargeDaily: {
    banner: '_imgBgDay',
    // A function and not a value, since the next refresh must be worked out anew whenever the
    // shelf is shown.
    nextRefresh: () => TimeTool.getNextDayServerRefreshTime(),
    dot: Kind.rechargeDaily,
  },
  rechargeWeekly: {
    banner: '_imgBgWeek',
    nextRefresh: () => TimeTool.getNextWeekServerRefreshTime(),
    dot: Kind.rechargeWeekly,
  },
  rechargeMonthly: {
    banner: '_imgBgMonth',
    nextRefresh: () => TimeTool.getNextMonthServerRefreshTime(),
    dot: Kind.rechargeMonthly,
  },
  rechargeShop: { banner: '_imgBgMoney' },
};
const banners = Object.values(shelves).map(({ banner }) => banner);
/**
 * In the order of the config columns: the tab at index 0 takes the first text and the first table.
 */
const tabs = ['_toggle0', '_toggle1', '_toggle2', '_toggle3'];
const mostIconScale = 1.5;
const timeTexts = ['3_rechargeGift9', '3_rechargeGift10', '3_rechargeGift11'] as const;

/** The gift packs by the day, week and month, and diamonds. */
export class rechargeGift extends Thor {
  static override readonly className: string = 'rechargeGift';

  curGiftId = 1;

  /**
   * False until start() runs. selectGiftId() may come earlier; it then just keeps the id, and
   * start() draws it.
   */
  private is_start = false;
  /**
   * When the shown shelf refreshes, in server time; 0 means that it has no period and no clock.
   */
  private refreshAt = 0;

  override start(): void {
    this.is_start = true;
    netPayHelper.firstSaveShowIds();
    Event.on(EventKeyEnum.progress_vip_level, this.updateUI, this);
    Event.on(EventKeyEnum.login_succ, this.updateUI, this);
    // Has to come before the first updateUI(), because it replaces the card makers that the lists
    // use.
    this.fitCards();
    const texts = columnOf('menu_2_text');
    const tables = columnOf('config_id') as GiftTable[];
    tabs.forEach((name, index) => {
      const tab = this.$ui[name];
      for (const label of tab.getComponentsInChildren(i18nLabel)) label.init(texts[index]);
      tab.$Reminder.refreshReminder(shelves[tables[index]]?.dot ?? []);
      tab.on(toggled, () => {
        this.switchGift(index + 1);
        slideIn(this.$ui._goods, { y: -16 });
      });
    });
    this.schedule(this.showTime, 1);
    slideIn(this.$ui._tabs, { x: -40 });
    this.updateUI();
  }

  override onDestroy(): void {
    netPayHelper.saveShowIds();
  }

  selectGiftId(giftId = 0): void {
    // Both 0 and a missing id stand for the first shelf's id, 1.
    this.curGiftId = giftId || 1;
    this.updateUI();
  }

  updateUI(): void {
    if (this.is_start) this.switchGift(this.curGiftId);
  }

  /** Shows one shelf. */
  switchGift(giftId: number): void {
    this.curGiftId = giftId;
    const giftIds = AppMain.Invoke.Config.getRowAttr('rechargeShopConfig', 'id', 1, 'menu_2') ?? [];
    // An id of 0 picks the first tab. An id that isn't in the list gives -1, which is logged and
    // leaves the shown goods as they are.
    const index = giftId ? giftIds.indexOf(giftId) : 0;
    if (!giftIds.length || index < 0) return logger.error(`no gift packs ${giftId} among ${giftIds}`);
    const { $ui } = this;
    $ui[tabs[index]].$Toggle.isChecked = true;
    const tableName = columnOf('config_id')[index] as GiftTable;
    const shelf = shelves[tableName];
    if (!shelf) return;
    for (const banner of banners) $ui[banner].active = banner === shelf.banner;
    $ui._labTitle.$i18nLabel.init(columnOf('menu_2_text')[index]);
    this.refreshAt = shelf.nextRefresh?.() ?? 0;
    $ui._labLevelTime.active = this.refreshAt > 0;
    // Called at once, so that the label doesn't show the former shelf's time until the next tick.
    this.showTime();
    this.showGoods(tableName);
  }

  /** A tall screen has taller cards with bigger pictures: packs in one row, diamonds in two. */
  private fitCards(): void {
    const { _packs, _diamonds } = this.$ui;
    for (const [shelf, rows] of [
      [_packs, 1],
      [_diamonds, 2],
    ] as const) {
      const list = shelf.$ScrollViewE;
      // The first maker is kept here because the new one calls it; reading list.itemPrefab inside
      // would make it call itself.
      const card = list.itemPrefab!;
      // The height left over for each card. A shelf of 700 with two rows, a gap of 16 and cards of
      // 242 gives (700 - 16) / 2 - 242 = 100.
      const more = (shelf.height - (rows - 1) * list.interval) / rows - card().height;
      // Cards are only ever made taller; on a low screen they keep their size.
      if (more <= 0) continue;
      list.itemPrefab = () => {
        const node = card();
        node.height += more;
        // 100 more height scales the picture by 1.25; from 200 on it stays at 1.5.
        node.find('_icon')!.scale = Math.min(mostIconScale, 1 + more / 400);
        return node;
      };
    }
  }

  private showGoods(tableName: GiftTable): void {
    const { _packs, _diamonds } = this.$ui;
    const gifts = netPayHelper.getRechargeGiftListByTableName(tableName);
    const isDiamonds = tableName === 'rechargeShop';
    _packs.active = !isDiamonds;
    _diamonds.active = isDiamonds;
    if (isDiamonds) return _diamonds.$ScrollViewE.initScrollview(gifts, 'rechargeShopItem');
    // Few packs still get three columns and many get four: 2 give 3, 6 give 4.
    _packs.$ScrollViewE.itemCellCount = clamp(gifts.length, 3, 4);
    _packs.$ScrollViewE.initScrollview(gifts, 'rechargeGiftItem');
  }

  /** A period that ends puts its packs on sale again. */
  private showTime(): void {
    if (!this.refreshAt) return;
    const left = this.refreshAt - AppMain.Invoke.userData.getServerTime();
    // updateUI() leads back here through switchGift(), so nextRefresh must by now give a time that
    // lies ahead, or the calls would not end.
    if (left <= 0) return this.updateUI();
    const { str, params } = getActivityTime(left, timeTexts);
    this.$ui._labLevelTime.$i18nLabel.init(str, params);
  }
}

/** A list that stands in one cell of the tab's row. */
function columnOf(column: 'menu_2_text' | 'config_id'): string[] {
  // "a,b,c" becomes three entries; their order must follow the ids in menu_2.
  return (AppMain.Invoke.Config.getRowAttr('rechargeShopConfig', 'id', 1, column) ?? '').split(',');
}
