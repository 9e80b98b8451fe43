import { once } from 'es-toolkit';
import { ThreadTable } from './ThreadTable';

/** What the campaign's map screens ask of its tables. */
export class MainLineManager extends ThreadTable {
  static readonly getInstance = once(() => new MainLineManager());
}
