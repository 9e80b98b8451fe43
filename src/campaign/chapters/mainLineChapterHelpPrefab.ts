/*
 * Builds the campaign help popup and fills its lower part from the config. The rules text comes by
 * the key principal_tips in the layout, while start reads the rows of principal_event_desc and has
 * fillRows put them into _events as cards.
 */
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { popup, scrollArea } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { column, grid, richText, screen, whole } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import helpItem from './mainLineChapterHelpItem';

/** How the campaign is played, and what each kind of event asks for. */
export class mainLineChapterHelpPrefab extends Thor {
  override start(): void {
    const kinds = rowsOf(AppMain.Invoke.Config, 'principal_event_desc');
    fillRows(this.$ui._events, helpItem, kinds);
  }
}

/**
 * The width of the content in the scroll area. The popup takes 58 more, 900 in all, and the
 * headings, the rules and the grid share this value so that their edges line up.
 */
const width = 842;
const part = { width, align: 'left' } as const;

export default screen(mainLineChapterHelpPrefab, [
  popup('6_mainLine_10027', { width: width + 58, height: 580 }, [
    scrollArea(
      '_scroll',
      whole,
      column('content', { fit: true, width, gap: 12, align: 'start' }, [
        heading('6_mainLine_10028', part),
        richText('rules', { key: 'principal_tips', size: 18, maxWidth: width }),
        heading('6_mainLine_10029', part),
        grid('_events', { fit: true, width, gap: 10, align: 'start' }),
      ]),
    ),
  ]),
]);
