import { ReminderProfessionType } from '../../data/ReminderProfessionType';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { openPopup } from '../../foundation/loader/openPopup';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/fillRows';
import { checkCosts } from '../../home/prices/costs';
import type { PilotRecord } from './pilotData';
import { pilotHelper } from './pilotHelper';
import { gainsOfStar, showGains } from './pilotPreview';
import costItem from './pilotStrongUpCostItem.layout';

/** The new stars stand right behind the old ones. */
export const starSize = 30;

/** Gives a star to the pilot who is chosen on the pilot screen. */
export class pilotUpStarPrefab extends Thor {
  static override readonly className: string = 'pilotUpStarPrefab';

  override start(): void {
    Event.on(EventKeyEnum.change_bag_propertyList, this.updateUI, this);
    Event.on(EventKeyEnum.TORVIKUPDATE, this.updateUI, this);
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    const { row, pilot } = pilotHelper.chosen();
    if (!pilot) return this.close();
    const { $ui } = this;
    const growth = pilotHelper.growth();
    const { id, star = 1, idAlias } = pilot;
    $ui._who.$pilotItem.setData(row);
    $ui._txtMax.$i18nLabel.init('6_pilot_10011', [row.getValFromColName('max_star')]);
    $ui._starsBefore.$starsPrefab.setStar(star);
    $ui._starsBefore.width = star * starSize;
    $ui._starsAfter.$starsPrefab.setStar(star + 1);
    showGains($ui, gainsOfStar(pilot));
    $ui._bonusBefore.$i18nLabel.init(growth.starRow(id, star)?.getValFromColName('desc') ?? '');
    $ui._bonusAfter.$i18nLabel.init(growth.starRow(id, star + 1)?.getValFromColName('desc') ?? '');
    fillRows($ui._costs, costItem, growth.starCost(pilot));
    $ui._btnRise.$Reminder.refreshReminder(ReminderProfessionType.PILOTBAG_UPSTAR, idAlias);
  }

  _onBtnRiseTouchEnd(): void {
    const before = AppMain.Invoke.pilotData.getDataByIdAlias(pilotHelper.chosen().pilot?.idAlias ?? '');
    if (!before) return;
    if (!checkCosts(pilotHelper.growth().starCost(before))) return;
    pilotHelper.upgradeStar(before.idAlias, () => this.onRisen(before));
  }

  @isComponentValid
  private onRisen(before: PilotRecord): void {
    Event.emit(EventKeyEnum.PILOTBAGSELECT);
    openPopup('mainScene/prefabs/pilotPrefab/pilotUpStarSuccPrefab', before);
    const { pilot } = pilotHelper.chosen();
    if (pilot && pilotHelper.growth().mayStarUp(pilot)) this.updateUI();
    else this.close();
  }
}
