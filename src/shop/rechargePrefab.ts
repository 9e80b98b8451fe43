/*
 * Runs the recharge screen: a tab id, from the opener or the menu's event, is checked against the
 * table, the menu is filled anew around it, and the panel of that tab is loaded into `_NodeA`.
 * Panels may arrive later than they are asked for, so `turn` decides which one may stay. The
 * background follows the panel's own place or, for packs, what the panel reports through
 * `onPlace`.
 */
import { Currency } from '../data/bag/itemKinds';
import { tween } from '../engine/time/Tween';
import { AppMain } from '../foundation/AppMain';
import { rowsOf } from '../foundation/config/Tables';
import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';
import { list } from '../foundation/layout/controls';
import { box, column, picture } from '../foundation/layout/pieces';
import { Thor } from '../foundation/ui/Thor';
import { fillRows } from '../foundation/widgets/lists/fillRows';
import { fullScreen } from '../home/fullScreen';
import { isTabOpen, RechargeTab, rechargePanels } from './openShop';
import type { rechargeGift } from './packs/rechargeGift';
import door, { type TabCellData } from './recharge_item';

const menuTop = 84;
const cellHeight = 62;
const shelvesHeight = 224;
const backgrounds = '$bundleRes/public/bg/';

/** What is sold for money: a menu, and beside it the place of the chosen tab. */
export class rechargePrefab extends Thor {
  curId = 0;
  /** A part of the tab; 0 for the tab as it opens by itself. */
  selectSubId = 0;

  /** How many panels were asked for: a late one whose turn is over goes at once. */
  private turn = 0;
  /**
   * The background asked for last, so that choosing the same place again neither loads nor fades
   * it.
   */
  private place = '';

  /**
   * Listens before `start`; a tab chosen in between is just kept until `start` shows it.
   */
  override onLoad(): void {
    Event.on(EventKeyEnum.rechargePrefab_select, this.selectRechargeId, this);
  }

  override start(): void {
    this.selectRechargeId(this.curId, this.selectSubId);
  }

  /** Shows a tab anew, also the one that is open. Before the start it is kept in mind. */
  selectRechargeId(tabId = 0, subId = 0): void {
    this.curId = tabId;
    this.selectSubId = subId;
    if (!this.started) return;
    const tabs = rowsOf(AppMain.Invoke.Config, 'rechargeShopConfig').map((row) => row.id);
    // An id that the table lacks falls back to the packs, or to 0 if those are missing too.
    if (!tabs.includes(tabId)) this.curId = tabs.includes(RechargeTab.packs) ? RechargeTab.packs : 0;
    const cell = (id: number): TabCellData => ({ id, curId: this.curId });
    this.$ui._scrollview.$ScrollViewE.initScrollview(
      tabs.filter((id) => id === RechargeTab.packs).map(cell),
      'recharge_item',
    );
    fillRows(this.$ui._doors, door, tabs.filter((id) => id !== RechargeTab.packs && isTabOpen(id)).map(cell));
    // 84 + 62 = 146 puts the doors right under the packs cell; while the packs are open, 224 more
    // leave room between them, so 370.
    const below = menuTop + cellHeight + (this.curId === RechargeTab.packs ? shelvesHeight : 0);
    this.$ui._doors.$Widget.place = { ...this.$ui._doors.$Widget.place, top: below };
    this.loadPanel();
  }

  private loadPanel(): void {
    const { _NodeA } = this.$ui;
    _NodeA.destroyAllChildren();
    // Raised even if the tab has no panel, so that one still loading for the tab before is
    // dropped.
    const turn = ++this.turn;
    const panel = rechargePanels[this.curId];
    if (!panel) return;
    if (panel.place) this.showPlace(panel.place);
    AppMain.Invoke.Loader.loadPrefab(panel.path, _NodeA, (node) => {
      if (turn !== this.turn) return node.destroy();
      const gifts = this.curId === RechargeTab.packs && node.getComponent<rechargeGift>('rechargeGift');
      if (!gifts) return;
      // Set before `selectGiftId`, so that a place told during that call is heard.
      gifts.onPlace = (place) => this.showPlace(place);
      gifts.selectGiftId(this.selectSubId);
    });
  }

  private showPlace(place: string): void {
    if (place === this.place) return;
    this.place = place;
    const { _bg } = this.$ui;
    // The fade waits for the new picture: from 110 to 255 within 0.3 s.
    AppMain.Invoke.Loader.changeSpriteFrame(backgrounds + place, _bg.$Sprite, () => {
      tween(_bg).set({ opacity: 110 }).to(0.3, { opacity: 255 }).start();
    });
  }
}

export default fullScreen(
  rechargePrefab,
  {
    title: 'ui_recharge',
    currencies: [Currency.gold, Currency.diamond],
    home: true,
    background: picture('_bg', '', { width: 1700, height: 960 }),
  },
  [
    picture('shade', 'ui/shop/menuShade', { left: 0, top: 64, bottom: 0, width: 260 }),
    // Whatever is offered stands beside the menu.
    box('_NodeA', { left: 208, right: 0, top: 64, bottom: 0, safe: true }),
    list('_scrollview', { left: 13, top: 84, width: 182, height: 58, safe: true, cell: door }),
    column('_doors', { left: 16, top: 146, width: 176, height: 310, align: 'start', safe: true }),
  ],
);
