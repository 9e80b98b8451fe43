import type { AttrMap } from './rows';

/** What passive skills do in battle beside raising attributes, in ten-thousandths. */
export const talents = [
  /** Chance to strike once more after a basic attack. */
  'double_hit',
  /** Chance to attack another enemy after defeating one. */
  'chase',
  /** Share of an attack on a single ally that it takes upon itself. */
  'cover',
  /** Share of the damage it takes that goes back to the attacker. */
  'thorns',
  /** Share of the damage it deals that repairs it. */
  'leech',
  /** Once a fight it comes back, with this share of its HP. */
  'rebirth',
  /** Plating to start with, as a share of its HP. */
  'plating',
  /** Share of its HP that it gets back after being hit. */
  'mend',
] as const;
export type Talent = (typeof talents)[number];

const isTalent = (name: string): name is Talent => (talents as readonly string[]).includes(name);

/** Attributes and talents of one passive skill, each on its own. */
export function sorted(passive: AttrMap): { value: AttrMap; talent: AttrMap } {
  const pick = (isWanted: (name: string) => boolean) =>
    Object.fromEntries(Object.entries(passive).filter(([name]) => isWanted(name)));
  return { value: pick((name) => !isTalent(name)), talent: pick(isTalent) };
}
