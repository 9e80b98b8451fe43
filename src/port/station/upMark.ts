import { color } from '../../foundation/layout/look';
import { framed, text } from '../../foundation/layout/pieces';

/** Marks the unit that is in demand this week. */
export const upMark = framed('_up', 'ui/tag', { left: -4, top: -6, width: 42, height: 24, active: false }, [
  text('word', { text: 'UP', size: 17, bold: true, color: color.onAmber, align: 'center', left: 0, right: 0 }),
]);
