import { range } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { amberButton, relabel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, type Piece, picture, row, screen, text } from '../../foundation/layout/pieces';
import { day } from '../../foundation/tools/Calendar';
import { clockRow } from '../../foundation/widgets/Countdown';
import { rewards } from '../../home/items/rewards/rewardRow';
import { netPayHelper } from '../../net/pay/netPayHelper';
import { ActivityPanel } from '../ActivityPanel';
import { activityHead } from '../activityHead';
import { openWeekGiftHelper } from './openWeekGiftHelper';

/** Seven letters in their pigeonholes: one comes at once, the others day by day. */
export class openWeekGift extends ActivityPanel {
  private get offer() {
    return AppMain.Invoke.Config.get('openWeekGift')!.getRow(0);
  }

  protected override show(): void {
    const { offer } = this;
    const days = offer.days;
    const reward = offer.reward;
    const isBought = openWeekGiftHelper.isBought();
    const { _all, _first, _btnBuy, _bought, _timeEnd } = this.$ui;
    _all.$rewardRow.setData(reward.map(({ id, num }) => ({ id, num: num * days })));
    _first.$rewardRow.setData(reward);
    _btnBuy.active = !isBought;
    _bought.active = isBought;
    const price = AppMain.Invoke.Config.getRowAttr('pay', 'id', offer.pay, 'price') ?? 0;
    relabel(_btnBuy, '3_commonMoney', [price / 100]);
    _timeEnd.$Countdown.until(openWeekGiftHelper.endTime());
    this.showLetters(days, isBought);
  }

  /** Those that have come are open. */
  private showLetters(days: number, isBought: boolean): void {
    const left = (openWeekGiftHelper.endTime() - AppMain.Invoke.userData.getServerTime()) / day;
    const come = isBought ? days - Math.ceil(left) + 1 : 0;
    for (const index of range(days)) {
      const letter = this.$ui[`_letter${index + 1}`];
      AppMain.Invoke.Loader.loadSpriteFrame(`ui/event/letter${index < come ? 'Open' : ''}`, letter.$Sprite);
    }
  }

  _onBtnBuyTouchEnd(): void {
    netPayHelper.pay(this.offer.pay);
  }
}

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

const sum = (name: string, key: string): Piece =>
  framed(`sum${name}`, 'ui/panel', { width: 250, height: 142 }, [
    text('label', { key, left: 18, right: 18, top: 14, size: 18, color: color.dim }),
    rewards(name, { left: 18, bottom: 16, size: 78, most: 2 }),
  ]);

export default screen(openWeekGift, [
  box('wall', { left: 28, right: 16, top: 96, height: 372 }, [
    picture('cabinet', 'ui/event/letterWall', { width: 1040, height: 372 }),
    row('upper', { top: 32, width: 660, height: hole.height, gap: 12, justify: 'center' }, range(4).map(letter)),
    row('lower', { bottom: 26, width: 660, height: hole.height, gap: 12, justify: 'center' }, range(4, 7).map(letter)),
  ]),
  row('foot', { left: 28, right: 16, bottom: 16, height: 142, gap: 12, justify: 'center' }, [
    sum('_first', '5_openWeekGift3'),
    sum('_all', '5_openWeekGift2'),
    framed('buy', 'ui/panel', { width: 400, height: 142 }, [
      text('line1', { key: '5_openWeekGift5', left: 10, right: 10, top: 12, size: 18, align: 'center' }),
      text('line2', {
        key: '5_openWeekGift6',
        left: 10,
        right: 10,
        top: 37,
        size: 18,
        align: 'center',
        color: '#c9dde8',
      }),
      amberButton('_btnBuy', '3_commonMoney', { bottom: 13, width: 360, height: 58, size: 25 }),
      text('_bought', {
        key: '5_openWeekGift8',
        bottom: 24,
        width: 300,
        size: 25,
        bold: true,
        align: 'center',
        color: color.cyan,
      }),
    ]),
  ]),
  clockRow('end', { right: 16, top: 28 }, '_timeEnd'),
  ...activityHead(),
]);
