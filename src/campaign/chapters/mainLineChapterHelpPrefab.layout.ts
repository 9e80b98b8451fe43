/*
 * Lays out the campaign help as a popup with one scrolling column: a heading over the rules text,
 * then a heading over the grid _events, which is empty here and gets its cards from
 * mainLineChapterHelpPrefab.
 */
import { popup, scrollArea } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { column, grid, richText, screen, whole } from '../../foundation/layout/pieces';
import { mainLineChapterHelpPrefab } from './mainLineChapterHelpPrefab';

const width = 842;
const part = { width, align: 'left' } as const;

export default screen(mainLineChapterHelpPrefab, [
  popup('6_mainLine_10027', { width: width + 58, height: 580 }, [
    scrollArea(
      '_scroll',
      whole,
      column('content', { fit: true, width, gap: 12, align: 'start' }, [
        heading('6_mainLine_10028', part),
        richText('rules', { key: 'principal_tips', size: 18, maxWidth: width }),
        heading('6_mainLine_10029', part),
        grid('_events', { fit: true, width, gap: 10, align: 'start' }),
      ]),
    ),
  ]),
]);
