import { PushedState } from '../../data/PushedState';
import { AppMain } from '../../foundation/AppMain';
import type { Line } from '../../home/items/claimRow';
import { ENUM_PVE_TYPE, leftToday, pveHelper } from '../pveHelper';
import { sortieSetting } from '../sortieSetting';

/** The VIP right that adds fights. */
const huntsOfVip = 15;

/** The annihilation's state: "annihilationData" of the player record. */
export class pveMAHelper {
  private static readonly state = new PushedState();

  static getAnnihilationData(): Record<string, unknown> {
    return pveMAHelper.state.record;
  }

  static mergePveFortData(delta: Record<string, unknown>): void {
    pveMAHelper.state.merge(delta);
  }

  /** Fights a day: the free ones, those of VIP levels and of the new captains' privilege, and what was bought today. */
  static fightsToday(): number {
    const { Config, userData } = AppMain.Invoke;
    const ofPrivilege = Config.get('chargePrivilege')?.getRow(0)?.getValFromColName('ma_elimination_extra_chance') ?? 0;
    return (
      sortieSetting(Config, 'fb_madestroy_config', 'free_time_day') +
      userData.getVipRightValue(huntsOfVip) +
      (userData.is15DayPrivilegeTime() ? ofPrivilege : 0) +
      Number(pveMAHelper.getAnnihilationData()['battleNumExt'] ?? 0)
    );
  }

  static fightsLeft(): number {
    return leftToday(pveHelper.getPveData(ENUM_PVE_TYPE.ANNI), pveMAHelper.fightsToday());
  }

  static hubState(): Line[] {
    return [['4_MA1', [`${pveMAHelper.fightsLeft()}/${pveMAHelper.fightsToday()}`]]];
  }
}
