import { tween } from '../../engine/time/Tween';
import { Thor } from '../../foundation/ui/Thor';

/** Sparks that rise over the icon of something special. */
export class itemIconSpecialPrefab extends Thor {
  static override readonly className: string = 'itemIconSpecialPrefab';

  override start(): void {
    this.node.children.forEach((spark, i) => {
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
