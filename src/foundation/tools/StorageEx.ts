import { device } from '../../engine/device';
import { logger } from './logger';

/** What a full device can't keep: it holds until the page is left. */
const refused = new Map<string, string>();

/** What stays on the device from run to run: texts under text keys. */
export class StorageEx {
  static set(key: string, value: string | number): void {
    refused.delete(key);
    try {
      device.storage.setItem(key, String(value));
    } catch (error) {
      refused.set(key, String(value));
      logger.warn(`storage refuses "${key}":`, error);
    }
  }

  /** The empty text when nothing is stored. */
  static getString(key: string): string {
    return refused.get(key) ?? device.storage.getItem(key) ?? '';
  }

  static getFloat(key: string): number | undefined {
    const value = Number.parseFloat(StorageEx.getString(key));
    return Number.isNaN(value) ? undefined : value;
  }

  static getObject<T = Record<string, unknown>>(key: string): T | null {
    const text = StorageEx.getString(key);
    if (!text) return null;
    try {
      return JSON.parse(text) as T;
    } catch {
      logger.warn(`what is stored under "${key}" can't be read`);
      return null;
    }
  }

  static remove(key: string): void {
    refused.delete(key);
    device.storage.removeItem(key);
  }
}
