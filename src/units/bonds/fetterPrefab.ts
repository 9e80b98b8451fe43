/*
 * Shows the bonds of the heroFettersattr table in a popup. On start the screen hands the table
 * rows to its list, and each cell, a fetterItem, works out the progress of its own bond.
 */
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { screen, text } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import fetterItem from './fetterItem';

/** The bonds: types of units that make the whole fleet stronger once all of them are there. */
export class fetterPrefab extends Thor {
  override start(): void {
    // No filter or sorting is applied here, so bonds that aren't active yet are listed too.
    const bonds = rowsOf(AppMain.Invoke.Config, 'heroFettersattr');
    this.$ui._list.$ScrollViewE.initScrollview(bonds, 'fetterItem');
  }
}

export default screen(fetterPrefab, [
  popup('6_fetter_10007', { width: 900, height: 620 }, [
    text('about', { key: 'ui_bondsAbout', size: 17, left: 0, right: 0, top: 0, align: 'left', color: color.dim }),
    list('_list', { left: 0, right: 0, top: 36, bottom: 0, cell: fetterItem, gap: 8 }),
  ]),
]);
