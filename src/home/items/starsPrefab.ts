import { AppMain } from '../../foundation/AppMain';
import { picture, row, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';

/** The picture set, named after its size. */
export const StarSize = { SIZE_24_27: 'star', SIZE_38_38: 'star1' } as const;
export type StarSize = (typeof StarSize)[keyof typeof StarSize];

const slots = 5;
const grades = ['xiao', 'zhong', 'da'];

/** How many stars show for a star, and of which grade. */
export function starsOf(star: number): { grade: number; count: number } {
  const grade = star > 10 ? 2 : star > 5 ? 1 : 0;
  return { grade, count: Math.min(slots, star - grade * slots) };
}

/** One to five stars: small ones up to 5, medium ones up to 10, large ones above. */
export class starsPrefab extends Thor {
  size: StarSize = StarSize.SIZE_24_27;

  private star = 0;

  setStar(star: number): void {
    this.star = star;
    this.updateUI();
  }

  override start(): void {
    this.updateUI();
  }

  private updateUI(): void {
    if (!this.started) return;
    const { grade, count } = starsOf(this.star);
    const path = `$bundleRes/public/preload/${this.size}/img_xingxing_${grades[grade]}`;
    for (let i = 0; i < slots; i++) {
      const slot = this.$ui[`_star${i + 1}`];
      slot.active = i < count;
      if (i < count) AppMain.Invoke.Loader.loadSpriteFrame(path, slot.$Sprite);
    }
  }
}

export default widget(starsPrefab, 100, 18, [
  row(
    'row',
    { width: 100, height: 18, gap: -1, justify: 'center' },
    [1, 2, 3, 4, 5].map((slot) => picture(`_star${slot}`, '', { width: 16, height: 18, active: false })),
  ),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    starsPrefab: starsPrefab;
  }
}
