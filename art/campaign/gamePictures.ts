import { named } from '../draw/named';
import { icon } from '../icons/icons';
import { gameHelps } from './gameHelps';
import { gamePlaces } from './gamePlaces';
import { lockPieces, lockSymbol } from './lockPieces';

/** Whatever the small games of the story show. */
export function gamePicture(name: string): string {
  if (/^[a-e](_\d)?$/.test(name)) return lockSymbol(name);
  const place = /^place_(\w+)$/.exec(name)?.[1];
  if (place) return (named(gamePlaces, place) ?? gamePlaces.lock)();
  const help = /^help_(\w+)$/.exec(name)?.[1];
  if (help) return (named(gameHelps, help) ?? gameHelps.decipher1)();
  return named(lockPieces, name)?.() ?? icon(name);
}
