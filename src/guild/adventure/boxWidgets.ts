/*
 * Holds the four small widgets of the relic box popup: a box to open, an item that may be inside,
 * a line about somebody's find, and a flash. The box and the line are drawn from the data they are
 * given, while the item and the flash are also told by the popup when to play. Their nodes are
 * ready once `start` has run, which matters for the item, since its data may come earlier.
 */
import { Skeleton } from '../../engine/skeleton/Skeleton';
import { inThousands } from '../../engine/text/inThousands';
import { tween, tweens } from '../../engine/time/Tween';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { box, fill, framed, has, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { Thor } from '../../foundation/ui/Thor';
import itemIcon from '../../home/items/itemIconPrefab';
import type { ItemEntry } from '../../net/protocol';

interface RelicBox {
  /**
   * The box doesn't open itself: `open` asks the owner, and the look changes when new data arrives
   * with `isClosed` false.
   */
  isClosed: boolean;
  open(): void;
}

/** A relic box; an open one is empty. */
export class guildAdventureBoxItemPrefab extends DataThor<RelicBox> {
  protected override show({ isClosed }: RelicBox): void {
    this.$ui._chest.opacity = isClosed ? 255 : 70;
    this.$ui._dot.active = isClosed;
  }

  _onTouchEnd(): void {
    // An open box stays on show but ignores taps.
    if (this.data?.isClosed) this.data.open();
  }
}

export const boxItem = widget(
  guildAdventureBoxItemPrefab,
  168,
  150,
  [
    framed('ground', 'ui/panel', whole),
    picture('_chest', '$bundleRes/public/itemThing/gift_3', { width: 112, height: 112 }),
    picture('_dot', 'ui/dot', { right: 8, top: 8, width: 16, height: 16 }),
  ],
  { with: has(Button) },
);

/** Something that the boxes may hold. Lit up by `playAni` once it stands there. */
export class guildAdventureBoxItemIconPrefab extends Thor {
  private item: ItemEntry | undefined;

  setData(item: ItemEntry): void {
    // Kept even before the start, when the icon can't be filled yet; `start` then calls this
    // method again with the kept item.
    this.item = item;
    if (this.started) this.$ui._icon.$itemIconPrefab.setData({ ...item, isClickShowInfo: true });
  }

  override start(): void {
    this.$ui._light.active = false;
    if (this.item) this.setData(this.item);
  }

  playAni(): void {
    if (!this.started) return;
    const { _light } = this.$ui;
    // A fade that is still running would go on lowering the opacity, so it is stopped before the
    // light starts again at 255. It then fades to 0 within 0.35 seconds.
    tweens.stop(_light);
    _light.active = true;
    tween(_light).set({ opacity: 255 }).to(0.35, { opacity: 0 }).start();
  }

  hideAni(): void {
    if (this.started) this.$ui._light.active = false;
  }
}

export const possible = widget(guildAdventureBoxItemIconPrefab, 74, 74, [
  placed('_icon', itemIcon, { width: 72, height: 72 }),
  fill('_light', '#ffffff', { width: 72, height: 72 }),
]);

/** What somebody else has found. */
export class guildAdventureBoxMiniItemPrefab extends DataThor<{ nickname: string } & ItemEntry> {
  protected override show({ nickname, id, num }: { nickname: string } & ItemEntry): void {
    const { $ui } = this;
    $ui._labName.$i18nLabel.showPlain(nickname);
    // The picture is looked up by a numeric id, hence the conversion.
    AppMain.Invoke.Loader.loadSpriteFrame(AppMain.Invoke.Bag.smallPicture(Number(id)), $ui._icon.$Sprite);
    $ui._labNum.$Label.string = `×${inThousands(num)}`;
  }
}

export const boxMiniItem = widget(guildAdventureBoxMiniItemPrefab, 270, 40, [
  text('_labName', { left: 0, width: 150, size: 18 }),
  picture('_icon', '', { left: 156, width: 28, height: 28 }),
  text('_labNum', { right: 0, width: 80, size: 18, weight: 600, color: color.text }),
]);

const flash = 'spine/uiSpine/UI_0095_jtkp_wp';
/**
 * How long the flash stays visible; hiding goes by this time and not by the end of the animation.
 */
const flashSeconds = 0.5;

/** The flash in which a find appears. */
export class guildAdventureBoxRewardAniPrefab extends Thor {
  override start(): void {
    AppMain.Invoke.Loader.loadSpineSkeleton(flash, this.$ui._flash.$Skeleton);
    // Hidden until the first playAni, so that nothing shows when the popup opens.
    this.hideAni();
  }

  playAni(): void {
    const { _flash } = this.$ui;
    _flash.active = true;
    _flash.opacity = 255;
    // Played once on track 0, without a loop.
    _flash.$Skeleton.setAnimation(0, 'skill0', false);
    this.scheduleOnce(() => this.hideAni(), flashSeconds);
  }

  hideAni(): void {
    this.$ui._flash.active = false;
  }
}

export const rewardFlash = widget(guildAdventureBoxRewardAniPrefab, 200, 200, [
  box('_flash', { width: 100, height: 100, with: has(Skeleton) }),
]);

/**
 * Adds the flash to the known component names, for the type checker alone. The popup uses it as
 * `$guildAdventureBoxRewardAniPrefab`; the item icon isn't listed here, and the popup fetches that
 * one with getComponent and an explicit type.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    guildAdventureBoxRewardAniPrefab: guildAdventureBoxRewardAniPrefab;
  }
}
