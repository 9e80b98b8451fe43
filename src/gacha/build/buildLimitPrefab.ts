import { uniqBy } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import { viewUnit } from '../../units/handbook/openUnitPage';
import { percent } from '../PoolRules';
import { type LimitedPool, limitedPool } from '../pools/EventPool';
import { PoolPanel } from './PoolPanel';
import type { Scene } from './Stage';

export class buildLimitPrefab extends PoolPanel {
  static override readonly className: string = 'buildLimitPrefab';
  protected readonly rules = 'summon_help_4_desc';

  get pool(): LimitedPool | undefined {
    return limitedPool();
  }

  sceneOf(pool: LimitedPool): Scene {
    const featured = featuredOf(pool);
    const best = [featured, ...pool.odds.second[0].prizes.map(({ id }) => id)];
    const units = uniqBy(best, (id) => AppMain.Invoke.Card.GetRaceById(id)).slice(0, 3);
    return { place: 'dock', units, light: '#ff9a4a', glow: 0.8 };
  }

  protected show(pool: LimitedPool): void {
    const id = featuredOf(pool);
    const chance = pool.odds.prizes.find((prize) => prize.id === id)?.chance ?? 0;
    this.$ui._hero.$UnitLine.show(id, i18nMgr._getLabel('ui_rateOfOne', [percent(chance)]));
    this.$ui._buildTimesRewards.$buildTimesRewards.setData(pool);
  }

  _onBtnSeeHeroTouchEnd(): void {
    if (this.pool) viewUnit(featuredOf(this.pool));
  }
}

const featuredOf = ({ row }: LimitedPool): number => row.getValFromColName('hero_show');
