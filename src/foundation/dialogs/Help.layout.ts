import { popup, scrollArea } from '../layout/controls';
import { column, richText, screen } from '../layout/pieces';
import { HelpDialog } from './HelpDialog';

export default screen(HelpDialog, [
  popup('', { width: 760, height: 500 }, [
    scrollArea(
      '_scrollview',
      { left: 0, right: 0, top: 0, bottom: 0 },
      column('content', { fit: true, width: 712, align: 'start' }, [richText('_labText', { size: 19, maxWidth: 700 })]),
    ),
  ]),
]);
