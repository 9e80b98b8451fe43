/*
 * Sets the browser as the device, then offers the benchmarks by name through `window.load`.
 */
import { setDevice } from '../../../src/engine/device';
import { BrowserDevice } from '../../../src/engine/view/browser/BrowserDevice';

// The client reads the device while it loads.
setDevice(new BrowserDevice());

/**
 * Imported on demand, since a static import would be evaluated before `setDevice` has run.
 */
const benches = {
  tree: () => import('./tree'),
  list: () => import('./list'),
  stage: () => import('./stage'),
  salvo: () => import('./salvo'),
  screens: () => import('./screens'),
  battle: () => import('./battle'),
  draws: () => import('./draws'),
  firstFight: () => import('./firstFight'),
};

export type Benches = { [Name in keyof typeof benches]: Awaited<ReturnType<(typeof benches)[Name]>> };

declare global {
  interface Window {
    load(name: keyof Benches): Promise<Benches[keyof Benches]>;
  }
}

window.load = (name) => benches[name]();
