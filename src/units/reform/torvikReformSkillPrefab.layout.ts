/*
 * Lays out the reform picker: filter tabs above a four-column list on the left, and on the right a
 * panel with the chosen reform and its two buttons. The underscore names are those that
 * torvikReformSkillPrefab reads from $ui, so renaming one means changing the class as well.
 */
import { ToggleGroup } from '../../engine/ui/Toggle';
import { amberButton, button, list, popup, tab } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, has, picture, row, screen, text } from '../../foundation/layout/pieces';
import torvikReformSkillItem from './torvikReformSkillItem.layout';
import { torvikReformSkillPrefab } from './torvikReformSkillPrefab';

/**
 * The order counts: the key at index 2 labels _filter2, which the class ties to rows whose use is
 * 2.
 */
const filterKeys = ['6_reform_10017', '6_reform_10018', '6_reform_10019', '6_reform_10020'];

/**
 * In the panel the carry button reaches 18 + 52 = 70 above the bottom, so the upgrade button at 78
 * clears it by 8.
 */
export default screen(torvikReformSkillPrefab, [
  popup('6_reform_10015', { width: 900, height: 540 }, [
    row('filters', { left: 0, top: 0, width: 552, height: 46, justify: 'start', with: has(ToggleGroup) }, [
      ...filterKeys.map((key, index) =>
        tab(`_filter${index}`, { key, width: 130, height: 46, size: 18, align: 'center' }),
      ),
    ]),
    list('_list', {
      left: 0,
      top: 58,
      bottom: 0,
      width: 552,
      columns: 4,
      cell: torvikReformSkillItem,
      gap: 10,
      empty: 'ui_noReforms',
    }),
    framed('_detail', 'ui/panel', { right: 0, top: 0, bottom: 0, width: 282 }, [
      picture('_icon', '', { top: 20, width: 96, height: 96 }),
      text('_name', { size: 23, bold: true, left: 14, right: 14, top: 126, align: 'center' }),
      text('_desc', {
        size: 18,
        left: 18,
        right: 18,
        top: 164,
        height: 130,
        flow: 'fit',
        valign: 'top',
        align: 'left',
        color: color.dim,
      }),
      button('_btn_upgrade', '6_reform_10021', { left: 18, right: 18, bottom: 78 }),
      amberButton('_btn_carry', '6_reform_10022', { left: 18, right: 18, bottom: 18, height: 52 }),
    ]),
  ]),
]);
