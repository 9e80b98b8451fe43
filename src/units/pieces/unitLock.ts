import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { iconButton } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { cardHelper } from '../cardHelper';
import type { HeroRecord } from '../power/HeroCalculator';

/** The lock that keeps a unit from being used up. Each tap turns it over. */
export class unitLock extends DataThor<HeroRecord> {
  private taps = 0;

  protected override show({ lock }: HeroRecord): void {
    this.$ui._btn_lock.active = !lock;
    this.$ui._btn_lockCheck.active = lock === 1;
  }

  _onBtn_lockTouchEnd(): void {
    this.turn();
  }

  _onBtn_lockCheckTouchEnd(): void {
    this.turn();
  }

  /** Shown at once; after a refusal the screen hands over the record anew. */
  private turn(): void {
    if (!this.data) return;
    const { idAlias } = this.data;
    const tap = ++this.taps;
    this.setData({ ...this.data, lock: this.data.lock ? 0 : 1 });
    const onTurned = () => {
      // The answers to earlier taps would turn it to and fro.
      if (tap === this.taps) Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateHeroLockState', idAlias);
    };
    cardHelper.lockHero(idAlias, onTurned, true);
  }
}

export default widget(unitLock, 44, 44, [
  iconButton('_btn_lock', 'ui/icon/unlock', { width: 44, size: 22 }),
  iconButton('_btn_lockCheck', 'ui/icon/lock', { width: 44, size: 22, ink: color.amber, active: false }),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    unitLock: unitLock;
  }
}
