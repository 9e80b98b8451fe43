import { once } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf, type TableRow } from '../../foundation/config/Tables';
import type { ItemEntry } from '../../net/protocol';
import { LEAST_CHIPS } from '../merge/materials';

/** Reads the tables of the tactical chips. */
export class ChipManager {
  static readonly getInstance = once(() => new ChipManager());

  /** The one row of chip settings: when the slots open, what research gives. */
  GetTacticsChipCfg(): TableRow<'tactics_chip_config'> | null {
    return AppMain.Invoke.Config.get('tactics_chip_config')?.getRowFromColName('id', '1') ?? null;
  }

  GetQualityByChipId(chipId: number): number {
    return AppMain.Invoke.Config.getRowAttr('tactics_chip', 'id', chipId, 'quality') ?? 0;
  }

  GetTacticsChipColor(chipId: number): string {
    return AppMain.Invoke.Bag.GetColorValueById(chipId, true);
  }

  /** A language key, as are all names and descriptions here. */
  GetItemText(chipId: number): string {
    return AppMain.Invoke.Bag.GetNameById(chipId);
  }

  /** The name of what chips of a type merge into. */
  GetNameByChipId(chipId: number): string {
    return this.GetItemText(this.GetItemNextLevId(chipId) || chipId);
  }

  // ---- merging

  /** The chip one level up, 0 for one of the highest level. */
  GetItemNextLevId(chipId: number): number {
    return AppMain.Invoke.Config.getRowAttr('tactics_chip', 'id', chipId, 'next_id') ?? 0;
  }

  GetItemCompoundExplain(chipId: number): string {
    return AppMain.Invoke.Config.getRowAttr('tactics_chip', 'id', chipId, 'merge_desc') ?? '';
  }

  /** The chance of success with so many chips. */
  GetItemNeedMaterialsNum([chipId]: number[], count: number): string {
    const rates = AppMain.Invoke.Config.getRowAttr('tactics_chip', 'id', chipId, 'merge_rate') ?? [];
    return `${rates[count - LEAST_CHIPS] ?? 0}%`;
  }

  /** Whatever the count, a merge costs the same. */
  GetItemOtherExpend([chipId]: number[], _count: number): ItemEntry[] {
    return AppMain.Invoke.Config.getRowAttr('tactics_chip', 'id', chipId, 'merge_cost') ?? [];
  }

  // ---- skills

  GetItemSkillQuality(skillId: number): number {
    return this.skill(skillId)?.quality ?? 0;
  }

  GetItemSkillName(skillId: number): string {
    return this.skill(skillId)?.name ?? '';
  }

  GetItemSkillDescription(skillId: number): string {
    return this.skill(skillId)?.desc ?? '';
  }

  GetRareByChipId(skillId: number): boolean {
    return this.skill(skillId)?.rare ?? false;
  }

  GetItemQualityList(quality: number | string): TableRow<'tactics_chip_skill'>[] {
    return rowsOf(AppMain.Invoke.Config, 'tactics_chip_skill', 'quality', Number(quality));
  }

  private skill(skillId: number): TableRow<'tactics_chip_skill'> | null {
    return AppMain.Invoke.Config.get('tactics_chip_skill')?.getRowFromColName('skill', skillId) ?? null;
  }
}
