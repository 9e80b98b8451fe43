import { named } from '../draw/named';
import { cellarPieces, largeResident, smallResident } from './cellar';
import { housePieces } from './house';
import { junglePieces, statue } from './jungle';
import { laboratory } from './laboratory';
import { lander } from './lander';
import { wreckPieces } from './wreck';

const pieces: Record<string, () => string> = {
  ...housePieces,
  ...cellarPieces,
  ...junglePieces,
  ...wreckPieces,
  laboratory,
  lander,
};

/** What the guild's screens are made of; `boss20510` is who lives in the cellar, `giant20510` the same from near, `statue20510` of stone. */
export function guildPicture(name: string): string | undefined {
  const [, size, boss] = /^(boss|giant|statue)(\d+)$/.exec(name) ?? [];
  return boss ? { boss: smallResident, giant: largeResident, statue }[size]!(boss) : named(pieces, name)?.();
}
