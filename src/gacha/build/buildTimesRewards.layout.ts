/*
 * Provides a factory that places the draw-count rewards widget, with a title, a total and a column
 * for the reward rows, under a given name.
 */
import { color } from '../../foundation/layout/look';
import { type Box, column, type Piece, placed, text, widget } from '../../foundation/layout/pieces';
import { buildTimesRewards as BuildTimesRewards } from './buildTimesRewards';

/**
 * Shared by the widget and its column so that the rows span it fully.
 */
const width = 232;

/** What so many draws bring on top. */
export const buildTimesRewards = (name: string, place: Box): Piece =>
  placed(
    name,
    widget(BuildTimesRewards, width, 304, [
      text('title', { key: '5_build1', size: 17, weight: 600, left: 0, top: 0, width: 150, color: color.dim }),
      text('_labTimes', { size: 19, bold: true, right: 0, top: 0, width: 80 }),
      column('_steps', { left: 0, top: 30, width, height: 272, gap: 6 }),
    ]),
    place,
  );
