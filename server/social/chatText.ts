import { settingsOf } from '../../src/foundation/config/Tables';
import { EmojTool } from '../../src/net/EmojTool';
import { configTables } from '../rules/tables';
import { wordFilter } from './wordFilter';

const [longest] = settingsOf(configTables, 'chatConfig').text_length;

/** Nobody sees them, but by them an emoji has several parts, a flag its country and a word its letters apart. */
const joiners = [
  /(?<=\p{Extended_Pictographic}[\ufe0f\u{1f3fb}-\u{1f3ff}]?)\u200d(?=\p{Extended_Pictographic})/u,
  /(?<=\u{1f3f4}[\u{e0061}-\u{e007f}]*)[\u{e0061}-\u{e007f}]/u,
  /(?<=[\u0600-\u0dff])[\u200c\u200d](?=[\u0600-\u0dff])/u,
].map(({ source }) => source);
/** Marks that turn the direction of what follows, and letters that only take room. */
const tricks = new RegExp(`(?!${joiners.join('|')})[\\p{Cc}\\p{Cf}\\u115f\\u1160\\u2800\\u3164\\uffa0]`, 'gu');
/** No language stacks more of them. */
const stackedAccents = /(\p{M}{3})\p{M}+/gu;

const visible = /[^\s\p{M}]/u;

/** What somebody wrote, as others will read it: one line of plain characters; empty when nothing of it can be seen. */
export function plainText(written: string, most: number): string {
  const plain = EmojTool.decodeJson(written)
    // Whatever lies far behind the end costs no more work.
    .slice(0, most * 8)
    .normalize('NFC')
    .replace(/\s+/gu, ' ')
    .replace(tricks, '')
    .replace(stackedAccents, '$1')
    .trim();
  return visible.test(plain) ? [...plain].slice(0, most).join('').trimEnd() : '';
}

/** The same for what is said, as clients code it: blocked words are covered. */
export const chatText = (written: string, most = longest): string =>
  EmojTool.encodeJson(wordFilter.replaceSensitiveWord(plainText(written, most)));
