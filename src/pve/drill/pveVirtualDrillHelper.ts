import { PushedState } from '../../data/PushedState';
import { ReminderProfessionType } from '../../data/ReminderProfessionType';
import { ReminderProxy } from '../../data/ReminderProxy';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import type { Line } from '../../home/items/claimRow';
import { pveHelper } from '../pveHelper';

/** The drill that has no limits. */
const openToAll = 1;

/** A sub-mode's progress: the floor reached, and which milestones paid out. */
export interface DrillProgress {
  floor?: number;
  rewardMap?: Record<string, number>;
}

/** The virtual drill's state: "virtualDrillData" of the player record. */
export class pveVirtualDrillHelper {
  private static readonly state = new PushedState<Record<string, DrillProgress>>();

  static getBattleData(): Record<string, DrillProgress> {
    return pveVirtualDrillHelper.state.record;
  }

  static mergeBattleData({ battleData }: { battleData?: Record<string, DrillProgress> }): void {
    pveVirtualDrillHelper.state.merge(battleData ?? {});
    pveHelper.setVirtualDrillProgress(pveVirtualDrillHelper.getPveProgress(openToAll) - 1);
    Event.emit(EventKeyEnum.progress_virtual_drill_level);
    ReminderProxy.changeValue(ReminderProfessionType.PveVirtualDrillReward);
    ReminderProxy.changeValue(ReminderProfessionType.PveVirtualDrillRewardByType);
  }

  static hubState(): Line[] {
    const name = AppMain.Invoke.Config.getRowAttr('Virtual_drill_type', 'type', openToAll, 'short_name') ?? '';
    return [[name], ['3_pvePrefab1', [pveHelper.getVirtualDrillProgress()]]];
  }

  static isEnableNextChallenge(subMode: number, floor: number): boolean {
    const { Config } = AppMain.Invoke;
    return Boolean(Config.getRowAttrByKey2('Virtual_drill_floor', 'type', subMode, 'floor', floor, 'fb_id', true));
  }

  /** The floor that the player has reached in a sub-mode. */
  static getPveProgress(subMode: number): number {
    return pveVirtualDrillHelper.getBattleData()[subMode]?.floor ?? 1;
  }
}
