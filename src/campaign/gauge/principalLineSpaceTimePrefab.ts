/*
 * Shows the current wave value as a figure and as a running needle trace, and lets the player pay
 * an item to calm it. start subscribes to progress and bag changes, fills the labels and sets two
 * drawn sheets scrolling. A repair goes through the helper, whose callback redraws the trace and
 * the cost, while the figure follows the progress event. The wave and the cost are read afresh
 * through getters, so no copy of them is kept here. The layout places the scale and the danger
 * band in the same units as the trace.
 */
import { Currency } from '../../data/bag/itemKinds';
import { Graphics } from '../../engine/draw/Graphics';
import type { Node } from '../../engine/node/Node';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, lightAmber, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  clipped,
  column,
  fill,
  framed,
  has,
  type Piece,
  picture,
  placed,
  richText,
  row,
  screen,
  text,
} from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { UpdateLabelValue } from '../../foundation/widgets/UpdateLabelValue';
import itemNum from '../../home/items/itemNum';
import { ShopId } from '../../shop/ShopId';
import { buyPrefab } from '../../shop/shopPurchase';
import { markCampaignDots } from '../state/campaignDots';
import { mainLineHelper } from '../state/mainLineHelper';
import { drawTrace, traceWidth, unit } from './trace';

/** Where the item for repairs is sold. */
const patches = { shopId: ShopId.scrap, goodsId: 3, notCheckBefore: true };
/**
 * Seconds in which a sheet moves by its own width: 603 / 5, or about 121 units a second.
 */
const secondsAcross = 5;

/** How far space-time has come out of joint, drawn by a needle, and the way to calm it. */
export class principalLineSpaceTimePrefab extends Thor {
  /**
   * Read when the popup goes: the event is sent once on closing, however many repairs there were,
   * and not at all if there was none.
   */
  private hasRepaired = false;

  override start(): void {
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    Event.on(EventKeyEnum.notify_updateThreadProgress, this.countOn, this);
    Event.on(EventKeyEnum.change_bag_propertyList, this.showCost, this);
    this.$ui._itemNum.$itemNum.setData({ id: Currency.requisition, cbClick: () => buyPrefab.show(patches) });
    this.updateUI();
    this.scroll();
  }

  override onDestroy(): void {
    if (this.hasRepaired) Event.emit(EventKeyEnum.switch_principalLine, 'updateSpaceTime');
  }

  updateUI(): void {
    const { MainLineManager } = AppMain.Invoke;
    const most = MainLineManager.setting('wave_max');
    const { _txt_value, _txt_most, _txt_max, _txt_alert, _txt_change, _txt_explain } = this.$ui;
    _txt_value.$UpdateLabelValue.jumpTo(this.wave);
    _txt_most.$Label.string = `/${most}`;
    _txt_max.$Label.string = most;
    _txt_alert.$Label.string = MainLineManager.setting('wave_alert');
    _txt_change.$Label.string = MainLineManager.setting('wave_repair');
    _txt_explain.$i18nLabel.init('1_reversi_10044', [most]);
    this.showCost();
    this.draw();
    markCampaignDots();
  }

  private showCost(): void {
    const { Bag, Loader } = AppMain.Invoke;
    const { _img_cost, _txt_cost, _btn_repair } = this.$ui;
    const { cost } = this;
    Loader.loadSpriteFrame(Bag.smallPicture(cost.id), _img_cost.$Sprite);
    _txt_cost.$Label.string = cost.num;
    _txt_cost.$Label.color = Bag.covers(cost) ? color.text : color.red;
    // Lit by the wave alone. A cost the bag can't cover shows as a red figure, and a touch then
    // leads to the shop.
    lightAmber(_btn_repair, this.wave > 0);
  }

  private draw(): void {
    // The alert value itself already counts as high: with 80 set, 80 is drawn red and 79 cyan.
    const isHigh = this.wave >= AppMain.Invoke.MainLineManager.setting('wave_alert');
    for (const trace of this.traces) drawTrace(trace.$Graphics, this.wave, isHigh ? color.red : color.cyan);
  }

  /** Two sheets follow each other through the window, for ever. */
  private scroll(): void {
    // Both sheets move at one speed. The first starts in the window and leaves it in 5 seconds;
    // the second starts one width to the right and needs 10 for its two widths. As the first
    // reaches -603 the second is at 0, so the first can jump to 603 and follow on without a gap.
    const [first, second] = this.traces;
    const pass = (sheet: Node) =>
      tween(sheet)
        .set({ x: traceWidth })
        .to(2 * secondsAcross, { x: -traceWidth }, 'linear')
        .forever()
        .start();
    tween(first)
      .to(secondsAcross, { x: -traceWidth }, 'linear')
      .call(() => pass(first))
      .start();
    pass(second);
  }

  /**
   * Moves the figure but not the trace, which is redrawn by updateUI and onRepaired.
   */
  private countOn(): void {
    this.$ui._txt_value.$UpdateLabelValue.value = this.wave;
  }

