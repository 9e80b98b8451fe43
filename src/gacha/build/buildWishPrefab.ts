/*
 * Runs the panel of a build whose best unit the player picks. `show` switches between the prompt
 * and the chosen unit, then fills in the rates, the diamond limit, the opening period and the
 * draw-count rewards from the same pool. `sceneOf` puts the chosen unit on the stage, or
 * candidates while there is none. The picker is a separate prefab that both the add and the change
 * button open.
 */
import { uniqBy } from 'es-toolkit';
import { percent } from '../../data/bag/dropGoods';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import { button, panel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, has, picture, screen, text, whole } from '../../foundation/layout/pieces';
import { viewUnit } from '../../units/handbook/openUnitPage';
import { buildWishHelper } from '../buildWishHelper';
import { unitLine } from '../pieces/UnitLine';
import { type WishPool, wishPool } from '../pools/EventPool';
import { timesRewards } from './buildTimesRewards';
import { PoolPanel } from './PoolPanel';
import type { Scene } from './PoolStage';
import { rateRows, showRates } from './rateRows';

const format = 'YYYY/MM/DD HH:mm';

/** A build whose best unit the player chooses. */
export class buildWishPrefab extends PoolPanel {
  protected readonly rules = 'summon_help_7_desc';

  /**
   * Looked up on every read instead of being stored, and it may be undefined, so code outside
   * `show` and `sceneOf` has to allow for a missing pool.
   */
  get pool(): WishPool | undefined {
    return wishPool();
  }

  /** The chosen one in front; until there is one, some who might be. */
  sceneOf({ target, targets }: WishPool): Scene {
    // The target is put in front of the candidates, even though it may be among them as well; the
    // next step removes the repeat.
    const heroes = [...(target ? [target] : []), ...targets].map(({ heroId }) => heroId);
    // One unit per race, and `uniqBy` keeps the first it meets. A target of race 2 followed by
    // candidates of races 1, 2 and 3 gives the target, then those of races 1 and 3.
    const units = uniqBy(heroes, (id) => AppMain.Invoke.Card.GetRaceById(id)).slice(0, 3);
    // The light is strong once a unit is chosen and faint before.
    return { place: 'dock', units, light: '#cfe0ee', glow: target ? 0.8 : 0.2 };
  }

  protected show(pool: WishPool): void {
    const { $ui } = this;
    const { userData } = AppMain.Invoke;
    const { target, activity } = pool;
    // The two boxes share a place, so their flags are exact opposites.
    $ui._nodeSelect0.active = !target;
    $ui._nodeSelect1.active = Boolean(target);
    if (target) {
      // The chance shown is the target's own entry in the pool's odds, or 0 if the odds do not
      // list it.
      const chance = pool.odds.prizes.find(({ id }) => id === target.heroId)?.chance ?? 0;
      // The label is resolved to finished text here because `show` gets it as the row's second
      // line, where the advanced build passes a camp name.
      $ui._hero.$UnitLine.show(target.heroId, i18nMgr._getLabel('ui_rateOfOne', [percent(chance)]));
    }
    showRates($ui._rates, pool.odds);
    // The line about diamond draws appears only while a limit applies; its count is set in either
    // case.
    $ui._labDiamondTimes.active = buildWishHelper.isLimitDiamondBuild();
    $ui._labDiamondTimes.$i18nLabel.init('5_buildWish5', [buildWishHelper.getTodayDiamondBuildLeaveTimes()]);
    // Start and end go through the same conversion to server time, so the period does not follow
    // the device's clock zone. A missing time is passed on as an empty array.
    const [start, end] = [activity.startTime, activity.endTime].map((time) =>
      userData.getServerMomentBy(userData.getActivityTime(time ?? [])).format(format),
    );
    $ui._openTIme.$i18nLabel.init('5_buildWish1', [`${start} ~ ${end}`]);
    // The rewards widget decides its own visibility in `setData`, turning itself on when the pool
    // has steps.
    $ui._buildTimesRewards.$buildTimesRewards.setData(pool);
  }

  _onBtnAddTouchEnd(): void {
    openPicker();
  }

  _onBtnSetHeroTouchEnd(): void {
    openPicker();
  }

  _onBtnSeeHeroTouchEnd(): void {
    // The empty object stands in for a missing pool, so a tap then finds no target and does
    // nothing.
    const { target } = this.pool ?? {};
    if (target) viewUnit(target.heroId);
  }
}

const openPicker = () => AppMain.Invoke.Loader.loadPrefab('mainScene/prefabs/buildPrefab/buildWishSelect', 'Canvas');

const words = { left: 16, right: 16 };

/**
 * `_nodeSelect0` starts visible and `_nodeSelect1` hidden, which matches a pool without a target
 * until `show` has run. The default export has to follow `words`, which it spreads at load time.
 */
export default screen(buildWishPrefab, [
  panel(whole, [
    text('units', { key: '5_buildWish2', size: 17, bold: true, ...words, top: 10 }),
    text('sure', { key: '4_wish138', size: 16, ...words, top: 34, color: color.dim }),
    text('rateUp', { key: '8_build_7', size: 17, bold: true, ...words, top: 58, color: color.amber }),
    framed('_nodeSelect0', 'ui/panelAmber', { left: 16, top: 86, width: 232, height: 132 }, [
      box('_btnAdd', { ...whole, blocks: true, with: has(Button) }, [
        picture('add', 'ui/icon/add', { centerY: 18, width: 48, height: 48, color: color.amber }),
        text('choose', { key: '5_buildWish3', size: 18, bold: true, bottom: 16, left: 8, right: 8, align: 'center' }),
      ]),
    ]),
    box('_nodeSelect1', { left: 16, top: 82, width: 232, height: 186, active: false }, [
      unitLine('_hero', { left: 0, top: 0 }),
      button('_btnSetHero', '5_buildWish7', { left: 0, top: 84, width: 232, height: 44, size: 18 }),
      button('_btnSeeHero', '5_buildWish4', {
        left: 0,
        top: 136,
        width: 232,
        height: 44,
        size: 18,
        icon: 'ui/icon/search',
      }),
    ]),
    text('rates', { key: 'wishpool_rate_title', size: 17, weight: 600, ...words, top: 274, color: color.dim }),
    rateRows('_rates', { left: 16, top: 298, height: 90 }),
    text('_labDiamondTimes', {
      ...words,
      top: 392,
      height: 40,
      size: 16,
      flow: 'fit',
      align: 'left',
      valign: 'top',
      color: color.dim,
    }),
    text('_openTIme', { ...words, bottom: 10, height: 50, size: 16, flow: 'fit', valign: 'bottom', color: color.dim }),
    timesRewards('_buildTimesRewards', { left: 16, top: 238, active: false }),
  ]),
]);
