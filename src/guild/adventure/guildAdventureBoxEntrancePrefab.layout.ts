/*
 * Lays out the popup of the relic boxes and binds it to its class: boxes and possible goods on the
 * left, recent finds on the right, and the flash placed over the boxes.
 */
import { popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { column, grid, placed, row, screen, text } from '../../foundation/layout/pieces';
import { rewardFlash } from './boxWidgets.layout';
import { guildAdventureBoxEntrancePrefab } from './guildAdventureBoxEntrancePrefab';

/**
 * The box grid fits the best grade's six boxes: three of 168 with two gaps of 12 make 528, and two
 * rows of 150 with one gap make 312.
 */
export default screen(guildAdventureBoxEntrancePrefab, [
  popup('guild_raidBoxes', { width: 900, height: 560 }, [
    text('_labLeft', { left: 0, top: 0, width: 500, size: 20, bold: true }),
    grid('_boxes', { left: 0, top: 34, width: 528, height: 312, gap: 12 }),
    text('caption', { key: 'guild_raidGoods', left: 0, top: 360, width: 500, size: 17, color: color.dim }),
    row('_goods', { left: 0, top: 388, width: 528, height: 76, gap: 10, justify: 'start' }),
    text('_found', { key: 'guild_raidFinds', right: 0, top: 2, width: 280, size: 17, color: color.dim }),
    column('_finds', { right: 0, top: 34, width: 280, height: 420, gap: 4, align: 'start', justify: 'start' }),
    placed('_flash', rewardFlash, { left: 160, top: 90 }),
  ]),
]);