  _onBtn_repairTouchEnd(): void {
    // Being short is tested first, so without the item a touch opens the shop whatever the wave.
    if (!AppMain.Invoke.Bag.covers(this.cost)) return buyPrefab.show(patches);
    if (this.wave <= 0) return TooltipText.i18nShow('1_reversi_10047');
    mainLineHelper.addWave({ num: 1 }, () => {
      TooltipText.i18nShow('1_user_100003');
      this.onRepaired();
    });
  }

  @isComponentValid
  private onRepaired(): void {
    this.hasRepaired = true;
    this.draw();
    this.showCost();
  }

  private get traces() {
    return [this.$ui._trace0, this.$ui._trace1];
  }

  private get wave(): number {
    // A missing value counts as 0, which leaves the button unlit and the trace near the base line.
    return AppMain.Invoke.mainLineData.getMainLineInfo().waveValue ?? 0;
  }

  private get cost() {
    return AppMain.Invoke.MainLineManager.price('wave_repair_cost');
  }
}

/** Readable where the needle crosses it. */
const zone = { left: 64, size: 16, weight: 600, outline: 4 } as const;
/**
 * Puts the origin at the lower left, so that the points of the trace, counted up from the base
 * line, can be drawn as they are.
 */
const corner = { anchorX: 0, anchorY: 0 } as const;
/** For what the needle does at the top of the scale. */
const headroom = 52;
/**
 * 100 points at 3.2 units make a height of 320. The clipped window adds the headroom: at a wave of
 * 100 the highest peak, 15 points above, reaches 368 of 372.
 */
const chart = { left: 52, width: traceWidth, bottom: 0, height: 100 * unit };

/** A line across the chart with its figure; the upper two come from the settings. */
const mark = (value: number, name = `mark${value}`, tint: string = color.dim): Piece =>
  box(`line${value}`, { left: 0, width: 52 + traceWidth, bottom: value * unit - 10, height: 20 }, [
    text(name, { left: 0, width: 42, size: 16, weight: 600, align: 'right', color: tint, text: String(value) }),
    fill('line', color.line, { left: 52, right: 0, height: 1 }),
  ]);

/**
 * The height is chart's 100 * unit written out, so it has to follow when unit changes.
 */
const trace = (name: string): Piece => box(name, { ...corner, width: traceWidth, height: 320, with: has(Graphics) });

/**
 * The icon number goes into both the row's name and the picture's path.
 */
const event = (key: string, icon: number): Piece =>
  row(`event${icon}`, { width: 268, height: 40, gap: 10 }, [
    picture('icon', `$bundleRes/public/img/mainLine/icon${icon}`, { width: 34, height: 34 }),
    text('name', { key, size: 18, weight: 600, width: 220, align: 'left' }),
  ]);

/**
 * The lines at 100 and 80 and the red band between them stand at fixed heights; updateUI replaces
 * just the figures of the two lines with the settings. The marks come before the clipped chart in
 * the list, so the needle is drawn over them.
 */
export default screen(principalLineSpaceTimePrefab, [
  popup('1_reversi_10001', { width: 1000, height: 500 }, [
    row('value', { left: 52, top: 0, height: 44, gap: 6 }, [
      text('_txt_value', { size: 38, bold: true, with: has(UpdateLabelValue) }),
      text('_txt_most', { size: 22, weight: 600, color: color.dim }),
    ]),
    placed('_itemNum', itemNum, { right: 0, top: 0 }),
    fill('paper', color.ink, { ...chart, opacity: 150 }),
    fill('danger', color.red, { ...chart, bottom: 80 * unit, height: 20 * unit, opacity: 34 }),
    mark(100, '_txt_max', color.red),
    mark(80, '_txt_alert', color.red),
    ...[60, 40, 20, 0].map((value) => mark(value)),
    clipped('chart', { ...chart, height: chart.height + headroom }, [
      box('paper', { ...corner, left: 0, bottom: 0 }, [trace('_trace0'), trace('_trace1')]),
    ]),
    text('dangerZone', { ...zone, key: '1_reversi_10045', bottom: 89 * unit, color: color.red }),
    text('stableZone', { ...zone, key: '1_reversi_10046', bottom: 69 * unit, color: color.green }),
    box('side', { right: 0, width: 272, top: 54, bottom: 0 }, [
      column('explanation', { left: 0, right: 0, top: 0, height: 270, gap: 6, align: 'start' }, [
        richText('_txt_explain', { size: 17, maxWidth: 272, color: color.dim }),
        event('1_reversi_event_100003', 3),
        event('1_reversi_event_100007', 7),
        event('1_reversi_event_100006', 6),
      ]),
      row('cost', { left: 0, right: 0, bottom: 62, height: 30, gap: 8, justify: 'center' }, [
        picture('_img_cost', '', { width: 30, height: 30 }),
        text('_txt_cost', { size: 20, bold: true }),
      ]),
      amberButton('_btn_repair', '1_reversi_10019', { left: 0, right: 0, bottom: 0, height: 54 }, [
        framed('change', 'ui/tag', { right: 12, width: 54, height: 30 }, [
          text('_txt_change', { size: 20, bold: true, color: color.onAmber }),
        ]),
      ]),
    ]),
  ]),
]);
