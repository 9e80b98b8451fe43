import { ToggleGroup } from '../../../engine/ui/Toggle';
import { amberButton, button, list, popup, tab } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { has, picture, row, screen, text } from '../../../foundation/layout/pieces';
import { syncTargetSelect } from './syncTargetSelect';
import syncTargetSelectItem from './syncTargetSelectItem.layout';

export const jobs = [0, 1, 2, 3, 4, 5];

export default screen(syncTargetSelect, [
  popup('3_syncTargetSelectTitle', { width: 880, height: 600 }, [
    row(
      '_tabs',
      { left: 0, right: 0, top: 0, height: 48, gap: 8, share: true, with: has(ToggleGroup) },
      jobs.map((job) => tab(`_job${job}`, { key: `3_syncTargetSelect${job}`, height: 48, size: 18, align: 'center' })),
    ),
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
