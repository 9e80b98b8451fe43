/*
 * Animates the child nodes of the widget in an endless loop from start() on. It treats every child
 * as a spark, so anything else added to the node would rise and fade as well.
 */
import { tween } from '../../engine/time/Tween';
import { color } from '../../foundation/layout/look';
import { picture, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';

/** Sparks that rise over the icon of something special. */
export class itemIconSpecialPrefab extends Thor {
  override start(): void {
    this.node.children.forEach((spark, i) => {
      // The delay spreads the sparks so that they don't rise in step: for five of them it is 0,
      // 0.37, 0.74, 0.11 and 0.48. Each rises from -42 to -10 while it brightens, then on to 40
      // while it fades.
      tween(spark)
        .set({ y: -42, opacity: 0, scale: 0.5 })
        .delay((i * 0.37) % 1)
        .to(0.5, { y: -10, opacity: 230, scale: 1 }, 'sineOut')
        .to(0.7, { y: 40, opacity: 0, scale: 0.4 }, 'sineIn')
        .forever()
        .start();
    });
  }
}

const spark = (x: number) =>
  picture('spark', 'ui/glow', {
    width: 14,
    height: 14,
    color: color.tiers[4],
    with: (node) => {
      node.x = x;
    },
  });

export default widget(itemIconSpecialPrefab, 100, 100, [-34, -17, 0, 17, 34].map(spark));
