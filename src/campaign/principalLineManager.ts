import { once } from 'es-toolkit';
import { ThreadTable } from './ThreadTable';

/** What the campaign's card-stack screens ask of its tables. */
export class principalLineManager extends ThreadTable {
  static readonly getInstance = once(() => new principalLineManager());
}
