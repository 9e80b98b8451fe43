import { once } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import type { ConfigTable } from '../../foundation/config/ConfigTable';
import { numberIn, type TableRow } from '../../foundation/config/Tables';
import type { RowOf } from '../../foundation/config/tableTypes';
import type { ItemEntry } from '../../net/protocol';
import { reportBadData } from '../badData';
import { dropsOfGroup, goodsOfDrop } from './dropGoods';
import { BagType, ItemType, unitOfItem } from './itemKinds';

/** An owned thing as the bag lists it: a stack of an item, or one equipment or chip. */
export interface BagEntry {
  id: number;
  idAlias: string;
  num?: number;
  strong?: number;
  isWear?: number;
  /** The unit that wears it. */
  toHeroIdAlias?: string;
  lock?: number;
}

/** The colours of the six qualities: for text on dark panels, and lighter for names on a coloured ground. */
const qualityColors = ['#8FA3B5', '#5FBF77', '#4A9FE8', '#A877E8', '#FFB52E', '#FF6A4D'];
const lightQualityColors = ['#D5DEE6', '#B5F0C4', '#B4DCFF', '#DFC9FF', '#FFE0A3', '#FFC4B5'];

/** Answers everything about items: what they are, how many are owned, what the bag holds. */
export class BagManager {
  static readonly getInstance = once(() => new BagManager());

  // ---- what is owned

  /** Items that a feature keeps itself: who knows how many there are. */
  readonly keptElsewhere = new Map<number, () => number>();

  /** How many of a stackable item are owned. */
  getPropertyCount(itemId: number | string): number {
    return AppMain.Invoke.bagData.getBagData().propMap[itemId]?.num ?? 0;
  }

  /** Whether there is enough of every item of a price. */
  covers(...price: ItemEntry[]): boolean {
    return price.every(({ id, num }) => this.getPropertyCount(id) >= num);
  }

  /** How many of any item are owned; with the key of one owned unit, equipment, chip or pilot, that one alone. */
  getItemCount(itemId: number | string, idAlias = ''): number {
    const { heroMap, equipMap, chipMap, pilotMap } = AppMain.Invoke.bagData.getBagData();
    if (heroMap[idAlias] || equipMap[idAlias] || chipMap[idAlias] || pilotMap[idAlias]) return 1;
    const id = Number(itemId);
    switch (this.column(id, 'itemType', 0)) {
      case ItemType.equipment:
        return countOf(equipMap, (equip) => equip.id === id);
      case ItemType.chip:
        return countOf(chipMap, (chip) => chip.id === id);
      case ItemType.pilot:
        return countOf(pilotMap, (pilot) => pilot.id === id);
      case ItemType.unit:
        return countOf(heroMap, (hero) => hero.id === id);
      case ItemType.unitOfStar: {
        const { heroId, star } = unitOfItem(id);
        return countOf(heroMap, (hero) => hero.id === heroId && hero.star === star);
      }
      default:
        return this.keptElsewhere.get(id)?.() ?? this.getPropertyCount(id);
    }
  }

  /** Copies of what a tab of the bag lists; the records' inner lists are shared. */
  GetItemListByBagType(bagType: BagType): BagEntry[] {
    return [...this.owned(bagType)].map((entry) => ({ ...entry }));
  }

  /** The same live and one by one, for counts that stop at the first match. */
  *owned(bagType: BagType): Generator<BagEntry> {
    const { equipMap, chipMap, propMap } = AppMain.Invoke.bagData.getBagData();
    if (bagType === BagType.equipment) yield* Object.values(equipMap);
    else if (bagType === BagType.chips) yield* Object.values(chipMap);
    else {
      const items = itemTable();
      for (const prop of Object.values(propMap)) {
        if (prop.num > 0 && rowOf(prop.id, items)?.bagType === bagType) yield prop;
      }
    }
  }

