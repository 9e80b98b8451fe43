/*
 * Stacks the heading and the goal rows at the lower end of a 212 by 162 column, with _rows left
 * empty for mainLineChapterTaskPrefab to fill.
 */
import { column, framed, text, whole, widget } from '../../../foundation/layout/pieces';
import { mainLineChapterTaskPrefab } from './mainLineChapterTaskPrefab';

export default widget(mainLineChapterTaskPrefab, 212, 162, [
  column('goals', { ...whole, gap: 4, justify: 'end' }, [
    framed('_title', 'ui/panel', { width: 212, height: 30 }, [
      text('words', { key: '6_mainLine_10011', left: 12, right: 8, size: 16, weight: 600 }),
    ]),
    column('_rows', { width: 212, gap: 4, fit: true }),
  ]),
]);
