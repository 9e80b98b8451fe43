import { once } from 'es-toolkit';
import { OwnedMap } from '../../data/OwnedMap';
import { AppMain } from '../../foundation/AppMain';
import type { PilotData } from '../../net/protocol';

export type PilotRecord = PilotData;

/** The owned pilots, each under "js_" + pilot id. */
export class pilotData extends OwnedMap<PilotRecord> {
  static readonly getInstance = once(() => new pilotData());

  private lastMap: Record<string, PilotRecord> = {};

  protected get live(): Record<string, PilotRecord> {
    return AppMain.Invoke.bagData.getBagData().pilotMap;
  }

  protected set live(map: Record<string, PilotRecord>) {
    AppMain.Invoke.bagData.getBagData().pilotMap = map;
  }

  /** The pilots that the player knew when rewards were last shown: one of them received again turns into items. */
  getLastMap(): Record<string, PilotRecord> {
    return this.lastMap;
  }

  setLastMap(map: Record<string, PilotRecord>): void {
    this.lastMap = map;
  }
}
