/*
 * Adds the stage name and the points to a row about a fought match, for the concrete rows that
 * extend it.
 */
import { FoughtRow } from '../fought/FoughtRow';
import { EliteCalendar } from './EliteCalendar';

const lostColor = '#b4b4b4';

/** One of the player's own matches in the tournament. */
export abstract class EliteRow<Fight> extends FoughtRow<Fight> {
  static override readonly className: string = 'EliteRow';

  protected showStage(round = 1, wave = 1): void {
    // State 1 only says that a tournament exists; round and wave pick the name, so 3 and 2 give
    // the semi-final.
    const [key, params] = EliteCalendar.getScheduleNameI18n(1, round, wave);
    this.$ui._labStage.$i18nLabel.init(key, params);
  }

  protected showPoints(points: number, isWon: boolean): void {
    const { _labPoints } = this.$ui;
    // A lost match shows 0, whatever points are passed.
    _labPoints.$Label.string = isWon ? `+${points}` : '0';
    _labPoints.$Label.color = isWon ? '#ffffff' : lostColor;
  }
}
