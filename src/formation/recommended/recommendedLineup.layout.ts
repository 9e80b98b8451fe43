/*
 * Lays out the popup with the ready-made teams: one list fills it, and its cells are laid out by
 * the row's own layout.
 */
import { list, popup } from '../../foundation/layout/controls';
import { screen, whole } from '../../foundation/layout/pieces';
import { recommendedLineup } from './recommendedLineup';
import recommendedLineupItem from './recommendedLineupItem.layout';

export default screen(recommendedLineup, [
  popup('5_recommendedLineup1', { width: 1080, height: 640 }, [
    // Each row brings the space below it along.
    list('_list', { ...whole, cell: recommendedLineupItem, gap: 0 }),
  ]),
]);
