/*
 * Holds the rules of the recruitment stages: which exist, which are claimed and which can be
 * claimed now. Claimed ids arrive through mergePveFortData, the stages come from the config table,
 * and the number of recruits is counted from the handbook.
 */
import { PushedState } from '../../data/PushedState';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf, type TableRow } from '../../foundation/config/Tables';
import { claimReward } from '../../net/claimReward';
import { recruitsIn } from './recruits';

/** The unit recruitment: stages by how many units of five stars a player has ever had. */
export class activityBuildHelper {
  private static readonly state = new PushedState('activityBuildData');

  static mergePveFortData(delta: { exchangeArr?: number[] }): void {
    activityBuildHelper.state.merge(delta);
  }

  static get stages(): TableRow<'activityBuild'>[] {
    return rowsOf(AppMain.Invoke.Config, 'activityBuild');
  }

  static get recruits(): number {
    return recruitsIn(AppMain.Invoke.handbookData.getHandBookInfo().heroCountMap ?? {}, AppMain.Invoke.Config);
  }

  static isClaimed(stage: TableRow<'activityBuild'>): boolean {
    // Before any claims have been merged, a stage counts as unclaimed.
    return activityBuildHelper.state.record.exchangeArr?.includes(stage.id) ?? false;
  }

  /**
   * Open as long as one stage is unclaimed, whether or not it has been reached.
   */
  static isOpen(): boolean {
    return activityBuildHelper.stages.some((stage) => !activityBuildHelper.isClaimed(stage));
  }

  static buildRed(): boolean {
    const { recruits, stages } = activityBuildHelper;
    // Reaching the number exactly is enough: 10 recruits satisfy a stage of 10.
    return stages.some((one) => one.num <= recruits && !activityBuildHelper.isClaimed(one));
  }

  static claim(id: number): void {
    claimReward('game.activityHandler.receiveActivityBuild', { id });
  }
}
