/*
 * Lays out the popup in which a unit is chosen for a slot: role tabs on top, a seven-column list
 * in the middle, and the level change beside the two buttons at the bottom. When the list has no
 * entries, its own text and icon stand in.
 */
import { amberButton, button, list, popup } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { picture, placed, row, screen, text } from '../../../foundation/layout/pieces';
import { roleTabs } from '../../../units/roster/unitTypes';
import { syncTargetSelect } from './syncTargetSelect';
import syncTargetSelectItem from './syncTargetSelectItem.layout';

/**
 * The right edges at 0 and 212 leave 16 between buttons of 196. The levels start hidden, as
 * nothing is chosen yet.
 */
export default screen(syncTargetSelect, [
  popup('3_syncTargetSelectTitle', { width: 880, height: 600 }, [
    placed('_roles', roleTabs, { left: 0, right: 0, top: 0 }),
    list('_list', {
      left: 0,
      right: 0,
      top: 60,
      bottom: 66,
      cell: syncTargetSelectItem,
      columns: 7,
      gap: 9,
      empty: 'ui_syncNobody',
      emptyIcon: 'ui/icon/sync',
    }),
    row('_levels', { left: 4, bottom: 3, width: 330, height: 44, gap: 16, justify: 'start', active: false }, [
      text('_txtBefore', { size: 26, weight: 600 }),
      picture('arrow', 'ui/next', { width: 14, height: 22, color: color.cyan }),
      text('_txtAfter', { size: 26, bold: true, color: color.synced }),
    ]),
    button('_btnCancel', '3_common1', { right: 212, bottom: 0, width: 196 }),
    amberButton('_btnOk', '3_common2', { right: 0, bottom: 0, width: 196 }),
  ]),
]);
