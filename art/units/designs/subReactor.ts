import type { Designs } from './Design';

export const subReactors: Designs = {};
