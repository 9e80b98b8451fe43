/*
 * Shows the result of a draw and lets the player repeat it on the same screen. A draw comes in
 * through init, and begin clears the last one; then the cards are dealt, at once or after the
 * crate has opened. Taps on the cards and buttons stay blocked until the last card has landed, and
 * only then are spare units dismantled. Drawing again goes through the pool and either starts over
 * here or leaves for the reveal.
 */
import { sortBy } from 'es-toolkit';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { amberButton, button, touchArea } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, has, picture, placed, screen, whole } from '../../foundation/layout/pieces';
import { throttle } from '../../foundation/ui/GameDecorator';
import { whenDrawn } from '../../foundation/ui/slideIn';
import { Thor } from '../../foundation/ui/Thor';
import { ShakeNode } from '../../foundation/widgets/ShakeNode';
import itemNum from '../../home/items/itemNum';
import { drawButton } from '../pieces/DrawButton';
import { at } from '../pieces/scenery';
import type { Draw } from '../pools/Pool';
import { blast } from '../reveal/Blast';
import { crate } from '../reveal/Crate';
import { gradeOf } from '../reveal/grades';
import { autoDisassemble } from './dismantle';
import drawnCardLayout, { deal, type drawnCard } from './drawnCard';
import { bestStarOf, rareOf, showDraw } from './showDraw';

/**
 * Seconds between the starts of two cards.
 */
const beat = 0.1;
/**
 * Seconds that a card takes to land, the same as the tween in drawnCard, so that lights and the
 * end of the deal fit the movement.
 */
const lands = 0.2;
const rowLength = 5;
/**
 * Heights of the two rows. With ten cards, index 7 gets column 7 % 5 = 2 and the lower row, which
 * is x 0 and y -110.
 */
const [upper, lower] = [180, -110];
const across = [-443, -221, 0, 221, 443];
/** Degrees a second. */
const turning = 4;

/** What a draw gave, as cards, and the same draw once more. */
export class buildCardPrefab extends Thor {
  /**
   * Kept for start, when init came first, and for the button that draws again.
   */
  private drawn: Draw | undefined;
  private isInCrate = false;

  /** `isInCrate`: nobody was revealed before, so the crate comes first. */
  init(draw: Draw, isInCrate: boolean): void {
    this.drawn = draw;
    this.isInCrate = isInCrate;
    // Before the start the draw is only stored, and start begins it; on a running screen, as after
    // another draw, it begins here.
    if (this.started) this.begin(draw);
  }

  override start(): void {
    if (this.drawn) this.begin(this.drawn);
  }

  private begin(draw: Draw): void {
    const { _cards, _cardLayer, _lights, _dock, _again, _purse } = this.$ui;
    _cards.active = false;
    // The screen is used again for the next draw, so the old cards and lights have to go first.
    _cardLayer.destroyAllChildren();
    _lights.destroyAllChildren();
    // Asked anew after each draw, because tickets may no longer cover the next one and the price
    // then turns to diamonds. The purse shows whichever item that is.
    const price = draw.pool.price(draw.num);
    _again.$DrawButton.show(draw.num === 10 ? '4_wish60' : '4_wish61', price);
    _purse.$itemNum.setData({ id: price.id });
    _dock.opacity = 255;
    if (!this.isInCrate) return this.layOut(draw);
    whenDrawn(this.node, () => this.openCrate(draw));
  }

  private openCrate(draw: Draw): void {
    const { _crateBox, _btnSkip, _blast, _cards } = this.$ui;
    // The best star of the whole draw sets both how the crate plays and the grade of the blast.
    const best = bestStarOf(draw.rewards);
    _btnSkip.active = true;
    _crateBox.$Crate.play(best, () => {
      // The screen may have been closed while the crate was playing.
      if (!this.isValid) return;
      _btnSkip.active = false;
      _blast.$Blast.burst(gradeOf(best));
      this.layOut(draw);
      _cards.$ShakeNode.shake(0.2);
    });
  }

  // ---- the cards

