import { AppMain } from '../foundation/AppMain';
import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';
import { Thor } from '../foundation/ui/Thor';
import { rechargePanels } from './openShop';
import type { TabCellData } from './recharge_item';
import type { rechargeGift } from './rechargeGift/rechargeGift';

/** The one tab with a place in the menu. The others are reached from elsewhere, and this one leads back from them. */
const giftTab = 1;

/** What is sold for money: a menu, and on the right the panel of the chosen tab. */
export class rechargePrefab extends Thor {
  static override readonly className: string = 'rechargePrefab';

  curId = 0;
  /** A part of the tab; 0 for the tab as it opens by itself. */
  selectSubId = 0;

  private is_start = false;
  /** How many panels were asked for: a late one whose turn is over goes at once. */
  private turn = 0;

  override onLoad(): void {
    Event.on(EventKeyEnum.rechargePrefab_select, this.selectRechargeId, this);
  }

  override start(): void {
    this.is_start = true;
    this.selectRechargeId(this.curId, this.selectSubId);
  }

  /** Shows a tab anew, also the one that is open. Before the start it is kept in mind. */
  selectRechargeId(tabId = 0, subId = 0): void {
    this.curId = tabId;
    this.selectSubId = subId;
    if (!this.is_start) return;
    const tabs = AppMain.Invoke.Config.get('rechargeShopConfig');
    const hasTab = (id: number) => Boolean(tabs?.getRowFromColName('id', id));
    if (!hasTab(tabId)) this.curId = hasTab(giftTab) ? giftTab : 0;
    const menu: TabCellData[] = [giftTab].filter(hasTab).map((id) => ({ id, curId: this.curId }));
    this.$ui._scrollview.$ScrollViewE.initScrollview(menu, 'recharge_item');
    this.loadPanel();
  }

  private loadPanel(): void {
    const { _NodeA } = this.$ui;
    _NodeA.destroyAllChildren();
    const turn = ++this.turn;
    const path = rechargePanels[this.curId];
    if (!path) return;
    AppMain.Invoke.Loader.loadPrefab(path, _NodeA, (panel) => {
      if (turn !== this.turn) return panel.destroy();
      if (this.curId === giftTab) panel.getComponent<rechargeGift>('rechargeGift')?.selectGiftId(this.selectSubId);
    });
  }
}
