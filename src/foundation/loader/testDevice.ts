import { NodeDevice } from '../../engine/device';

class TestDevice extends NodeDevice {
  isOffline = false;
  /** What lets a file come, by its path. */
  readonly held = new Map<string, () => void>();

  override async fetch(url: string): Promise<Response> {
    if (this.isOffline) throw new TypeError('Failed to fetch');
    if (url.endsWith('bundle.json')) return new Response('{}');
    await new Promise<void>((go) => this.held.set(url.replace('/bundles/resources/', ''), go));
    const picture = '<svg width="8" height="8">';
    const data = { bones: [], slots: [], animations: {} };
    return new Response(url.endsWith('.svg') ? picture : JSON.stringify({ data, picture }));
  }
}

/** Its files come when the test lets them go. */
export const testDevice = new TestDevice();
