import { isMap } from '../../src/data/plainData';
import { keepAlike } from './difference';
import { OwnRecord, type PlayerRecord } from './PlayerRecord';

/** All records share its parts, for as long as nothing of them has changed. */
const beginning: OwnRecord = frozen({ ...new OwnRecord() });

/** A new player's record names little of all this, and the file of an older one lacks what has come since. */
export function completeRecord(record: Omit<PlayerRecord, 'own'> & { own: Partial<OwnRecord> }): PlayerRecord {
  const own = filled(beginning, record.own);
  keepAlike(beginning, own);
  return { ...record, own };
}

function filled<T extends object>(whole: T, known: Partial<T>): T {
  const all = { ...whole, ...known };
  for (const key in whole) {
    const [first, part] = [whole[key], known[key]];
    if (isMap(first) && isMap(part)) all[key] = filled<object>(first, part) as never;
  }
  return all;
}

/** Whoever changed it by mistake would change every player. */
function frozen<T extends object>(whole: T): T {
  for (const part of Object.values(whole)) if (typeof part === 'object') frozen(part);
  return Object.freeze(whole);
}
