/*
 * Lays out a popup with a list of two columns; `buildPilotReward` fills the list, and
 * `buildPilotItem` fills each cell.
 */
import { list, popup } from '../../foundation/layout/controls';
import { framed, placed, screen, text, whole, widget } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import { buildPilotItem, buildPilotReward } from './buildPilotReward';

/**
 * Two cells of 320 with a gap of 10 need 650, which fits the 720 of the popup.
 */
const cell = widget(buildPilotItem, 320, 84, [
  framed('ground', 'ui/row', whole),
  placed('_icon', itemIcon, { left: 10, width: 70, height: 70 }),
  text('_name', { size: 18, weight: 600, left: 92, width: 136, align: 'left' }),
  text('_per', { size: 20, bold: true, right: 14, width: 80 }),
]);

/** Everything that the chosen invitations may bring. */
export default screen(buildPilotReward, [
  popup('6_build_10009', { width: 720, height: 520 }, [
    list('_scrollview', { left: 0, right: 0, top: 0, bottom: 0, cell, columns: 2, gap: 10 }),
  ]),
]);
