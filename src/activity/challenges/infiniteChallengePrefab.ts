import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { fillRows } from '../../foundation/widgets/fillRows';
import type { ActivityInfo } from '../../net/protocol';
import { ChallengePanel } from './ChallengePanel';
import { infiniteChallengeHelper } from './infiniteChallengeHelper';
import type { InfiniteStage } from './infiniteChallengeItem';
import stageCard from './infiniteChallengeItem.layout';
import { type InfiniteState, stagesOf, totalScore } from './infiniteStages';

const aFlight = 3;
const step = 8;

/** A chain of stages without an end: all their points together rank. */
export class infiniteChallengePrefab extends ChallengePanel<InfiniteState> {
  static override readonly className: string = 'infiniteChallengePrefab';

  protected readonly clock = {
    open: ['5_infiniteChallenge3', '5_infiniteChallenge4', '5_infiniteChallenge5'] as [string, string, string],
    settling: '5_infiniteChallenge2',
  };

  protected override show(activity: ActivityInfo, state: InfiniteState): void {
    const { _upper, _lower, _ranks, _labPoints, _labRewards } = this.$ui;
    this.showClock();
    const stages = stagesOf(AppMain.Invoke.Config).map(
      (stage, index): InfiniteStage => ({
        ...{ activityId: activity.activityId, stage, state },
        rise: (index % aFlight) * step,
        mayFight: () => this.mayFight(),
      }),
    );
    fillRows(_lower, stageCard, stages.slice(0, aFlight));
    fillRows(_upper, stageCard, stages.slice(aFlight));
    _ranks.$bossChallengeRankPrefab.setData({ activity, scoreName: '5_rankSingle1' });
    _labPoints.$Label.string = `${totalScore(state)}`;
    _labRewards.$i18nLabel.init('5_infiniteChallenge6', [infiniteChallengeHelper.repeatsLeft(state)]);
    this.showBonus();
  }

  /** Two attributes for a unit that is at home here, and two for all others. */
  private showBonus(): void {
    const { Config, PropertyMgr } = AppMain.Invoke;
    for (const [index, row] of rowsOf(Config, 'infi_challenge_bonus').entries()) {
      const unit = row.getValFromColName('unit');
      const gains = Object.entries(row.getValFromColName('value')).flatMap(([attr, value]) => [
        `LAN.${attr.replace('_per', '')}`,
        PropertyMgr.getDatasByAttrRate(attr, value),
      ]);
      const key = unit ? 'event_infi_challenge_bonus' : 'event_infi_challenge_bonus_2';
      this.$ui[`_bonus${index}`].$i18nLabel.init(key, [unit ? `LAN.unit_${unit}` : '', ...gains]);
    }
  }
}
