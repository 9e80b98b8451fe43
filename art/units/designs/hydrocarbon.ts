import type { Designs } from './Design';

export const hydrocarbons: Designs = {};
