/*
 * Keeps texts by key in IndexedDB. Each call goes through use(), which opens the database the
 * first time, makes one request in a transaction of its own, and rejects when that fails or takes
 * longer than a second.
 */
import { once, withTimeout } from 'es-toolkit';
import type { DeviceArchive } from '../../device';

const shelf = 'texts';
/** Some databases never answer; the game goes on without. */
const longestWait = 1000;

const done = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

/** The browser's own database. Where it is forbidden, everything is refused. */
export class BrowserArchive implements DeviceArchive {
  /**
   * All calls share one opening, also one that was refused. The shelf is made only where the
   * database is new.
   */
  private readonly open = once(async () => {
    const opening = window.indexedDB.open('archive', 1);
    opening.onupgradeneeded = () => opening.result.createObjectStore(shelf);
    return done(opening);
  });

  get(key: string): Promise<string | undefined> {
    return this.use('readonly', (store) => store.get(key));
  }

  async set(key: string, value: string): Promise<void> {
    await this.use('readwrite', (store) => store.put(value, key));
  }

  async remove(key: string): Promise<void> {
    await this.use('readwrite', (store) => store.delete(key));
  }

  private async use<Result>(
    mode: IDBTransactionMode,
    act: (store: IDBObjectStore) => IDBRequest<Result>,
  ): Promise<Result> {
    // An answer that comes too late is dropped, but its request isn't taken back: a write may
    // still happen.
    const answer = async () => done(act((await this.open()).transaction(shelf, mode).objectStore(shelf)));
    return withTimeout(answer, longestWait);
  }
}
