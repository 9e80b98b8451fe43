/*
 * Fills a panel about one item: ground, icon, name, kind and owned count on top, and below them a
 * scrolling column of text, attributes, contents and sources. `setData` takes the item and `show`
 * writes it into the nodes that the layout at the end names. Names, kind and sources are looked up
 * by `id`, while `idAlias` picks the owned copy for count and attributes. Attributes, contents and
 * sources are hidden whenever they have nothing to list.
 */
import { BagType, ItemType } from '../../../data/bag/itemKinds';
import type { Node } from '../../../engine/node/Node';
import { inThousands } from '../../../engine/text/inThousands';
import { AppMain } from '../../../foundation/AppMain';
import { list, scrollArea } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { column, picture, placed, row, screen, text } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import { fillRows } from '../../../foundation/widgets/lists/fillRows';
import type { AttrEntry } from '../../../net/protocol';
import bagDrop from '../../bag/bagDrop';
import itemIcon from '../itemIconPrefab';
import { dropsOf } from './drops';
import jumpItem from './itemInfoJumpItem';
import type { ItemRef } from './itemInfoPrefab';
import propertyItem, { type PropertyTexts } from './property_item';

/** What a thing is, how many are owned, what it gives and where to get it. Previews, use dialogs and the bag embed it. */
export class itemInfo extends DataThor<ItemRef> {
  /** Also lists what a box holds; where something else shows it, it would stand there twice. */
  withContents = false;

  /**
   * A refresh of the same item keeps the scroll position; another item starts at the top. The
   * comparison comes before `super.setData`, while `this.data` is still the former item. It is
   * strict, so 5 and '5' count as different ids. Before the start nothing is scrolled.
   */
  override setData(item: ItemRef): void {
    const isOther = item.id !== this.data?.id || item.idAlias !== this.data?.idAlias;
    super.setData(item);
    if (isOther && this.started) this.$ui._more.$ScrollView.scrollToTop();
  }

  protected override show({ id, idAlias = '' }: ItemRef): void {
    const { Bag, Config, Loader } = AppMain.Invoke;
    const { $ui } = this;
    Loader.loadSpriteFrame(`$bundleRes/public/itemInfoColorBg/${Bag.GetColorById(id)}`, $ui._bg.$Sprite);
    $ui._icon.$itemIconPrefab.setItemId(id, idAlias);
    $ui._labName.$i18nLabel.init(Bag.GetNameById(id));
    $ui._labName.$Label.color = Bag.GetColorValueById(id, true);
    const typeKey = typeKeyOf(id);
    $ui._labType.active = typeKey !== '';
    $ui._labType.$i18nLabel.init(typeKey);
    // A `maxLimit` that is absent or 0 leaves the bare count. With 500 the text ends in ' (500)';
    // only the count goes through `inThousands`.
    const limit = Config.getRowAttr('item', 'id', id, 'maxLimit') ?? 0;
    $ui._labOwned.$Label.string = inThousands(Bag.getItemCount(id, idAlias)) + (limit > 0 ? ` (${limit})` : '');
    $ui._labText.$i18nLabel.init(Bag.GetItemText(id));
    this.showAttributes(idAlias);
    this.showContents(id);
    // Each source is a jump id, which becomes one row of itemInfoJumpItem.
    const sources = Config.getRowAttr('item', 'id', id, 'obtain') ?? [];
    $ui._labSources.active = $ui._sources.active = sources.length > 0;
    fillRows($ui._sources, jumpItem, sources);
  }

  /**
   * Keeps the rows that are there and only adds or removes the difference: with 5 rows and 3
   * attributes two are destroyed, with 1 row two are added. Then all rows are written again, since
   * those kept still hold the former item's texts.
   */
  private showAttributes(idAlias: string): void {
    const { _attributes } = this.$ui;
    const texts = attributesOf(idAlias);
    const attributes = Object.keys(texts);
    _attributes.active = attributes.length > 0;
    // The loop needs `destroy()` to shorten `children` at once; with a later removal the length
    // would not change and the loop would not end.
    while (_attributes.children.length > attributes.length) _attributes.children[0].destroy();
    while (_attributes.children.length < attributes.length) _attributes.addChild(propertyItem());
    _attributes.children.forEach((node, index) => {
      // A row gets all texts and finds its own by index. Its `setData` only stores, so `updateUI`
      // has to follow.
      const row = node.$property_item;
      row.setData(texts, index);
      row.updateUI();
    });
  }

