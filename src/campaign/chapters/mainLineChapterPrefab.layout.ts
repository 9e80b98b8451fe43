/*
 * Lays out the chapter bar: the card _stage, 156 wide, at the left, and the list _chapters from
 * 164 on, which leaves a gap of 8.
 */
import { list } from '../../foundation/layout/controls';
import { placed, widget } from '../../foundation/layout/pieces';
import { mainLineChapterPrefab } from './mainLineChapterPrefab';
import stage from './mainLineLargeChapterItem.layout';
import chapter from './mainLineSmallChapterItem.layout';

export default widget(mainLineChapterPrefab, 720, 64, [
  placed('_stage', stage, { left: 0 }),
  list('_chapters', { left: 164, right: 0, top: 0, bottom: 0, horizontal: true, cell: chapter }),
]);
