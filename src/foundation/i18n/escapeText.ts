/** Invisible, takes no width and allows no line break. */
const joiner = '\u2060';

/**
 * Makes a text written by a player safe as a parameter of a language text and inside rich text: tags, markers and keys
 * in it show as they were typed. An invisible character after each opening sign keeps it from being read as one.
 */
export function escapeText(text: string): string {
  return text.replace(/[<#{&](?!\u2060)|^LAN(?=\.)/g, `$&${joiner}`);
}
