/*
 * Draws how many of a level's stars are held and lets newly won ones drop in one after another,
 * each with a sound.
 */
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { type Box, has, type Piece, picture, row } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';

const [lit, empty] = ['$bundleRes/public/preload/star1/da', 'ui/icon/star'];
const beat = 0.15;

/** The stars of a level. New ones fall onto their places. */
export class threeStars extends Thor {
  /**
   * Without a second argument no star counts as new and all stand still. With held 3 and before 1,
   * the first star stands, the second starts after 0.15 s and the third after 0.3 s.
   */
  setStars(held: number, before = held): void {
    this.node.children.forEach((star, index) => {
      // A tween from an earlier call would go on changing scale and opacity against the values set
      // below.
      tweens.stop(star);
      const isLit = index < held;
      const sprite = star.$Sprite;
      AppMain.Invoke.Loader.loadSpriteFrame(isLit ? lit : empty, sprite);
      sprite.color = isLit ? '#ffffff' : '#5b7790';
      const isNew = isLit && index >= before;
      // A new star is large and invisible from the start, so it can't be seen during its delay.
      Object.assign(star, { scale: isNew ? 2 : 1, opacity: isNew ? 0 : 255 });
      if (!isNew) return;
      tween(star)
        .delay((index - before + 1) * beat)
        .to(0.2, { scale: 1, opacity: 255 }, 'cubicIn')
        .call(() => AppMain.Invoke.AudioMgr.playSound('heroUpStar'))
        .start();
    });
  }
}

/** `$ui._stars.$threeStars.setStars(2)` */
export const stars = (name: string, size: number, place: Box): Piece =>
  row(
    name,
    { width: size * 3 + 2, height: size, gap: 1, ...place, with: has(threeStars) },
    [1, 2, 3].map((slot) => picture(`star${slot}`, empty, { width: size, height: size })),
  );

declare module '../../engine/node/Component' {
  interface ComponentNames {
    threeStars: threeStars;
  }
}
