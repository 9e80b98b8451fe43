/*
 * Shows a paid offer that hands out the same reward day by day, with a wall of letters for the
 * days. show fills both sums, the price and the unit, then switches between the buy button and the
 * bought note. The letters are opened from the time left, which comes from openWeekGiftHelper, so
 * no count of opened ones is kept. Everything about the offer itself is read from the first row of
 * the openWeekGift table.
 */
import { range } from 'es-toolkit';
import { shownUnitOf } from '../../data/shownUnit';
import { AppMain } from '../../foundation/AppMain';
import { amberButton } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, type Piece, picture, row, screen, text } from '../../foundation/layout/pieces';
import { day } from '../../foundation/tools/Calendar';
import { rewards } from '../../home/items/rewards/rewardRow';
import { netPayHelper } from '../../net/pay/netPayHelper';
import { priceOf } from '../../net/pay/purchases';
import { priceText } from '../../shop/money';
import { ActivityPanel } from '../ActivityPanel';
import { activityHead } from '../activityHead';
import { openWeekGiftHelper } from './openWeekGiftHelper';

/** Seven letters in their pigeonholes: one comes at once, the others day by day. */
export class openWeekGift extends ActivityPanel {
  /**
   * Read anew on each use; a missing table throws here.
   */
  private get offer() {
    return AppMain.Invoke.Config.get('openWeekGift')!.getRow(0);
  }

  protected override show(): void {
    const { offer } = this;
    const days = offer.days;
    const reward = offer.reward;
    const isBought = openWeekGiftHelper.isBought();
    const { _all, _first, _btnBuy, _bought, _labPrice, _unit } = this.$ui;
    // The sum over all days: a reward of 50 for 7 days shows 350. The entries are copied, so the
    // table's own row keeps its numbers.
    _all.$rewardRow.setData(reward.map(({ id, num }) => ({ id, num: num * days })));
    // What a single day brings, which is also what comes first.
    _first.$rewardRow.setData(reward);
    // Button and note are set as opposites because they share one place in the panel.
    _btnBuy.active = !isBought;
    _bought.active = isBought;
    // priceText returns the arguments of init, a key with its parameters, so they are spread.
    _labPrice.$i18nLabel.init(...priceText(priceOf(offer.pay)));
    // The unit beside the wall follows the player's own bust setting.
    const unit = shownUnitOf(AppMain.Invoke.userData.getUserInfo().bust);
    AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/heroPicture/${unit}`, _unit.$Sprite);
    this.showLetters(days, isBought);
  }

  /**
   * The same time that showLetters counts from, so the clock and the last letter agree.
   */
  protected override get end(): number {
    return openWeekGiftHelper.endTime();
  }

  /** Those that have come are open. */
  private showLetters(days: number, isBought: boolean): void {
    // A fraction of days, not yet rounded; server time is used so the device's clock can't shift
    // it.
    const left = (openWeekGiftHelper.endTime() - AppMain.Invoke.userData.getServerTime()) / day;
    // With 7 days and 6.5 left, the rounding gives 7 and one letter is open; at exactly 6 left it
    // is two, and with half a day left all seven. Unbought, the count is 0 and all stay closed.
    const come = isBought ? days - Math.ceil(left) + 1 : 0;
    for (const index of range(days)) {
      // Node names count from 1 and the index from 0. The wall has seven letters, so days must not
      // exceed 7, or the lookup finds no node.
      const letter = this.$ui[`_letter${index + 1}`];
      AppMain.Invoke.Loader.loadSpriteFrame(`ui/event/letter${index < come ? 'Open' : ''}`, letter.$Sprite);
    }
  }

  _onBtnBuyTouchEnd(): void {
    netPayHelper.pay(this.offer.pay);
  }
}

/**
 * Gives both the box and its picture their size, and the two rows their height. Four of them with
 * gaps of 12 take 644 of a row's 660.
 */
const hole = { width: 152, height: 146 };

/** A pigeonhole with its letter and day. */
const letter = (index: number): Piece =>
  box(`hole${index}`, hole, [
    picture('hole', 'ui/event/pigeonhole', hole),
    picture(`_letter${index + 1}`, '', { centerY: 8, width: 118, height: 88 }),
    text('day', {
      key: '8_royalSupply_1',
      params: [index + 1],
      bottom: 5,
      width: 130,
      size: 17,
      bold: true,
      align: 'center',
      color: '#2a2418',
    }),
  ]);

/**
 * The name is also that of the rewards node, so _first and _all here are the ones show fills.
 */
const sum = (name: string, key: string): Piece =>
  framed(`sum${name}`, 'ui/panel', { width: 250, height: 142 }, [
    text('label', { key, left: 18, right: 18, top: 14, size: 18, color: color.dim }),
    rewards(name, { left: 18, bottom: 16, size: 78, most: 2 }),
  ]);

/**
 * The const assertion keeps center as a literal type, which a plain object would widen to string.
 */
const words = { left: 10, right: 10, size: 17, align: 'center' } as const;

/**
 * range(4) gives holes 0 to 3 and range(4, 7) gives 4 to 6, so the numbering runs on and the nodes
 * are _letter1 to _letter7. The rows leave 22 between them: the upper ends at 178 and the lower
 * starts at 200 of 372.
 */
export default screen(openWeekGift, [
  box('wall', { left: 8, right: 230, top: 96, height: 372 }, [
    picture('cabinet', 'ui/event/letterWall', { width: 1040, height: 372 }),
    row('upper', { top: 32, width: 660, height: hole.height, gap: 12, justify: 'center' }, range(4).map(letter)),
    row('lower', { bottom: 26, width: 660, height: hole.height, gap: 12, justify: 'center' }, range(4, 7).map(letter)),
  ]),
  picture('_unit', '', { right: -16, bottom: 30, width: 344, height: 409 }),
  row('foot', { left: 28, right: 230, bottom: 16, height: 142, gap: 12 }, [
    sum('_first', '5_openWeekGift3'),
    sum('_all', '5_openWeekGift2'),
    framed('buy', 'ui/panel', { width: 322, height: 142 }, [
      text('title', { key: '5_openWeekGift4', ...words, top: 7, size: 20, bold: true, color: color.amber }),
      text('line1', { key: '5_openWeekGift5', ...words, top: 33 }),
      text('line2', { key: '5_openWeekGift6', ...words, top: 54, color: '#c9dde8' }),
      amberButton('_btnBuy', '', { bottom: 9, width: 300, height: 52 }, [
        row('words', { left: 12, right: 12, height: 40, gap: 12, justify: 'center' }, [
          text('buy', { key: '5_openWeekGift7', size: 23, bold: true, color: color.onAmber }),
          text('_labPrice', { size: 23, bold: true, color: color.onAmber }),
        ]),
      ]),
      text('_bought', {
        key: '5_openWeekGift8',
        bottom: 20,
        width: 300,
        size: 25,
        bold: true,
        align: 'center',
        color: color.cyan,
      }),
    ]),
  ]),
  ...activityHead('4_activity11'),
]);
