/*
 * Lays out a popup with two tabs: a list of members under column captions, and a log with one line
 * for each entry. Both lists share one area, and the class behind the popup shows one of them at a
 * time. The cells are widgets with classes of their own, which fill them from the data of a row.
 */
import { ToggleGroup } from '../../engine/ui/Toggle';
import { list, popup, tab } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, has, placed, row, screen, text, whole, widget } from '../../foundation/layout/pieces';
import head from '../../home/items/headPrefab.layout';
import {
  guildAdventureRecordLogPrefab,
  guildAdventureRecordPrefab,
  guildAdventureRecordTipPrefab,
} from './guildAdventureRecordPrefab';

/**
 * Captions and cells take their left edges from here, which keeps each heading over its numbers.
 * With a width of 130 the columns end at 420, 560 and 700, inside the 712 of a cell.
 */
const columns = { power: 290, today: 430, hits: 570 };
const caption = (key: string, left: number) =>
  text(key, { key, left, width: 130, size: 17, color: color.dim, align: 'center' });
const value = (name: string, left: number) => text(name, { left, width: 130, size: 20, weight: 600, align: 'center' });

const scout = widget(guildAdventureRecordTipPrefab, 712, 58, [
  framed('ground', 'ui/row', whole),
  placed('_head', head, { left: 10, width: 46, height: 46 }),
  text('_labName', { left: 70, width: 210, size: 20, bold: true }),
  value('_labPower', columns.power),
  value('_labToday', columns.today),
  value('_labHits', columns.hits),
]);
const line = widget(guildAdventureRecordLogPrefab, 712, 40, [text('_labLine', { left: 12, right: 12, size: 18 })]);
/**
 * The captions end at 84, so the member list starts at 86. The log has no captions and sets its
 * own top after the spread, where the later value wins.
 */
const under = { left: 0, right: 0, top: 86, bottom: -8, stretch: true, gap: 4 };

export default screen(guildAdventureRecordPrefab, [
  popup('9_guild_11', { width: 760, height: 600 }, [
    row('_tabs', { left: 0, top: 0, width: 420, height: 44, gap: 8, justify: 'start', with: has(ToggleGroup) }, [
      tab('_tabRecords', { key: '7_adventure2', width: 200, height: 44 }),
      tab('_tabLog', { key: '7_adventure3', width: 200, height: 44 }),
    ]),
    box('_captions', { left: 0, right: 0, top: 56, height: 28 }, [
      caption('1_friend_100008', columns.power),
      caption('7_adventure4', columns.today),
      caption('guild_raidHitsDone', columns.hits),
    ]),
    list('_records', { ...under, cell: scout }),
    list('_log', { ...under, top: 60, cell: line, empty: '4_guild90' }),
  ]),
]);
