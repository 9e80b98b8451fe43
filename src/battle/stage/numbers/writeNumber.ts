import type { Skeleton } from '../../../engine/skeleton/Skeleton';

/** How figures are written and move; each is an animation of their skeleton too. */
export type NumberKind = 'hit' | 'critical' | 'heal' | 'effect' | 'shield';

/** The boxes of two neighbouring signs overlap by so much: room for edges and for the slant of the letters. */
const overlap = 12;
/** The star behind a critical number is drawn for one of this width. */
const starWidth = 150;

/** Sets the signs of a number side by side, its middle on the skeleton's root. Gives back its width. */
export function writeNumber(skeleton: Skeleton, kind: NumberKind, text: string): number {
  const { attachments = {} } = skeleton.skeletonData?.data ?? {};
  const written = attachments['0'] ?? {};
  const widthOf = (sign: string) => (written[kind + sign]?.width ?? overlap) - overlap;
  const signs = [...text].filter((sign) => written[kind + sign]);
  const width = signs.reduce((sum, sign) => sum + widthOf(sign), 0);
  let x = -width / 2;
  signs.forEach((sign, i) => {
    const slot = skeleton.findSlot(String(i));
    const bone = skeleton.findBone(String(i));
    if (!slot || !bone) return;
    slot.attachment = kind + sign;
    bone.x = x;
    x += widthOf(sign);
  });
  const star = skeleton.findBone('star');
  if (star) star.scaleX = width / starWidth;
  return width;
}
