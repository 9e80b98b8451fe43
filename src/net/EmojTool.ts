/**
 * Old servers store only characters of the basic plane. Every other one travels as "&#x" + its code point + ";", and
 * so does the "&" of a text that already holds "&#x", which makes decoding exact.
 */
const unstorable = /[\u{10000}-\u{10ffff}\ud800-\udfff]|&(?=#x)/gu;
const wireForm = /&#x([0-9a-f]{2,6});/g;
const emoji =
  /(?![©®™])\p{Extended_Pictographic}|\p{Emoji_Modifier}|\p{Regional_Indicator}|[\u200d\ufe0f\u20e3\u{e0020}-\u{e007f}]/gu;

const encodeText = (text: string) =>
  text.replace(unstorable, (character) => `&#x${character.codePointAt(0)!.toString(16)};`);

const decodeText = (text: string) =>
  text.includes('&#x')
    ? text.replace(wireForm, (coded, code) => {
        const point = Number.parseInt(code, 16);
        return point <= 0x10ffff ? String.fromCodePoint(point) : coded;
      })
    : text;

/** Recodes every text of a message. Parts without a change are shared with the original, not copied. */
function recode(value: unknown, text: (text: string) => string): unknown {
  if (typeof value === 'string') return text(value);
  if (value === null || typeof value !== 'object') return value;
  const original = value as Record<string, unknown>;
  let copy: Record<string, unknown> | undefined;
  for (const key of Object.keys(original)) {
    const part = original[key];
    const recoded = recode(part, text);
    if (recoded === part) continue;
    copy ??= (Array.isArray(value) ? [...value] : { ...value }) as Record<string, unknown>;
    copy[key] = recoded;
  }
  return copy ?? value;
}

/** The coding that every message text passes on its way out and in. */
export class EmojTool {
  static encodeJson<T>(message: T): T {
    return recode(message, encodeText) as T;
  }

  static decodeJson<T>(message: T): T {
    return recode(message, decodeText) as T;
  }

  static deleteEmoticon(text: string): string {
    return text.replace(emoji, '');
  }
}