  /** Sorts in place: best quality first, then stars and strengthening, then item by item. */
  SortItemList<T extends BagEntry>(list: T[]): T[] {
    const items = itemTable();
    const places = list.map((entry) => {
      const row = rowOf(entry.id, items);
      const rank = [row?.color, row?.star, entry.strong];
      return { entry, rank: [...rank.map((value) => -(value ?? 0)), entry.id] };
    });
    places.sort((a, b) => {
      const first = a.rank.findIndex((value, index) => value !== b.rank[index]);
      return first < 0 ? 0 : a.rank[first] - b.rank[first];
    });
    for (let i = 0; i < list.length; i++) list[i] = places[i].entry;
    return list;
  }

  // ---- what an item is

  /** A language key, as is the description. */
  GetNameById(itemId: number | string): string {
    return this.column(itemId, 'name', 'ui_unknown');
  }

  GetItemText(itemId: number | string): string {
    return this.column(itemId, 'text', 'ui_unknown');
  }

  /** The path of its picture. */
  picture(itemId: number | string): string {
    return `$bundleRes/public/itemIcon/${this.column(itemId, 'img', '')}`;
  }

  /** The same, small, as prices and rates show it. */
  smallPicture(itemId: number | string): string {
    return `$bundleRes/public/itemIconMin/${this.column(itemId, 'img', '')}`;
  }

  /** The quality, 0 to 5. */
  GetColorById(itemId: number | string): number {
    return this.column(itemId, 'color', 0);
  }

  /** The colour of the item's quality; with `onColor`, one to read on the ground that item info gives it. */
  GetColorValueById(itemId: number | string, onColor = false): string {
    const palette = onColor ? lightQualityColors : qualityColors;
    return palette[this.GetColorById(itemId)] ?? palette[0];
  }

  GetUseTypeById(itemId: number | string): number {
    return this.column(itemId, 'useType', 0);
  }

  /** What selling one gives; empty when it can't be sold. */
  GetitemMoneyById(itemId: number | string): ItemEntry[] {
    return this.column(itemId, 'sales', []);
  }

  /** The role that an equipment fits, and its place on the unit, 1 to 6. */
  GetEquipJobById(itemId: number | string): number {
    return this.column(itemId, 'job', 0);
  }

  GetEquipPosById(itemId: number | string): number {
    return this.column(itemId, 'pos', 0);
  }

  /** How many main and secondary attributes an equipment type has, and its skill group. */
  GetEquipAllNumById(itemId: number | string): { first_num: number; second_num: number; skill_group: number } {
    const row = AppMain.Invoke.Config.get('itemEquip')?.getRowFromColName('id', itemId);
    return {
      first_num: numberIn(row, 'first_num'),
      second_num: numberIn(row, 'second_num'),
      skill_group: numberIn(row, 'skill_group'),
    };
  }

  /** Everything that a drop group can give, in new entries at every call. */
  getRewardsByDropGroupId(groupId: number | string): ItemEntry[] {
    const { Config } = AppMain.Invoke;
    return dropsOfGroup(Config, Number(groupId)).flatMap(([, dropId]) => goodsOfDrop(Config, dropId));
  }

  private column<C extends keyof RowOf<'item'>>(itemId: number | string, column: C, missing: RowOf<'item'>[C]) {
    return rowOf(itemId, itemTable())?.[column] ?? missing;
  }
}

function itemTable(): ConfigTable<RowOf<'item'>> | null {
  return AppMain.Invoke.Config.get('item');
}

/** The item's row; that there is none is told once. */
function rowOf(itemId: number | string, items: ConfigTable<RowOf<'item'>> | null): TableRow<'item'> | null {
  const row = items?.getRowFromColName('id', itemId) ?? null;
  if (!row) reportBadData(`there is no item ${itemId}`);
  return row;
}

function countOf<T>(records: Record<string, T>, test: (record: T) => boolean): number {
  let count = 0;
  for (const key in records) if (test(records[key])) count++;
  return count;
}
