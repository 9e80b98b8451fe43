/*
 * Lets the player trade items for a camp's renown and shows beforehand what the trade would bring.
 * setData picks the camp, updateUI reads price and gain from the settings and fills the popup, and
 * the amount picker reports each choice to showChoice, which redraws cost, tier and progress. The
 * limit `most` ties these together: it bounds the picker, lights the button and guards the
 * purchase. A purchase goes through mainLineHelper, and the popup closes only when that calls
 * back.
 */
import { Currency } from '../../data/bag/itemKinds';
import { inThousands } from '../../engine/text/inThousands';
import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, button, lightAmber, popup, progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { fill, framed, picture, placed, richText, row, screen, text } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import amountPicker from '../../home/bag/amountPicker';
import itemNum from '../../home/items/itemNum';
import { checkCosts } from '../../home/prices/costs';
import { mainLineHelper } from '../state/mainLineHelper';
import { campPicture, campView } from './campView';

/** The player brings a camp something, and it thinks better of them. */
export class principalLineCampBuyPrefab extends Thor {
  /**
   * 0 until setData has named a camp; updateUI does nothing before that.
   */
  private camp = 0;
  /** The item that one step takes, how many of it, and the renown that it wins. */
  private cost = { id: 0, num: 1 };
  /**
   * The renown of a single step, read in updateUI before `most` divides by it.
   */
  private gain = 0;

  /** One of the camps of a stage, by its place there. */
  setData(stage: TableRow<'principal_renown_chapter'>, position: number): void {
    this.camp = stage.camp_id[position];
    this.updateUI();
  }

  override start(): void {
    this.$ui._itemNum1.$itemNum.setData({ id: Currency.requisition });
    this.$ui._itemNum2.$itemNum.setData({ id: Currency.chronoCoin });
    // Set before updateUI fills the picker, so that a choice reported during the filling is shown
    // as well.
    this.$ui._amount.$amountPicker.onChoice = () => this.showChoice();
    Event.on(EventKeyEnum.change_bag_propertyList, this.followBag, this);
    this.updateUI();
  }

  updateUI(): void {
    // setData may come before or after start; whichever is second finds both conditions met and
    // fills the popup.
    if (!this.started || !this.camp) return;
    const { Bag, Loader, MainLineManager } = AppMain.Invoke;
    this.cost = MainLineManager.price('camp_donate_cost');
    this.gain = MainLineManager.setting('camp_donate_renown');
    const { _img_camp, _txt_name, _txt_tier, _img_cost, _txt_costName, _amount } = this.$ui;
    const { name, tier, color } = campView(this.camp);
    Loader.loadSpriteFrame(campPicture(this.camp), _img_camp.$Sprite);
    _txt_name.$i18nLabel.init(name);
    _txt_tier.$i18nLabel.init(tier);
    _txt_tier.$Label.color = color;
    Loader.loadSpriteFrame(Bag.picture(this.cost.id), _img_cost.$Sprite);
    _txt_costName.$i18nLabel.init(Bag.GetNameById(this.cost.id));
    // The picker gets at least 1, so the price of one step stays visible even if nothing can be
    // bought. The button and the purchase look at `most` itself, which is then 0.
    _amount.$amountPicker.setData(this.most || 1, '1_reversi_10041');
  }

  private showChoice(): void {
    const { _txt_nextTier, _txt_cost, _txt_gain, _txt_progress, _bar, _gain, _buy } = this.$ui;
    const { amount } = this.$ui._amount.$amountPicker;
    const won = amount * this.gain;
    const { renown, most } = campView(this.camp);
    // The same view for the renown after the purchase; it may exceed the maximum, as the last step
    // need not fit exactly.
    const next = campView(this.camp, renown + won);
    _txt_nextTier.$i18nLabel.init(next.tier);
    _txt_nextTier.$Label.color = next.color;
    _txt_cost.$Label.string = amount * this.cost.num;
    _txt_gain.$Label.string = `+${inThousands(won)}`;
    _txt_progress.$i18nLabel.showPlain(
      `<outline color=black width=2><color=#ffffff>${inThousands(renown)}</color><color=#ffa800>+${inThousands(won)}</color>` +
        `<color=#ffffff>/${most}</color></outline>`,
    );
    _bar.$ProgressBar.progress = renown / most;
    const { width } = _bar;
    // Puts the strip where the present renown ends and keeps the rest of its placing. With 900 of
    // 1000 and 120 to win, it starts at 90% of the bar.
    _gain.$Widget.place = { ..._gain.$Widget.place, left: (renown / most) * width };
    // Cut off at the end of the bar: of those 120 only 100 still fit, so the strip takes up 10% of
    // the width.
    _gain.width = (Math.min(won, most - renown) / most) * width;
    lightAmber(_buy, this.most > 0);
  }