  /** From left to right, the upper row first. */
  private layOut({ rewards, known }: Draw): void {
    const { _cards, _cardLayer, _blockLayer, _dock } = this.$ui;
    AppMain.Invoke.AudioMgr.playSound('build_card');
    _cards.active = _blockLayer.active = true;
    tween(_dock).to(0.2, { opacity: 90 }).start();
    // A type is new only on its first card. With type 9 known and rewards 7, 9, 7, the card at
    // index 0 is marked and the other two are not.
    const isNew = (id: number, index: number) =>
      !known.has(id) && rewards.findIndex((reward) => reward.id === id) === index;
    const cards = rewards.map(({ id }, index) => {
      const card = drawnCardLayout();
      const place = placesOf(rewards.length)[index];
      Object.assign(card, place);
      card.getComponent<drawnCard>('drawnCard')!.setData({ id, isNew: isNew(id, index) });
      deal(card, AppMain.Invoke.Bag.GetColorById(id), index * beat);
      // The light waits until its card has landed: at index 3 that is 3 * 0.1 + 0.2 = 0.5 seconds.
      if (AppMain.Invoke.Card.GetStarById(id) >= 5) this.shineBehind(place, index * beat + lands);
      return { card, star: AppMain.Invoke.Card.GetStarById(id) };
    });
    // The larger ones lie on top.
    for (const { card } of sortBy(cards, ['star'])) _cardLayer.addChild(card);
    // This is when the last card lands: after 0.2 seconds for one card, after 9 * 0.1 + 0.2 = 1.1
    // seconds for ten.
    this.scheduleOnce(() => this.finish(rewards), (rewards.length - 1) * beat + lands);
  }

  /**
   * Dismantling waits until the deal is over; it does nothing unless the player has switched it
   * on.
   */
  private finish(rewards: Draw['rewards']): void {
    this.$ui._blockLayer.active = false;
    autoDisassemble(rewards);
  }

  private shineBehind(place: { x: number; y: number }, wait: number): void {
    // Both pictures hang on one node, so a single tween fades them in and another turns them
    // together.
    const light = box('light', { width: 0, height: 0 }, [
      picture('glow', 'ui/glow', { width: 620, height: 680, shines: true, color: '#ffc858', opacity: 170 }),
      picture('beams', 'ui/draw/beams1', { width: 1300, height: 1300, shines: true, color: '#ffd27a', opacity: 200 }),
    ])();
    Object.assign(light, { ...place, opacity: 0 });
    this.$ui._lights.addChild(light);
    this.scheduleOnce(() => AppMain.Invoke.AudioMgr.playSound('build_best'), wait);
    tween(light).delay(wait).to(0.3, { opacity: 255 }).start();
    // The turn is relative and repeats, so it goes on smoothly past 360 degrees, one round in 90
    // seconds.
    tween(light).by(1, { angle: turning }).forever().start();
  }

  // ---- the ways on

  _onTouchEnd(): void {
    const { _crateBox } = this.$ui;
    // Once the crate is no longer closed, further taps and the skip button change nothing.
    if (_crateBox.$Crate.isClosed) _crateBox.$Crate.open();
  }

  _onBtnSkipTouchEnd(): void {
    this._onTouchEnd();
  }

  _onQureTouchEnd(): void {
    this.close();
  }

  @throttle(200)
  _onAgainTouchEnd(): void {
    // The pool checks room, readiness and payment itself and calls back only with rewards; if it
    // refuses, the present cards stay as they are.
    const { pool, num } = this.drawn!;
    pool.draw(num, (draw) => this.showNext(draw));
  }

  /** Whoever is rare gets the reveal, which ends in cards of its own. */
  private showNext(draw: Draw): void {
    // The answer comes from the server and may arrive after the player has left.
    if (!this.isValid) return;
    // The reveal gets a callback that closes this screen, so that two screens of cards don't pile
    // up.
    if (rareOf(draw).length) showDraw(draw, () => this.close());
    else this.init(draw, true);
  }
}

/** One card lies in the middle, ten in two rows. */
const placesOf = (count: number): { x: number; y: number }[] =>
  Array.from({ length: count }, (_, index) =>
    count === 1 ? { x: 0, y: 0 } : { x: across[index % rowLength], y: index < rowLength ? upper : lower },
  );

/**
 * Layers go from back to front: lights behind cards, and the touch layer above both, where it
 * catches taps during the deal.
 */
export default screen(
  buildCardPrefab,
  [
    fill('night', color.shade, whole),
    picture('_dock', 'ui/draw/dock', { width: 1700, height: 960 }),
    crate('_crateBox', { active: false }),
    box('_cards', { ...whole, active: false, with: has(ShakeNode, { minR: 3, maxR: 7 }) }, [
      box('_lights', whole),
      box('_cardLayer', whole),
      // Where hasty taps go on, here and in the build screen beneath, nothing is paid for.
      amberButton('_qure', '4_wish59', { ...at(600, 669), width: 230, height: 66, size: 24 }),
      drawButton('_again', { ...at(235, 669), width: 260, height: 66 }),
      placed('_purse', itemNum, { right: 16, top: 8, safe: true }),
    ]),
    blast('_blast'),
    touchArea('_blockLayer', { ...whole, active: false }),
    button('_btnSkip', '3_guide1', { right: 16, top: 16, width: 116, height: 44, icon: 'ui/icon/skip', active: false }),
  ],
  { blocks: true },
);
