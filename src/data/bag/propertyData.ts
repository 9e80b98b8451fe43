/*
 * Offers the bag's live `propMap` as an `OwnedMap`, holding no map of its own, so a new login's
 * map is seen at once.
 */
import { once } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { OwnedMap } from '../OwnedMap';
import type { PropRecord } from './bagData';

/** The owned stackable items, under their ids as text. */
export class propertyData extends OwnedMap<PropRecord> {
  static readonly getInstance = once(() => new propertyData());

  protected get live(): Record<string, PropRecord> {
    return AppMain.Invoke.bagData.getBagData().propMap;
  }

  protected set live(map: Record<string, PropRecord>) {
    AppMain.Invoke.bagData.getBagData().propMap = map;
  }

  override addOrModifyData(prop: Omit<PropRecord, 'idAlias'> & { idAlias?: string }): void {
    // Fills in the caller's own object; an empty alias counts as missing too.
    prop.idAlias ||= String(prop.id);
    super.addOrModifyData(prop as PropRecord);
  }

  /** Stores the record whole, as adding does. */
  override subData(prop: Parameters<propertyData['addOrModifyData']>[0] | null | undefined): void {
    // Nothing is subtracted: `num` has to be the new total.
    if (prop) this.addOrModifyData(prop);
  }
}
