/*
 * Drops a row of stars in, one per beat. `show` clears the row and makes one node per star, and
 * `starSeconds` works out from the same count and times when the last has landed, which
 * `RareReveal` uses to place its final cue. Change the timing through the shared constants, or the
 * two drift apart.
 */
import { Sprite } from '../../engine/draw/Sprite';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { starsOf } from '../../home/items/starsPrefab';
import star from './buildHeroStarPrefab';

const apart = 56;
const beat = 0.1;
const fall = 0.2;
const grades = ['xiao', 'zhong', 'da'];

/** After how many seconds the last one stands. */
export const starSeconds = (stars: number): number => Math.max(0, (starsOf(stars).count - 1) * beat + fall);

/** The stars of whoever arrives, one after the other. */
export class ShownStars extends Thor {
  clear(): void {
    this.node.destroyAllChildren();
  }

  show(stars: number): void {
    this.clear();
    const { grade, count } = starsOf(stars);
    for (let index = 0; index < count; index++) {
      const one = star();
      this.node.addChild(one);
      const path = `$bundleRes/public/preload/star1/img_xingxing_${grades[grade]}`;
      AppMain.Invoke.Loader.loadSpriteFrame(path, one.getChildByName('sp')!.getComponent(Sprite));
      // At a row width of 290 five stars stand at -116, -60, -4, 52 and 108. Each waits unseen at
      // three times its size until its beat.
      Object.assign(one, { x: 29 - this.node.width / 2 + index * apart, opacity: 0, scale: 3 });
      tween(one)
        .delay(index * beat)
        .call(() => {
          one.opacity = 255;
        })
        .to(fall, { scale: 1 }, 'cubicIn')
        .start();
    }
  }
}

/** Stars that come one after the other. */
export const shownStars = widget(ShownStars, 290, 58, []);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    ShownStars: ShownStars;
  }
}
