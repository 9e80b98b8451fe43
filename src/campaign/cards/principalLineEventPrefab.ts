/*
 * Shows one event of the stack in large and lets the player turn back, begin it, or pay instead of
 * questioning. show() fills the card, the deals and the rewards from the opened card's face;
 * come() then brings the parts in one after another, relying on which plates were left active. The
 * buttons first ask whether a start is allowed, and both ways of going on call beginFlow only
 * after their checks have passed. The outcome of a bribe travels over the event bus, because the
 * panel is closed by then.
 */
import { range } from 'es-toolkit';
import { BATTLE_SCENE } from '../../battle/BattleGNS';
import { BattlingDataMgr } from '../../battle/running/BattlingDataMgr';
import { Currency } from '../../data/bag/itemKinds';
import { tween } from '../../engine/time/Tween';
import { capture, Touch } from '../../engine/touch/TouchEvent';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { button, list } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  clipped,
  fill,
  framed,
  has,
  type Piece,
  picture,
  placed,
  row,
  screen,
  text,
  whole,
} from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { itemInfoPrefab } from '../../home/items/info/itemInfoPrefab';
import itemNum from '../../home/items/itemNum';
import type { RewardEntry } from '../../home/items/rewards/getItems';
import rewardIcon from '../../home/items/rewards/rewardIcon';
import { quickEntryPrefab } from '../../home/quickEntry/quickEntryPrefab';
import type { ItemEntry } from '../../net/protocol';
import { gain, type PreviewLine, type PreviewValue, signed, winReward } from '../events/eventPreview';
import type { EventSlotEntry } from '../events/eventSlots';
import { canPay, type EventRoad, startEvent } from '../events/startEvent';
import { TortureStep } from '../games/crossExamination/questioning';
import { mainLineHelper } from '../state/mainLineHelper';
import { principalLineHelper } from '../state/principalLineHelper';
import { EventKind } from '../tables/storyEvents';
import type { CardFace } from './cardFace';
import { dealOf, startLabels, storyOf } from './eventDeal';
import { Intro } from './Intro';
import { cardPictures, kindTints } from './kinds';

export interface OpenedCard {
  face: CardFace;
  /** Where the card lay, from the middle of the screen. */
  from: { x: number; y: number };
}

/** Renown twice, and what it costs or does to space-time. */
const dealLines = 3;
/**
 * A plate and its gap make a step of 187. Three deals and the reward behind them end at 3 * 187 +
 * 179 = 740, exactly the width of the column.
 */
const [dealWidth, dealGap] = [179, 8];
/**
 * Milliseconds, as performance.now() counts: touches ending 400 apart make a double tap, 500 apart
 * do not.
 */
const doubleTap = 500;
/**
 * finishEvent is handed over without its object, so it must not count on "this" being
 * principalLineHelper.
 */
const cardRoad: EventRoad = {
  folder: 'mainScene/prefabs/principalLinePrefab/',
  finishEvent: principalLineHelper.finishEvent,
};

/** One event of the card stack, large: what it is about, what it costs and brings, and the way to begin it. */
export class principalLineEventPrefab extends DataThor<OpenedCard> {
  private readonly intro = new Intro();
  /**
   * Minus infinity makes the first gap infinite, so a single touch can never pass for a double
   * tap.
   */
  private lastTouch = Number.NEGATIVE_INFINITY;
  /**
   * True until the intro has ended once, by time, by tap or by turning back; it never becomes true
   * again.
   */
  private isComing = true;

  override onLoad(): void {
    // Listening in the capture phase lets the panel notice touches on its buttons and pictures
    // too, before they handle them.
    this.node.on(capture(Touch.end), this.onAnyTouchEnd, this);
  }

  override start(): void {
    AppMain.Invoke.AudioMgr.playSound('principalLineEvent');
    super.start();
    // come() leaves out plates that are not active, so it has to follow the filling of the panel.
    this.come();
    quickEntryPrefab.openQuickEntryView(principalLineEventPrefab.className, this.node, true);
  }

  override onDestroy(): void {
    // Uses the same class name as the opening call in start(); the two have to stay a pair.
    quickEntryPrefab.closeQuickEntryView(principalLineEventPrefab.className);
  }

  /**
   * The panel counts on a face with both open and event set; a card without them must not be
   * opened here.
   */
  private get entry(): EventSlotEntry {
    return this.content.face.open!;
  }

  // ---- what it tells

