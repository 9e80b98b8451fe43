import { AppMain } from '../../foundation/AppMain';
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
  static override readonly className: string = 'starsPrefab';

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

declare module '../../engine/node/Component' {
  interface ComponentNames {
    starsPrefab: starsPrefab;
  }
}
