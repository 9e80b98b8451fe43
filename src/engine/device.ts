/** The machine under the client: storage, clock, page, window and application events. */
export interface Device {
  /** browser: a page; native: an app's shell; miniGame: a mini-game host. */
  readonly kind: 'browser' | 'native' | 'miniGame' | 'node';
  readonly os: 'android' | 'ios' | 'other';
  /** The maker's name of the device, such as "iPhone12,1", where the host tells it. */
  readonly model?: string;
  readonly storage: DeviceStorage;
  readonly archive: DeviceArchive;
  /** The page's address, empty outside a page. */
  readonly address: string;
  /** Which build the page is of; empty where nobody has marked it. */
  readonly build: string;
  /** Pixels of the design's width that a notch takes on each side. */
  readonly notch: { left: number; right: number };
  now(): number;
  restart(): void;
  /** Ends the application; a page goes back to where it was opened from. */
  leave(): void;
  openAddress(url: string): void;
  copyText(text: string): void;
  /** Whether the display stays on though nobody touches it. */
  stayAwake(isOn: boolean): void;
  fetch(url: string, init?: RequestInit): Promise<Response>;
}

export interface DeviceStorage {
  getItem(key: string): string | null;
  setItem(key: string, value: string): void;
  removeItem(key: string): void;
}

/** Holds the texts that are too long for `storage`. A full one refuses. */
export interface DeviceArchive {
  get(key: string): Promise<string | undefined>;
  set(key: string, value: string): Promise<void>;
  remove(key: string): Promise<void>;
}

export class MemoryArchive implements DeviceArchive {
  private readonly texts = new Map<string, string>();

  async get(key: string): Promise<string | undefined> {
    return this.texts.get(key);
  }

  async set(key: string, value: string): Promise<void> {
    this.texts.set(key, value);
  }

  async remove(key: string): Promise<void> {
    this.texts.delete(key);
  }
}

export class MemoryStorage implements DeviceStorage {
  private readonly texts = new Map<string, string>();

  getItem(key: string): string | null {
    return this.texts.get(key) ?? null;
  }

  setItem(key: string, value: string): void {
    this.texts.set(key, value);
  }

  removeItem(key: string): void {
    this.texts.delete(key);
  }
}

/** The device of tests and tools: nothing is kept, nothing is restarted. */
export class NodeDevice implements Device {
  readonly kind: Device['kind'] = 'node';
  readonly os: Device['os'] = 'other';
  readonly storage: DeviceStorage = new MemoryStorage();
  readonly archive: DeviceArchive = new MemoryArchive();
  address = '';
  build = '';
  readonly notch = { left: 0, right: 0 };
  restarts = 0;
  hasLeft = false;
  copied = '';
  opened = '';
  isAwake = false;

  now(): number {
    return Date.now();
  }

  restart(): void {
    this.restarts++;
  }

  leave(): void {
    this.hasLeft = true;
  }

  openAddress(url: string): void {
    this.opened = url;
  }

  copyText(text: string): void {
    this.copied = text;
  }

  stayAwake(isOn: boolean): void {
    this.isAwake = isOn;
  }

  fetch(url: string, init?: RequestInit): Promise<Response> {
    return fetch(url, init);
  }
}

/** The device in use; the browser's start replaces it before anything else runs. */
export let device: Device = new NodeDevice();

export function setDevice(next: Device): void {
  device = next;
}

type AppEvent = 'show' | 'hide' | 'back';
const appListeners: Record<AppEvent, Set<() => void>> = { show: new Set(), hide: new Set(), back: new Set() };

/** The application came to the front or went to the background, or the player pressed the phone's or browser's "back". */
export const application = {
  on(event: AppEvent, handler: () => void): void {
    appListeners[event].add(handler);
  },
  off(event: AppEvent, handler: () => void): void {
    appListeners[event].delete(handler);
  },
  emit(event: AppEvent): void {
    for (const handler of [...appListeners[event]]) handler();
  },
};
