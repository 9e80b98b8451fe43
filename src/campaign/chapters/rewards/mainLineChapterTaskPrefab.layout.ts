import { color } from '../../../foundation/layout/look';
import { column, text, widget } from '../../../foundation/layout/pieces';
import { mainLineChapterTaskPrefab } from './mainLineChapterTaskPrefab';

export default widget(mainLineChapterTaskPrefab, 212, 158, [
  text('_txt_title', {
    ...{ key: '6_mainLine_10011', left: 2, right: 0, top: 0, size: 16, weight: 600 },
    outline: { color: color.ink, width: 3 },
  }),
  column('_rows', { left: 0, right: 0, top: 24, bottom: 0, gap: 8, justify: 'end' }),
]);
