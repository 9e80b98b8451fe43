/*
 * Fills one row of the fight reports: outcome, both fighters and two figures for each.
 */
import { CoinTool } from '../../foundation/tools/CoinTool';
import type { PvpBattleRecord } from '../../net/protocol';
import { FoughtRow, isVictory } from '../rivals/FoughtRow';

/** A fight for a place, whoever began it. */
export class pvpQualifyingRecordItem extends FoughtRow<PvpBattleRecord> {
  protected override uuid({ uuid }: PvpBattleRecord): string {
    return uuid;
  }

  /**
   * The attacker is always fighter 1 and the defender fighter 2, even if the player was the one
   * attacked. The third argument is false for a defender with an npcId. A missing combatArr counts
   * as a power of 0.
   */
  protected override show({ winTeamId, atkUserInfo, defUserInfo }: PvpBattleRecord): void {
    this.showOutcome(isVictory(atkUserInfo, defUserInfo, winTeamId));
    this.showFighter(1, atkUserInfo);
    this.showFighter(2, defUserInfo, !defUserInfo.npcId);
    for (const [number, { combatArr, rank }] of [[1, atkUserInfo] as const, [2, defUserInfo] as const]) {
      this.showFigures(number, CoinTool.overLength(combatArr?.[0] ?? 0), this.rankText(rank));
    }
  }
}
