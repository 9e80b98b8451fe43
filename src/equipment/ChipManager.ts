import { once } from 'es-toolkit';
import { AppMain } from '../foundation/AppMain';
import type { TableRow } from '../foundation/config/Tables';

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
}
