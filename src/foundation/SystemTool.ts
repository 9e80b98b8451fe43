import { device } from '../engine/device';

export class SystemTool {
  /** A parameter of the page's address, named in any letter case; null without it or outside a browser. */
  static getUrlParamValue(name: string): string | null {
    if (device.kind !== 'browser') return null;
    const [, query = ''] = /\?([^#]*)/.exec(device.address) ?? [];
    for (const pair of query.split('&')) {
      const end = pair.indexOf('=');
      if (end < 0 || pair.slice(0, end).toLowerCase() !== name.toLowerCase()) continue;
      const value = pair.slice(end + 1);
      try {
        // As a whole address: escapes of "&", "=" or "/" stay as they are.
        return decodeURI(value);
      } catch {
        return value;
      }
    }
    return null;
  }
}
