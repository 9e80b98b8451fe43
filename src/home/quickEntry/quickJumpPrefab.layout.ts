/*
 * Lays out the shortcut menu as a popup panel with a four-column grid, one button per entry, and
 * sizes the widget from the entry count.
 */
import { JumpManager } from '../../data/JumpManager';
import { framed, grid, whole, widget } from '../../foundation/layout/pieces';
import { menuButton } from '../menuButton';
import { entries, quickJumpPrefab } from './quickJumpPrefab';

const columns = 4;
const rows = Math.ceil(Object.keys(entries).length / columns);
/**
 * Takes off the gap after the last column and adds 24 of margin per side: 4 * 98 - 8 + 48 = 432.
 */
const width = columns * 98 - 8 + 48;
const height = rows * 88 - 8 + 48;

export default widget(quickJumpPrefab, width, height, [
  framed('panel', 'ui/popup', { ...whole, blocks: true }),
  grid(
    'entries',
    { left: 24, right: 24, top: 24, bottom: 24 },
    Object.entries(entries).map(([group, { jump, ...look }]) =>
      menuButton(`_${group}`, { ...look, screen: () => JumpManager.screenOf(jump) }),
    ),
  ),
]);
