/*
 * Shows the pool of a running event: its featured unit with the chance to get it, the time left
 * and the rewards for a number of draws. `pool` asks for the event anew on each read, while
 * `sceneOf` and `show` work on the pool they are handed. `featuredOf` is the one place here that
 * says which unit the event is about.
 */
import { uniqBy } from 'es-toolkit';
import { percent } from '../../data/bag/dropGoods';
import { AppMain } from '../../foundation/AppMain';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import { button, panel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { screen, text, whole } from '../../foundation/layout/pieces';
import { countdown } from '../../foundation/widgets/Countdown';
import { viewUnit } from '../../units/handbook/openUnitPage';
import { unitLine } from '../pieces/UnitLine';
import { type LimitedPool, limitedPool } from '../pools/EventPool';
import { timesRewards } from './buildTimesRewards';
import { PoolPanel } from './PoolPanel';
import type { Scene } from './PoolStage';

/** A build of an event, around one unit. */
export class buildLimitPrefab extends PoolPanel {
  protected readonly rules = 'summon_help_4_desc';

  /**
   * This is undefined when no such event runs, and callers have to allow for that.
   */
  get pool(): LimitedPool | undefined {
    return limitedPool();
  }

  sceneOf(pool: LimitedPool): Scene {
    const featured = featuredOf(pool);
    const best = [featured, ...pool.odds.second[0].prizes.map(({ id }) => id)];
    // The first unit of each race stays and later ones drop out. As the featured unit leads the
    // list it is sure of its place: races 2, 2, 3, 1 leave the first, third and fourth unit. With
    // fewer than three races the stage gets fewer units.
    const units = uniqBy(best, (id) => AppMain.Invoke.Card.GetRaceById(id)).slice(0, 3);
    return { place: 'dock', units, light: '#ff9a4a', glow: 0.8 };
  }

  protected show(pool: LimitedPool): void {
    const id = featuredOf(pool);
    // A featured unit that isn't among the prizes shows a chance of 0 instead of failing.
    const chance = pool.odds.prizes.find((prize) => prize.id === id)?.chance ?? 0;
    this.$ui._hero.$UnitLine.show(id, i18nMgr._getLabel('ui_rateOfOne', [percent(chance)]));
    this.$ui._time.$Countdown.until(pool.endsAt);
    this.$ui._buildTimesRewards.$buildTimesRewards.setData(pool);
  }

  _onBtnSeeHeroTouchEnd(): void {
    // The event may end while the panel is open; a touch then does nothing.
    if (this.pool) viewUnit(featuredOf(this.pool));
  }
}

const featuredOf = ({ row }: LimitedPool): number => row.hero_show;

export default screen(buildLimitPrefab, [
  panel(whole, [
    text('units', { key: '8_build_6', size: 17, bold: true, left: 16, right: 16, top: 10 }),
    text('sure', { key: '4_wish137', size: 16, left: 16, right: 16, top: 34, color: color.dim }),
    text('rateUp', { key: '8_build_7', size: 17, bold: true, left: 16, right: 16, top: 58, color: color.amber }),
    unitLine('_hero', { left: 16, top: 82 }),
    button('_btnSeeHero', '5_buildWish4', {
      left: 16,
      top: 162,
      width: 232,
      height: 40,
      size: 18,
      icon: 'ui/icon/search',
    }),
    text('ends', { key: '8_dailySavings_5', size: 16, left: 16, width: 142, top: 210, color: color.dim }),
    countdown('_time', { size: 16, weight: 600, right: 16, width: 88, top: 210, align: 'right', color: color.cyan }),
    timesRewards('_buildTimesRewards', { left: 16, top: 238 }),
  ]),
]);
