/*
 * Shows whether one place of the own team is free or taken, and marks the arrival of a unit with a
 * sound and a flash. Each update_battle_id_alias_list event brings the whole list; the tile picks
 * its own entry by pos and compares it with the one it saw last. Aiming is switched from outside
 * and does not depend on the list.
 */
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { picture, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';

const pulseSeconds = 0.5;

/** The tile under an own place: it invites while it is free, and flashes when a unit lands on it. */
export class embattleHeroRect extends Thor {
  private pos = 0;
  /**
   * Undefined until the first list has come; null means that the place was seen empty.
   */
  private idAlias: string | null | undefined;

  setData({ pos }: { pos: number }): void {
    this.pos = pos;
  }

  override onLoad(): void {
    Event.on(EventKeyEnum.update_battle_id_alias_list, this.onUnits, this);
    tween(this.$ui._free)
      .to(pulseSeconds, { opacity: 110 }, 'sineInOut')
      .to(pulseSeconds, { opacity: 255 }, 'sineInOut')
      .forever()
      .start();
  }

  /** A carried unit would land here. */
  setAimed(isAimed: boolean): void {
    this.$ui._aim.active = isAimed;
  }

  private onUnits(units: (string | null)[]): void {
    // Here pos is an index from 0, and a list too short for it counts as an empty place.
    const idAlias = units[this.pos] ?? null;
    const { _free, _taken, _flash } = this.$ui;
    _free.active = !idAlias;
    _taken.active = Boolean(idAlias);
    // The first list only sets the state, so undefined to 'A' stays silent. Later null to 'A' and
    // 'A' to 'B' flash, while 'A' to null does not.
    const hasArrived = this.idAlias !== undefined && idAlias && idAlias !== this.idAlias;
    this.idAlias = idAlias;
    if (!hasArrived) return;
    AppMain.Invoke.AudioMgr.playSound('torvikUIMove');
    // A fade still running from the last arrival would work against the new one.
    tweens.stop(_flash);
    _flash.opacity = 230;
    tween(_flash).to(0.35, { opacity: 0 }, 'sineOut').start();
  }
}

const size = { width: 184, height: 60 };

export default widget(embattleHeroRect, size.width, size.height, [
  picture('_free', 'ui/tileFree', size),
  picture('_taken', 'ui/tileOwn', { ...size, active: false }),
  picture('_aim', 'ui/tileFlash', { ...size, opacity: 110, active: false }),
  picture('_flash', 'ui/tileFlash', { ...size, opacity: 0 }),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    embattleHeroRect: embattleHeroRect;
  }
}
