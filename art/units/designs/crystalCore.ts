import type { Designs } from './Design';

export const crystalCores: Designs = {};
