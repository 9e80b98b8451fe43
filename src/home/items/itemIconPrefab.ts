/*
 * Draws one icon from a set of options. The options go through faceOf, which yields a face with
 * the frame, picture, stars, marks, level and glow, and show() then switches each node on or off
 * to match. Stars, sparkles and the glow's skeleton are made when first needed and reused
 * afterwards. Since one icon can show many things in turn, show() also has to undo what the former
 * one left. Touch handlers are attached only while the icon has an id and is meant to open the
 * item's information.
 */
import type { Point } from '../../engine/node/matrix';
import { Skeleton } from '../../engine/skeleton/Skeleton';
import { Touch, type TouchEvent } from '../../engine/touch/TouchEvent';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { box, fill, picture, text } from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { itemInfoPrefab } from './info/itemInfoPrefab';
import { faceOf, type Glow, type ItemIconOptions } from './itemFace';
import sparkles from './itemIconSpecialPrefab';
import { square } from './square';
import stars, { type starsPrefab } from './starsPrefab';

export type { ItemIconOptions };

/**
 * Names are appended straight to these prefixes, so both must end in a slash.
 */
const marks = '$bundleRes/public/preload/';
const uiSpine = 'spine/uiSpine/';
const noOffset = { x: 0, y: 0 };

/** The square icon of everything that can be owned or fought: items, units, monsters, equipment, pilots. */
export class itemIconPrefab extends DataThor<ItemIconOptions> {
  /**
   * Where the stars rest without an offset, taken once in start().
   */
  private starsAt: Point = { x: 0, y: 0 };
  /**
   * Whether the touch handlers are attached; listen() keeps it in step with the node.
   */
  private listens = false;
  /** What glows now; a skeleton that loads after the icon has changed stays hidden. */
  private glow: Glow | null = null;

  /** Shows another item; of the other options only the touch rule stays. */
  setItemId(id: number | string, idAlias = ''): void {
    // The fresh object carries no num and no isClickShowInfo, so the count disappears and the icon
    // stops taking touches.
    this.setData({ id, idAlias, isAllowPreventSwallow: this.data?.isAllowPreventSwallow });
  }

  getData(): { id: number | string | undefined } {
    return { id: this.data?.id };
  }

  override start(): void {
    // The position is read after the widget has aligned the node and before super.start(), so that
    // a show from there on adds its offset to the aligned place.
    this.$ui._stars.$Widget.align();
    const { x, y } = this.$ui._stars;
    this.starsAt = { x, y };
    super.start();
  }

  protected override show(options: ItemIconOptions): void {
    const { id, num, starPosOffset = noOffset, isClickShowInfo } = options;
    const { $ui } = this;
    // The offset is added to the resting place, not to the current one, so repeated shows don't
    // drift: with a resting y of -40 and an offset of 5, each show sets -35.
    $ui._stars.setPosition(this.starsAt.x + starPosOffset.x, this.starsAt.y + starPosOffset.y);
    $ui._picture.active = $ui._frame.active = Boolean(id);
    // A count of 0 is shown; undefined, null or a missing id hides the label.
    $ui._labNum.active = Boolean(id) && num !== undefined && num !== null;
    this.listen(Boolean(id && isClickShowInfo));
    // Without an id the face is null and the helpers below get 0, false or null, which makes them
    // switch their nodes off. They must therefore run before the early return, or an emptied icon
    // would keep the old marks.
    const face = id ? faceOf(options) : null;
    this.showStars(face?.star ?? 0);
    this.showMark('_race', 'race/', face?.race ?? 0);
    this.showMark('_job', 'job_min/', face?.job ?? 0);
    this.showText('_strong', '_labStrong', '+', face?.strong ?? 0);
    this.showText('_labHeroLevel', '_labHeroLevel', 'Lv.', face?.level ?? 0);
    $ui._fragment.active = face?.isFragment ?? false;
    this.showSparkles(face?.special ?? false);
    this.showGlow(face?.glow ?? null);
    if (!face) return;
    AppMain.Invoke.Loader.loadSpriteFrame(`${marks}common_frame/item_${face.frame}`, $ui._frame.$Sprite);
    AppMain.Invoke.Loader.loadSpriteFrame(face.picture, $ui._picture.$Sprite);
    $ui._picture.scale = face.isUnknown ? 0.45 : 1;
    $ui._labHeroLevel.$Label.color = face.levelColor;
    if ($ui._labNum.active) $ui._labNum.$Label.string = CoinTool.overLength(num!);
  }

