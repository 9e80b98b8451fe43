/** "0" and an empty cell name nothing. */
export const named = (cell: string | number | null | undefined): string => (cell && cell !== '0' ? String(cell) : '');

/** Enemies strike in the manner of their family, whoever's skill it is: "hit_gun_2" becomes "hit_gun_kitchen". */
export const inFamily = (effects: string, family: string): string =>
  family ? effects.replace(/_[1-6](?=[,|]|$)/g, `_${family}`) : effects;

/** "a,b|c": a and b with the first hit, c with the second; a hit without a part of its own takes the first. */
export function hitEffects(spec: string | null, index: number): string[] {
  const variants = named(spec).split('|');
  return (variants[index] ?? variants[0])
    .split(',')
    .map((name) => name.trim())
    .filter(Boolean);
}