  protected override show({ face }: OpenedCard): void {
    const { Loader } = AppMain.Invoke;
    const { kind, name } = face;
    const event = face.event!;
    const { _img_main, _img_icon, _strip, _txt_event_name, _txt_title, _txt_tips1, _txt_tips2, _lab_start } = this.$ui;
    // An event without a picture of its own falls back on one for its kind: kind 3 gives plot3.
    Loader.loadSpriteFrame(cardPictures + (event.event_pic || `plot${kind}`), _img_main.$Sprite);
    Loader.loadSpriteFrame(`${cardPictures}img_event_icon${kind}`, _img_icon.$Sprite);
    _strip.$Sprite.color = kindTints[kind];
    _txt_event_name.$i18nLabel.init(name);
    _txt_title.$i18nLabel.init(event.event_desc);
    const [first, second = ''] = storyOf(event);
    _txt_tips1.$i18nLabel.init(first);
    _txt_tips2.$i18nLabel.init(second);
    _lab_start.$i18nLabel.init(startLabels[kind]);
    const deal = dealOf(event);
    // The loop runs over the plates, not over the deals, so that plates without a deal get hidden.
    for (let line = 0; line < dealLines; line++) this.showDeal(line, deal[line]);
    // The length is the first free place: after two deals the reward stands at 2 * 187 = 374.
    // dealOf has to keep to three lines, as there is no plate for a fourth.
    this.showReward(deal.length);
    this.showRewards();
    this.showBribe(kind);
  }

  private showDeal(line: number, deal?: PreviewLine): void {
    this.$ui[`_deal${line}`].active = Boolean(deal);
    if (!deal) return;
    this.$ui[`_txt_deal${line}`].$i18nLabel.init(deal.label);
    // Both places are visited even if the deal has one value, which hides the second picture and
    // text.
    for (const place of [0, 1]) this.showValue(`${line}${place}`, deal.values[place]);
  }

  private showValue(place: string, value?: PreviewValue): void {
    const [picture, text] = [this.$ui[`_img_value${place}`], this.$ui[`_txt_value${place}`]];
    picture.active = text.active = Boolean(value);
    if (!value) return;
    AppMain.Invoke.Loader.loadSpriteFrame(value.picture, picture.$Sprite);
    text.$Label.string = value.text;
    text.$Label.color = value.color;
  }

  /** Behind the other lines. */
  private showReward(line: number): void {
    const { _reward, _img_itemIcon, _txt_itemIconNum } = this.$ui;
    const { reward } = this;
    _reward.active = Boolean(reward);
    if (!reward) return;
    // Only left changes; the spread keeps top, width and height from the layout.
    _reward.$Widget.place = { ..._reward.$Widget.place, left: line * (dealWidth + dealGap) };
    AppMain.Invoke.Loader.loadSpriteFrame(AppMain.Invoke.Bag.smallPicture(reward.id), _img_itemIcon.$Sprite);
    _txt_itemIconNum.$Label.string = signed(reward.num);
  }

  private get reward(): ItemEntry | undefined {
    return winReward(this.entry, AppMain.Invoke.principalLineData);
  }

  _onImg_itemIconTouchEnd(): void {
    if (this.reward) itemInfoPrefab.show({ id: this.reward.id });
  }

  /** A replay pays at its end, not at each stop. */
  private showRewards(): void {
    const { Config, PrincipalLineMgr, principalLineData } = AppMain.Invoke;
    // The entry's thread has to belong to a chapter, since the result is taken apart without a
    // check.
    const [chapter, lev] = PrincipalLineMgr.GetChapterLev(this.entry.threadId)!;
    const isReplay = principalLineData.getBackChapterState();
    const rewards = isReplay
      ? Config.getRowAttr('principal_renown_chapter', 'chapter', chapter, 'repeat_challenge_reward')!
      : PrincipalLineMgr.GetChapterLevReward(chapter, lev);
    this.$ui._txt_rewards.$i18nLabel.init(isReplay ? '1_reversi_event_100018' : '1_reversi_10000');
    // Each entry is copied before the flag is added, so the reward lists of the configuration stay
    // as they are.
    const entries = rewards.map((entry): RewardEntry => ({ ...entry, isClickShowInfo: true }));
    this.$ui._scrollview_reward.$ScrollViewE.initScrollview(entries, 'rewardItem');
  }

  /** Whoever is questioned may be paid instead. */
  private showBribe(kind: number): void {
    const { _btn_startway, _img_wayIcon, _txt_waylb } = this.$ui;
    _btn_startway.active = kind === EventKind.interrogation;
    if (!_btn_startway.active) return;
    const { id, num } = bribePrice();
    AppMain.Invoke.Loader.loadSpriteFrame(AppMain.Invoke.Bag.smallPicture(id), _img_wayIcon.$Sprite);
    _txt_waylb.$Label.string = num;
  }

  // ---- how it comes and goes

