import { AppMain } from '../../../foundation/AppMain';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { lightAmber } from '../../../foundation/layout/controls';
import { DataThor } from '../../../foundation/ui/DataThor';
import { fillRows } from '../../../foundation/widgets/fillRows';
import { checkCosts, markCosts, showCosts } from '../../../home/prices/costs';
import carrierPageScienceUnLockItem from './carrierPageScienceUnLockItem.layout';
import { activateShip, shipPicture } from './shipDeeds';

/** Asks whether to activate a ship, and shows the skills that it will have. */
export class carrierPageScienceUnLockPrefab extends DataThor<number> {
  static override readonly className: string = 'carrierPageScienceUnLockPrefab';

  override start(): void {
    Event.on(EventKeyEnum.change_bag_propertyList, this.updateUI, this);
    super.start();
  }

  protected override show(ship: number): void {
    const { $ui } = this;
    const row = AppMain.Invoke.Carrier.rules.tech(ship)!;
    AppMain.Invoke.Loader.loadSpriteFrame(shipPicture(ship), $ui._ship.$Sprite);
    $ui._name.$i18nLabel.init(row.getValFromColName('name'));
    fillRows($ui._skills, carrierPageScienceUnLockItem, row.getValFromColName('skills'));
    const cost = markCosts(row.getValFromColName('cost'));
    showCosts($ui._cost, cost);
    lightAmber(
      $ui._btnOk,
      cost.every(({ red }) => !red),
    );
  }

  _onBtnOkTouchEnd(): void {
    const ship = this.data!;
    const cost = AppMain.Invoke.Carrier.rules.tech(ship)?.getValFromColName('cost') ?? [];
    if (checkCosts(cost)) activateShip(ship, () => this.close());
  }
}
