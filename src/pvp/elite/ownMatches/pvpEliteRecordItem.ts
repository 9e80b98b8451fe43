/*
 * Turns one EliteRecord into a row, with the player as fighter 1 and the opponent as fighter 2.
 */
import type { EliteRecord } from '../../../net/protocol';
import { ownLooks } from '../../../rank/records';
import { EliteRow } from './EliteRow';

/** A match that the player has played. */
export class pvpEliteRecordItem extends EliteRow<EliteRecord> {
  protected override uuid({ battleUuid }: EliteRecord): string | undefined {
    return battleUuid;
  }

  /**
   * Missing points count as 0 here, while a missing round or wave is left to the defaults of
   * showStage.
   */
  protected override show({ bWin, points = 0, round, wave, enemyUser }: EliteRecord): void {
    this.showOutcome(bWin);
    this.showPoints(points, bWin);
    this.showStage(round, wave);
    this.showFighter(1, { ...ownLooks(), showLevel: true });
    this.showFighter(2, { ...enemyUser, showLevel: true });
  }
}
