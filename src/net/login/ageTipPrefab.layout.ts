/*
 * Builds the popup for ageTipPrefab: one column of rich text in a scroll area, its text wrapped at
 * 660 to stay inside the column's 672.
 */
import { popup, scrollArea } from '../../foundation/layout/controls';
import { column, richText, screen, whole } from '../../foundation/layout/pieces';
import { ageTipPrefab } from './ageTipPrefab';

const body = column('content', { fit: true, width: 672, align: 'start' }, [
  richText('text', { key: 'ui_ageText', size: 19, maxWidth: 660 }),
]);

export default screen(ageTipPrefab, [
  popup('ui_ageTip', { width: 720, height: 420 }, [scrollArea('_scrollview', whole, body)]),
]);
