/*
 * Turns a name into a picture by its form: lock symbols first, then places, helps and corridors,
 * then the loose pieces, and at last an icon.
 */
import { named } from '../draw/named';
import { icon } from '../icons/icons';
import { gameHelps } from './gameHelps';
import { gamePlaces } from './gamePlaces';
import { gatePieces } from './gatePieces';
import { lockPieces, lockSymbol } from './lockPieces';
import { corridor, tunnelPieces } from './tunnelPieces';

/** Whatever the small games of the story show. */
export function gamePicture(name: string): string {
  if (/^[a-e](_\d)?$/.test(name)) return lockSymbol(name);
  const place = /^place_(\w+)$/.exec(name)?.[1];
  if (place) return (named(gamePlaces, place) ?? gamePlaces.lock)();
  const help = /^help_(\w+)$/.exec(name)?.[1];
  if (help) return (named(gameHelps, help) ?? gameHelps.decipher1)();
  // Without a match both stay undefined. `ways` is still text here, so that `way0` counts as a
  // corridor too.
  const [, ways, isLit] = /^way(\d+)(_lit)?$/.exec(name) ?? [];
  if (ways) return corridor(Number(ways), isLit !== undefined);
  return named({ ...lockPieces, ...tunnelPieces, ...gatePieces }, name)?.() ?? icon(name);
}
