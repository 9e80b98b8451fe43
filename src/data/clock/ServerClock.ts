import { application, device } from '../../engine/device';

/**
 * The server's time. It runs on the page's own steady clock, so that whoever sets the device's clock doesn't move the
 * game's. That clock may stand still while the device sleeps; the device's clock tells for how long.
 */
export class ServerClock {
  /** Server time less steady time, in ms. */
  private lead = device.now() - performance.now();
  private hidden: { steady: number; device: number } | null = null;

  constructor() {
    application.on('hide', () => {
      this.hidden = { steady: performance.now(), device: device.now() };
    });
    application.on('show', () => this.wake());
  }

  now(): number {
    return Math.round(performance.now() + this.lead);
  }

  set(time: number): void {
    this.lead = time - performance.now();
  }

  private wake(): void {
    if (!this.hidden) return;
    const slept = device.now() - this.hidden.device - (performance.now() - this.hidden.steady);
    this.lead += Math.max(0, slept);
    this.hidden = null;
  }
}
