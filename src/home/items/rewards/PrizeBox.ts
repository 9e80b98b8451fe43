import { tween, tweens } from '../../../engine/time/Tween';
import { Button } from '../../../engine/ui/Button';
import { AppMain } from '../../../foundation/AppMain';
import { redDot } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { has, type Piece, picture, placed, type ScreenClass, text, widget } from '../../../foundation/layout/pieces';
import { openPopup } from '../../../foundation/loader/openPopup';
import { DataThor } from '../../../foundation/ui/DataThor';
import type { ItemEntry } from '../../../net/protocol';
import type { Line } from './claimRow';

/** A box that stands where its points are reached. */
export interface Prize {
  /** What it asks for, and what it says of itself. */
  needed: number;
  title: Line;
  rewards: ItemEntry[];
  state: 'open' | 'ready' | 'taken';
  claim(): void;
}

const smallest = 0.84;
const growth = 0.07;

/** A box over a bar of points: it hops once it can be opened, and tells before and after what it holds. */
export abstract class PrizeBox<Data> extends DataThor<Data> {
  /** The first is the smallest. */
  private index = 0;

  protected abstract prize(data: Data): Prize;

  override setData(data: Data, index = 0): void {
    this.index = index;
    super.setData(data);
  }

  protected override show(data: Data): void {
    const { _chest, _glow, _gou, _labNeeded, _dot } = this.$ui;
    const { needed, state } = this.prize(data);
    const isReady = state === 'ready';
    AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/itemThing/chest_${this.index + 1}`, _chest.$Sprite);
    _chest.scale = smallest + this.index * growth;
    _chest.opacity = state === 'taken' ? 90 : 255;
    _gou.active = state === 'taken';
    _glow.active = isReady;
    _dot.active = isReady;
    _labNeeded.$Label.string = needed;
    _labNeeded.$Label.color = state === 'open' ? color.dim : color.text;
    this.hop(isReady);
  }

  /** A reached box calls for attention, not too loudly. */
  private hop(isReady: boolean): void {
    const { _chest } = this.$ui;
    tweens.stop(_chest);
    _chest.$Widget.align();
    if (!isReady) return;
    const { y } = _chest;
    tween(_chest)
      .to(0.12, { y: y + 4 }, 'cubicOut')
      .to(0.12, { y }, 'cubicIn')
      .delay(1.8)
      .forever()
      .start();
  }

  _onTouchEnd(): void {
    const { state, title, rewards, claim } = this.prize(this.content);
    if (state === 'ready') return claim();
    const at = this.node.toWorld({ x: 0, y: -this.node.height / 2 });
    openPopup('mainScene/prefabs/taskPrefab/taskBoxReward', { title, rewards, at });
  }
}

/** A box whose bar runs 40 above its lower edge. */
export const prizeBox = (type: ScreenClass): Piece =>
  widget(
    type,
    88,
    124,
    [
      picture('_glow', 'ui/glow', { top: -14, width: 130, height: 110, color: color.amber, opacity: 170 }),
      picture('_chest', '', { bottom: 50, width: 74, height: 74, anchorY: 0 }),
      picture('_gou', 'ui/check', { top: 24, width: 30, height: 28 }),
      text('_labNeeded', { bottom: 0, width: 80, size: 17, bold: true, align: 'center' }),
      placed('_dot', redDot(), { right: 8, top: 4 }),
    ],
    { with: has(Button) },
  );