  /**
   * Without `withContents` the drops are not even looked up, and the section is hidden as for an
   * item that gives nothing. The flag is read here, so it must be set before `show` runs.
   */
  private showContents(id: number | string): void {
    const { _labContents, _contents } = this.$ui;
    const drops = this.withContents ? dropsOf(id) : [];
    _labContents.active = _contents.active = drops.length > 0;
    _contents.$ScrollViewE.initScrollview(drops, 'bagDrop');
  }
}

/** The attributes of an owned equipment or chip, as texts. */
function attributesOf(idAlias: string): PropertyTexts {
  // Equipment is looked up first, chips only when no equipment has this alias. An alias found in
  // neither gives an empty object, which hides the section.
  const { PropertyMgr, equipData, chipData } = AppMain.Invoke;
  const thing: { attr?: AttrEntry[] } | undefined = equipData.getMap(true)[idAlias] ?? chipData.getMap(true)[idAlias];
  const texts: PropertyTexts = {};
  // The key order of `texts` becomes the row order. Entries that end up with the same key share
  // one row, and the last value stands.
  for (const { id, value } of thing?.attr ?? []) {
    const attr = PropertyMgr.toLowerCase(id);
    texts[attr] = PropertyMgr.shownValue(attr, value);
  }
  return texts;
}

const GIFT = 5;
const UNIT = 6;

/** The language key of an item's kind; empty for currencies, which have none. */
function typeKeyOf(id: number | string): string {
  const { Config } = AppMain.Invoke;
  const itemType = Config.getRowAttr('item', 'id', id, 'itemType');
  const bagType = Config.getRowAttr('item', 'id', id, 'bagType') ?? 0;
  const isUnit = itemType === ItemType.unit || itemType === ItemType.unitOfStar;
  // Accessories go by the name of props.
  const kind = bagType === BagType.accessories ? BagType.props : bagType;
  // The item type goes before the bag type: a unit gives 6 whatever bag it lies in, then a gift
  // gives 5, and only the rest use their bag.
  const type = isUnit ? UNIT : itemType === GIFT ? GIFT : kind;
  // Only 1 to 7 have a key, so a unit gives '3_10016'. A missing bag type counts as 0 and gives
  // the empty string, which makes `show` hide the label.
  return type >= 1 && type <= 7 ? `3_1001${type}` : '';
}

/**
 * Also the width of the source and attribute rows. In the item popups the panel is 402 wide, which
 * leaves 402 - 24 - 12 = 366 for the scroll area.
 */
const width = 354;
const caption = (name: string, key: string) =>
  text(name, { key, size: 16, weight: 600, width, height: 24, align: 'left', color: color.dim });
const smallCells = (node: Node) => {
  node.$ScrollViewE.cellScale = 0.9;
};

export default screen(itemInfo, [
  picture('_bg', '', { left: 1, right: 1, top: 1, height: 148 }),
  placed('_icon', itemIcon, { left: 24, top: 24 }),
  text('_labName', { left: 140, right: 16, top: 20, height: 58, size: 25, bold: true, flow: 'fit', align: 'left' }),
  text('_labType', { left: 140, width: 200, top: 80, size: 17, weight: 600 }),
  row('owned', { left: 140, width: 240, top: 104, height: 24, gap: 6 }, [
    text('caption', { key: '3_20000', size: 17 }),
    text('_labOwned', { size: 17, weight: 600 }),
  ]),
  scrollArea(
    '_more',
    { left: 24, right: 12, top: 162, bottom: 0 },
    column('content', { width, gap: 10, fit: true, align: 'start' }, [
      text('_labText', { width, size: 18, flow: 'wrap', align: 'left' }),
      column('_attributes', { width, gap: 2, fit: true, active: false }),
      caption('_labContents', '3_20007'),
      list('_contents', { width, height: 90, cell: bagDrop, horizontal: true, gap: 8, with: smallCells }),
      caption('_labSources', '3_20008'),
      column('_sources', { width, fit: true }),
    ]),
  ),
]);

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    itemInfo: itemInfo;
  }
}
