/*
 * Adds the stage and the points to the rows of FoughtRow, for matches that the player fought in
 * the tournament. Subclasses call showStage and showPoints, and eliteRow builds the piece with the
 * two labels that these methods write to.
 */
import { color } from '../../../foundation/layout/look';
import { type Piece, row, type ScreenClass, text } from '../../../foundation/layout/pieces';
import { FoughtRow, foughtRow } from '../../rivals/FoughtRow';
import { EliteCalendar } from '../EliteCalendar';

const lostColor = '#b4b4b4';

/** One of the player's own matches in the tournament. */
export abstract class EliteRow<Fight> extends FoughtRow<Fight> {
  /**
   * A record without round or wave counts as 1. The state is fixed at 1, so round and wave alone
   * decide the name.
   */
  protected showStage(round = 1, wave = 1): void {
    const [key, params] = EliteCalendar.getScheduleNameI18n(1, round, wave);
    this.$ui._labStage.$i18nLabel.init(key, params);
  }

  /**
   * A lost match shows 0 in grey, whatever points come in: 30 points and a defeat read 0.
   */
  protected showPoints(points: number, isWon: boolean): void {
    const { _labPoints } = this.$ui;
    _labPoints.$Label.string = isWon ? points : 0;
    _labPoints.$Label.color = isWon ? '#ffffff' : lostColor;
  }
}

/** A match of the tournament: its round on the left, what it brought on the right. */
export const eliteRow = (type: ScreenClass, width = 660): Piece =>
  foughtRow(type, { width, height: 96, figures: 0, words: ['5_pvpEliteRecord4', '5_pvpEliteRecord3'] }, [
    text('_labStage', { left: 102, bottom: 14, width: 160, size: 18, weight: 600, color: color.cyan }),
    row('points', { right: 102, bottom: 12, width: 160, height: 26, gap: 6, justify: 'end' }, [
      text('caption', { key: '5_pvpEliteRecord2', size: 17, color: color.dim }),
      text('_labPoints', { size: 21, bold: true }),
    ]),
  ]);
