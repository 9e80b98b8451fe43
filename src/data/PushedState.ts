import { mergeData } from './mergeData';

/** A feature's part of the player record: empty until the login brings it, then merged with every change. */
export class PushedState<T extends object = Record<string, unknown>> {
  readonly record = {} as T;

  merge(delta: Partial<T>): void {
    mergeData(this.record, delta);
  }
}
