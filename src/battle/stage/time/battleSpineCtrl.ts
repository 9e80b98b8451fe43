/*
 * Sets the skeleton's speed from BattleData whenever speed, pause or resume is announced. The
 * events only prompt it; the values are read afresh.
 */
import { Component } from '../../../engine/node/Component';
import { Skeleton } from '../../../engine/skeleton/Skeleton';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { BattleData } from '../../BattleData';

/** Keeps the skeleton beside it at the speed of the battle, and still while that is paused. */
export class battleSpineCtrl extends Component {
  override onLoad(): void {
    Event.on(EventKeyEnum.battle_timeScale, this.follow, this);
    Event.on(EventKeyEnum.battle_pause, this.follow, this);
    Event.on(EventKeyEnum.battle_resume, this.follow, this);
  }

  /**
   * Catches up with a speed or pause that was set before it listened.
   */
  override onEnable(): void {
    this.follow();
  }

  override onDestroy(): void {
    Event.targetOff(this);
  }

  private follow(): void {
    const skeleton = this.node.getComponent(Skeleton);
    // At speed 2 a pause gives 0, and resuming gives 2 again.
    if (skeleton) skeleton.timeScale = BattleData.bPause ? 0 : BattleData.timeScale;
  }
}
