import { uniqBy } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import { viewUnit } from '../../units/handbook/openUnitPage';
import { percent } from '../PoolRules';
import { type WishPool, wishPool } from '../pools/EventPool';
import { PoolPanel } from './PoolPanel';
import { showRates } from './rateRows';
import type { Scene } from './Stage';

const format = 'YYYY/MM/DD HH:mm';

export class buildWishPrefab extends PoolPanel {
  static override readonly className: string = 'buildWishPrefab';
  protected readonly rules = 'summon_help_7_desc';

  get pool(): WishPool | undefined {
    return wishPool();
  }

  /** The chosen one in front; until there is one, some who might be. */
  sceneOf({ target, targets }: WishPool): Scene {
    const heroes = [...(target ? [target] : []), ...targets].map(({ heroId }) => heroId);
    const units = uniqBy(heroes, (id) => AppMain.Invoke.Card.GetRaceById(id)).slice(0, 3);
    return { place: 'dock', units, light: '#cfe0ee', glow: target ? 0.8 : 0.2 };
  }

  protected show(pool: WishPool): void {
    const { $ui } = this;
    const { userData } = AppMain.Invoke;
    const { target, activity } = pool;
    $ui._nodeSelect0.active = !target;
    $ui._nodeSelect1.active = Boolean(target);
    if (target) {
      const chance = pool.odds.prizes.find(({ id }) => id === target.heroId)?.chance ?? 0;
      $ui._hero.$UnitLine.show(target.heroId, i18nMgr._getLabel('ui_rateOfOne', [percent(chance)]));
    }
    showRates($ui._rates, pool.odds);
    const isLimited = pool.row.getValFromColName('costdiamond_limit') > 0;
    $ui._labDiamondTimes.active = isLimited;
    if (isLimited) $ui._labDiamondTimes.$i18nLabel.init('5_buildWish5', [pool.diamondDrawsLeft]);
    const [start, end] = [activity.startTime, activity.endTime].map((time) =>
      userData.getServerMomentBy(userData.getActivityTime(time ?? [])).format(format),
    );
    $ui._openTIme.$i18nLabel.init('5_buildWish1', [`${start} ~ ${end}`]);
    $ui._buildTimesRewards.$buildTimesRewards.setData(pool);
  }

  _onBtnAddTouchEnd(): void {
    openPicker();
  }

  _onBtnSetHeroTouchEnd(): void {
    openPicker();
  }

  _onBtnSeeHeroTouchEnd(): void {
    const { target } = this.pool ?? {};
    if (target) viewUnit(target.heroId);
  }
}

const openPicker = () => AppMain.Invoke.Loader.loadPrefab('mainScene/prefabs/buildPrefab/buildWishSelect', 'Canvas');
