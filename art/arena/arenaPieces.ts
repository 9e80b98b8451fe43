/*
 * Gathers the arena's drawing functions under their names; a later spread wins duplicates.
 */
import { lineUpPieces } from './lineUp';
import { posters } from './posters';
import { ringPieces } from './ring';
import { versusPieces } from './versus';

export const arenaPieces: Record<string, () => string> = {
  ...posters,
  ...lineUpPieces,
  ...versusPieces,
  ...ringPieces,
};
