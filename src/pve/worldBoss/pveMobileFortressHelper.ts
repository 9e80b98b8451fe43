/*
 * Works out how many fortress fights the player has left today and words them for the hub. The
 * allowance comes from the settings table, the rest from the player's record of this mode.
 */
import { AppMain } from '../../foundation/AppMain';
import type { Line } from '../../home/items/claimRow';
import { ENUM_PVE_TYPE, leftToday, pveHelper } from '../pveHelper';
import { sortieSetting } from '../sortieSetting';

/** The mobile fortress: a boss that everybody hurts as much as they can. */
export class pveMobileFortressHelper {
  /**
   * A missing setting counts as 0 fights.
   */
  static fightsToday(): number {
    return sortieSetting(AppMain.Invoke.Config, 'fb_worldboss_config', 'free_time_day');
  }

  static fightsLeft(): number {
    return leftToday(pveHelper.getPveData(ENUM_PVE_TYPE.FORTRESS), pveMobileFortressHelper.fightsToday());
  }

  static hubState(): Line[] {
    return [['4_MA1', [`${pveMobileFortressHelper.fightsLeft()}/${pveMobileFortressHelper.fightsToday()}`]]];
  }
}
