/*
 * Lays out the help panel: a fixed frame whose rich text sits in a fitting column, so that long
 * texts scroll.
 */
import { popup, scrollArea } from '../layout/controls';
import { column, richText, screen, whole } from '../layout/pieces';
import { HelpDialog } from './HelpDialog';

export default screen(HelpDialog, [
  popup('', { width: 760, height: 500 }, [
    scrollArea(
      '_scrollview',
      whole,
      column('_words', { fit: true, width: 712, align: 'start' }, [richText('_labText', { size: 20, maxWidth: 700 })]),
    ),
  ]),
]);
