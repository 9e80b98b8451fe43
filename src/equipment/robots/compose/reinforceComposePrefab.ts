/*
 * Groups the rows of the `compose` table by `type` and shows one tab for each group. Choosing a
 * tab marks it and fills the right list with that group's recipes. Both lists are filled again at
 * each choice, since the tabs get their highlight from their data.
 */
import { groupBy } from 'es-toolkit';
import { AppMain } from '../../../foundation/AppMain';
import { rowsOf, type TableRow } from '../../../foundation/config/Tables';
import { list, popup } from '../../../foundation/layout/controls';
import { screen } from '../../../foundation/layout/pieces';
import { Thor } from '../../../foundation/ui/Thor';
import composeTab, { type ComposeTab } from './composeTab';
import reinforceComposeItemPrefab from './reinforceComposeItemPrefab';

type Recipe = TableRow<'compose'>;

/** Turns items into others: kinds of products on the left, their recipes on the right. */
export class reinforceComposePrefab extends Thor {
  private groups: Recipe[][] = [];
  private chosen = 0;

  override start(): void {
    // The tabs follow the key order of the grouped object: whole-number types ascending, others as
    // they first appear in the table.
    this.groups = Object.values(groupBy(rowsOf(AppMain.Invoke.Config, 'compose'), (row) => row.type));
    // Hands over the tap handler with no data yet; `choose` brings the tabs.
    this.$ui._scrollviewL.$ScrollViewE.setScrollviewDatas([], (index: number) => this.choose(index));
    this.choose(0);
  }

  private choose(index: number): void {
    this.chosen = index;
    // A group exists only if some row fell into it, so `first` is there. Its first product gives
    // the tab its icon and name.
    const tabs = this.groups.map(([first], place): ComposeTab => {
      return { itemId: first.item[0].id, isChosen: place === this.chosen };
    });
    this.$ui._scrollviewL.$ScrollViewE.initScrollview(tabs, 'composeTab');
    this.$ui._scrollviewR.$ScrollViewE.initScrollview(this.groups[index] ?? [], 'reinforceComposeItemPrefab');
  }
}

export default screen(reinforceComposePrefab, [
  popup('4_reinforce36', { width: 1000, height: 470 }, [
    list('_scrollviewL', { left: 0, width: 210, top: 0, bottom: 0, cell: composeTab }),
    list('_scrollviewR', { left: 226, right: 0, top: 0, bottom: 0, cell: reinforceComposeItemPrefab, stretch: true }),
  ]),
]);
