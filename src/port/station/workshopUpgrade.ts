import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { lightAmber } from '../../foundation/layout/controls';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/fillRows';
import { checkCosts, markCosts, showCosts } from '../../home/prices/costs';
import type { WorkShopInfo } from '../workshop/WorkshopRules';
import { workshopHelper } from '../workshop/workshopHelper';
import { openRise } from './openRise';
import speedItem from './workshopSpeedItem.layout';

const hour = 3_600_000;

/** The next level of the station, and what it makes then. */
export class workshopUpgrade extends Thor {
  static override readonly className: string = 'workshopUpgrade';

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

  private get cost() {
    return this.row?.getValFromColName('cost') ?? [];
  }

  /** The captain's level that the next one asks for; 0 when it is reached. */
  private get missingLevel(): number {
    const needed = this.row?.getValFromColName('limit_lev') ?? 0;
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
    const next = { ...station, info: { ...station.info, level: level + 1 } };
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
    if (missingLevel) return TooltipText.i18nShow('task_1002_text', [missingLevel]);
    if (!checkCosts(cost)) return;
    const before = workshopHelper.getResourcesSpeedList();
    workshopHelper.upStation(() => openRise('workshopUpgradeSucc', before));
  }
}
