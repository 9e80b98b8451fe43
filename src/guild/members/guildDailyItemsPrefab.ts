/*
 * Lays out the two kinds of row in a guild log, a day heading and a timed entry, whose labels are
 * later found by name.
 */
import { color } from '../../foundation/layout/look';
import { box, fill, text } from '../../foundation/layout/pieces';

/**
 * The list is told these heights as row sizes too.
 */
export const headerHeight = 50;
export const lineHeight = 33;

/** A new day of the log. */
export const dayHeader = box('day', { width: 700, height: headerHeight }, [
  text('_labDay', { left: 4, bottom: 8, size: 19, bold: true, color: color.cyan }),
  fill('line', color.line, { left: 0, right: 0, bottom: 2, height: 1 }),
]);

/** A line of the log. */
export default box('guildDailyItemsPrefab', { width: 700, height: lineHeight }, [
  text('_labTime', { left: 4, width: 60, size: 17, color: color.dim }),
  text('_labText', { left: 70, right: 4, size: 19 }),
]);
