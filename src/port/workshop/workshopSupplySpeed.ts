import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { Thor } from '../../foundation/ui/Thor';
import { perMinute } from './WorkshopRules';
import { workshopHelper } from './workshopHelper';

/** What the workshop makes in a minute, and for how long it has done so. A tap offers a speed-up. */
export class workshopSupplySpeed extends Thor {
  static override readonly className: string = 'workshopSupplySpeed';

  override start(): void {
    Event.on(EventKeyEnum.workshop_updateCumulativeResourcesList, this.showRates, this);
    this.showRates();
    this.showTime();
    this.schedule(this.showTime, 1);
  }

  private showTime(): void {
    this.$ui._idle.$Label.string = TimeTool.getStrHHmmss(workshopHelper.getIdleTime());
  }

  private showRates(): void {
    const rates = workshopHelper.getResourcesSpeedList();
    const { Bag, Loader } = AppMain.Invoke;
    for (const number of [1, 2, 3]) {
      const { id, num } = rates[number - 1];
      Loader.loadSpriteFrame(Bag.smallPicture(id), this.$ui[`_icon${number}`].$Sprite);
      this.$ui[`_rate${number}`].$Label.string = perMinute(num);
    }
  }

  _onGroundTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab('mainScene/prefabs/workshop/workshopSpeedUp', 'Canvas');
  }
}
