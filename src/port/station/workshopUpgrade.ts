/*
 * Compares the station's present level with the next one and lets the player pay for the upgrade.
 * The getters read the level, its row, the cost and the captain's level anew on each access, so
 * the redraw and the touch handler both work from the current state. Two events and the start of
 * the popup lead to updateUI, which redraws everything; the button checks the conditions again
 * before it asks for the upgrade.
 */
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, button, lightAmber, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { type Box, column, framed, type Piece, picture, row, screen, text } from '../../foundation/layout/pieces';
import { hour } from '../../foundation/tools/Calendar';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { checkCosts, markCosts, showCosts } from '../../home/prices/costs';
import type { WorkShopInfo } from '../workshop/WorkshopRules';
import { workshopHelper } from '../workshop/workshopHelper';
import { openRise } from './openRise';
import speedItem from './workshopSpeedItem';

/** The next level of the station, and what it makes then. */
export class workshopUpgrade extends Thor {
  override start(): void {
    Event.on(EventKeyEnum.workshop_updateCumulativeResourcesList, this.updateUI, this);
    Event.on(EventKeyEnum.change_bag_propertyList, this.updateUI, this);
    this.updateUI();
  }

  private get level(): number {
    return workshopHelper.getWorkShopInfo().level ?? 1;
  }

  private get row() {
    return workshopHelper.rules.level(this.level);
  }

  /**
   * The price of the next level stands in the row of the present one; a missing row or cost gives
   * an empty list, which updateUI takes as the top level.
   */
  private get cost() {
    return this.row?.cost ?? [];
  }

  /** The captain's level that the next one asks for; 0 when it is reached. */
  private get missingLevel(): number {
    // With 12 asked for, a captain at 10 gets 12 and one at 12 gets 0, so the result serves both
    // as a flag and as the number for the message.
    const needed = this.row?.limit_lev ?? 0;
    return AppMain.Invoke.userData.getLevel() < needed ? needed : 0;
  }

  updateUI(): void {
    const { _level, _most, _next, _nextMost, _nextRates, _max, _rates, _cost, _costName, _needed, _btnUpgrade } =
      this.$ui;
    const { level, cost, missingLevel } = this;
    const { rules, station } = workshopHelper;
    const isTop = !cost.length;
    _level.$Label.string = `Lv.${level}`;
    _next.$Label.string = isTop ? 'MAX' : `Lv.${level + 1}`;
    fillRows(_rates, speedItem, rules.speeds(station));
    // A copy with the level raised by one, so that the rules can work out the next level without
    // touching the real station.
    const next = { ...station, info: { ...station.info, level: level + 1 } };
    // Time divided by the length of an hour and rounded, so 7.6 hours reads 8; the array is the
    // label's list of parameters.
    const most = (info: WorkShopInfo) => [Math.round(rules.mostTime(info) / hour)];
    _most.$i18nLabel.init('3_workShop2', most(station.info));
    _nextMost.active = !isTop;
    _nextMost.$i18nLabel.init('3_workShop2', most(next.info));
    fillRows(_nextRates, speedItem, isTop ? [] : rules.speeds(next));
    _max.active = isTop;
    _costName.active = _btnUpgrade.active = !isTop;
    const marked = markCosts(cost);
    showCosts(_cost, marked);
    _needed.active = missingLevel > 0;
    if (missingLevel) _needed.$i18nLabel.init('task_1002_text', [missingLevel]);
    lightAmber(_btnUpgrade, !missingLevel && marked.every(({ red }) => !red));
  }

  _onBtnUpgradeTouchEnd(): void {
    const { missingLevel, cost } = this;
    // The level is checked first, so a player short of both level and goods hears about the level.
    if (missingLevel) return TooltipText.i18nShow('task_1002_text', [missingLevel]);
    if (!checkCosts(cost)) return;
    // Taken before the upgrade changes the speeds; the callback hands it on as the old list.
    const before = workshopHelper.getResourcesSpeedList();
    workshopHelper.upStation(() => openRise('workshopUpgradeSucc', before));
  }
}

/**
 * The names are passed in so that the left and right frames get different nodes in $ui; state and
 * title repeat, and the class reads neither.
 */
const state = (title: string, [level, most, rates]: string[], place: Box, more: Piece[] = []): Piece =>
  framed('state', 'ui/panel', { width: 340, top: 38, height: 248, ...place }, [
    text('title', { key: title, size: 18, weight: 600, color: color.dim, left: 20, top: 15, width: 110 }),
    text(most, { size: 17, color: color.dim, left: 132, top: 16, width: 122 }),
    text(level, { size: 24, bold: true, color: color.cyan, right: 20, top: 12, width: 76, align: 'right' }),
    column(rates, { left: 20, right: 20, top: 54, height: 180, gap: 2 }),
    ...more,
  ]);

/**
 * The buttons at the bottom share a centred row: 220 + 52 + 220 = 492 wide.
 */
export default screen(
  workshopUpgrade,
  [
    popup('3_workShopUpgrade3', { width: 800, height: 590, noCross: true }, [
      text('about', {
        key: '3_workShopUpgrade7',
        size: 18,
        color: color.dim,
        left: 0,
        right: 0,
        top: 0,
        align: 'center',
      }),
      state('3_workShopUpgrade4', ['_level', '_most', '_rates'], { left: 0 }),
      picture('arrow', 'ui/next', { top: 146, width: 18, height: 30, color: color.cyan }),
      state('3_workShopUpgrade5', ['_next', '_nextMost', '_nextRates'], { right: 0 }, [
        text('_max', { key: '3_workshopFacilities9', size: 22, weight: 600, color: color.amber }),
      ]),
      text('_costName', {
        key: '3_workShopUpgrade6',
        size: 18,
        weight: 600,
        color: color.dim,
        left: 0,
        top: 300,
        width: 160,
      }),
      row('_cost', { left: 0, right: 0, top: 300, height: 104, gap: 14, justify: 'center' }),
      text('_needed', { size: 18, color: color.amber, right: 0, top: 344, width: 230, align: 'right', flow: 'fit' }),
      row('buttons', { left: 0, right: 0, bottom: 0, height: 54, gap: 52, justify: 'center' }, [
        button('_btnClose', '3_common1', { width: 220, height: 54 }),
        amberButton('_btnUpgrade', '3_workShopUpgrade1', { width: 220, height: 54, size: 24 }),
      ]),
    ]),
  ],
  { blocks: true },
);
