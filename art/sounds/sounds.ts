import { withLeads } from '../../src/engine/audio/track';
import { radioCall, soundEffect } from './effects';
import { mp3File } from './mp3File';
import { music, pieces } from './music';
import { rate, wavFile } from './wave';
import { weaponSound } from './weapons';

const lastOf = (path: string) => path.slice(path.lastIndexOf('/') + 1);

/** The paths of all music. */
export const songs = Object.keys(pieces).map((name) => `audio/music/${name}`);

/** The MP3 file of one of them. */
export const track = (path: string) => mp3File(withLeads(music(lastOf(path)), rate), rate);

/** The WAV file of a path: voices and effects lie in folders of these names. */
export function sound(path: string): Uint8Array {
  const name = lastOf(path);
  if (/(^|\/)voice\//.test(path)) return wavFile(radioCall(name));
  return wavFile(weaponSound(name) ?? soundEffect(name));
}
