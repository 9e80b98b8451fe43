import { type Box, type Piece, picture } from '../../foundation/layout/pieces';

/** A place on the screen of 1280 x 720, which keeps to the middle of longer and higher ones. */
export const at = (x: number, y: number): Box => ({ centerX: x - 640, centerY: 360 - y });

/** A light that is still out. */
export const shine = (name: string, width: number, height: number, place: Box): Piece =>
  picture(name, 'ui/glow', { width, height, shines: true, opacity: 0, ...place });
