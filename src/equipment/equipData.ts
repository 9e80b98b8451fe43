import { once, pickBy } from 'es-toolkit';
import { OwnedMap, type RecordChange } from '../data/OwnedMap';
import { AppMain } from '../foundation/AppMain';
import type { AttrEntry, EquipData } from '../net/protocol';
import { equipMainAttributes, equipPower, equipPowerForWearer } from './powerScore';

/** One owned equipment with what the client works out for it: main attributes and power score. */
export type EquipRecord = EquipData & { attr?: AttrEntry[]; combat?: number };

/** The owned equipment. */
export class equipData extends OwnedMap<EquipRecord> {
  static readonly getInstance = once(() => new equipData());

  protected get live(): Record<string, EquipRecord> {
    return AppMain.Invoke.bagData.getBagData().equipMap;
  }

  protected set live(map: Record<string, EquipRecord>) {
    AppMain.Invoke.bagData.getBagData().equipMap = map;
  }

  override setDatas(equips: EquipRecord[]): void {
    for (const equip of equips) this.score(equip);
    super.setDatas(equips);
  }

  /** Equipment that a unit wears isn't removed. */
  override updateData(change: RecordChange<EquipRecord> | null | undefined): void {
    if (!change) return;
    this.score(change);
    if (change.method === 'del' && Number(change.isWear) === 1) this.addOrModifyData(change);
    else super.updateData(change);
  }

  /** Takes over what a request answered about a piece; fields that the record lacks are none of it. */
  updateEquipDataByIdAlia(idAlias: string, patch: Partial<EquipRecord> | null | undefined): void {
    const equip = this.live[idAlias];
    if (equip && patch)
      Object.assign(
        equip,
        pickBy(patch, (_, field) => equip[field] !== undefined),
      );
  }

  /** The main attributes at the record's strengthening level. */
  getEquipMainProperty(equip: EquipRecord): AttrEntry[] {
    return equipMainAttributes(AppMain.Invoke.Config, equip);
  }

  /** The power score, weighed for a unit or for none in particular. */
  getDataByEquipData(equip: EquipRecord, main: AttrEntry[] | undefined, hero: { id: number } | null): number {
    return equipPower(AppMain.Invoke.Config, equip, main ?? [], hero?.id);
  }

  /** What the equipment's skills add to its wearer's combat power. */
  getEquipByHeroComBat(equip: EquipRecord): number {
    return equipPowerForWearer(AppMain.Invoke.Config, equip);
  }

  private score(equip: EquipRecord): void {
    equip.combat = this.getDataByEquipData(equip, equip.attr, null);
  }
}
