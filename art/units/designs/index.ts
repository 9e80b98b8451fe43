/*
 * Merges the design tables into a single lookup by numeric id.
 */
import { beamNets } from './beamNet';
import { blackEngines } from './blackEngine';
import { crystalCores } from './crystalCore';
import type { Designs } from './Design';
import { hydrocarbons } from './hydrocarbon';
import { lightFrames } from './lightFrame';
import { robotDesigns } from './robots';
import { subReactors } from './subReactor';

/**
 * Ids must be unique across the tables: on a clash the later spread silently replaces the whole
 * earlier entry.
 */
export const designs: Designs = {
  ...crystalCores,
  ...subReactors,
  ...hydrocarbons,
  ...lightFrames,
  ...blackEngines,
  ...beamNets,
  ...robotDesigns,
};
