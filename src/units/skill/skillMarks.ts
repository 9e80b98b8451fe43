import { color } from '../../foundation/layout/look';
import { type Box, fill, type Piece } from '../../foundation/layout/pieces';

/** A full mark stands for an active skill, a hollow one for a passive one. */
const mark = { width: 9, height: 9, angle: 45 };

export const activeMark = (place: Box): Piece => fill('_skill_active', color.text, { ...mark, ...place });
export const passiveMark = (place: Box): Piece =>
  fill('_skill_passive', color.text, { ...mark, ...place }, [fill('hole', color.ink, { width: 5, height: 5 })]);
