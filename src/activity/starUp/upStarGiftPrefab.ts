import { JumpManager } from '../../data/JumpManager';
import { BUILD } from '../../data/jumpIds';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { openPopup } from '../../foundation/loader/openPopup';
import { fillRows } from '../../foundation/widgets/fillRows';
import { itemInfoPrefab } from '../../home/items/itemInfoPrefab';
import { netPayHelper } from '../../net/netPayHelper';
import type { ActivityInfo } from '../../net/protocol';
import { priceOf } from '../../net/purchases';
import { ActivityPanel } from '../ActivityPanel';
import { ActivityType } from '../activities';
import { type StarGift, type StarState, starGifts, unitOf, unitsToChoose } from './starGifts';
import { upStarGiftHelper } from './upStarGiftHelper';
import type { HangingStar } from './upStarGiftItem';
import hangingStar from './upStarGiftItem.layout';

const picker = 'mainScene/prefabs/ActivityPrefab/upStarGift/upStarGiftAdd';
const rules: Record<number, string> = {
  [ActivityType.upStarGift]: '8_upStarGift_3',
  [ActivityType.limitTimeUpStar]: '3_limitTimeStar5',
};

/** A mobile of stars over one unit: each that it reaches comes down with a gift. The event names the unit, or the player. */
export class upStarGiftPrefab extends ActivityPanel<StarState> {
  static override readonly className: string = 'upStarGiftPrefab';

  protected override show(activity: ActivityInfo, state: StarState): void {
    const { Config } = AppMain.Invoke;
    const unit = unitOf(Config, activity.type, state);
    const star = upStarGiftHelper.starOf(activity, state);
    this.showUnit(unit, star);
    const gifts = starGifts(Config, activity.type).map((gift): HangingStar => {
      const isReached = Boolean(unit) && star >= gift.star;
      const isClaimed = state.exchangeArr?.includes(gift.star) ?? false;
      const isBought = state.exchangeArr2?.includes(gift.star) ?? false;
      return {
        ...{ ...gift, price: priceOf(gift.payId), isReached, isClaimed, isBought },
        claim: () => this.claim(gift, isReached && !isClaimed),
        buy: () => this.buy(gift, isReached),
      };
    });
    fillRows(this.$ui._stars, hangingStar, gifts);
  }

  private showUnit(unit: number | undefined, star: number): void {
    const { Card, Loader } = AppMain.Invoke;
    const { _unit, _labUnit, _labRule, _stars1, _btnAdd } = this.$ui;
    _unit.active = Boolean(unit);
    _btnAdd.active = !unit;
    _stars1.active = star > 0;
    _stars1.$starsPrefab.setStar(star);
    const rule = rules[this.activity.type];
    if (unit) Loader.loadSpriteFrame(`$bundleRes/public/heroPicture/${unit}`, _unit.$Sprite);
    if (rule) _labRule.$i18nLabel.init(rule);
    else _labRule.$i18nLabel.init('star_up_rule');
    if (unit) _labUnit.$i18nLabel.init(Card.GetNameById(unit));
    else _labUnit.$i18nLabel.init('3_limitTimeStar9');
  }

  private claim({ star, free }: StarGift, isWaiting: boolean): void {
    if (isWaiting) this.act({ star });
    else itemInfoPrefab.show({ id: free[0].id, idAlias: '' });
  }

  private buy({ payId }: StarGift, isReached: boolean): void {
    if (isReached) netPayHelper.pay(payId);
    else TooltipText.i18nShow('8_upStarGift_14');
  }

  _onBtnAddTouchEnd(): void {
    openPopup(picker, {
      units: unitsToChoose(AppMain.Invoke.Config),
      choose: (heroId: number, done: () => void) => this.act({ heroId }, done),
    });
  }

  _onBtnBuildTouchEnd(): void {
    AppMain.Invoke.AudioMgr.playSound('click');
    JumpManager.jump(BUILD);
  }
}
