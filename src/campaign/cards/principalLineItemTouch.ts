import { clamp, range } from 'es-toolkit';
import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { type Tween, tween, tweens } from '../../engine/time/Tween';
import { capture, Touch, type TouchEvent } from '../../engine/touch/TouchEvent';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { Thor } from '../../foundation/ui/Thor';
import { type CardFace, faceBeforeChange, facesOf } from './cardFace';
import { principalLineItem } from './principalLineItem';
import { placeAt } from './stackPlaces';

/** Four pages show, and one more while they move. */
export const layerCount = 5;
const shownPages = 4;
const turnTime = 0.25;
const quickTurn = 0.1;
/** What a finger moves before it is no tap any more, and what turns a page. */
const leastMove = 10;
const pageLength = 190;
const beyondTheEnd = 0.2;
const changeAfter = 0.5;
/** After such a pause of the wheel, or where it turns so much more than before, somebody means another page. */
const wheelPause = 0.12;
const wheelGrowth = 4;

/** The threads of a chapter as layers of three cards, one behind the other; a finger pulls them forward and back. */
export class principalLineItemTouch extends Thor {
  /** The page in front; between two of them while the stack moves. */
  private at = 0;
  /** The page that each layer shows. */
  private readonly pages: number[] = Array(layerCount).fill(-1);
  /** A card is open: the stack waits for its end. */
  private isBusy = false;
  private isDealing = false;
  private finger: TouchEvent | null = null;
  /** Where the stack was when the finger took it. */
  private taken = 0;
  private turning: Tween<principalLineItemTouch> | null = null;
  /** When the wheel turned last, and its smallest movement since the stack stands. */
  private lastWheel = 0;
  private leastWheel = 0;

  /** Hears a card that can be played. */
  onOpen: (face: CardFace, card: Node) => void = () => {};
  /** Hears of every movement, in pages, and of its end. */
  onMove: (at: number) => void = () => {};
  onSettled: () => void = () => {};

  override onLoad(): void {
    this.node.blocksTouch = true;
    this.node.on(capture(Touch.move), this.onTouchMove, this);
    for (const type of [Touch.end, Touch.cancel]) this.node.on(capture(type), this.onTouchEnd, this);
    this.node.on(Touch.wheel, this.onWheel, this);
    for (const layer of range(layerCount)) blink(this.$ui[`_opens${layer}`]);
    Event.on(EventKeyEnum.principalLineItem_click, this.onCard, this);
  }

  private get store() {
    return AppMain.Invoke.principalLineData;
  }

  private get lastPage(): number {
    return this.store.chapterData.length - 1;
  }

  // ---- the pages

  /** Lays the chapter out anew, and lets its layers rise one after the other. */
  deal(): void {
    this.turning?.stop();
    this.isDealing = true;
    this.at = this.store.pageNum;
    this.redraw();
    AppMain.Invoke.AudioMgr.playSound('eventOpen');
    const { y, scale } = placeAt(shownPages);
    const layers = range(shownPages).map((depth) => this.layerOf(this.at + depth));
    for (const [depth, layer] of layers.entries()) {
      const goal = { y: layer.y, scale: layer.scale };
      Object.assign(layer, { y, scale });
      tween(layer)
        .delay(0.1 * depth)
        .to(0.5, goal, 'cubicOut')
        .start();
    }
    this.scheduleOnce(this.endDeal, 0.5 + 0.1 * (shownPages - 1));
  }

  private readonly endDeal = () => {
    if (!this.isDealing) return;
    this.isDealing = false;
    this.unschedule(this.endDeal);
    for (const layer of range(layerCount)) tweens.stop(this.$ui[`_layout${layer}`]);
    this.place();
    this.settle();
  };

  /** The cards tell what is so now. */
  redraw(): void {
    this.pages.fill(-1);
    this.place();
  }

  turnTo(page: number, seconds = turnTime): void {
    this.endDeal();
    this.turning?.stop();
    const before = this.store.pageNum;
    this.store.turnTo(page);
    if (this.store.pageNum !== before) AppMain.Invoke.AudioMgr.playSound('cardTurn');
    this.turning = tween<principalLineItemTouch>(this)
      .to(seconds, { position: this.store.pageNum }, 'cubicOut')
      .call(() => this.settle())
      .start();
  }

  /** Through all the pages between. */
  turnBack(): void {
    const page = this.store.getFocusPage();
    this.turnTo(page, Math.max(turnTime, quickTurn * Math.abs(page - this.at)));
  }

  /** On to the thread that the player has reached; what space-time changed there turns over before his eyes. */
  goOn(): void {
    const page = this.store.getFocusPage();
    this.redraw();
    // From far away the player sees the thread only as it is now.
    const cards = this.pages[page % layerCount] === page ? this.cardsOf(page) : [];
    for (const [index, card] of cards.entries()) {
      const after = card.face;
      const before = after && faceBeforeChange(after);
      if (!before) continue;
      card.setData({ face: before, index });
      // Wherever a finger has led the stack by then: what was drawn anew shows the change already.
      this.scheduleOnce(() => card.face === before && card.change(after), turnTime + changeAfter);
    }
    this.turnTo(page);
  }

