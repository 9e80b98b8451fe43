import type { Node } from '../../../engine/node/Node';
import { tween, tweens } from '../../../engine/time/Tween';
import { AppMain } from '../../../foundation/AppMain';
import { color } from '../../../foundation/layout/look';
import { picture, widget } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import { pictures } from '../pictures';
import { cellSize } from './cellSize';

interface Cell {
  /** The sides to which its corridors lead at first. */
  ways: number;
  onTap: () => void;
}

const quarter = 90;

/** A piece of the underground: it can be turned, and is lit when the way leads there. */
export class sneakInItemPrefab extends DataThor<Cell> {
  private quarters = 0;
  private isLit = false;

  protected override show({ ways }: Cell): void {
    const name = `${pictures}way${ways}`;
    AppMain.Invoke.Loader.loadSpriteFrame(this.isLit ? `${name}_lit` : name, this.$ui._img_ways.$Sprite);
  }

  turn(): void {
    const { _img_ways } = this.$ui;
    this.quarters++;
    tweens.stop(_img_ways);
    tween<Node>(_img_ways)
      .to(0.14, { angle: -quarter * this.quarters }, 'cubicOut')
      .start();
  }

  light(isLit: boolean): void {
    if (isLit === this.isLit) return;
    this.isLit = isLit;
    this.updateUI();
  }

  /** Somebody has looked. */
  startle(): void {
    const { _img_ground } = this.$ui;
    _img_ground.$Sprite.color = color.red;
    this.scheduleOnce(() => {
      _img_ground.$Sprite.color = '#ffffff';
    }, 0.35);
  }

  /** At once: nobody waits for the finger to leave while a lamp comes closer. */
  _onImg_groundTouchStart(): void {
    this.data?.onTap();
  }
}

export default widget(sneakInItemPrefab, cellSize, cellSize, [
  picture('_img_ground', `${pictures}earth`, { width: cellSize, height: cellSize }),
  picture('_img_ways', '', { width: cellSize, height: cellSize }),
]);

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    sneakInItemPrefab: sneakInItemPrefab;
  }
}
