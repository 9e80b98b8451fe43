import { popup, scrollArea } from '../../foundation/layout/controls';
import { column, richText, screen, whole } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';

/** For whom the game is made, and how minors may play and pay. */
export class ageTipPrefab extends Thor {}

const body = column('content', { fit: true, width: 672, align: 'start' }, [
  richText('text', { key: 'ui_ageText', size: 19, maxWidth: 660 }),
]);

export default screen(ageTipPrefab, [
  popup('ui_ageTip', { width: 720, height: 420 }, [scrollArea('_scrollview', whole, body)]),
]);
