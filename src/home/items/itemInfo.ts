/*
 * Fills the details of one item from the configuration tables and the player's bag. setData()
 * takes the reference and show() writes the head, then the attributes, contents and sources,
 * hiding a section that has nothing to list. An idAlias stands for one owned piece, whose
 * attributes are looked up among equipment and chips. Rows are reused from one item to the next.
 */
import { partition } from 'es-toolkit';
import { BagType, ItemType } from '../../data/itemKinds';
import { JumpManager } from '../../data/JumpManager';
import { AppMain } from '../../foundation/AppMain';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { fillRows } from '../../foundation/widgets/fillRows';
import type { AttrEntry } from '../../net/protocol';
import { dropsOf } from './drops';
import jumpItem from './itemInfoJumpItem.layout';
import type { ItemRef } from './itemInfoPrefab';
import type { PropertyTexts, property_item } from './property_item';
import propertyItem from './property_item.layout';

/** What a thing is, how many are owned, what it gives and where to get it. Previews, use dialogs and the bag embed it. */
export class itemInfo extends DataThor<ItemRef> {
  static override readonly className: string = 'itemInfo';

  /** Also lists what a box holds; where something else shows it, it would stand there twice. */
  withContents = false;

  override setData(item: ItemRef): void {
    // Compared before super.setData(), which replaces the data that it is compared with.
    const isOther = item.id !== this.data?.id || item.idAlias !== this.data?.idAlias;
    super.setData(item);
    // Only a different item scrolls back to the top; a refresh of the same one leaves the reader's
    // place alone.
    if (isOther && this.started) this.$ui._more.$ScrollView.scrollToTop();
  }

  protected override show({ id, idAlias = '' }: ItemRef): void {
    const { Bag, Config, Loader } = AppMain.Invoke;
    const { $ui } = this;
    Loader.loadSpriteFrame(`$bundleRes/public/itemInfoColorBg/${Bag.GetColorById(id)}`, $ui._bg.$Sprite);
    // setItemId() sets no isClickShowInfo, so a tap on this icon doesn't open the information a
    // second time.
    $ui._icon.$itemIconPrefab.setItemId(id, idAlias);
    $ui._labName.$i18nLabel.init(Bag.GetNameById(id));
    $ui._labName.$Label.color = Bag.GetColorValueById(id, true);
    const typeKey = typeKeyOf(id);
    $ui._labType.active = typeKey !== '';
    $ui._labType.$i18nLabel.init(typeKey);
    const limit = Config.getRowAttr('item', 'id', id, 'maxLimit') ?? 0;
    // A limit of 500 adds (500) after the count; a missing limit or one of 0 adds nothing.
    $ui._labOwned.$Label.string = CoinTool.carry(Bag.getItemCount(id, idAlias)) + (limit > 0 ? ` (${limit})` : '');
    $ui._labText.$i18nLabel.init(Bag.GetItemText(id));
    this.showAttributes(idAlias);
    this.showContents(id);
    // An item without sources gets an empty list, which hides the section. partition keeps the
    // order within both halves: of the jumps 4, 7 and 9 with 4 still locked, the rows read 7, 9,
    // 4.
    const sources = Config.getRowAttr('item', 'id', id, 'obtain') ?? [];
    $ui._labSources.active = $ui._sources.active = sources.length > 0;
    // What is open comes first.
    fillRows($ui._sources, jumpItem, partition(sources, (jumpId) => !JumpManager.lockOf(jumpId)).flat());
  }

  private showAttributes(idAlias: string): void {
    const { _attributes } = this.$ui;
    const texts = attributesOf(idAlias);
    const attributes = Object.keys(texts);
    _attributes.active = attributes.length > 0;
    // Brings the number of rows to the number of attributes. This loop relies on destroy() taking
    // the node out of children at once; otherwise the length wouldn't fall and the loop wouldn't
    // end.
    while (_attributes.children.length > attributes.length) _attributes.children[0].destroy();
    while (_attributes.children.length < attributes.length) _attributes.addChild(propertyItem());
    _attributes.children.forEach((node, index) => {
      const row = node.getComponent<property_item>('property_item')!;
      // Each row gets the whole map and finds its own entry by index, so the order of the keys is
      // the order of the rows.
      row.setData(texts, index);
      row.updateUI();
    });
  }

  private showContents(id: number | string): void {
    const { _labContents, _contents } = this.$ui;
    // Without withContents the drops are empty, which hides heading and list. The empty array is
    // still handed to the list, in place of the former item's drops.
    const drops = this.withContents ? dropsOf(id) : [];
    _labContents.active = _contents.active = drops.length > 0;
    _contents.$ScrollViewE.initScrollview(drops, 'bagDrop');
  }
}

/** Of an owned equipment or chip, as texts. */
function attributesOf(idAlias: string): PropertyTexts {
  const { PropertyMgr, equipData, chipData } = AppMain.Invoke;
  // Equipment is looked up before chips. An alias found in neither gives an empty map, and the
  // attributes stay hidden.
  const thing: { attr?: AttrEntry[] } | undefined = equipData.getMap(true)[idAlias] ?? chipData.getMap(true)[idAlias];
  const texts: PropertyTexts = {};
  for (const { id, value } of thing?.attr ?? []) {
    // The converted id is the key, so if two entries come out the same, the later value replaces
    // the earlier.
    const attr = PropertyMgr.toLowerCase(id);
    texts[attr] = PropertyMgr.getDatasByAttrRate(attr, value);
  }
  return texts;
}

/**
 * GIFT is both the itemType that is tested and the last digit of its language key; UNIT is only
 * such a digit.
 */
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
  // Being a unit or a gift counts before the kind of bag. A unit gives 3_10016, a gift 3_10015,
  // and anything else with bagType 3 gives 3_10013.
  const type = isUnit ? UNIT : itemType === GIFT ? GIFT : kind;
  // Keys exist here for 1 to 7 only; a missing bagType became 0 above and so ends up without a
  // label.
  return type >= 1 && type <= 7 ? `3_1001${type}` : '';
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    itemInfo: itemInfo;
  }
}
