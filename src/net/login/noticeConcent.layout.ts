/*
 * Lays out one notice's pane: a left-aligned column of lines inside a scroll area that
 * noticeConcent fills.
 */
import { scrollArea } from '../../foundation/layout/controls';
import { column, screen, whole } from '../../foundation/layout/pieces';
import { noticeConcent } from './noticeConcent';

const lines = column('_lines', { fit: true, width: 556, gap: 10, align: 'start' });

export default screen(noticeConcent, [scrollArea('_scroll', whole, lines)]);
