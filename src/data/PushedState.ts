import { DELETE_MARKER, mergeData } from './mergeData';

/** A feature's part of the player record: empty until the login brings it, then merged with every change. */
export class PushedState<T extends object = Record<string, unknown>> {
  private static readonly all: PushedState<object>[] = [];

  readonly record = {} as T;

  constructor() {
    PushedState.all.push(this);
  }

  /** A login's record is whole: nothing of an earlier one stays beside it. */
  static clearAll(): void {
    for (const state of PushedState.all) state.clear();
  }

  /** The delete marker in place of a delta empties it. */
  merge(delta: Partial<T> | number): void {
    if (delta === DELETE_MARKER) this.clear();
    else mergeData(this.record, delta as Partial<T>);
  }

  private clear(): void {
    for (const key of Object.keys(this.record)) delete this.record[key as keyof T];
  }
}
