/*
 * Finds game entries by a piece of their id or shown name. A tab picks one of the readers in
 * lists, choose keeps what it returns, and search filters those kept entries whenever the input
 * changes, so typing does not read the tables again. The keys of lists are also the names of the
 * tab nodes, and start relies on that.
 */
import { EditEvent } from '../../engine/ui/EditBox';
import { ToggleGroup, toggled } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import { input, list, popup, tab } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { has, row, screen, text } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import item from './listDebugItem';

/**
 * Filled by the readers in lists and shown by listDebugItem. Texts come without a picture.
 */
export interface DebugEntry {
  id: string;
  name: string;
  picture?: string;
}

/** What a table tells, and the folder of its pictures. */
const table = (name: 'item' | 'hero', folder: string) => (): DebugEntry[] => {
  // A new array for each call, so names are looked up again whenever a tab is chosen.
  const entries: DebugEntry[] = [];
  AppMain.Invoke.Config.forEachTable(name, (row) => {
    entries.push({
      id: String(row.id),
      name: i18nMgr._getLabel(row.name),
      picture: `$bundleRes/public/${folder}/${'img' in row ? row.img : row.head}`,
    });
  });
  return entries;
};

/**
 * Functions, not arrays, so that a table is read when its tab is chosen and not while the module
 * loads.
 */
const lists: Record<string, () => DebugEntry[]> = {
  _tabItems: table('item', 'itemIconMin'),
  _tabUnits: table('hero', 'heroHead'),
  // Line breaks become spaces, so a phrase that runs over a break can still be found.
  _tabTexts: () => i18nMgr.getKeys().map((id) => ({ id, name: i18nMgr._getLabel(id).replaceAll('\n', ' ') })),
};

/** Finds the ids of items, units and texts. A tap copies one. */
export class listDebug extends Thor {
  private entries: DebugEntry[] = [];

  override start(): void {
    for (const name of Object.keys(lists)) this.$ui[name].on(toggled, () => this.choose(name));
    this.$ui._editSearch.on(EditEvent.changed, this.search, this);
    this.$ui._tabItems.$Toggle.isChecked = true;
    // Called outright, so the first list does not depend on whether the check above emits toggled.
    this.choose('_tabItems');
  }

  private choose(tab: string): void {
    this.entries = lists[tab]();
    this.search();
  }

  /**
   * An empty search matches every entry. Id and name are joined by a space, so "12 sw" finds id 12
   * with the name Sword.
   */
  private search(): void {
    const { _editSearch, _scrollview, _labFound } = this.$ui;
    const wanted = _editSearch.$EditBox.string.trim().toLowerCase();
    const found = this.entries.filter(({ id, name }) => `${id} ${name}`.toLowerCase().includes(wanted));
    _labFound.$i18nLabel.init('dev_found', [found.length]);
    _scrollview.$ScrollViewE.initScrollview(found, 'listDebugItem');
    // The new result may be shorter than the place the list was scrolled to.
    _scrollview.$ScrollViewE.scrollToIndex(0);
  }
}

const short = { width: 132, height: 48, size: 18, align: 'center' } as const;

export default screen(listDebug, [
  popup('dev_lists', { width: 900, height: 620 }, [
    row('tabs', { left: 0, top: 0, width: 412, height: 48, with: has(ToggleGroup) }, [
      tab('_tabItems', { ...short, key: 'dev_items' }),
      tab('_tabUnits', { ...short, key: 'dev_units' }),
      tab('_tabTexts', { ...short, key: 'dev_texts' }),
    ]),
    input('_editSearch', { left: 424, top: 0, width: 300, height: 48, hint: 'dev_search', size: 18 }),
    text('_labFound', { right: 0, top: 12, width: 116, size: 17, color: color.dim }),
    list('_scrollview', { left: 0, right: 0, top: 60, bottom: 0, gap: 6, cell: item }),
  ]),
]);
