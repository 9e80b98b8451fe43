/*
 * Lets the player pick one of four camps and offers the pool of that camp to the build screen. A
 * touch on a tag sets `chosen` and refreshes; `pool`, the scene and the lit tag all follow from
 * that index. The lists `tags`, `camps` and `pools` run in the same order, so an entry added or
 * moved in one has to be added or moved in the others, and in the layout at the end.
 */
import { Button } from '../../engine/ui/Button';
import { button, panel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, has, type Piece, picture, screen, text, whole } from '../../foundation/layout/pieces';
import { shopPrefab } from '../../shop/openShop';
import { ShopId } from '../../shop/ShopId';
import { campName } from '../../units/pieces/typeNames';
import { CampPool } from '../pools/LastingPool';
import { PoolPanel } from './PoolPanel';
import type { Scene } from './PoolStage';

/**
 * The pool numbers follow the tags: index 0 gives 3, index 3 gives 6.
 */
const firstPool = 3;
const tags = ['Yalu', 'Tanqing', 'Jinghe', 'Shuwang'];
/** The camps of the tags. */
const camps = [2, 3, 1, 6];

/** Builds of one camp at a time, for tickets of their own. */
export class buildAttributePrefab extends PoolPanel {
  protected readonly rules = 'summon_help_3_desc';

  /**
   * The four pools are made once and kept as long as the panel, so switching back to a camp finds
   * the same object.
   */
  private readonly pools = tags.map((_, index) => new CampPool(firstPool + index));
  private chosen = 0;

  get pool(): CampPool {
    return this.pools[this.chosen];
  }

  /** The best of the camp. */
  sceneOf({ odds }: CampPool): Scene {
    // The units of the first group of odds lead; the others follow from the end of the prize list,
    // without repeats of the best. With best [a] and others [b, c, d] the stage gets a, d and c.
    const best = odds.first[0].prizes.map(({ id }) => id);
    const others = odds.prizes.map(({ id }) => id).filter((id) => !best.includes(id));
    const units = [...best, ...others.reverse()].slice(0, 3);
    // The light goes by `chosen` and not by the argument, so the pool passed in has to be the one
    // that `pool` returns.
    return { place: 'dock', units, light: color.camps[camps[this.chosen]], glow: 0.6 };
  }

  protected show(): void {
    for (const [index, name] of tags.entries()) {
      this.$ui[`_on${name}`].active = index === this.chosen;
      // All four tags are updated, not just the chosen one, each with the first promise of its own
      // pool. That promise has to exist, as an empty list can't be taken apart here.
      const [{ left }] = this.pools[index].promises;
      this.$ui[`_sure${name}`].$i18nLabel.init('ui_sureWithin', [left]);
    }
  }

  private choose(index: number): void {
    if (index === this.chosen) return;
    this.chosen = index;
    // This comes after `chosen` is set, because `pool` and `show` read it.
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
    shopPrefab.show(ShopId.camps);
  }
}

/** A camp to build from. */
const tag = (name: string, camp: number, index: number): Piece =>
  framed(`_tag${name}`, 'ui/panel', { left: 16, top: 94 + index * 82, width: 232, height: 76, with: has(Button) }, [
    framed(`_on${name}`, 'ui/panelOn', { ...whole, active: false }),
    picture('sign', `$bundleRes/public/preload/cardProperty/race${camp}`, { left: 12, width: 50, height: 50 }),
    text('name', { key: campName(camp), size: 20, bold: true, left: 76, right: 10, centerY: 12 }),
    text(`_sure${name}`, { size: 16, left: 76, right: 10, centerY: -13, color: color.dim }),
  ]);

export default screen(buildAttributePrefab, [
  panel(whole, [
    text('title', { key: '4_wish44', size: 20, bold: true, left: 16, right: 16, top: 12 }),
    text('units', { key: '8_build_12', size: 16, left: 16, right: 16, top: 40 }),
    text('hint', { key: '4_wish45', size: 16, left: 16, right: 16, top: 64, color: color.dim }),
    tag('Yalu', 2, 0),
    tag('Tanqing', 3, 1),
    tag('Jinghe', 1, 2),
    tag('Shuwang', 6, 3),
    button('_shop', '4_wish43', { left: 16, bottom: 16, width: 232, height: 48, icon: 'ui/icon/shop' }),
  ]),
]);
