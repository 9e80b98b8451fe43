import { once } from 'es-toolkit';
import type { DeviceArchive } from '../../device';

const shelf = 'texts';

const done = <Result>(request: IDBRequest<Result>) =>
  new Promise<Result>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

/** The browser's own database. Where it is forbidden, everything is refused. */
export class BrowserArchive implements DeviceArchive {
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
    const database = await this.open();
    return done(act(database.transaction(shelf, mode).objectStore(shelf)));
  }
}
