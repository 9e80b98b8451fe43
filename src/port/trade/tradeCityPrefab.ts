/*
 * Fills a city's market from the trade state and turns touches on its rows into orders. Each
 * drawing builds fresh offers and sales, whose choose callbacks open the buying or selling
 * question. When an order calls back, settle plays a sound and draws everything again, so money,
 * hold and both lists follow the new state. The state belongs to tradeHelper; the popup keeps no
 * copy of its own.
 */
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { button, iconButton, list, popup } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { framed, screen, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { heldGoods } from './heldGoods';
import { askToBuy, askToSell } from './orders';
import { heldCount, type TradeData } from './TradeRules';
import buyRow, { type Offer } from './tradeCityBuyPrefab';
import saleRow, { type Sale, saleColumns } from './tradeCitySalePrefab';
import { tradeHelper } from './tradeHelper';

const help = 'mainScene/prefabs/spacePortPrefab/tradePrefab/tradeHelpPrefab';

/** The market of the city where the ship lies: its goods on the left, what the warehouse could sell on the right. */
export class tradeCityPrefab extends DataThor<TradeData> {
  override start(): void {
    // After a login the market is drawn anew, as the trade state may have changed meanwhile.
    Event.on(EventKeyEnum.login_succ, this.updateUI, this);
    super.start();
  }

  /**
   * Takes no argument on purpose of the call: all it shows is read from tradeHelper at that
   * moment, so a redraw needs no new data.
   */
  protected override show(): void {
    const state = tradeHelper.getSerData();
    const { $ui } = this;
    $ui._popupTitle.$i18nLabel.init(tradeHelper.getTradeCityData(state.city).cityName);
    $ui._labMoney.$Label.string = tradeHelper.money(state.money);
    // Shows the load against the limit, such as 30/100 for 30 goods held with a capacity of 100.
    $ui._labHold.$i18nLabel.init('7_trade20', [`${heldCount(state)}/${tradeHelper.rules.setting('capacity')}`]);
    // A city missing from the table, or one without goods, gives an empty buying list.
    const makes = tradeHelper.rules.city(state.city)?.makes ?? [];
    const offers = makes.map((good): Offer => {
      // Prices differ by city, so the market is read by city first and then by good.
      const price = state.market[state.city][good];
      // The callback keeps the price that this row shows. After a deal settle rebuilds the offers,
      // which brings in new prices.
      return { good, price, choose: () => askToBuy(good, price, () => this.settle()) };
    });
    // Each sale is a held good with its count, value and gain copied in, plus the callback; the
    // callback passes on the held good itself, without choose.
    const sales = heldGoods(state).map(
      (held): Sale => ({ ...held, choose: () => askToSell(held, () => this.settle()) }),
    );
    // The second argument is the name of the row's class, so renaming a row class means changing
    // it here too.
    $ui._buys.$ScrollViewE.initScrollview(offers, 'tradeCityBuyPrefab');
    $ui._sales.$ScrollViewE.initScrollview(sales, 'tradeCitySalePrefab');
  }

  /**
   * Handed to askToBuy and askToSell as an arrow function, which keeps this bound to the popup.
   */
  private settle(): void {
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    this.updateUI();
  }

  _onBtnHelpTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(help, 'Canvas');
  }

  /**
   * Leaving takes the same way out as the popup's close button.
   */
  _onBtnLeaveTouchEnd(): void {
    this._onBtnCloseTouchEnd();
  }
}

/**
 * Both widths repeat those of the row widgets and place the headings over the columns; change them
 * together with the rows.
 */
const buyWidth = 372;
const saleWidth = 540;

/**
 * The lists end 66 above the bottom and leave a strip for one line. There the hold text ends at 4
 * + 300 = 304 and the button takes the last 180, so the hint runs from 320 to 196 before the right
 * edge.
 */
export default screen(tradeCityPrefab, [
  popup('7_trade11', { width: buyWidth + saleWidth + 66, height: 520 }, [
    framed('owner', 'ui/tag', { left: 0, top: -2, width: 150, height: 30, color: '#3b6f86' }, [
      text('words', { key: '7_guild1', left: 8, right: 8, size: 17, bold: true, align: 'center' }),
    ]),
    text('question', { key: '7_trade19', left: 164, top: 0, width: 420, size: 19, color: '#b9d3e0' }),
    text('_labMoney', { right: 60, top: 0, width: 160, size: 22, bold: true, color: color.amber }),
    iconButton('_btnHelp', 'ui/icon/help', { right: 0, top: -6, width: 48, height: 40, ink: color.cyan }),
    heading('7_trade14', { left: 4, top: 40, width: 200 }),
    heading('7_trade15', { left: buyWidth - 166, top: 40, width: 150, align: 'right' }),
    list('_buys', { left: 0, top: 64, bottom: 66, width: buyWidth, cell: buyRow }),
    heading('7_trade16', { right: saleColumns.owned, top: 40, width: 90, align: 'right' }),
    heading('7_trade17', { right: saleColumns.value, top: 40, width: 110, align: 'right' }),
    heading('7_trade18', { right: saleColumns.gain, top: 40, width: 110, align: 'right' }),
    list('_sales', { right: 0, top: 64, bottom: 66, width: saleWidth, cell: saleRow, empty: 'port_holdEmpty' }),
    text('hint', { key: '7_trade21', left: 320, right: 196, bottom: 12, size: 19, align: 'center', color: color.dim }),
    text('_labHold', { left: 4, bottom: 12, width: 300, size: 19 }),
    button('_btnLeave', '4_thread20', { right: 0, bottom: 0, width: 180 }),
  ]),
]);
