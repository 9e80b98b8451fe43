import { once } from 'es-toolkit';
import { OwnedMap, type RecordChange } from '../data/OwnedMap';
import { AppMain } from '../foundation/AppMain';
import type { ChipData } from '../net/protocol';
import { chipPower, chipPowerForWearer } from './powerScore';

/** One owned tactical chip with the power that the client works out for it. */
export type ChipRecord = ChipData & { combat?: number };

/** The owned tactical chips. */
export class chipData extends OwnedMap<ChipRecord> {
  static readonly getInstance = once(() => new chipData());

  protected get live(): Record<string, ChipRecord> {
    return AppMain.Invoke.bagData.getBagData().chipMap;
  }

  protected set live(map: Record<string, ChipRecord>) {
    AppMain.Invoke.bagData.getBagData().chipMap = map;
  }

  override setDatas(chips: ChipRecord[]): void {
    super.setDatas(this.getChipComBat(chips, null));
  }

  /** A chip that a unit wears isn't removed. */
  override updateData(change: RecordChange<ChipRecord> | null | undefined): void {
    if (!change) return;
    this.getChipComBat([change], null);
    if (change.method === 'del' && Number(change.isWear) === 1) this.addOrModifyData(change);
    else super.updateData(change);
  }

  /** Writes each chip's power into it, weighed for a unit or for none in particular. */
  getChipComBat(chips: ChipRecord[], hero: { id: number } | null): ChipRecord[] {
    for (const chip of chips) chip.combat = chipPower(AppMain.Invoke.Config, chip, hero?.id);
    return chips;
  }

  /** What the chip's skills add to its wearer's combat power. */
  getChipByHeroComBat(chip: ChipRecord): number {
    return chipPowerForWearer(AppMain.Invoke.Config, chip);
  }
}
