/*
 * Lays out the statistics panel: a band for victory or defeat, the title with the opponent's name,
 * the round count, and one scrolling list for each side under its headings. `battleStatistics`
 * fills the underscored nodes by name.
 */
import { cover, list } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, framed, row, screen, text, whole } from '../../foundation/layout/pieces';
import { battleStatistics } from './battleStatistics';
import statisticsRow from './battleStatisticsItem.layout';

/**
 * Shared by both lists, which differ only in the edge they hold to. The width is that of the row
 * widget, 556.
 */
const side = { width: 556, top: 104, bottom: 20, cell: statisticsRow, gap: 6 };
/** Warm after a victory, cold after a defeat; clear of the cut corner. */
const band = { left: 24, right: 1, top: 1, height: 62 };
/**
 * Dealt, taken and healed must keep the order of the figures in a row. The left heads start at 100
 * because the list starts at 20 and its figures 80 further in.
 */
const heads = (name: string, place: object) =>
  row(name, { ...place, top: 76, width: 480, height: 22, gap: 12, share: true }, [
    text('attack', { key: 'ui_damageDealt', size: 16, color: color.dim }),
    text('defence', { key: 'ui_damageTaken', size: 16, color: color.dim }),
    text('cure', { key: 'ui_healing', size: 16, color: color.dim }),
  ]);

/**
 * Both bands lie in the same place; the component switches one of them on.
 */
export default screen(battleStatistics, [
  cover,
  framed('panel', 'ui/popup', { width: 1180, height: 640, blocks: true }, [
    fill('_imgBgWin', color.amber, { ...band, opacity: 62 }),
    fill('_imgBgLose', '#5f7a90', { ...band, opacity: 80 }),
    row('title', { top: 14, height: 34, gap: 12, fit: true }, [
      text('versus', { key: '3_battleStatistics2', size: 20, color: color.dim }),
      text('_labName', { size: 26, bold: true }),
    ]),
    box('rounds', { right: 24, top: 18, width: 200, height: 26 }, [
      row('line', { ...whole, gap: 6, justify: 'end' }, [
        text('caption', { key: '3_battleStatistics1', size: 18, color: color.dim }),
        text('_labRound', { size: 20, bold: true }),
      ]),
    ]),
    heads('headsL', { left: 100 }),
    heads('headsR', { right: 20 }),
    list('_scrollviewL', { ...side, left: 20 }),
    fill('line', color.line, { width: 1, top: 80, bottom: 20 }),
    list('_scrollviewR', { ...side, right: 20 }),
  ]),
]);