  _onBuyTouchEnd(): void {
    // `most` is also 0 for a camp whose renown is full, so being able to pay for one step is not
    // enough.
    if (!checkCosts([this.cost]) || !this.most) return;
    const { camp, gain } = this;
    // Held before the request, because a change of the bag may alter the picker before the answer
    // arrives, and the message must name what was bought.
    const num = this.$ui._amount.$amountPicker.amount;
    mainLineHelper.addCamp({ id: camp, num }, () => {
      TooltipText.i18nShow('1_reversi_10043', [`<LAN>${campView(camp).name}</LAN>`, num * gain]);
      // Tells the other campaign views to renew what depends on renown; CampaignScreen itself
      // ignores this command.
      Event.emit(EventKeyEnum.switch_principalLine, 'updatePrincipalLineShopRight');
      this.close();
    });
  }

  _onCancelTouchEnd(): void {
    this._onBtnCloseTouchEnd();
  }

  /**
   * Items spent or won elsewhere change what is affordable, so the picker's limit follows, again
   * never 0.
   */
  private followBag(): void {
    this.$ui._amount.$amountPicker.setMost(this.most || 1);
  }

  /** As often as the player can pay and the camp's renown still rises. */
  private get most(): number {
    // With 250 items at 100 a step the player can pay 2 steps. From 900 to 1000 at 30 a step there
    // is room for 4, as the last one may overshoot. The smaller number, 2, counts.
    const { renown, most } = campView(this.camp);
    const affordable = Math.floor(AppMain.Invoke.Bag.getPropertyCount(this.cost.id) / this.cost.num);
    return Math.min(affordable, Math.ceil((most - renown) / this.gain));
  }
}

const tier = { size: 20, bold: true };

/**
 * The picker and both purse entries are layouts of their own, placed here under the names by which
 * start and showChoice address them.
 */
export default screen(principalLineCampBuyPrefab, [
  popup('renown_add', { width: 640, height: 474 }, [
    picture('_img_camp', '', { left: 0, top: 0, width: 56, height: 56 }),
    text('_txt_name', { left: 72, top: 0, width: 200, size: 26, bold: true }),
    row('tiers', { left: 72, top: 32, height: 26, gap: 8 }, [
      text('caption', { key: '1_reversi_10042', size: 18, color: color.dim }),
      text('_txt_tier', tier),
      picture('_arrow', 'ui/next', { width: 10, height: 16, color: color.dim }),
      text('_txt_nextTier', tier),
    ]),
    row('purse', { right: 0, top: 0, height: 36, gap: 8, justify: 'end', width: 310 }, [
      placed('_itemNum1', itemNum),
      placed('_itemNum2', itemNum),
    ]),
    progressBar('_bar', { left: 0, right: 0, top: 80, height: 30, tint: color.cyan }),
    fill('_gain', color.amber, { left: 0, top: 80, width: 0, height: 30, anchorX: 0, opacity: 130 }),
    richText('_txt_progress', { top: 83, size: 20, weight: 700 }),
    framed('deal', 'ui/well', { left: 0, right: 0, top: 128, height: 84 }, [
      picture('_img_cost', '', { left: 14, width: 60, height: 60 }),
      text('caption', { key: 'renown_price', left: 88, top: 14, width: 180, size: 17, color: color.dim }),
      row('cost', { left: 88, bottom: 13, height: 28, gap: 8 }, [
        text('_txt_cost', { size: 22, bold: true }),
        text('_txt_costName', { size: 18 }),
      ]),
      picture('arrow', 'ui/next', { centerX: 50, width: 14, height: 24, color: color.dim }),
      text('gainCaption', { key: '1_reversi_10032', right: 24, top: 14, width: 160, size: 17, color: color.dim }),
      text('_txt_gain', { right: 24, bottom: 13, width: 160, size: 26, bold: true, color: color.amber }),
    ]),
    placed('_amount', amountPicker, { left: 0, right: 0, bottom: 70 }),
    button('_cancel', '3_common1', { left: 0, bottom: 0, width: 284 }),
    amberButton('_buy', '3_common2', { right: 0, bottom: 0, width: 284 }),
  ]),
]);
