import { isTodayNotOpen } from '../openedToday';
import { waitsIn } from '../waitsIn';

/** What the packs' red dot asks. */
export class limitTimeGiftHelper {
  /** They are told once a day, until the player has looked at them. */
  static limitTimeGiftRed(activityId: number): boolean {
    return waitsIn(activityId, () => isTodayNotOpen(activityId));
  }
}
