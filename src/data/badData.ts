import { logger } from '../foundation/tools/logger';

const reported = new Set<string>();

/** Server data that doesn't fit the tables is left out or shown as unknown, and told once, not at every redraw. */
export function reportBadData(fault: string): void {
  if (reported.has(fault)) return;
  reported.add(fault);
  logger.warn(`bad data: ${fault}`);
}
