import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/fillRows';
import helpItem from './mainLineChapterHelpItem.layout';

/** How the campaign is played, and what each kind of event asks for. */
export class mainLineChapterHelpPrefab extends Thor {
  static override readonly className: string = 'mainLineChapterHelpPrefab';

  override start(): void {
    const kinds = rowsOf(AppMain.Invoke.Config, 'principal_event_desc');
    fillRows(this.$ui._events, helpItem, kinds);
  }
}
