import { mergeData } from './mergeData';

/** A feature's part of the player record: empty until the login brings it, then merged with every change. */
export class PushedState<T extends object = Record<string, unknown>> {
  private static readonly all: PushedState<object>[] = [];

  readonly record = {} as T;

  constructor() {
    PushedState.all.push(this);
  }

  /** A login's record is whole: nothing of an earlier one stays beside it. */
  static clearAll(): void {
    for (const { record } of PushedState.all) {
      for (const key of Object.keys(record)) delete record[key as keyof typeof record];
    }
  }

  merge(delta: Partial<T>): void {
    mergeData(this.record, delta);
  }
}
