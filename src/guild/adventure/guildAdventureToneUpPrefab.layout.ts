/*
 * Lays out a popup with four equal rows for buffs and a rule below them; the classes from
 * guildAdventureToneUpPrefab fill the rows.
 */
import { popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, picture, placed, screen, text, whole, widget } from '../../foundation/layout/pieces';
import { guildAdventureToneUpItem, guildAdventureToneUpPrefab } from './guildAdventureToneUpPrefab';

const buff = widget(guildAdventureToneUpItem, 560, 64, [
  framed('ground', 'ui/row', whole),
  picture('_icon', '', { left: 16, width: 34, height: 34 }),
  text('_labName', { left: 66, width: 220, size: 20, bold: true }),
  text('_labStacks', { right: 140, width: 130, size: 17, color: color.dim, align: 'right' }),
  text('_labPercent', { right: 18, width: 110, size: 24, bold: true, color: '#b9df1b', align: 'right' }),
]);

/**
 * Rows are 64 high and 72 apart, which leaves 8 between them: they start at 0, 72, 144 and 216.
 * Their names, _buff0 to _buff3, carry the index by which the class finds them.
 */
export default screen(guildAdventureToneUpPrefab, [
  popup('6_guildAdventure_10010', { width: 608, height: 440 }, [
    ...[0, 1, 2, 3].map((index) => placed(`_buff${index}`, buff, { top: index * 72 })),
    text('rule', {
      key: 'guild_raidBuffRule',
      left: 0,
      right: 0,
      bottom: 0,
      height: 46,
      size: 17,
      flow: 'fit',
      color: color.dim,
    }),
  ]),
]);
