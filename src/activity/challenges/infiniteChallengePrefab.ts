/*
 * Fills the screen of the infinite challenge: stage cards on two flights, points, rewards left
 * today, bonus lines and the ranking. `show` draws the rest itself, while the ranking comes with
 * the answer to getActivityRank and goes through `showRanks`. The cards get ids and a callback
 * rather than the state, and look up their points themselves. That callback, `barrier`, ties a tap
 * on a card to the settling time known to the panel.
 */
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { panel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, placed, richText, row, screen, text, whole } from '../../foundation/layout/pieces';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import type { Line } from '../../home/items/rewards/claimRow';
import type { ActivityInfo } from '../../net/protocol';
import { ActivityHelper } from '../ActivityHelper';
import { bossChallengeData, type ChallengeRanking } from './bossChallengeData';
import { ChallengePanel } from './ChallengePanel';
import { challengeHead } from './challengeHead';
import { infiniteChallengeHelper } from './infiniteChallengeHelper';
import stageCard, { type InfiniteStage } from './infiniteChallengeItem';
import ranks from './infiniteChallengeRank';
import { type InfiniteState, stagesOf, totalScore } from './infiniteStages';

const aFlight = 3;
const step = 8;

/** A chain of stages without an end: all their points together rank. */
export class infiniteChallengePrefab extends ChallengePanel<InfiniteState> {
  /**
   * The cast keeps `open` a tuple of three; without it the type would be string[]. `settling` also
   * serves as the text key in `barrier`.
   */
  protected readonly clock = {
    open: ['5_infiniteChallenge3', '5_infiniteChallenge4', '5_infiniteChallenge5'] as [string, string, string],
    settling: '5_infiniteChallenge2',
  };

  protected override show({ type, activityId }: ActivityInfo, state: InfiniteState): void {
    const { _upper, _lower, _labPoints, _labRewards } = this.$ui;
    this.showClock();
    // The place in the table decides flight and height, not `order`: rows 0 to 5 rise by 0, 8, 16,
    // 0, 8, 16.
    const stages = stagesOf(AppMain.Invoke.Config).map(
      ({ id, order }, index): InfiniteStage => ({
        activityId,
        id,
        order,
        rise: (index % aFlight) * step,
        // The arrow keeps `this` on the panel, as the card takes `barrier` out of its data and
        // calls it bare.
        barrier: () => this.barrier(),
      }),
    );
    fillRows(_lower, stageCard, stages.slice(0, aFlight));
    fillRows(_upper, stageCard, stages.slice(aFlight));
    ActivityHelper.getActivityRank(type, ({ result }) => this.showRanks(result));
    _labPoints.$Label.string = totalScore(state);
    // Of three a day, two taken today leave 1; a count from an earlier day is ignored and leaves
    // 3.
    _labRewards.$i18nLabel.init('5_infiniteChallenge6', [infiniteChallengeHelper.repeatsLeft(state)]);
    this.showBonus();
  }

  /**
   * Stores the ranking before the widget is told, since `setData` passes on the activity id and
   * not the ranking itself.
   */
  @isComponentValid
  private showRanks(ranking: ChallengeRanking): void {
    bossChallengeData.setBossChallengeRankData(ranking);
    this.$ui._ranks.$infiniteChallengeRank.setData(this.activity.activityId);
  }

  /**
   * Gives undefined outside the settling time, else the text key with the time left, such as [12,
   * 5] at 12 minutes and 5 seconds before the end.
   */
  private barrier(): Line | undefined {
    if (!this.isSettling) return undefined;
    const { minute, second } = TimeTool.parseRemainingTime(this.end - AppMain.Invoke.userData.getServerTime());
    return [this.clock.settling, [minute, second]];
  }

  /** Two attributes for a unit that is at home here, and two for all others. */
  private showBonus(): void {
    const { Config, PropertyMgr } = AppMain.Invoke;
    for (const [index, row] of rowsOf(Config, 'infi_challenge_bonus').entries()) {
      const unit = row.unit;
      // Two entries for an attribute, name and value: `hp_per` gives `LAN.hp` and then its shown
      // value.
      const gains = Object.entries(row.value).flatMap(([attr, value]) => [
        `LAN.${attr.replace('_per', '')}`,
        PropertyMgr.shownValue(attr, value),
      ]);
      const key = unit ? 'event_infi_challenge_bonus' : 'event_infi_challenge_bonus_2';
      // The row's index picks the label, so the table may hold two rows at most while the layout
      // has `_bonus0` and `_bonus1`. The unit's slot is filled in both cases, which keeps the
      // gains at the same positions.
      this.$ui[`_bonus${index}`].$i18nLabel.init(key, [unit ? `LAN.unit_${unit}` : '', ...gains]);
    }
  }
}

const inside = { left: 16, right: 16 } as const;
const flight = { left: 0, right: 0, height: 234, gap: 12, justify: 'center' } as const;

/** Stages on the landings of a stairwell: up is forward. */
export default screen(infiniteChallengePrefab, [
  box('stairs', { left: 16, right: 348, centerY: -34, height: 500 }, [
    row('_upper', { ...flight, top: 0 }),
    row('_lower', { ...flight, bottom: 0 }),
  ]),
  box('side', { right: 16, width: 316, height: 528, centerY: -34 }, [
    panel(whole),
    placed('_ranks', ranks, { left: 16, top: 16 }),
    text('points', { key: '5_infiniteChallenge7', left: 16, width: 170, top: 290, size: 17, color: color.dim }),
    text('_labPoints', { right: 16, width: 110, top: 288, size: 20, bold: true }),
    text('_labRewards', { ...inside, top: 318, size: 17, color: color.cyan }),
    text('bonus', { key: '5_infiniteChallenge1', ...inside, top: 352, size: 17, weight: 600, color: color.dim }),
    richText('_bonus0', { left: 16, width: 284, top: 380, size: 17 }),
    richText('_bonus1', { left: 16, width: 284, top: 452, size: 17 }),
  ]),
  ...challengeHead,
]);
