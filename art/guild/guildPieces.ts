import { named } from '../draw/named';
import { cellarResident, housePieces } from './house';
import { laboratory } from './laboratory';

const pieces: Record<string, () => string> = { ...housePieces, laboratory };

/** What the guild's screens are made of; `boss20510` is who lives in the cellar. */
export function guildPicture(name: string): string | undefined {
  const [, boss] = /^boss(\d+)$/.exec(name) ?? [];
  return boss ? cellarResident(boss) : named(pieces, name)?.();
}
