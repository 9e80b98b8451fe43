/*
 * Answers what the engine asks of a device with the browser's own objects. System and notch are
 * settled when an instance is made; address and time are read at each call.
 */
import type { Device } from '../device';

/** The part of the screen that a notch leaves free, as the browser tells it. */
function notchOf(): { left: number; right: number } {
  const probe = document.createElement('div');
  probe.style.cssText =
    'position:fixed;visibility:hidden;padding-left:env(safe-area-inset-left);padding-right:env(safe-area-inset-right)';
  document.body.append(probe);
  // Computed styles are live: they must be read while the probe is still in the document.
  const { paddingLeft, paddingRight } = getComputedStyle(probe);
  probe.remove();
  // '44px' gives 44; an empty text gives NaN and so 0.
  return { left: Number.parseFloat(paddingLeft) || 0, right: Number.parseFloat(paddingRight) || 0 };
}

const agent = navigator.userAgent;

export class BrowserDevice implements Device {
  readonly kind = 'browser';
  readonly os = /android/i.test(agent) ? 'android' : /iphone|ipad|ipod/i.test(agent) ? 'ios' : 'other';
  readonly storage = window.localStorage;
  readonly notch = notchOf();

  get address(): string {
    return window.location.href;
  }

  now(): number {
    return Date.now();
  }

  restart(): void {
    window.location.reload();
  }

  openAddress(url: string): void {
    window.open(url, '_blank', 'noopener');
  }

  copyText(text: string): void {
    // Without a clipboard nothing happens, and a refused copy is dropped silently.
    void navigator.clipboard?.writeText(text).catch(() => {});
  }

  fetch(url: string, init?: RequestInit): Promise<Response> {
    return window.fetch(url, init);
  }
}
