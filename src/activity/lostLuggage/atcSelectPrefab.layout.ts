/*
 * Lays out the popup for choosing a grand prize: the levels in a list at left, the current level's
 * prizes at right under a title.
 */
import { list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, screen, text } from '../../foundation/layout/pieces';
import atcLeftItemPrefab from './atcLeftItemPrefab.layout';
import atcRightItemPrefab from './atcRightItemPrefab.layout';
import { atcSelectPrefab } from './atcSelectPrefab';

/**
 * Level rows are 476 wide, so 8 are left beside them; the right side starts at 504.
 */
const leftWidth = 484;

export default screen(atcSelectPrefab, [
  popup('4_activity14', { width: 1120, height: 620 }, [
    list('_levels', { left: 0, top: 0, bottom: 0, width: leftWidth, cell: atcLeftItemPrefab }),
    box('current', { left: leftWidth + 20, right: 0, top: 0, height: 34 }, [
      text('title', { key: '4_activity17', left: 0, width: 300, size: 20, bold: true }),
      text('_labLevel', { right: 0, width: 200, size: 18, color: color.dim }),
    ]),
    list('_options', { left: leftWidth + 20, right: 0, top: 42, bottom: 0, cell: atcRightItemPrefab, stretch: true }),
  ]),
]);
