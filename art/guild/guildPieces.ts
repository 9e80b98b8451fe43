import { named } from '../draw/named';
import { cellarPieces, largeResident, smallResident } from './cellar';
import { housePieces } from './house';
import { laboratory } from './laboratory';

const pieces: Record<string, () => string> = { ...housePieces, ...cellarPieces, laboratory };

/** What the guild's screens are made of; `boss20510` is who lives in the cellar, `giant20510` the same from near. */
export function guildPicture(name: string): string | undefined {
  const [, size, boss] = /^(boss|giant)(\d+)$/.exec(name) ?? [];
  if (boss) return size === 'boss' ? smallResident(boss) : largeResident(boss);
  return named(pieces, name)?.();
}
