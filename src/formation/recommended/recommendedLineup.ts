import { AppMain } from '../../foundation/AppMain';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { cellHeights, type LineupEntry } from './recommendedLineupItem';

/** Ready-made teams to learn from. */
export class recommendedLineup extends Thor {
  static override readonly className: string = 'recommendedLineup';

  override start(): void {
    const entries: LineupEntry[] = [];
    AppMain.Invoke.Config.forEachTable('strategyLineup', (row) => {
      entries.push({ id: row.getValFromColName('id'), bShowDetails: false, cb: () => this.refresh() });
    });
    const heightOf = (index: number) => (entries[index]?.bShowDetails ? cellHeights.open : cellHeights.folded);
    this.$ui._list.$ScrollViewE.initScrollview(entries, 'recommendedLineupItem', heightOf);
  }

  @isComponentValid
  private refresh(): void {
    this.$ui._list.$ScrollViewE.refreshScrollview();
  }

  _onMaskTouchEnd(): void {
    this.close();
  }
}