  /** The card grows out of its place in the stack; the rest follows, and a double tap brings it at once. */
  private come(): void {
    const { _mask, _band, _card, _story, _reward, _rewards, _itemPivotRes } = this.$ui;
    const { _btn_back, _btn_start, _btn_startway } = this.$ui;
    const { from } = this.content;
    // The two numbers are the delay and the duration in seconds: the card is in place at 0.3,
    // while the story, begun at 0.4, ends at 0.7.
    this.intro.bring(_mask, 0, 0.3);
    this.intro.bring(_card, 0, 0.3, { ...from, scale: 0.75 });
    this.intro.bring(_band, 0.1, 0.3, { height: 0 });
    for (const node of [_itemPivotRes, _btn_back, _btn_startway, _btn_start]) this.intro.bring(node, 0.3, 0.2);
    this.intro.bring(_story, 0.4, 0.3, { x: _story.x - 20 });
    // Hidden plates are dropped before numbering, so the visible ones follow each other 0.1 apart
    // without a pause. With four plates the last begins at 0.9 and ends at 1.1.
    const deals = [...range(dealLines).map((line) => this.$ui[`_deal${line}`]), _reward].filter(({ active }) => active);
    for (const [line, deal] of deals.entries()) this.intro.bring(deal, 0.6 + 0.1 * line, 0.2, { x: deal.x - 15 });
    this.intro.bring(_rewards, 0.9, 0.2);
    // 1.1 is when the rewards have arrived, 0.9 + 0.2. Longer timings above have to be carried
    // over here, or the intro is cut short.
    this.scheduleOnce(() => this.endIntro(), 1.1);
  }

  private onAnyTouchEnd(): void {
    const now = performance.now();
    if (now - this.lastTouch < doubleTap) this.endIntro();
    this.lastTouch = now;
  }

  /** By itself, or for who is in a hurry. */
  private endIntro(): void {
    // The timer and the double tap both end up here; the flag lets the guide event go out only
    // once.
    if (!this.isComing) return;
    this.isComing = false;
    this.intro.skip();
    Event.emit(EventKeyEnum.GUIDEPRINCIPALLINEALLOWCLICKEVENT);
  }

  _onBtn_backTouchEnd(): void {
    if (!this.mayStart) return;
    // Turning back early still ends the intro, so the guide event is sent even before the 1.1
    // seconds are up.
    this.endIntro();
    mainLineHelper.leaveEvent();
    tween(this.node)
      .to(0.2, { opacity: 0 })
      .call(() => this.close())
      .start();
  }

  private leave(): void {
    Event.emit(EventKeyEnum.switch_principalLine, 'closeEventUIAnimate');
    this.close();
  }

  // ---- how it is played

  /** False while the bribe is on its way. */
  private get mayStart(): boolean {
    return AppMain.Invoke.mainLineData.getStartWayAllowState();
  }

  _onBtn_startTouchEnd(): void {
    if (!this.mayStart) return;
    // A battle that the player has left runs on: that one first.
    if (BattlingDataMgr.checkBackBattling(BATTLE_SCENE.MAIN)) {
      mainLineHelper.endFlow();
      return this.leave();
    }
    // Checked before beginFlow and leave(), so a player who cannot pay keeps the panel open and no
    // flow is begun.
    if (!canPay(this.entry.eventId)) return TooltipText.i18nShow('4_wish23');
    // Taken out now, since the getter reads the panel's content and leave() closes the panel
    // before startEvent uses the entry.
    const { entry } = this;
    mainLineHelper.beginFlow(AppMain.Invoke.principalLineData);
    this.leave();
    startEvent(entry, cardRoad);
  }

  _onBtn_startwayTouchEnd(): void {
    const { Bag, principalLineData } = AppMain.Invoke;
    if (!this.mayStart) return;
    const price = bribePrice();
    if (!Bag.covers(price)) return TooltipText.i18nShow('speed_up_tips2');
    mainLineHelper.beginFlow(principalLineData);
    // The id and the replay state are fixed before the request, so endBribed reports the event
    // that was paid for, whatever changes meanwhile.
    const id = this.entry.indexPos;
    const back = principalLineData.getBackChapterState();
    // Outside a replay the back field is left out altogether: spreading false adds nothing, so the
    // step holds just id, type and index.
    const step = { id, type: TortureStep.bribe, index: 0, ...(back && { back }) };
    // The panel stays open until the step calls back through endBribed; endFlow goes along as the
    // other callback, to close the flow begun above.
    principalLineHelper.eventGatherHandle(step, () => this.endBribed({ id, back }), mainLineHelper.endFlow);
  }

