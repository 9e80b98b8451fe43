import type { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { type Box, box, dressed, framed, has, type Piece, picture, text, widget } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import type { TradeData } from './TradeRules';
import tradeBoxPrefab from './tradeBoxPrefab';
import type { tradeCityPrefab } from './tradeCityPrefab';
import { type CityNews, tradeHelper } from './tradeHelper';

const pictures = 'mainScene/img/tradePrefab/';
const market = 'mainScene/prefabs/spacePortPrefab/tradePrefab/tradeCityPrefab';
/** Its bubble hangs on the right side, and everything else is mirrored. */
const mirroredCity = '19';
const badNews = 2;

/** From where the parts hang; those of the mirrored city lie on the other side. */
const pins = {
  plate: { x: 65, y: 32 },
  name: { x: 65, y: 43 },
  trade: { x: 93.5, y: 9 },
} as const;
const bubbleX = { left: 98, right: -94.5 } as const;
/** The bubble hangs higher over the way into the market. */
const bubbleY = { city: 13, trade: 40 } as const;

const fade = 0.3;

/** A city on the map of trade: its island and name; where the ship lies, the way into its market. */
export class tradeItemCityPrefab extends Thor {
  /** Hears a tap on the city. */
  onTap: (city: string) => void = () => {};

  private city = '';
  private news: CityNews | null = null;
  private trade: TradeData | null = null;
  private isHeld = false;

  private get isMirrored(): boolean {
    return this.city === mirroredCity;
  }

  private get bubble(): Node {
    return this.$ui[this.isMirrored ? '_cellTipBgRight' : '_cellTipBgLeft'];
  }

  setData({ citySp, cityName }: { citySp: string; cityName: string }, city: string): void {
    const { $ui } = this;
    this.city = city;
    for (const sprite of [$ui._sp.$Sprite, $ui._spHere.$Sprite]) {
      AppMain.Invoke.Loader.loadSpriteFrame(pictures + citySp, sprite);
    }
    $ui._cityName.$i18nLabel.init(cityName);
    $ui._here.$i18nLabel.init(cityName);
    if (this.isMirrored && $ui._cityNameBg.scaleX > 0) this.mirror();
    $ui._reach.setPosition($ui._sp.x, $ui._sp.y - 20);
    $ui._gift.setPosition($ui._sp.x + 92, $ui._sp.y - 40);
    this.news = tradeHelper.newsOf(city);
    this.hang(bubbleY.city);
    $ui._trade.active = false;
    for (const part of [$ui._sp, $ui._cityNameBg, $ui._cityName]) {
      tweens.stop(part);
      Object.assign(part, { active: true, opacity: 255 });
    }
  }

  private mirror(): void {
    const { _cityNameBg, _cityName, _trade, _sp } = this.$ui;
    _cityNameBg.setPosition(-pins.plate.x, pins.plate.y);
    _cityNameBg.scaleX = -1;
    _cityName.setPosition(-pins.name.x, pins.name.y);
    _trade.setPosition(-pins.trade.x, pins.trade.y);
    // What is written isn't mirrored, only where it stands.
    for (const part of [_cityName, _trade]) part.anchorX = 1 - part.anchorX;
    _sp.x = -Math.abs(_sp.x);
  }

  // ---- the news

  /** Shows the city's bubble at a height; without a text there is none. */
  private hang(height: number): void {
    const { _cellTipBgLeft, _cellTipBgRight } = this.$ui;
    _cellTipBgLeft.active = _cellTipBgRight.active = false;
    if (!this.news?.label_desc) return;
    const { bubble, news } = this;
    bubble.active = true;
    bubble.opacity = 255;
    bubble.setPosition(this.isMirrored ? bubbleX.right : bubbleX.left, height);
    const label = this.isMirrored ? this.$ui._tipLabelRight : this.$ui._tipLabelLeft;
    label.$i18nLabel.init(news.label_desc);
    const sign = news.citySignType === badNews ? 'cellTipBgRed' : 'cellTipBgGreen';
    AppMain.Invoke.Loader.loadSpriteFrame(pictures + sign, bubble.$Sprite);
    this.wobble(bubble);
  }

  private wobble(bubble: Node): void {
    tweens.stop(bubble);
    bubble.angle = 0;
    const sway = tween(bubble).delay(5);
    for (const seconds of [0.08, 0.05]) {
      for (const angle of [12, 0, -12, 0]) sway.to(seconds, { angle });
    }
    sway.forever().start();
  }

  refreshConsult(news: CityNews): void {
    this.news = news.desc ? news : null;
    this.hang(bubbleY.city);
  }

  // ---- the way into the market

  /** Where the ship lies there is a market instead of a name. */
  showTrade(trade: TradeData): void {
    const { _sp, _cityNameBg, _cityName, _trade } = this.$ui;
    this.trade = trade;
    for (const part of [_sp, _cityNameBg, _cityName]) part.active = false;
    _trade.active = true;
    _trade.opacity = 255;
    this.hang(bubbleY.trade);
  }

  /** The same in motion, and the market opens. */
  showAction(trade: TradeData, done?: () => void): void {
    const { _sp, _cityNameBg, _cityName, _trade } = this.$ui;
    const { bubble } = this;
    this.trade = trade;
    _trade.active = true;
    _trade.opacity = 0;
    // A new day has drawn the market already, and nothing moves on what is hidden.
    for (const part of [_sp, _cityNameBg, _cityName]) part.active = true;
    for (const part of [bubble, _sp, _cityNameBg]) fadeTo(part, 0);
    tween(_cityName)
      .to(fade, { opacity: 0 })
      .call(() => {
        this.showTrade(trade);
        _trade.opacity = 0;
        fadeTo(_trade, 255);
        if (!bubble.active) return;
        bubble.opacity = 0;
        tween(bubble).to(fade, { opacity: 255 }).start();
      })
      .start();
    this.openMarket(true, done);
  }

  /** The ship has left. */
  showAction1(): void {
    const { _sp, _cityNameBg, _cityName, _trade } = this.$ui;
    this.trade = null;
    tween(_trade).to(fade, { opacity: 0 }).set({ active: false }).start();
    for (const part of [_sp, _cityNameBg, _cityName]) {
      part.active = true;
      part.opacity = 0;
      fadeTo(part, 255);
    }
    this.hang(bubbleY.city);
    if (!this.bubble.active) return;
    this.bubble.opacity = 0;
    tween(this.bubble).to(fade, { opacity: 255 }).start();
  }

  /** In motion it grows out of the button to the middle of the screen. */
  private openMarket(isAnimated: boolean, done?: () => void): void {
    AppMain.Invoke.Loader.loadPrefab(market, 'Canvas', (popup) => {
      popup.getComponent<tradeCityPrefab>('tradeCityPrefab')?.setData(this.trade!);
      if (isAnimated) this.growFromButton(popup, done);
    });
  }

  /** Its frame, not the dark cover around it. */
  @isComponentValid
  private growFromButton(popup: Node, done?: () => void): void {
    const frame = popup.find('_panel')!;
    tweens.stop(frame);
    const { x, y } = frame;
    const button = frame.parent!.fromWorld(this.$ui._trade.toWorld());
    Object.assign(frame, { ...button, scale: 0.01, opacity: 255 });
    tween(frame)
      .delay(0.03)
      .parallel(tween(frame).to(0.2, { x, y }, 'cubicOut'), tween(frame).to(0.45, { scale: 1 }, 'cubicOut'))
      .call(() => done?.())
      .start();
  }

  // ---- marks of the board

  set canReach(on: boolean) {
    const { _reach } = this.$ui;
    tweens.stop(_reach);
    _reach.active = on;
    if (!on) return;
    _reach.opacity = 255;
    tween(_reach).to(0.6, { opacity: 120 }, 'sineInOut').to(0.6, { opacity: 255 }, 'sineInOut').forever().start();
  }

  set hasGift(on: boolean) {
    this.$ui._gift.active = on;
  }

  // ---- touches

  _onTradeTouchEnd(): void {
    if (this.trade) this.openMarket(false);
  }

  _onSpTouchLong(): void {
    this.isHeld = true;
    Event.emit(EventKeyEnum.TRADE_TIPS, { node: this.node, index: 4 });
  }

  /** A held touch always ends here, however the finger leaves. */
  _onSpTouchCancel(): void {
    if (this.isHeld) Event.emit(EventKeyEnum.TRADE_TIPS);
    this.isHeld = false;
  }

  _onSpTouchEnd(): void {
    this.onTap(this.city);
  }
}

function fadeTo(part: Node, opacity: number): void {
  tweens.stop(part);
  tween(part).to(fade, { opacity }).start();
}

const island = { x: 96, y: -86 };
const plateY = -178;

/**
 * The parts of a city hang from pins above its island, so that they swing and grow from there: the anchor tells how far
 * away the middle of a part lies.
 */
const hung = (pin: { x: number; y: number }, x: number, y: number, width: number, height: number): Box => ({
  width,
  height,
  anchorX: 0.5 + (pin.x - x) / width,
  anchorY: 0.5 + (pin.y - y) / height,
  with: (node) => node.setPosition(pin.x, pin.y),
});

const bubble = (side: 'Left' | 'Right'): Piece =>
  picture(`_cellTipBg${side}`, '', { width: 152, height: 48, anchorY: 0, active: false }, [
    text(`_tipLabel${side}`, { left: 8, right: 8, top: 7, size: 17, bold: true, align: 'center' }),
  ]);

export default widget(tradeItemCityPrefab, 2, 2, [
  picture('_reach', 'ui/trade/reach', { width: 290, height: 180, active: false }),
  picture('_sp', '', { width: 260, height: 234, blocks: true, with: (node) => node.setPosition(island.x, island.y) }),
  framed('_cityNameBg', 'ui/panel', hung(pins.plate, island.x, plateY, 136, 34)),
  text('_cityName', { ...hung(pins.name, island.x, plateY, 124, 25), size: 18, weight: 600, align: 'center' }),
  box('_trade', dressed({ ...hung(pins.trade, island.x, island.y, 300, 240), active: false }, has(Button)), [
    picture('ring', 'ui/trade/here', { width: 300, height: 190, centerY: -20 }),
    picture('_spHere', '', { centerX: 0, centerY: 0, width: 276, height: 248 }),
    framed('plate', 'ui/panelOn', { centerY: plateY - island.y, width: 214, height: 48 }, [
      text('_here', { left: 14, right: 108, size: 20, bold: true }),
      text('trade', { key: '7_trade11', right: 36, width: 72, size: 17, bold: true, color: color.cyan }),
      picture('icon', 'ui/icon/swap', { right: 10, width: 24, height: 24, color: color.cyan }),
    ]),
  ]),
  bubble('Left'),
  bubble('Right'),
  box('_gift', { active: false }, [tradeBoxPrefab]),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    tradeItemCityPrefab: tradeItemCityPrefab;
  }
}
