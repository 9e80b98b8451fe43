import { lineUpPieces } from './lineUp';
import { posters } from './posters';

export const arenaPieces: Record<string, () => string> = { ...posters, ...lineUpPieces };
