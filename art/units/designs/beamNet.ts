import type { Designs } from './Design';

export const beamNets: Designs = {};
