/*
 * Keeps records in a plain list and finds them by searching it for their `idAlias`. Reads go out
 * as deep copies, while writes store the given object itself, so a caller who keeps a record it
 * passed in can still change the store.
 */
import { cloneDeep } from 'es-toolkit';

/** A store that holds a list of records, each under its `idAlias`, and hands out deep copies. */
export class baseData<T extends { id: number | string; idAlias: string }> {
  private records: T[] = [];

  setDatas(records: (Omit<T, 'idAlias'> & { idAlias?: string })[] | null | undefined): void {
    // Takes over the caller's array without copying; later additions and deletions show in it.
    this.records = (records ?? []) as T[];
    for (const record of this.records) record.idAlias ||= String(record.id);
  }

  getDatas(): T[] {
    return cloneDeep(this.records);
  }

  getDataByIdAlias(idAlias: string): T | null {
    return cloneDeep(this.find(idAlias) ?? null);
  }

  getAttrByIdAlias<Field extends keyof T>(idAlias: string, field: Field): T[Field] | null {
    return cloneDeep(this.find(idAlias)?.[field] ?? null);
  }

  getDatasById(id: number | string): T[] {
    // Compared as text, so 5 finds a record with id '5'.
    return cloneDeep(this.records.filter((record) => String(record.id) === String(id)));
  }

  addOrModifyData(record: T): void {
    if (!this.replace(record)) this.records.push(record);
  }

  /** Replaces the record of that key; one that isn't there isn't added. */
  subData(record: T): void {
    this.replace(record);
  }

  delData(idAlias: string): void {
    const index = this.records.findIndex((record) => record.idAlias === idAlias);
    // Without the check, -1 would make `splice` remove the last record.
    if (index >= 0) this.records.splice(index, 1);
  }

  private find(idAlias: string): T | undefined {
    return this.records.find((record) => record.idAlias === idAlias);
  }

  private replace(record: T): boolean {
    const index = this.records.findIndex(({ idAlias }) => idAlias === record.idAlias);
    if (index >= 0) this.records[index] = record;
    return index >= 0;
  }
}
