import type { IncomingMessage } from 'node:http';
import { isIPv6 } from 'node:net';

export const isThisComputer = (address: string) => /^(::ffff:)?127\.|^::1$/.test(address);
const groups = 8;

/** Where a request comes from. A proxy on this computer names who asked it, last of all. */
export function visitorOf({ socket, headers }: IncomingMessage): string {
  const address = socket.remoteAddress ?? '';
  const named =
    isThisComputer(address) &&
    String(headers['x-forwarded-for'] ?? '')
      .split(',')
      .at(-1)
      ?.trim();
  return networkOf(named || address);
}

/** Whoever has one IPv6 address has billions, and a line at home 256 networks of them (a "/56"): all of these count as one. */
export function networkOf(address: string): string {
  if (!isIPv6(address) || address.includes('.') || isThisComputer(address)) return address;
  const [before, after] = address.split('::').map((part) => part.split(':').filter(Boolean));
  const gap = after ? Array(groups - before.length - after.length).fill('0') : [];
  const [first, second, third, fourth] = [...before, ...gap, ...(after ?? [])].map((group) =>
    Number.parseInt(group, 16),
  );
  return [first, second, third, fourth & 0xff00].map((group) => group.toString(16)).join(':');
}
