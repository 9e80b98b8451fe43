/*
 * Lays out the preview popup: skill tabs scroll on the left and level rows on the right, with a
 * message for a skill that has no levels.
 */
import { popup, scrollArea } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { column, screen, text } from '../../foundation/layout/pieces';
import { torvikReformSkillUpPrePrefab } from './torvikReformSkillUpPrePrefab';

/**
 * Both column widths equal those of their cells, 230 for a tab and 440 for a level.
 */
export default screen(torvikReformSkillUpPrePrefab, [
  popup('6_reform_10025', { width: 760, height: 520 }, [
    scrollArea(
      'skills',
      { left: 0, top: 0, bottom: 0, width: 230 },
      column('_tabs', { width: 230, gap: 8, fit: true }),
    ),
    text('_none', { key: 'ui_noReforms', size: 18, left: 260, right: 0, align: 'center', color: color.dim }),
    scrollArea(
      'levels',
      { right: 0, top: 0, bottom: 0, width: 440 },
      column('_levels', { width: 440, gap: 8, fit: true }),
    ),
  ]),
]);
