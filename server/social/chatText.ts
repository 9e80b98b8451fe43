import { settingsOf } from '../../src/foundation/config/Tables';
import { configTables } from '../rules/tables';
import { wordFilter } from './wordFilter';

const [longest] = settingsOf(configTables, 'chatConfig').text_length;

/** Marks that turn the direction of what follows, and letters that only take room. */
const tricks = /[\p{Cc}\p{Cf}\u115f\u1160\u2800\u3164\uffa0]/gu;
/** What holds an emoji of several parts together, and tells how to draw it. */
const joinersOfEmoji =
  /(?<=\p{Extended_Pictographic}[\ufe0f\u{1f3fb}-\u{1f3ff}]?)\u200d(?=\p{Extended_Pictographic})/gu;
const keptJoiner = '\ue000';
/** No language stacks more of them. */
const stackedAccents = /(\p{M}{3})\p{M}+/gu;

const visible = /[^\s\p{M}]/u;

/** What somebody wrote as others will read it: one line of plain characters; empty when nothing of it can be seen. */
export function plainText(written: string, most: number): string {
  const plain = written
    // Whatever lies far behind the end costs no more work.
    .slice(0, most * 8)
    .normalize('NFC')
    .replaceAll(keptJoiner, '')
    .replace(joinersOfEmoji, keptJoiner)
    .replace(/\s+/gu, ' ')
    .replace(tricks, '')
    .replaceAll(keptJoiner, '\u200d')
    .replace(stackedAccents, '$1')
    .trim();
  return visible.test(plain) ? [...plain].slice(0, most).join('').trimEnd() : '';
}

/** The same for what is said: blocked words are covered. */
export const chatText = (written: string): string => wordFilter.replaceSensitiveWord(plainText(written, longest));
