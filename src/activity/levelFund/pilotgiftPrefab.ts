/*
 * Shows the player's current fund tier and turns each of its rows into a free and an extra pouch.
 * The helper holds the fund and picks the tier; this panel asks for the data on start and after a
 * recharge, and reads it back whenever it draws. Each pouch gets its state and its tap action
 * together, so a tap claims, opens the purchase popup or does nothing. Claims go back through the
 * helper, which stores the new claim lists before the rewards are shown.
 */
import { sumBy } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, relabel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, picture, row, screen, text } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { getItems } from '../../home/items/rewards/getItems';
import type { ItemEntry } from '../../net/protocol';
import { ActivityPanel } from '../ActivityPanel';
import { activityHead } from '../activityHead';
import { fundTrack } from './fundTracks';
import { pilotgiftHelper } from './pilotgiftHelper';
import pouches, { type FundRow } from './pilotgiftItem';

const buyPopup = 'mainScene/prefabs/ActivityPrefab/pilotgiftPrefab/pilotgiftBuy';

/** A kit bag that somebody packs for each level: canvas pouches for all, leather ones for who has paid. */
export class pilotgiftPrefab extends ActivityPanel {
  override start(): void {
    super.start();
    // A purchase changes the fund's payTypeList, which isBought reads, so the fund is fetched
    // anew. The arrow function keeps the event's arguments from being taken for the callback.
    Event.on(EventKeyEnum.recharge_succ, () => pilotgiftHelper.getLevelFundData(), this);
    pilotgiftHelper.getLevelFundData();
  }

  /**
   * Looked up afresh on each read, because claiming the last reward of a tier or gaining a level
   * can move getType() on to another one. It gives type 0 when no tier is within reach, so callers
   * must cope with a missing row.
   */
  private get tier() {
    return AppMain.Invoke.Config.get('activityLevelConfig')?.getRowFromColName('type', pilotgiftHelper.getType());
  }

  private get price(): number {
    // The table's price is divided by 100 for display: 1280 becomes 12.8. A missing tier or pay
    // row gives 0.
    return (AppMain.Invoke.Config.getRowAttr('pay', 'id', this.tier?.pay ?? 0, 'price') ?? 0) / 100;
  }

  protected override show(): void {
    const { tier } = this;
    // Drawing can be asked for before the fund has come. Without this, isBought would answer false
    // and a paid tier would show its buy button.
    if (!pilotgiftHelper.getData() || !tier) return;
    const type = tier.type;
    const isBought = pilotgiftHelper.isBought(type);
    const { _labLevel, _labTotal, _btnBuy, _bought, _rows } = this.$ui;
    _labLevel.$Label.string = AppMain.Invoke.userData.getLevel();
    _labTotal.$Label.string = tier.zs;
    _btnBuy.active = !isBought;
    _bought.active = isBought;
    relabel(_btnBuy, '8_pilotgift_2', [this.price]);
    const rows = pilotgiftHelper.rows(type).map((row): FundRow => {
      const id = row.id;
      return {
        level: row.level,
        free: this.reward(id, fundTrack.free, row.zs1, true),
        extra: this.reward(id, fundTrack.extra, row.zs2, isBought),
      };
    });
    fillRows(_rows, pouches, rows);
  }

  /**
   * The order of the checks decides the state. Claimed wins over all else, and locked comes before
   * the level check, so an unbought extra pouch offers the purchase even when its level is still
   * ahead. The free track passes isOpen as true and so is never locked.
   */
  private reward(id: number, track: number, num: number, isOpen: boolean): FundRow['free'] {
    const isReached =
      AppMain.Invoke.userData.getLevel() >= (AppMain.Invoke.Config.getRowAttr('activityLevel', 'id', id, 'level') ?? 0);
    if (pilotgiftHelper.isClaimed(id, track)) return { num, state: 'taken', tap: () => {} };
    if (!isOpen) return { num, state: 'locked', tap: () => this.askToBuy() };
    if (!isReached) return { num, state: 'open', tap: () => {} };
    const show = (getItemList: ItemEntry[]) => getItems.show({ getItemList });
    // The tap keeps this row's id and track. levelReceive updates the stored fund first and then
    // hands the rewards to show.
    return { num, state: 'ready', tap: () => pilotgiftHelper.levelReceive(id, track, show) };
  }

  private askToBuy(): void {
    const { tier } = this;
    if (!tier) return;
    // The popup's zs1 is not the rows' zs1 column but the sum of zs2 over the levels already
    // reached. With zs2 of 100, 200 and 300 at levels 10, 20 and 30, a player at level 25 gets
    // 300.
    const level = AppMain.Invoke.userData.getLevel();
    const reached = pilotgiftHelper.rows(tier.type).filter((row) => row.level <= level);
    openPopup(buyPopup, {
      pay: tier.pay,
      zs1: sumBy(reached, (row) => row.zs2),
      zs2: tier.zs,
    });
  }

  _onBtnBuyTouchEnd(): void {
    this.askToBuy();
  }
}

/**
 * The row is 740 - 40 = 700 wide, which holds exactly five items of 136 with four gaps of 5
 * between them.
 */
const shelfWidth = 740;

/** The shelves stand at the right edge, the bunk has the rest. */
export default screen(pilotgiftPrefab, [
  box('bunkSide', { left: 0, right: shelfWidth + 16, top: 0, bottom: 0 }, [
    picture('bunk', 'ui/event/bunk', { centerY: -34, width: 360, height: 420 }),
    framed('sum', 'ui/panel', { left: 28, right: 12, bottom: 96, height: 74 }, [
      text('label', {
        key: '8_pilotgift_1',
        left: 18,
        right: 120,
        size: 17,
        color: color.dim,
        flow: 'wrap',
        height: 44,
      }),
      picture('diamond', '$bundleRes/public/itemThing/crystal_2', { right: 76, width: 40, height: 40 }),
      text('_labTotal', { right: 14, width: 70, size: 24, bold: true, color: color.amber }),
    ]),
    amberButton('_btnBuy', '8_pilotgift_2', { left: 28, right: 12, bottom: 30, height: 58, size: 22 }),
    text('_bought', {
      key: '2_10021',
      left: 28,
      right: 12,
      bottom: 44,
      size: 22,
      bold: true,
      align: 'center',
      color: color.cyan,
    }),
  ]),
  picture('shelf', 'ui/event/kitShelf', { right: 16, top: 92, width: shelfWidth, height: 540 }),
  row('_rows', { right: 36, top: 116, width: shelfWidth - 40, height: 420, gap: 5, justify: 'center' }),
  framed('level', 'ui/panel', { right: 16, top: 20, width: 220, height: 50 }, [
    text('label', { key: 'fund_yourLevel', left: 16, width: 130, size: 17, color: color.dim }),
    text('_labLevel', { right: 16, width: 60, size: 26, bold: true }),
  ]),
  ...activityHead(),
]);
