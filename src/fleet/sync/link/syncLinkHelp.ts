import { Thor } from '../../../foundation/ui/Thor';
import { fillRows } from '../../../foundation/widgets/fillRows';
import { linkAttributes } from './linkAttributes';
import syncLinkHelpItem from './syncLinkHelpItem.layout';

/** Explains the link: what it gives now, and what it can give. */
export class syncLinkHelp extends Thor {
  static override readonly className: string = 'syncLinkHelp';

  override start(): void {
    fillRows(this.$ui._lines, syncLinkHelpItem, linkAttributes);
  }
}
