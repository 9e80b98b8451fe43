import type { Tween } from '../../../engine/time/Tween';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { BattleData } from '../../BattleData';

/** The tweens of the battle: they run at its speed and wait while it is paused. */
export class BattleTweenMgr {
  private static readonly running = new Set<Tween>();

  /** For a tween that has just been started. */
  static registerTween(one: Tween, timeScale: number): void {
    const { running } = BattleTweenMgr;
    one.timeScale = timeScale;
    one.paused = BattleData.bPause;
    running.add(one);
    void one.wait().then(() => {
      // It may have been started anew.
      if (!one.isRunning) running.delete(one);
    });
  }

  static get count(): number {
    return BattleTweenMgr.running.size;
  }

  static follow(): void {
    for (const one of BattleTweenMgr.running) {
      one.timeScale = BattleData.timeScale;
      one.paused = BattleData.bPause;
    }
  }
}

for (const key of [EventKeyEnum.battle_timeScale, EventKeyEnum.battle_pause, EventKeyEnum.battle_resume]) {
  Event.on(key, BattleTweenMgr.follow, BattleTweenMgr);
}
