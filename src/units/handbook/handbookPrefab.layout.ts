/*
 * Lays out the handbook screen for the handbookPrefab component: a column of camp tabs and the
 * known-types counter with its bar on the left, two buttons below them, and the list of unit cards
 * filling the rest. The component finds these pieces by their names, so a renamed piece has to be
 * renamed there too.
 */
import { ToggleGroup } from '../../engine/ui/Toggle';
import { button, list, progressBar, tab } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { column, has, text } from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import { campName } from '../pieces/typeNames';
import handbookItem from './handbookItem.layout';
import { handbookPrefab } from './handbookPrefab';

/**
 * Camp 0 stands for all camps and takes its own label; 1 to 6 take theirs from campName.
 */
const camps = [0, 1, 2, 3, 4, 5, 6].map((camp) =>
  tab(`_camp${camp}`, {
    key: camp ? campName(camp) : 'ui_all',
    icon: `$bundleRes/public/preload/race/${camp}`,
    size: 18,
    height: 50,
  }),
);

export default fullScreen(handbookPrefab, { title: 'ui_codex', home: true }, [
  column(
    '_camps',
    { left: 16, top: 84, width: 176, height: 400, gap: 7, align: 'start', safe: true, with: has(ToggleGroup) },
    camps,
  ),
  text('_txt_known', { left: 18, bottom: 160, width: 172, size: 18, color: color.dim, safe: true }),
  progressBar('_bar', { left: 18, bottom: 148, width: 172, height: 6, safe: true }),
  button('_btn_fetter', '6_fetter_10007', { left: 16, bottom: 86, width: 176, height: 48, safe: true }),
  button('_btn_filter', '6_fetter_10006', { left: 16, bottom: 30, width: 176, height: 48, safe: true }),
  list('_list', {
    left: 208,
    right: 16,
    top: 76,
    bottom: 0,
    safe: true,
    cell: handbookItem,
    gap: 2,
    empty: 'ui_noUnits',
    emptyIcon: 'ui/icon/mech',
  }),
]);
