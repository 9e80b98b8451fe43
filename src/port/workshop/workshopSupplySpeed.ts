/*
 * Shows three production rates and the running idle time. The rates are drawn at the start and on
 * the workshop's update event, the time once a second, because it moves on without any event. Each
 * draw reads workshopHelper again.
 */
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { box, framed, type Piece, picture, row, text, whole, widget } from '../../foundation/layout/pieces';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { Thor } from '../../foundation/ui/Thor';
import { perMinute } from './WorkshopRules';
import { workshopHelper } from './workshopHelper';

/** What the workshop makes in a minute, and for how long it has done so. */
export class workshopSupplySpeed extends Thor {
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
      // There must be at least three rates, as taking id and num from a missing one would throw.
      // Their order in the list decides which box each one gets.
      const { id, num } = rates[number - 1];
      Loader.loadSpriteFrame(Bag.smallPicture(id), this.$ui[`_icon${number}`].$Sprite);
      this.$ui[`_rate${number}`].$Label.string = perMinute(num);
    }
  }
}

/**
 * The names carry the number so that showRates can reach the pieces in its loop.
 */
const rate = (number: number): Piece =>
  box(`workshop_res_${number}`, { width: 84, height: 30 }, [
    picture(`_icon${number}`, '', { left: 0, width: 26, height: 26 }),
    text(`_rate${number}`, { left: 31, width: 54, size: 17, weight: 600 }),
  ]);

/**
 * The width of 286 less the margins of 12 and 8 leaves 266, enough for three boxes of 84 and two
 * gaps of 4, which take 260.
 */
export default widget(workshopSupplySpeed, 286, 76, [
  framed('ground', 'ui/panel', whole, [
    text('title', { key: '5_spacePort1', left: 14, top: 9, width: 140, size: 16, weight: 600, color: color.dim }),
    text('_idle', { right: 14, top: 8, width: 110, size: 18, bold: true, color: color.cyan }),
    row('rates', { left: 12, right: 8, bottom: 8, height: 30, gap: 4 }, [rate(1), rate(2), rate(3)]),
  ]),
]);
