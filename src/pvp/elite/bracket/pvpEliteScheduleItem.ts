/*
 * Fills a row with one of the player's own matches, always putting the player in the first slot,
 * whichever side the server has them on.
 */
import { AppMain } from '../../../foundation/AppMain';
import type { EliteMatch } from '../../../net/protocol';
import { EliteRow } from '../ownMatches/EliteRow';

/** A match of the player as the bracket has it: it may still be to come. */
export class pvpEliteScheduleItem extends EliteRow<EliteMatch> {
  protected override uuid({ battleUuid }: EliteMatch): string | undefined {
    return battleUuid;
  }

  protected override show({ userA, userB, winTeamId, points = 0, round, wave }: EliteMatch): void {
    const isFirst = userA.userId === AppMain.Invoke.userData.getUserInfo().userId;
    // As userB the player has won when winTeamId is 2. Without a winTeamId the outcome is passed
    // as undefined, which keeps an open match apart from a lost one.
    const isWon = winTeamId === (isFirst ? 1 : 2);
    this.showOutcome(winTeamId ? isWon : undefined);
    this.showPoints(points, isWon);
    this.showStage(round, wave);
    const [own, other] = isFirst ? [userA, userB] : [userB, userA];
    if (own) this.showFighter(1, { ...own, showLevel: true });
    this.showFighter(2, { ...other, showLevel: true }, Boolean(other));
  }
}
