/*
 * Draws one offer, with its figure on a plinth and a plate of text below, and reports a tap. It
 * keeps no choice of its own: the data brings `isChosen` and a `choose` callback, a tap calls the
 * callback, and the owner answers with new data for all offers. The same piece can be filled
 * repeatedly, so each optional part is also cleared or hidden when it is absent. Only the first
 * data makes the figure rise.
 */
import { tween, tweens } from '../../../engine/time/Tween';
import { Button } from '../../../engine/ui/Button';
import { AppMain } from '../../../foundation/AppMain';
import { color } from '../../../foundation/layout/look';
import { dressFrame, framed, has, picture, placed, row, text, widget } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import head, { type HeadOptions } from '../../../home/items/heads/headPrefab';
import type { Line } from '../../../home/items/rewards/claimRow';
import { starRow } from '../../../units/pieces/starRow';
import { inLight, sunOf } from '../map/runLight';

/** How large what is offered stands on its plinth, and how high. */
const shapes = {
  thing: { width: 120, height: 120, bottom: 222 },
  unit: { width: 244, height: 290, bottom: 192 },
  gate: { width: 330, height: 330, bottom: 134 },
} as const;

/** Something that stands on the glass to be chosen. */
export interface Offer {
  picture: string;
  /** A thing, unless told otherwise. */
  shape?: keyof typeof shapes;
  /**
   * A language key, followed by a list of its arguments if it has some; `init` gets both spread
   * out.
   */
  name: Line;
  /**
   * Only the first two are drawn, left and right. An empty entry hides its slot, so `['', path]`
   * fills just the right one.
   */
  badges?: string[];
  /** Of a unit. */
  stars?: number;
  what?: Line;
  value?: string;
  /** Language key of what the value is. */
  worth?: string;
  note?: Line;
  /**
   * Whose head stands before the note, which then starts at 54 instead of 16.
   */
  head?: HeadOptions;
  isOff?: boolean;
}

interface ShownOffer extends Offer {
  isChosen: boolean;
  choose(): void;
}

/**
 * Delay per position: the offer at index 2 starts rising 0.16 after the first.
 */
const beat = 0.08;

/** One of the things that a stop offers. They rise out of the glass one after the other. */
export class glassOffer extends DataThor<ShownOffer> {
  private index = 0;
  /**
   * Keeps later data, such as a changed choice, from starting the rise again.
   */
  private hasRisen = false;

  override setData(offer: ShownOffer, index = 0): void {
    // Stored first, so that the position is known when `show` starts the rise.
    this.index = index;
    super.setData(offer);
  }

  protected override show(offer: ShownOffer): void {
    const { Loader } = AppMain.Invoke;
    const { _plinth, _glow, _figure, _plate, _labName, _labWhat, _labWorth, _labValue, _labNote, _head, _stars } =
      this.$ui;
    // The defaults overwrite what an earlier offer left in the labels. They apply to undefined
    // only, not to null.
    const {
      isChosen,
      shape = 'thing',
      isOff = false,
      name,
      stars = 0,
      what = [''],
      value = '',
      worth = '',
      note = [''],
      head,
    } = offer;
    Loader.loadSpriteFrame(inLight(isChosen ? 'noneLit' : 'none'), _plinth.$Sprite);
    Loader.loadSpriteFrame(offer.picture, _figure.$Sprite);
    const { width, height, bottom } = shapes[shape];
    _figure.setSize(width, height);
    _figure.$Widget.place = { centerX: 0, bottom };
    // Being off wins over being chosen, so such an offer stays dark in either case.
    _figure.$Sprite.color = isOff ? '#5a6a70' : isChosen ? '#ffffff' : '#c0ccc4';
    _glow.active = isChosen;
    _glow.$Sprite.color = sunOf().glow;
    dressFrame(_plate, isChosen ? 'ui/panelOn' : 'ui/panel');
    _labName.$i18nLabel.init(...name);
    _labName.$Label.color = isChosen ? color.cyan : color.text;
    _stars.active = stars > 0;
    _stars.$starsPrefab.setStar(stars);
    _labWhat.$i18nLabel.init(...what);
    // The right margin leaves room for the value beside this line: 190 if a caption goes with it,
    // 120 for the value alone, 14 for neither.
    _labWhat.$Widget.place = { left: 16, right: worth ? 190 : value ? 120 : 14, top: 44 };
    _labWorth.$i18nLabel.init(worth);
    _labValue.$Label.string = value;
    _labNote.$i18nLabel.init(...note);
    _labNote.$Widget.place = { left: head ? 54 : 16, right: 14, bottom: 12 };
    _head.active = Boolean(head);
    if (head) _head.$headPrefab.setData(head);
    for (const slot of [0, 1]) {
      const badge = this.$ui[`_badge${slot}`];
      const path = offer.badges?.[slot];
      badge.active = Boolean(path);
      if (path) Loader.loadSpriteFrame(path, badge.$Sprite);
    }
    if (!this.hasRisen) this.rise();
  }

  private rise(): void {
    this.hasRisen = true;
    const { _figure } = this.$ui;
    tweens.stop(_figure);
    // The resting height has to be read before `set` moves the figure 80 down, because the tween
    // ends there. Stopping earlier tweens first keeps two from pulling at the same figure.
    const { y } = _figure;
    tween(_figure)
      .set({ y: y - 80, opacity: 0 })
      .delay(this.index * beat)
      .to(0.3, { y, opacity: 255 }, 'cubicOut')
      .start();
  }

  _onTouchEnd(): void {
    // The choice is made here only for offers that are not off; the owner then redraws them all.
    if (!this.content.isOff) this.content.choose();
  }
}

export default widget(
  glassOffer,
  336,
  488,
  [
    picture('_plinth', '', { top: 118, width: 238, height: 288 }),
    picture('_glow', 'ui/glow', { top: 40, width: 320, height: 320, opacity: 120 }),
    picture('_figure', '', { bottom: 192, anchorY: 0 }),
    framed('_plate', 'ui/panel', { left: 0, right: 0, bottom: 0, height: 112 }, [
      text('_labName', { left: 16, right: 80, top: 10, size: 22, bold: true }),
      picture('_badge0', '', { right: 44, top: 11, width: 28, height: 28 }),
      picture('_badge1', '', { right: 12, top: 11, width: 28, height: 28 }),
      placed('_stars', starRow(24), { left: 14, top: -30 }),
      text('_labWhat', { left: 16, right: 120, top: 44, size: 18, weight: 600, color: color.synced }),
      row('value', { right: 14, top: 42, width: 180, height: 28, gap: 8, justify: 'end' }, [
        text('_labWorth', { size: 17, color: color.dim }),
        text('_labValue', { size: 22, bold: true }),
      ]),
      placed('_head', head, { left: 12, bottom: 6, width: 34, height: 34 }),
      text('_labNote', { left: 16, right: 14, bottom: 12, size: 17, color: color.dim }),
    ]),
  ],
  { with: has(Button) },
);
