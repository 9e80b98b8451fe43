import { copyData } from './plainData';

/** A pushed or local change of one record; `method` tells what becomes of it. */
export type RecordChange<T> = T & { method?: string };

/**
 * The shared side of the stores that keep no data of their own but read and replace a map inside the bag's record.
 * Copies are deep: whoever gets one may change it freely.
 */
export abstract class OwnedMap<T extends { id: number; idAlias: string }> {
  /** The map that stands in the bag's record now. */
  protected abstract get live(): Record<string, T>;
  protected abstract set live(map: Record<string, T>);

  getMap(live = false): Record<string, T> {
    return live ? this.live : copyData(this.live);
  }

  /** The live records are for reading only. */
  getDatas(live = false): T[] {
    const records = Object.values(this.live);
    return live ? records : copyData(records);
  }

  getDataByIdAlias(idAlias: string): T | null {
    return copyData(this.live[idAlias] ?? null);
  }

  /** Ids match by value: 5 and "5" are one. */
  getDatasById(id: number | string): T[] {
    return copyData(Object.values(this.live).filter((record) => record.id === Number(id)));
  }

  setDatas(records: T[]): void {
    this.live = Object.fromEntries(records.map((record) => [record.idAlias, record]));
  }

  addOrModifyData(record: T): void {
    this.live[record.idAlias] = record;
  }

  subData(record: T | null | undefined): void {
    if (record?.idAlias) this.addOrModifyData(record);
  }

  delData(idAlias: string): void {
    delete this.live[idAlias];
  }

  updateData(change: RecordChange<T> | null | undefined): void {
    if (!change) return;
    if (change.method === 'sub') this.subData(change);
    else if (change.method === 'del') this.delData(change.idAlias);
    else this.addOrModifyData(change);
  }

  updateDatas(changes: RecordChange<T>[]): void {
    for (const change of changes) this.updateData(change);
  }
}
