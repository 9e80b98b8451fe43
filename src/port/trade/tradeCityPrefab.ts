import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, button, iconButton, list, popup, relabel } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { framed, picture, placed, screen, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import amountPicker from '../../home/bag/amountPicker';
import { getItems } from '../../home/items/rewards/getItems';
import { gainColor, heldGoods } from './heldGoods';
import { heldCount, type TradeData } from './TradeRules';
import buyRow, { type Offer } from './tradeCityBuyPrefab';
import saleRow, { type Sale, saleColumns } from './tradeCitySalePrefab';
import { tradeHelper } from './tradeHelper';

const help = 'mainScene/prefabs/spacePortPrefab/tradePrefab/tradeHelpPrefab';

interface Deal {
  kind: 'buy' | 'sell';
  good: number;
}

/** The market of the city where the ship lies: its goods on the left, what the warehouse could sell on the right. */
export class tradeCityPrefab extends DataThor<TradeData> {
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
    const makes = tradeHelper.rules.city(state.city)?.makes ?? [];
    const offers: Offer[] = makes.map((good) => ({
      good,
      price: state.market[state.city][good],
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

const buyWidth = 372;
const saleWidth = 540;

export default screen(tradeCityPrefab, [
  popup('7_trade11', { width: buyWidth + saleWidth + 66, height: 620 }, [
    framed('owner', 'ui/tag', { left: 0, top: -2, width: 150, height: 30, color: '#3b6f86' }, [
      text('words', { key: '7_guild1', left: 8, right: 8, size: 17, bold: true, align: 'center' }),
    ]),
    text('question', { key: '7_trade19', left: 164, top: 0, width: 420, size: 19, color: '#b9d3e0' }),
    text('_labMoney', { right: 60, top: 0, width: 160, size: 22, bold: true, color: color.amber }),
    iconButton('_btnHelp', 'ui/icon/help', { right: 0, top: -6, width: 48, height: 40, ink: color.cyan }),
    heading('7_trade14', { left: 4, top: 40, width: 200 }),
    heading('7_trade15', { left: buyWidth - 166, top: 40, width: 150, align: 'right' }),
    list('_buys', { left: 0, top: 64, bottom: 160, width: buyWidth, cell: buyRow }),
    heading('7_trade16', { right: saleColumns.owned, top: 40, width: 90, align: 'right' }),
    heading('7_trade17', { right: saleColumns.value, top: 40, width: 110, align: 'right' }),
    heading('7_trade18', { right: saleColumns.gain, top: 40, width: 110, align: 'right' }),
    list('_sales', { right: 0, top: 64, bottom: 160, width: saleWidth, cell: saleRow, empty: 'port_holdEmpty' }),
    framed('_deal', 'ui/well', { left: 0, right: 0, bottom: 62, height: 92, active: false }, [
      picture('_good', '', { left: -6, width: 110, height: 110 }),
      placed('_amount', amountPicker, { left: 100 }),
      text('_labTotal', { left: 476, width: 190, size: 26, bold: true, align: 'right' }),
      amberButton('_btnDeal', 'port_buy', { right: 16, width: 220, height: 58, size: 23 }),
    ]),
    text('_labHint', { key: '7_trade21', left: 0, right: 0, bottom: 96, size: 20, align: 'center', color: color.dim }),
    text('_labHold', { left: 4, bottom: 12, width: 400, size: 19 }),
    button('_btnLeave', '4_thread20', { right: 0, bottom: 0, width: 180 }),
  ]),
]);
