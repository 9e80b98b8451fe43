import { once, sortBy } from 'es-toolkit';
import { OwnedMap, type RecordChange } from '../../data/OwnedMap';
import { AppMain } from '../../foundation/AppMain';
import type { ChipData } from '../../net/protocol';
import { chipPower, chipPowerForWearer } from '../powerScore';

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

  /** The type of an owned chip, else 0. */
  getChipItemId(idAlias: string): number {
    return this.live[idAlias]?.id ?? 0;
  }

  /** Copies of the chips that nobody wears, scored for the unit, the strongest first. */
  getUnUseChipData(hero: { id: number } | null): ChipRecord[] {
    const { Chip } = AppMain.Invoke;
    const idle = this.getDatas().filter(({ isWear }) => Number(isWear) === 0);
    return sortBy(this.getChipComBat(idle, hero), [
      ({ combat = 0 }) => -combat,
      ({ id }) => -Chip.GetQualityByChipId(id),
      ({ id }) => id,
    ]);
  }

  /** Copies of those that may be used up, by type: the highest first. */
  getUnUseChipData1(): ChipRecord[] {
    return sortBy(this.spare(), [({ id }) => -id]);
  }

  /** The same, the lowest first. */
  getUnUseChipData2(): ChipRecord[] {
    return sortBy(this.spare(), [({ id }) => id]);
  }

  private spare(): ChipRecord[] {
    return this.getDatas().filter(({ isWear, lock }) => Number(isWear) === 0 && Number(lock) === 0);
  }
}
