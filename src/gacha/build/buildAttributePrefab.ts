import { color } from '../../foundation/layout/look';
import { shopPrefab } from '../../shop/openShop';
import { CampPool } from '../pools/LastingPool';
import { PoolPanel } from './PoolPanel';
import type { Scene } from './Stage';

const campShop = 5;
const firstPool = 3;
const tags = ['Yalu', 'Tanqing', 'Jinghe', 'Shuwang'];
/** The camps of the tags. */
const camps = [2, 3, 1, 6];

/** Builds of one camp at a time, for tickets of their own. */
export class buildAttributePrefab extends PoolPanel {
  static override readonly className: string = 'buildAttributePrefab';
  protected readonly rules = 'summon_help_3_desc';

  private readonly pools = tags.map((_, index) => new CampPool(firstPool + index));
  private chosen = 0;

  get pool(): CampPool {
    return this.pools[this.chosen];
  }

  /** The best of the camp. */
  sceneOf({ odds }: CampPool): Scene {
    const best = odds.first[0].prizes.map(({ id }) => id);
    const others = odds.prizes.map(({ id }) => id).filter((id) => !best.includes(id));
    const units = [...best, ...others.reverse()].slice(0, 3);
    return { place: 'dock', units, light: color.camps[camps[this.chosen]], glow: 0.6 };
  }

  protected show(): void {
    for (const [index, name] of tags.entries()) {
      this.$ui[`_on${name}`].active = index === this.chosen;
      const [{ left }] = this.pools[index].promises;
      this.$ui[`_sure${name}`].$i18nLabel.init('ui_sureWithin', [left]);
    }
  }

  private choose(index: number): void {
    if (index === this.chosen) return;
    this.chosen = index;
    this.refresh();
  }

  _onTagYaluTouchEnd(): void {
    this.choose(0);
  }

  _onTagTanqingTouchEnd(): void {
    this.choose(1);
  }

  _onTagJingheTouchEnd(): void {
    this.choose(2);
  }

  _onTagShuwangTouchEnd(): void {
    this.choose(3);
  }

  _onShopTouchEnd(): void {
    shopPrefab.show(campShop);
  }
}
