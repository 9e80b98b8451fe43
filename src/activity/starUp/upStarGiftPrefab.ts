/*
 * Shows the gifts that a unit's stars bring and the packs that they put on sale. On a redraw it
 * finds the unit, looks up its star and builds one hanging star per gift, with flags and callbacks
 * for the item to use. A tap comes back through those callbacks and ends in a claim, a purchase,
 * an item's info or a hint. Where no unit is chosen yet, the add button opens the picker, and the
 * choice goes out through upStarGiftHelper.
 */
import { JumpManager } from '../../data/jumps/JumpManager';
import { BUILD } from '../../data/jumps/jumpIds';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { button } from '../../foundation/layout/controls';
import { box, has, picture, placed, row, screen, text } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { itemInfoPrefab } from '../../home/items/info/itemInfoPrefab';
import starsPrefab from '../../home/items/starsPrefab';
import { netPayHelper } from '../../net/pay/netPayHelper';
import { priceOf } from '../../net/pay/purchases';
import type { ActivityInfo } from '../../net/protocol';
import { ActivityPanel } from '../ActivityPanel';
import { ActivityType } from '../activities';
import { activityHead } from '../activityHead';
import type { Deed } from '../deeds';
import { type StarGift, type StarState, starGifts, unitOf, unitsToChoose } from './starGifts';
import { upStarGiftHelper } from './upStarGiftHelper';
import hangingStar, { type HangingStar } from './upStarGiftItem';

const picker = 'mainScene/prefabs/ActivityPrefab/upStarGift/upStarGiftAdd';
/**
 * Types without an entry fall back to star_up_rule in showUnit.
 */
const rules: Record<number, string> = {
  [ActivityType.upStarGift]: '8_upStarGift_3',
  [ActivityType.limitTimeUpStar]: '3_limitTimeStar5',
};

/** A mobile of stars over one unit: each that it reaches comes down with a gift. The event names the unit, or the player. */
export class upStarGiftPrefab extends ActivityPanel<StarState, Deed<'upStarGift'>> {
  protected override show(activity: ActivityInfo, state: StarState): void {
    const { Config } = AppMain.Invoke;
    const unit = unitOf(Config, activity.type, state);
    const star = upStarGiftHelper.starOf(activity, state);
    this.showUnit(unit, star);
    const gifts = starGifts(Config, activity.type).map((gift): HangingStar => {
      // Without a unit star is 0, and the first check keeps a gift at star 0 from counting as
      // reached. With a unit at star 5, gifts up to 5 are reached and one at 6 is not.
      const isReached = Boolean(unit) && star >= gift.star;
      // Free gifts are kept in exchangeArr and packs in exchangeArr2, both by star number; a
      // missing array counts as nothing done.
      const isClaimed = state.exchangeArr?.includes(gift.star) ?? false;
      const isBought = state.exchangeArr2?.includes(gift.star) ?? false;
      return {
        ...gift,
        price: priceOf(gift.payId),
        isReached,
        isClaimed,
        isBought,
        // The flags are fixed when the stars are drawn, so a tap acts on the state that the player
        // sees until the next redraw.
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
    // In a fixed activity the label leaves out the unit's name. With no unit it uses the same text
    // key as the picker's title.
    if (unit && this.activity.isFixedActivity) _labUnit.$i18nLabel.init('8_upStarGift_10');
    else if (unit) _labUnit.$i18nLabel.init('8_upStarGift_11', [`LAN.${Card.GetNameById(unit)}`]);
    else _labUnit.$i18nLabel.init('3_limitTimeStar9');
  }

  private claim({ star, free }: StarGift, isWaiting: boolean): void {
    // A gift that can't be claimed, because it is ahead or already claimed, shows the info of its
    // first item instead.
    if (isWaiting) this.act({ star });
    else itemInfoPrefab.show({ id: free[0].id });
  }

  private buy({ payId }: StarGift, isReached: boolean): void {
    // Needs no check for a bought pack, because the item hides the buy button then.
    if (isReached) netPayHelper.pay(payId);
    else TooltipText.i18nShow('8_upStarGift_14');
  }

  _onBtnAddTouchEnd(): void {
    openPopup(picker, {
      units: unitsToChoose(AppMain.Invoke.Config),
      // The activity's id goes along because setUpStarHero would otherwise fall back to
      // upStarGift, even when this panel shows another activity.
      choose: (heroId: number, done: () => void) =>
        upStarGiftHelper.setUpStarHero(heroId, done, this.activity.activityId),
    });
  }

  _onBtnBuildTouchEnd(): void {
    AppMain.Invoke.AudioMgr.playSound('click');
    JumpManager.jump(BUILD);
  }
}

const mobileWidth = 792;

/**
 * The bar spans 524 to 590 and the row's top is at 14 + 520 = 534. The items' threads start 10
 * higher, at 544, so the stars seem to hang from the bar.
 */
export default screen(upStarGiftPrefab, [
  box('unitSide', { left: 0, right: mobileWidth, bottom: 0, height: 570 }, [
    picture('_unit', '', { bottom: 116, width: 372, height: 442 }),
    picture('_btnAdd', 'ui/event/emptyPlinth', { bottom: 130, width: 270, height: 330, with: has(Button) }),
    placed('_stars1', starsPrefab, { bottom: 118, width: 100, height: 18, scale: 1.3 }),
    text('_labUnit', { left: 20, right: 8, bottom: 142, size: 24, bold: true, align: 'center', outline: 3 }),
    text('_labRule', {
      left: 24,
      right: 4,
      bottom: 66,
      height: 44,
      size: 16,
      flow: 'fit',
      align: 'center',
      outline: 3,
      color: '#c9dde8',
    }),
    button('_btnBuild', '8_upStarGift_9', { bottom: 14, width: 220, height: 48 }),
  ]),
  picture('mobile', 'ui/event/mobileBar', { right: 0, bottom: 524, width: mobileWidth, height: 66 }),
  row('_stars', { right: 12, bottom: 14, width: mobileWidth - 24, height: 520, gap: 6, justify: 'center' }),
  ...activityHead(),
]);
