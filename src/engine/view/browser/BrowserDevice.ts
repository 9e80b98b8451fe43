import { application, type Device, type DeviceStorage, MemoryStorage } from '../../device';
import { BrowserArchive } from './BrowserArchive';
import { leavePage } from './backButton';

/** A browser that forbids pages to store anything has no storage, or one that throws at the first touch. */
function usableStorage(): DeviceStorage {
  try {
    const storage = window.localStorage;
    storage.getItem('');
    return storage;
  } catch {
    return new MemoryStorage();
  }
}

const agent = navigator.userAgent;
/** Tablets call themselves computers, an iPad a Mac and others one with Linux, but a finger is all that they have. */
const isTablet = matchMedia('(pointer: coarse)').matches;
const isIos = /iphone|ipad|ipod/i.test(agent) || (isTablet && /macintosh/i.test(agent));
const isAndroid = /android/i.test(agent) || (isTablet && /linux/i.test(agent));

export class BrowserDevice implements Device {
  readonly kind = 'browser';
  readonly os = isAndroid ? 'android' : isIos ? 'ios' : 'other';
  readonly storage = usableStorage();
  readonly archive = new BrowserArchive();
  readonly notch = { left: 0, right: 0 };
  readonly build = document.querySelector<HTMLMetaElement>('meta[name=build]')?.content ?? '';

  private awake: Promise<WakeLockSentinel | undefined> | undefined;

  constructor() {
    // The browser has let go of the display meanwhile.
    application.on('show', () => this.awake && this.stayAwake(true));
  }

  get address(): string {
    return window.location.href;
  }

  now(): number {
    return Date.now();
  }

  /** Waits for the server: without it the browser would show an error of its own. */
  restart(): void {
    const again = () => setTimeout(() => this.restart(), 1000);
    const reload = ({ ok }: Response) => (ok ? window.location.reload() : again());
    window.fetch(this.address, { signal: AbortSignal.timeout(5000) }).then(reload, again);
  }

  leave(): void {
    leavePage();
  }

  openAddress(url: string): void {
    window.open(url, '_blank', 'noopener');
  }

  /** Pages that came by plain HTTP from another computer have no clipboard, but may copy what is selected. */
  copyText(text: string): void {
    if (navigator.clipboard) return void navigator.clipboard.writeText(text).catch(() => {});
    const field = document.createElement('input');
    field.value = text;
    // Else a phone would open its keyboard.
    field.readOnly = true;
    field.style.position = 'fixed';
    document.body.append(field);
    field.select();
    document.execCommand('copy');
    field.remove();
  }

  /** Only secure pages may ask for it, and a phone that saves its battery refuses. */
  stayAwake(isOn: boolean): void {
    void this.awake?.then((lock) => lock?.release());
    this.awake = isOn ? navigator.wakeLock?.request('screen').catch(() => undefined) : undefined;
  }

  fetch(url: string, init?: RequestInit): Promise<Response> {
    return window.fetch(url, init);
  }
}
