import type { IncomingHttpHeaders, IncomingMessage } from 'node:http';
import { isIP } from 'node:net';
import { hostname } from 'node:os';

/**
 * Whether a request comes from the game's own page. Any other page that is open in the same browser could play in the
 * player's name, if it were let in under its own origin or under a name that it has pointed at this computer.
 */
export type OwnAddress = (request: IncomingMessage) => boolean;

/** Numbers and this computer's own names always lead here; `host` is where the server listens. */
export function ownAddress(host: string, publicName?: string): OwnAddress {
  const names = ['localhost', hostname(), `${hostname()}.local`, host, publicName ?? 'localhost'];
  const known = new Set(names.map((name) => name.toLowerCase()));
  const isKnown = ({ hostname }: URL) => known.has(hostname) || isIP(hostname.replace(/^\[|\]$/g, '')) !== 0;
  return ({ headers }) => {
    const asked = read(`http://${headers.host}`);
    if (!asked || !isKnown(asked) || isFromElsewhere(headers)) return false;
    if (headers.origin === undefined) return true;
    const from = read(headers.origin);
    // A proxy in front may ask under another name than the page was opened with.
    return from !== undefined && (from.host === asked.host || from.hostname === publicName?.toLowerCase());
  };
}

/** A picture, script or request on another site's page; whoever follows a link from there comes to play. */
const isFromElsewhere = (headers: IncomingHttpHeaders) =>
  ['cross-site', 'same-site'].includes(String(headers['sec-fetch-site'])) && headers['sec-fetch-mode'] !== 'navigate';

/** The address under which the page was opened: the socket is there too. */
export function addressOfPage({ headers: { host, origin } }: IncomingMessage): URL {
  return new URL(origin ?? `http://${host}`);
}

function read(address: string): URL | undefined {
  return URL.canParse(address) ? new URL(address) : undefined;
}
