import { lineUpPieces } from './lineUp';
import { posters } from './posters';
import { versusPieces } from './versus';

export const arenaPieces: Record<string, () => string> = { ...posters, ...lineUpPieces, ...versusPieces };
