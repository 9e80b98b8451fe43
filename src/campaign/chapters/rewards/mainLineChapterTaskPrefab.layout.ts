import { color } from '../../../foundation/layout/look';
import { column, text, whole, widget } from '../../../foundation/layout/pieces';
import { mainLineChapterTaskPrefab } from './mainLineChapterTaskPrefab';

export default widget(mainLineChapterTaskPrefab, 212, 158, [
  column('goals', { ...whole, gap: 4, justify: 'end' }, [
    text('_txt_title', {
      ...{ key: '6_mainLine_10011', width: 208, align: 'left', size: 16, weight: 600 },
      outline: { color: color.ink, width: 3 },
    }),
    column('_rows', { width: 212, gap: 8, fit: true }),
  ]),
]);
