import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { Thor } from '../../foundation/ui/Thor';

/** The bonds: types of units that make the whole fleet stronger once all of them are there. */
export class fetterPrefab extends Thor {
  static override readonly className: string = 'fetterPrefab';

  override start(): void {
    const bonds = rowsOf(AppMain.Invoke.Config, 'heroFettersattr');
    this.$ui._list.$ScrollViewE.initScrollview(bonds, 'fetterItem');
  }
}
