/** "0" and an empty cell name nothing. */
export const named = (cell: string | number | null | undefined): string => (cell && cell !== '0' ? String(cell) : '');

/** "a,b|c": a and b with the first hit, c with the second; a hit without a part of its own takes the first. */
export function hitEffects(spec: string | null, index: number): string[] {
  const variants = named(spec).split('|');
  return (variants[index] ?? variants[0])
    .split(',')
    .map((name) => name.trim())
    .filter(Boolean);
}
