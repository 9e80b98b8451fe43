import { list, popup } from '../../foundation/layout/controls';
import { column, type Piece, type ScreenClass, screen } from '../../foundation/layout/pieces';
import claimRow from '../../home/items/rewards/claimRow';

/** A popup with goals to claim, a tab for each kind of them. */
export const claimTabs = (type: ScreenClass): Piece =>
  screen(type, [
    popup('3_pveVirtualDrill8', { width: 1140, height: 600 }, [
      column('_tabs', { left: 0, top: 0, bottom: 0, width: 176 }),
      list('_claims', {
        left: 192,
        right: 0,
        top: 0,
        bottom: 0,
        cell: claimRow,
        empty: '3_rankReward5',
        emptyIcon: 'ui/icon/gift',
      }),
    ]),
  ]);
