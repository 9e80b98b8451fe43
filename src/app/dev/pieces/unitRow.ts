/*
 * Fills one cell of a list of units with head, name and chosen mark, and passes a touch on to the
 * entry. The row keeps no choice of its own: whoever made the entry does.
 */
import { AppMain } from '../../../foundation/AppMain';
import { framed, picture, text, whole, widget } from '../../../foundation/layout/pieces';
import { Thor } from '../../../foundation/ui/Thor';

export interface UnitEntry {
  id: number;
  isChosen: () => boolean;
  choose: () => void;
}

export class unitRow extends Thor {
  private entry: UnitEntry | null = null;

  setData(entry: UnitEntry): void {
    this.entry = entry;
    const { Config, Loader } = AppMain.Invoke;
    const { _head, _labName, _on } = this.$ui;
    Loader.loadSpriteFrame(`$bundleRes/public/heroHead/${entry.id}`, _head.$Sprite);
    _labName.$i18nLabel.init(Config.getRowAttr('hero', 'id', entry.id, 'name') ?? '');
    // Asked once per `setData`, so a changed choice shows when the row is given its data again.
    _on.active = entry.isChosen();
  }

  _onTouchEnd(): void {
    // Before the first `setData` there is no entry, and a touch does nothing.
    this.entry?.choose();
  }
}

export default widget(unitRow, 220, 62, [
  framed('off', 'ui/row', whole),
  framed('_on', 'ui/panelOn', { ...whole, active: false }),
  picture('_head', '', { left: 8, width: 50, height: 50 }),
  text('_labName', { left: 68, right: 10, size: 18, weight: 600 }),
]);
