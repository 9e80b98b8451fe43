/*
 * Shows the offered emblems in a large grid and reports the one picked. The form that opened the
 * popup passes its cloth and emblem to `setData`; the answer goes back as an event, so the popup
 * holds no reference to the form.
 */
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { popup } from '../../foundation/layout/controls';
import { grid, screen } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { flag } from '../pieces/guildFlag';
import { offeredParts } from './flagCell';
import { partCell } from './pieces';

const cell = partCell(104);

/** All emblems, large enough to tell them apart on a phone, on the chosen cloth. */
export class guildCreateFlagPrefab extends Thor {
  setData(color: number, emblem: number): void {
    const { _flag, _emblems } = this.$ui;
    _flag.$guildFlag.show(`${color}-${emblem}`);
    const choose = (number: number) => {
      // The null stands where listeners expect a touch event; the number has to come second.
      Event.emit(EventKeyEnum.GUILD_JOIN_FLAG, null, number);
      this.close();
    };
    const parts = offeredParts('emblem').map((part) => ({
      ...part,
      isSelected: part.number === emblem,
      // Picking the marked emblem again also closes the popup, and the form ignores the unchanged
      // number.
      choose: () => choose(part.number),
    }));
    fillRows(_emblems, cell, parts);
  }
}

export default screen(guildCreateFlagPrefab, [
  popup('guild_emblem', { width: 740, height: 440 }, [
    flag('_flag', 300, { left: 0 }),
    grid('_emblems', { right: 0, width: 440, height: 330, gap: 8 }),
  ]),
]);
