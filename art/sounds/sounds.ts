import { radioCall, soundEffect } from './effects';
import { music } from './music';
import { wavFile } from './wave';
import { weaponSound } from './weapons';

/** The WAV file of a path: music, voices and effects lie in folders of these names. */
export function sound(path: string): Uint8Array {
  const name = path.slice(path.lastIndexOf('/') + 1);
  if (/(^|\/)music\//.test(path)) return wavFile(music(name));
  if (/(^|\/)voice\//.test(path)) return wavFile(radioCall(name));
  return wavFile(weaponSound(name) ?? soundEffect(name));
}