  private showStars(count: number): void {
    const { _stars } = this.$ui;
    _stars.active = count > 0;
    if (count <= 0) return;
    // The row of stars is built at the first positive count; later calls only change its number.
    if (!_stars.children.length) _stars.addChild(stars());
    _stars.getComponentsInChildren<starsPrefab>('starsPrefab')[0].setStar(count);
  }

  /**
   * The value doubles as the file name: race 3 loads race/3 from the preload folder. 0 means that
   * there is no mark.
   */
  private showMark(name: '_race' | '_job', folder: string, value: number): void {
    const mark = this.$ui[name];
    mark.active = value > 0;
    if (value > 0) AppMain.Invoke.Loader.loadSpriteFrame(marks + folder + value, mark.$Sprite);
  }

  /**
   * For strong the node is a box around its label, while for the hero level node and label are the
   * same. A level of 12 reads Lv.12, and 0 hides the node.
   */
  private showText(node: string, label: string, prefix: string, value: number): void {
    this.$ui[node].active = value > 0;
    if (value > 0) this.$ui[label].$Label.string = prefix + value;
  }

  private showSparkles(on: boolean): void {
    const { _special } = this.$ui;
    _special.active = on;
    if (on && !_special.children.length) _special.addChild(sparkles());
  }

  private showGlow(glow: Glow | null): void {
    const { _glow } = this.$ui;
    this.glow = glow;
    // Hidden until the load calls back, so the former glow isn't seen in the meantime.
    _glow.active = false;
    if (!glow) return;
    const skeleton = _glow.$Skeleton ?? _glow.addComponent(Skeleton);
    AppMain.Invoke.Loader.loadSpineSkeleton(uiSpine + glow.skeleton, skeleton, () => {
      // The check is by identity, not by content: a callback counts only if its own glow object is
      // still the current one.
      if (this.glow !== glow) return;
      _glow.active = true;
      skeleton.setAnimation(0, glow.animation, glow.loop);
      // A glow that plays once hides itself at its end. The skeleton is reused, so a looping glow
      // must clear that handler, or the one left by an earlier glow would hide it after its first
      // round.
      skeleton.onComplete = glow.loop
        ? null
        : () => {
            _glow.active = false;
          };
    });
  }

  private listen(on: boolean): void {
    // show() calls this each time, and without the check every refresh with touches on would
    // attach the handlers again.
    if (on === this.listens) return;
    this.listens = on;
    for (const type of [Touch.start, Touch.move, Touch.end]) {
      if (on) this.node.on(type, this.onTouch, this);
      else this.node.off(type, this.onTouch, this);
    }
  }

  private onTouch(event: TouchEvent): void {
    const { id, idAlias, isAllowPreventSwallow } = this.content;
    // By default the touch ends here and the nodes above don't hear of it, so a list around the
    // icon can't react to it. With isAllowPreventSwallow it travels on, and the start event is
    // also passed.
    if (!isAllowPreventSwallow) event.stopPropagation();
    else if (event.type === Touch.start) event.pass();
    // The id is there because listen() attaches the handlers only for an icon that has one.
    if (event.type === Touch.end) itemInfoPrefab.show({ id: id!, idAlias: idAlias ?? '' });
  }
}

export default square(itemIconPrefab, [
  picture('_frame', '', { width: 100, height: 100 }),
  picture('_picture', '', { width: 100, height: 100 }),
  box('_special', { width: 100, height: 100, active: false }),
  picture('_race', '', { left: 3, top: 3, width: 26, height: 26, active: false }),
  picture('_job', '', { left: 3, top: 3, width: 26, height: 26, active: false }),
  picture('_fragment', '$bundleRes/public/itemIconMin/fragment_4', {
    left: 3,
    top: 3,
    width: 28,
    height: 28,
    active: false,
  }),
  text('_labHeroLevel', { right: 6, top: 4, width: 92, size: 18, weight: 600, outline: 3, active: false }),
  fill('_strong', color.ink, { right: 3, top: 3, width: 36, height: 22, active: false }, [
    text('_labStrong', { left: 1, right: 1, size: 18, weight: 600, align: 'center', color: color.cyan }),
  ]),
  text('_labNum', { right: 7, bottom: 13, width: 86, size: 22, weight: 600, outline: 3, active: false }),
  box('_stars', { width: 100, height: 18, bottom: 1, active: false }),
  box('_glow', { width: 100, height: 100, active: false }),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    itemIconPrefab: itemIconPrefab;
  }
}
