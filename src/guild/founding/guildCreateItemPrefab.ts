/*
 * Shows one joining level in the list and, when touched, reports its index, which the form turns
 * back into a level.
 */
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { Thor } from '../../foundation/ui/Thor';

/** A level from which on one may join. */
export class guildCreateItemPrefab extends Thor {
  private index = 0;

  setData(level: number, index: number): void {
    this.index = index;
    this.$ui._labLevel.$i18nLabel.init('guild_fromLevel', [level]);
  }

  _onTouchEnd(): void {
    Event.emit(EventKeyEnum.GUILD_JOIN_LEVEL, this.index);
  }
}
