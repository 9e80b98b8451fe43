import type { TouchEvent } from '../../engine/touch/TouchEvent';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/fillRows';
import { offeredParts } from './flagCell';
import { partCell } from './pieces';

const cell = partCell(104);

/** All emblems, large enough to tell them apart on a phone, on the chosen cloth. */
export class guildCreateFlagPrefab extends Thor {
  static override readonly className: string = 'guildCreateFlagPrefab';

  setData(color: number, emblem: number): void {
    const { _flag, _emblems } = this.$ui;
    _flag.$guildFlag.show(`${color}-${emblem}`);
    const choose = (number: number) => {
      Event.emit(EventKeyEnum.GUILD_JOIN_FLAG, null as unknown as TouchEvent, number);
      this.close();
    };
    const parts = offeredParts('emblem').map((part) => ({
      ...part,
      isSelected: part.number === emblem,
      choose: () => choose(part.number),
    }));
    fillRows(_emblems, cell, parts);
  }
}
