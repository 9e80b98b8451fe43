import { AppMain } from '../../../foundation/AppMain';
import type { Cell, Column, RowOf } from '../../../foundation/config/tableTypes';
import type { HeldBuff } from '../../record/FightState';

type BuffRow = RowOf<'skillBuff'>;

/** One buff of a strip: instances of a stacking kind stand together, with their number. */
export interface ShownBuff {
  buffId: number;
  buffNum: number;
}

/** A cell of a buff's row; "0" and an empty cell mean none. */
export function buffAttr<C extends Column<BuffRow>>(buffId: number, column: C): Cell<BuffRow, C> | null {
  const cell = AppMain.Invoke.Config.getRowAttr('skillBuff', 'id', buffId, column, true);
  return cell === '0' || cell === '' ? null : cell;
}

/** What a strip shows of a unit's buffs, in the order in which they came. */
export function shownBuffs(buffs: readonly HeldBuff[]): ShownBuff[] {
  const foldOf = ({ buffId }: HeldBuff) => buffAttr(buffId, 'fold');
  const counts = new Map<number | null, number>();
  for (const buff of buffs) counts.set(foldOf(buff), (counts.get(foldOf(buff)) ?? 0) + 1);
  const shown = new Set<number | null>();
  return buffs.flatMap((buff) => {
    const { buffId } = buff;
    const fold = foldOf(buff);
    const add = buffAttr(buffId, 'add') ?? 0;
    if (shown.has(fold) || !buffAttr(buffId, 'icon') || add < 0) return [];
    shown.add(fold);
    return { buffId, buffNum: add > 0 ? counts.get(fold)! : 1 };
  });
}
