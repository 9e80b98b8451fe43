/*
 * Runs the supply panel: before the purchase it offers the card with its price, afterwards a line
 * with the claimed count takes that place. show reads the player's supply data and the config
 * tables, turns the rows of the group into crates with a state and a tap action, and fills the
 * grid with them. Purchases and claims go out through helpers, and a check once a second asks for
 * a redraw when the day changes.
 */
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, relabel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, grid, picture, row, screen, text } from '../../foundation/layout/pieces';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { itemInfoPrefab } from '../../home/items/info/itemInfoPrefab';
import { getItems } from '../../home/items/rewards/getItems';
import { netPayHelper } from '../../net/pay/netPayHelper';
import { ActivityPanel } from '../ActivityPanel';
import { ActivityType } from '../activities';
import { activityHead } from '../activityHead';
import type { ActivityHost } from '../hosts/ActivityHost';
import { royalSupplyHelper } from './royalSupplyHelper';
import crate, { type Crate } from './royalSupplyItem';

const eventsScreen = 'mainScene/prefabs/ActivityPrefab/wonderfulActivities/wonderfulActivities';
/**
 * The group of rows to show while the player's data names none, so that the crates can be seen
 * before a purchase.
 */
const firstGroup = 1;

/** Thirty crates on parachutes; each day another one lands. */
export class royalSupplyPrefab extends ActivityPanel {
  /**
   * The day the crates were last drawn for: show writes it, the timer in start compares with it.
   */
  private today = 0;

  /** Opens it on the screen that has it. */
  static onshow(): void {
    AppMain.Invoke.Loader.loadPrefab(eventsScreen, 'TopFullScreen', (node) =>
      node.getComponent<ActivityHost>('ActivityHost')?.setData(ActivityType.royalSupply),
    );
  }

  override start(): void {
    super.start();
    Event.on(EventKeyEnum.recharge_succ, () => TooltipText.i18nShow('4_WARORDER33'), this);
    // Redraws on a change of day only. show stores the new day; if it didn't, the comparison would
    // hold again on each tick.
    this.schedule(() => royalSupplyHelper.getRoyalSupplyDay() !== this.today && this.updateUI(), 1);
  }

  protected override show(): void {
    const { Config, userData } = AppMain.Invoke;
    // Without supply data there is no start time, the group is 1 and nothing counts as claimed,
    // which leads to the offer view.
    const { startTime, startId = firstGroup, exchangeArr = [] } = userData.getUserInfo().royalSupplyData ?? {};
    const config = Config.get('activitySupplyConfig')!.getRow(0);
    const { _crates, _btnBuy, _labNow, _offer, _running, _labDay } = this.$ui;
    this.today = royalSupplyHelper.getRoyalSupplyDay();
    // The start time alone tells whether the card runs: unset or 0 shows offer and button, any
    // other value the running line.
    _offer.active = _btnBuy.active = !startTime;
    _running.active = Boolean(startTime);
    _labNow.$Label.string = config.zs;
    // The 30 is written out here, not counted from the group's rows.
    _labDay.$i18nLabel.init('supply_left', [exchangeArr.length, 30]);
    // The price is divided by 100 for display, so 600 becomes 6; a pay id without a row gives 0.
    relabel(_btnBuy, '3_commonMoney', [(Config.getRowAttr('pay', 'id', config.pay, 'price') ?? 0) / 100]);
    const crates = rowsOf(Config, 'activitySupply', 'id', startId).map((row): Crate => {
      // The first drop is the reward drawn in the cell. A second one only sets hasMore and with it
      // the gold look.
      const [day, [reward, more]] = [row.days, row.drop];
      const isDue = Boolean(startTime) && day <= this.today;
      // Claimed goes before due. On day 5 with days 1 and 2 claimed, 3 to 5 are ready and 6
      // onwards lie ahead; without a start time no unclaimed day gets past 'ahead'.
      const state = exchangeArr.includes(day) ? 'taken' : isDue ? 'ready' : 'ahead';
      // The request names no day, so a tap on any ready crate sends the same one. Crates ahead or
      // taken open the reward's details instead.
      const claim = () => royalSupplyHelper.receiveRoyalSupply((getItemList) => getItems.show({ getItemList }));
      const tap = () => (state === 'ready' ? claim() : itemInfoPrefab.show({ id: reward.id }));
      return { day, reward, hasMore: Boolean(more), state, tap };
    });
    fillRows(_crates, crate, crates);
  }

  _onBtnBuyTouchEnd(): void {
    netPayHelper.pay(AppMain.Invoke.Config.get('activitySupplyConfig')!.getRow(0).pay);
  }
}

export default screen(royalSupplyPrefab, [
  grid('_crates', { centerX: 6, width: 1056, top: 98, height: 462, gap: 8 }),
  framed('foot', 'ui/panel', { left: 28, right: 16, bottom: 16, height: 64 }, [
    row('_offer', { left: 20, right: 8, height: 56, gap: 12 }, [
      text('now', { key: '8_royalSupply_2', size: 19, color: color.dim }),
      picture('diamond', '$bundleRes/public/itemThing/crystal_2', { width: 40, height: 40 }),
      text('_labNow', { size: 28, bold: true }),
      text('then', { key: 'supply_then', size: 19, color: color.dim }),
    ]),
    amberButton('_btnBuy', '3_commonMoney', { right: 7, width: 190, height: 50, size: 22 }),
    box('_running', { left: 20, right: 20, height: 56 }, [
      text('_labDay', { left: 0, right: 0, size: 20, weight: 600, align: 'center' }),
    ]),
  ]),
  ...activityHead(),
]);