  /** Whatever has become of this panel: it was paid for. */
  private endBribed(event: { id: number; back: boolean }): void {
    this.leave();
    principalLineHelper.finishEvent(
      event,
      (outcome) => Event.emit(EventKeyEnum.switch_principalLine, 'finishMainEvent', outcome),
      mainLineHelper.endFlow,
    );
  }
}

/**
 * Looked up at each call, so the price on the button and the one checked at the touch come from
 * the same setting.
 */
const bribePrice = () => AppMain.Invoke.PrincipalLineMgr.price('jump_inquiry_cost');

const right = -190;
const width = 740;
const left = { centerX: right + width / 2, width };

const value = (place: string): Piece[] => [
  picture(`_img_value${place}`, '', { width: 30, height: 30 }),
  text(`_txt_value${place}`, { size: 22, bold: true }),
];

/**
 * Deals and reward share this plate, so they form one even row; each adds its own left.
 */
const dealPlate = { top: 0, width: dealWidth, height: 84 };
const dealName = { left: 12, right: 10, top: 10, size: 16, color: color.dim };
const dealValues = { left: 12, right: 6, bottom: 10, height: 32, gap: 6 };

const deal = (line: number): Piece =>
  framed(`_deal${line}`, 'ui/panel', { ...dealPlate, left: line * (dealWidth + dealGap) }, [
    text(`_txt_deal${line}`, dealName),
    row(`values${line}`, dealValues, [...value(`${line}0`), ...value(`${line}1`)]),
  ]);

/**
 * The left of 0 holds only until showReward moves the plate behind the deals. The picture carries
 * a Button because a touch on it opens the item's details.
 */
const reward = framed('_reward', 'ui/panel', { ...dealPlate, left: 0 }, [
  text('gain', { ...dealName, key: '6_principalline_10002' }),
  row('values', dealValues, [
    picture('_img_itemIcon', '', { width: 30, height: 30, with: has(Button) }),
    text('_txt_itemIconNum', { size: 22, bold: true, color: gain }),
  ]),
]);

export default screen(
  principalLineEventPrefab,
  [
    fill('_mask', color.shade, { ...whole, opacity: 200, blocks: true }),
    clipped('_band', { left: 0, right: 0, height: 460 }, [
      picture('ground', 'ui/cards/panelBand', { left: 0, right: 0, height: 460 }),
    ]),
    box('_card', { centerX: -380, width: 330, height: 404 }, [
      picture('_img_main', '', whole),
      picture('_strip', 'ui/cards/strip', { left: 0, right: 0, top: 0, height: 60 }),
      picture('_img_icon', '', { left: 22, top: 14, width: 32, height: 32 }),
      text('_txt_event_name', { left: 64, right: 14, top: 14, height: 32, size: 24, bold: true }),
    ]),
    box('_story', { ...left, centerY: 136, height: 130 }, [
      text('_txt_title', { left: 0, right: 0, top: 0, size: 34, bold: true, color: color.amber }),
      text('_txt_tips1', { left: 0, right: 0, top: 52, height: 50, size: 20, flow: 'fit', valign: 'top' }),
      text('_txt_tips2', { left: 0, right: 0, top: 104, size: 18, color: color.dim }),
    ]),
    box('deals', { ...left, centerY: 8, height: 84 }, [...range(dealLines).map(deal), reward]),
    box('_rewards', { ...left, centerY: -128, height: 132 }, [
      text('_txt_rewards', { left: 0, top: 0, width: 400, size: 18, weight: 600, color: color.dim }),
      list('_scrollview_reward', { left: 0, right: 0, top: 30, height: 100, horizontal: true, cell: rewardIcon }),
    ]),
    // Over the one of the cards.
    placed('_itemPivotRes', itemNum, {
      right: 80,
      top: 14,
      safe: true,
      // The counter's item is fixed in the layout and does not depend on the event.
      with: (node) => node.$itemNum.setData({ id: Currency.requisition }),
    }),
    row('buttons', { centerX: 0, centerY: -278, width: 900, height: 60, gap: 16, justify: 'center' }, [
      button('_btn_back', '1_reversi_10012', { width: 180, height: 56, size: 22 }),
      button('_btn_startway', '1_reversi_10024', { width: 230, height: 56, size: 22 }, [
        picture('_img_wayIcon', '', { right: 58, width: 30, height: 30 }),
        text('_txt_waylb', { right: 14, width: 40, size: 20, bold: true }),
      ]),
      framed('_btn_start', 'ui/buttonMain', { width: 260, height: 56, with: has(Button) }, [
        text('_lab_start', { size: 26, bold: true, left: 12, right: 12, align: 'center', color: color.onAmber }),
      ]),
    ]),
  ],
  { blocks: true },
);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    principalLineEventPrefab: principalLineEventPrefab;
  }
}
