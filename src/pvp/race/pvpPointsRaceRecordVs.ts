/*
 * Fills a FoughtRow from a battle record, with the attacker as side 1 on the left and the defender
 * as side 2.
 */
import { inThousands } from '../../engine/text/inThousands';
import type { PvpBattleRecord } from '../../net/protocol';
import { FoughtRow, isVictory } from '../rivals/FoughtRow';

/** A fight of the points race, whoever began it. */
export class pvpPointsRaceRecordVs extends FoughtRow<PvpBattleRecord> {
  protected override uuid({ uuid }: PvpBattleRecord): string {
    return uuid;
  }

  protected override show({ winTeamId, atkUserInfo, defUserInfo }: PvpBattleRecord): void {
    // A win for the other side counts as lost, so this row is never undecided.
    this.showOutcome(isVictory(atkUserInfo, defUserInfo, winTeamId));
    ([atkUserInfo, defUserInfo] as const).forEach((side, index) => {
      const number = index ? 2 : 1;
      this.showFighter(number, side);
      // A side without a change of points shows 0.
      const { combat, rank, changeIntegral = 0 } = side;
      this.showFigures(number, inThousands(combat), this.rankText(rank), String(changeIntegral));
    });
  }
}
