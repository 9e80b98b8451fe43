import { sortBy, sumBy } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import type { EquipRecord } from '../equipData';
import { expAt, expOfEquip, expToCap, levelCapOf, starOfEquip, strengtheningItems } from './strengthening';

interface ItemMaterial {
  type: 'item';
  /** `num` is how many are owned. */
  info: { id: number; num: number; idAlias: string };
  isShow: boolean;
  /** How many of them are chosen. */
  num: number;
}

interface EquipMaterial {
  type: 'equip';
  info: EquipRecord;
  isShow: boolean;
  num: number;
}

/** One cell of the material list; chosen ones are shown as such. */
export type MaterialEntry = ItemMaterial | EquipMaterial;

export const MOST_MATERIALS = 10;

/** What a piece of equipment is strengthened with: the choice, and what there is to choose from. */
export class Materials {
  /** Chosen counts by item, and chosen pieces by key: each in the order of choosing. */
  private readonly items = new Map<number, number>();
  private readonly equips = new Set<string>();
  private readonly itemExp = new Map(strengtheningItems(AppMain.Invoke.Config).map(({ id, exp }) => [id, exp]));

  constructor(
    public target: EquipRecord,
    /** For whom the pieces are compared. */
    private readonly hero: { id: number } | null,
  ) {}

  /** Items first, then the pieces: the least valuable first. */
  list(): MaterialEntry[] {
    const { Bag, Config, equipData } = AppMain.Invoke;
    const items = [...this.itemExp.keys()].flatMap((id): ItemMaterial[] => {
      const info = { id, num: Bag.getPropertyCount(id), idAlias: String(id) };
      return info.num ? [{ type: 'item', info, isShow: this.items.has(id), num: this.items.get(id) ?? 0 }] : [];
    });
    const spare = equipData
      .getDatas(true)
      .filter(({ isWear, idAlias }) => Number(isWear) === 0 && idAlias !== this.target.idAlias)
      .map((equip) => ({ ...equip, combat: equipData.getDataByEquipData(equip, equip.attr, this.hero) }));
    const sorted = sortBy(spare, [
      ({ id }) => starOfEquip(Config, id),
      ({ combat }) => combat,
      ({ strong }) => strong,
      ({ id }) => id,
    ]);
    const equips = sorted.map(
      (info): EquipMaterial => ({ type: 'equip', info, isShow: this.equips.has(info.idAlias), num: 1 }),
    );
    return [...items, ...equips];
  }

  get count(): number {
    return this.items.size + this.equips.size;
  }

  private get chosenEquips(): EquipRecord[] {
    const owned = AppMain.Invoke.equipData.getMap(true);
    return [...this.equips].flatMap((idAlias) => owned[idAlias] ?? []);
  }

  /** The experience that the choice gives. */
  get exp(): number {
    const ofItems = sumBy([...this.items], ([id, num]) => this.expOfItem(id) * num);
    return ofItems + sumBy(this.chosenEquips, (equip) => expOfEquip(AppMain.Invoke.Config, equip));
  }

  /** As the request names them. */
  get cost(): { id: string | number; num: number }[] {
    return [...[...this.items].map(([id, num]) => ({ id, num })), ...[...this.equips].map((id) => ({ id, num: 1 }))];
  }

  get isAtCap(): boolean {
    return this.target.strong >= levelCapOf(AppMain.Invoke.Config, this.target.id);
  }

  /** Takes a piece, or one more of an item; a chosen piece is put back. Answers why not, as a language key. */
  take(entry: MaterialEntry): string | null {
    const { info } = entry;
    if (this.isAtCap) return '2_10070';
    if (entry.type === 'equip' && entry.info.lock) return '2_10124';
    if (this.equips.delete(info.idAlias)) return null;
    if (this.exp >= expToCap(AppMain.Invoke.Config, this.target)) return '2_10096';
    const chosen = this.items.get(info.id) ?? 0;
    if (!chosen && this.count >= MOST_MATERIALS) return null;
    if (entry.type === 'equip') this.equips.add(info.idAlias);
    else if (chosen < entry.info.num) this.items.set(info.id, chosen + 1);
    return null;
  }

  putBack({ type, info }: MaterialEntry): void {
    const left = (this.items.get(info.id) ?? 0) - 1;
    if (type === 'equip') this.equips.delete(info.idAlias);
    else if (left > 0) this.items.set(info.id, left);
    else this.items.delete(info.id);
  }

  /** Chooses what the next level takes: items first, then unlocked pieces from the least valuable on. */
  autoAdd(): void {
    const { Config } = AppMain.Invoke;
    const { id, strong, strongExp } = this.target;
    this.clear();
    let missing = expAt(Config, id, strong) - strongExp;
    const list = this.list();
    for (const entry of list) {
      if (missing <= 0 || this.count >= MOST_MATERIALS) return;
      if (entry.type === 'item') {
        const exp = this.expOfItem(entry.info.id);
        const num = Math.min(Math.ceil(missing / exp), entry.info.num);
        this.items.set(entry.info.id, num);
        missing -= num * exp;
      } else if (!entry.info.lock) {
        this.equips.add(entry.info.idAlias);
        missing -= expOfEquip(Config, entry.info);
      }
    }
  }

  clear(): void {
    this.items.clear();
    this.equips.clear();
  }

  /** What was used up, locked or put on meanwhile leaves the choice; of items no more than there are. */
  follow(): void {
    const { Bag, equipData } = AppMain.Invoke;
    const owned = equipData.getMap(true);
    for (const idAlias of this.equips) {
      const equip = owned[idAlias];
      if (!equip || equip.lock || Number(equip.isWear)) this.equips.delete(idAlias);
    }
    for (const [id, num] of this.items) {
      const left = Math.min(num, Bag.getPropertyCount(id));
      if (left) this.items.set(id, left);
      else this.items.delete(id);
    }
  }

  private expOfItem(id: number): number {
    return this.itemExp.get(id) ?? 0;
  }
}
