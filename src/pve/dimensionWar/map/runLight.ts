import { type Piece, picture } from '../../../foundation/layout/pieces';
import { DimensionWarHelper } from '../DimensionWarHelper';

/** Behind each gate the city lies under another sun. What is lit by it on the map, and who shows in the glass. */
const suns: Record<number, { glow: string; glass: string }> = {
  1: { glow: '#c8f088', glass: '#a4ec5a' },
  2: { glow: '#ffd98a', glass: '#f2b24a' },
  3: { glow: '#ffa0b4', glass: '#ff6a8a' },
};

const runNow = () => DimensionWarHelper.getDimensionWarData().difficulty ?? 1;

export const sunOf = (run = runNow()) => suns[run];

/** A picture of the place in the light of a run. */
export const inLight = (name: string, run = runNow()): string => `ui/dimension/${name}${run > 1 ? `_${run}` : ''}`;

export const litPicture =
  (name: string, of: string, look: Parameters<typeof picture>[2]): Piece =>
  () =>
    picture(name, inLight(of), look)();
