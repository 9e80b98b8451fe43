import { AppMain } from '../../../foundation/AppMain';
import { numberIn } from '../../../foundation/config/Tables';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { lightAmber } from '../../../foundation/layout/controls';
import { openPopup } from '../../../foundation/loader/openPopup';
import { Thor } from '../../../foundation/ui/Thor';
import { checkCosts, markCosts, showCosts } from '../../../home/prices/costs';
import { type IndustryRise, type RobotEntry, reinforceHelper } from '../reinforceHelper';
import { UpstarKind } from './reinforceUpstarItemPrefab';

const result = 'mainScene/prefabs/carrierPrefab/reinforce/reinforceToastPrefab';

/** Gives the chosen robot its next star: before and after side by side, and what it takes. */
export class reinforceUpstarPrefab extends Thor {
  static override readonly className: string = 'reinforceUpstarPrefab';

  override start(): void {
    Event.on(EventKeyEnum.reinforce_upStar, this.onRaised, this);
    Event.on(EventKeyEnum.change_bag_propertyList, this.showPrice, this);
    this.draw();
  }

  private get robot(): RobotEntry {
    return reinforceHelper.getReinforceData().selectRobot!;
  }

  private draw(): void {
    const { id, star, lev } = this.robot;
    const { $ui } = this;
    $ui._now.$reinforceUpstarItemPrefab.setData(id, star, lev, UpstarKind.now);
    $ui._next.$reinforceUpstarItemPrefab.setData(id, star + 1, lev, UpstarKind.next);
    $ui._icon.$itemIconPrefab.setItemId(id);
    $ui._heroName.$i18nLabel.init(AppMain.Invoke.Card.GetNameById(id));
    $ui._money.$Label.string = `+${numberIn(reinforceHelper.rules.starRow(id, star), 'reinforce_exp')}`;
    $ui._bottomLayer1.$reinforceFactoryPrefab.updateUI();
    this.showPrice();
  }

  private showPrice(): void {
    const cost = markCosts(reinforceHelper.rules.starCost(this.robot));
    showCosts(this.$ui._scrollview, cost);
    lightAmber(
      this.$ui._btnUpStar,
      cost.every(({ red }) => !red),
    );
  }

  _onBtnUpStarTouchEnd(): void {
    const { id, star, lev } = this.robot;
    if (!checkCosts(reinforceHelper.rules.starCost(this.robot))) return;
    const before = { id, star, lev };
    const attack = [before, { ...before, star: star + 1 }].map((robot) => Math.floor(reinforceHelper.attackOf(robot)));
    reinforceHelper.upStar({ id }, (_reply, rise) => {
      Event.emit(EventKeyEnum.reinforce_upStar);
      Event.emit(EventKeyEnum.battleCarrierSupportlist);
      openPopup(result, { before, attack, onClose: () => tellRise(rise) });
    });
  }

  private onRaised(): void {
    if (this.robot.starMax || !reinforceHelper.rules.starCost(this.robot).length) this.close();
    else this.draw();
  }
}

function tellRise(rise: IndustryRise | null): void {
  if (rise) Event.emit(EventKeyEnum.industry_uper, rise);
}
