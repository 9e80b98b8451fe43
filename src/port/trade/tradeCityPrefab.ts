import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { relabel } from '../../foundation/layout/controls';
import { DataThor } from '../../foundation/ui/DataThor';
import { getItems } from '../../home/items/getItems';
import { gainColor, heldGoods } from './heldGoods';
import { heldCount, type TradeData } from './TradeRules';
import type { Offer } from './tradeCityBuyPrefab';
import type { Sale } from './tradeCitySalePrefab';
import { tradeHelper } from './tradeHelper';

const help = 'mainScene/prefabs/spacePortPrefab/tradePrefab/tradeHelpPrefab';

interface Deal {
  kind: 'buy' | 'sell';
  good: number;
}

/** The market of the city where the ship lies. */
export class tradeCityPrefab extends DataThor<TradeData> {
  static override readonly className: string = 'tradeCityPrefab';

  private deal: Deal | null = null;

  override start(): void {
    this.$ui._amount.$amountPicker.onChoice = (amount) => this.deal && this.showTotal(this.deal, amount);
    Event.on(EventKeyEnum.login_succ, this.endDeal, this);
    super.start();
  }

  protected override show(): void {
    const state = tradeHelper.getSerData();
    const { $ui } = this;
    $ui._popupTitle.$i18nLabel.init(tradeHelper.getTradeCityData(state.city).cityName);
    $ui._labMoney.$Label.string = tradeHelper.money(state.money);
    $ui._labHold.$i18nLabel.init('7_trade20', [`${heldCount(state)}/${tradeHelper.rules.setting('capacity')}`]);
    const makes = tradeHelper.rules.city(state.city)?.getValFromColName('makes') ?? [];
    const offers: Offer[] = makes.map((good) => ({
      ...{ good, price: state.market[state.city][good] },
      ...this.choice({ kind: 'buy', good }),
    }));
    const sales: Sale[] = heldGoods(state).map((held) => ({
      ...held,
      ...this.choice({ kind: 'sell', good: held.good }),
    }));
    $ui._buys.$ScrollViewE.initScrollview(offers, 'tradeCityBuyPrefab');
    $ui._sales.$ScrollViewE.initScrollview(sales, 'tradeCitySalePrefab');
    $ui._deal.active = this.deal !== null;
    $ui._labHint.active = this.deal === null;
  }

  private choice(deal: Deal): { isChosen: boolean; choose(): void } {
    const isChosen = this.deal?.kind === deal.kind && this.deal.good === deal.good;
    return { isChosen, choose: () => this.choose(deal) };
  }

  /** How many can be dealt with at most. */
  private most({ kind, good }: Deal): number {
    const state = tradeHelper.getSerData();
    if (kind === 'sell') return state.hold[good]?.num ?? 0;
    const room = tradeHelper.rules.setting('capacity') - heldCount(state);
    return Math.max(0, Math.min(room, Math.floor(state.money / state.market[state.city][good])));
  }

  private choose(deal: Deal): void {
    const most = this.most(deal);
    if (!most) {
      const isFull = heldCount(tradeHelper.getSerData()) >= tradeHelper.rules.setting('capacity');
      return TooltipText.i18nShow(isFull ? 'port_holdFull' : 'port_noMoney');
    }
    this.deal = deal;
    const { _good, _amount, _btnDeal } = this.$ui;
    AppMain.Invoke.Loader.loadSpriteFrame(tradeHelper.pictureOf(deal.good), _good.$Sprite);
    _amount.$amountPicker.setData(most, '7_trade31', most);
    relabel(_btnDeal, deal.kind === 'buy' ? 'port_buy' : 'port_sell');
    this.updateUI();
  }

  /** What is paid, or what is won. */
  private showTotal({ kind, good }: Deal, amount: number): void {
    const { market, city, hold } = tradeHelper.getSerData();
    const { _labTotal } = this.$ui;
    const total = market[city][good] * amount;
    const held = hold[good];
    const gain = kind === 'sell' && held ? total - Math.round((held.cost / held.num) * amount) : 0;
    _labTotal.$Label.string = tradeHelper.money(total);
    _labTotal.$Label.color = kind === 'buy' ? '#ffffff' : gainColor(gain);
  }

  _onBtnDealTouchEnd(): void {
    if (!this.deal) return;
    const { kind, good } = this.deal;
    const { amount } = this.$ui._amount.$amountPicker;
    if (kind === 'buy') tradeHelper.buy(good, amount, () => this.settle());
    else {
      tradeHelper.sell(good, amount, (getItemList) => {
        this.settle();
        getItems.show({ getItemList });
      });
    }
  }

  private settle(): void {
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    this.endDeal();
  }

  private endDeal(): void {
    this.deal = null;
    this.updateUI();
  }

  _onBtnHelpTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(help, 'Canvas');
  }

  _onBtnLeaveTouchEnd(): void {
    this._onBtnCloseTouchEnd();
  }
}
