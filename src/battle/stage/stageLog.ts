import { logger } from '../../foundation/tools/logger';

const told = new Set<string>();

/** What a battle lacks: told once, however often it is missed. */
export const stageLog = {
  error(fault: string): void {
    if (told.has(fault)) return;
    told.add(fault);
    logger.error(`battle: ${fault}`);
  },

  /** A new stage tells everything again. */
  clear(): void {
    told.clear();
  },
};