  get position(): number {
    return this.at;
  }

  set position(at: number) {
    this.at = at;
    this.place();
    this.onMove(at);
  }

  private settle(): void {
    this.isBusy = false;
    Event.emit(EventKeyEnum.GUIDEPRINCIPALLINEALLOWCLICK);
    this.onSettled();
  }

  private layerOf(page: number): Node {
    return this.$ui[`_layout${page % layerCount}`];
  }

  private cardsOf(page: number): principalLineItem[] {
    return this.layerOf(page).getComponentsInChildren(principalLineItem);
  }

  private place(): void {
    const first = Math.max(0, Math.floor(this.at));
    for (const page of range(first, first + layerCount)) {
      const layer = this.layerOf(page);
      layer.active = page <= this.lastPage;
      if (!layer.active) continue;
      this.fill(page);
      Object.assign(layer, placeAt(page - this.at));
      // Between two layers there is room for the band that lies behind the one in front.
      layer.zIndex = -2 * (page - Math.round(this.at));
    }
  }

  private fill(page: number): void {
    if (this.pages[page % layerCount] === page) return;
    this.pages[page % layerCount] = page;
    const row = this.store.chapterData[page];
    const faces = facesOf(row.id);
    for (const [index, card] of this.cardsOf(page).entries()) card.setData({ face: faces[index], index });
    this.showWhatOpens(page);
  }

  private showWhatOpens(page: number): void {
    const row = this.store.chapterData[page];
    const place = `chapters=${row.chapter}|${row.lev}`;
    const name = AppMain.Invoke.Config.getRowAttr('system_open_prin_show', 'condition', place, 'sys_name', true);
    const number = page % layerCount;
    this.$ui[`_opens${number}`].active = Boolean(name);
    this.$ui[`_txt_opens${number}`].$i18nLabel.init(name ?? '');
  }

  // ---- the finger

  private onTouchMove(event: TouchEvent): void {
    if (!this.finger) {
      if (this.isDealing || this.isBusy || event.owner || event.distance <= leastMove) return;
      this.finger = event;
      this.turning?.stop();
      this.taken = this.at;
      game.touch.claim(event, this.node);
    }
    if (event !== this.finger) return;
    event.stopPropagation();
    const pulled = this.taken + clamp(-this.wayOf(event) / pageLength, -1, 1);
    const past = pulled - clamp(pulled, 0, this.lastPage);
    this.position = pulled - past * (1 - beyondTheEnd);
  }

  private onTouchEnd(event: TouchEvent): void {
    if (event !== this.finger) return;
    this.finger = null;
    const way = this.wayOf(event);
    this.turnTo(this.store.pageNum + (way < -leastMove ? 1 : way > leastMove ? -1 : 0));
  }

  private wayOf({ begin, point }: TouchEvent): number {
    return point.y - begin.y;
  }

  /** A trackpad tells of a swipe for a second, in ever smaller movements: all of them turn one page. */
  private onWheel(event: TouchEvent): void {
    const { delta, time } = event;
    event.stopPropagation();
    if (Math.abs(delta.x) > Math.abs(delta.y)) return;
    const way = Math.abs(delta.y);
    const isTurning = this.turning?.isRunning;
    const isNew = time > this.lastWheel + wheelPause || (!isTurning && way > wheelGrowth * this.leastWheel);
    this.lastWheel = time;
    this.leastWheel = isTurning ? way : Math.min(way, this.leastWheel);
    if (isNew && !this.isDealing && !this.isBusy) this.turnTo(this.store.pageNum + Math.sign(delta.y));
  }

  // ---- a card

  private onCard(layer: Node, index: number): void {
    const page = this.pages[Number(layer.name.slice(-1))];
    if (this.isDealing || this.isBusy || this.finger || page !== this.store.pageNum) return;
    const card = this.cardsOf(page)[index];
    if (card.face?.open) this.open(card);
    else card.refuse();
  }

  /** The chosen card comes forward and the others give way. */
  private open(chosen: principalLineItem): void {
    this.turning?.stop();
    const page = this.store.pageNum;
    this.position = page;
    this.isBusy = true;
    this.$ui[`_opens${page % layerCount}`].active = false;
    for (const card of this.cardsOf(page)) {
      card.showAction(false);
      tweens.stop(card.node);
      tween(card.node)
        .to(0.2, { scale: card === chosen ? 1.3 : 0.7, opacity: 0 })
        .start();
    }
    this.scheduleOnce(() => this.onOpen(chosen.face!, chosen.node), 0.15);
  }

  /** The event's panel has closed: the cards come back. */
  restore(): void {
    this.redraw();
    for (const card of this.cardsOf(this.store.pageNum)) {
      tweens.stop(card.node);
      card.showAction(true);
      card.node.scale = 1.2;
      tween(card.node).to(0.2, { scale: 1, opacity: 255 }).start();
    }
    this.scheduleOnce(() => this.settle(), 0.2);
  }
}

/** Now and then, for ever. */
function blink(node: Node): void {
  tween(node).delay(2).to(1, { opacity: 0 }, 'sineOut').to(1, { opacity: 255 }, 'sineOut').forever().start();
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    principalLineItemTouch: principalLineItemTouch;
  }
}
