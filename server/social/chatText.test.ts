/*
 * Pins down what a reader sees of a chat line, one row for each kind of input. Each row takes the
 * same road: the text is coded the way `chatText` expects it, cleaned with the real table settings
 * and word filter, then decoded and compared.
 */
import { expect, test } from 'vitest';
import { EmojTool } from '../../src/net/EmojTool';
import { chatText } from './chatText';

test.each([
  ['a plain line', 'Bring  buckets.\n', 'Bring buckets.'],
  ['Vietnamese, however it was typed', 'Chào hạm trưởng'.normalize('NFD'), 'Chào hạm trưởng'],
  ['an emoji of several parts', 'Hi 👩‍🚀👍🏽 ❤️', 'Hi 👩‍🚀👍🏽 ❤️'],
  ['as many emoji as letters', '🚀'.repeat(90), '🚀'.repeat(80)],
  ['a blocked word in letters of another kind', '𝐟𝐮𝐜𝐤 🚀', '**** 🚀'],
  ['what looks like a coded one', 'Tom &#x41; Jerry', 'Tom &#x41; Jerry'],
  [
    'the flag of Scotland',
    '🏴\u{e0067}\u{e0062}\u{e0073}\u{e0063}\u{e0074}\u{e007f}',
    '🏴\u{e0067}\u{e0062}\u{e0073}\u{e0063}\u{e0074}\u{e007f}',
  ],
  ['Persian, whose letters stand apart in a word', 'می\u200cخواهم', 'می\u200cخواهم'],
  ['marks that turn the line round', 'abc\u202edef\u2066ghi\u200f', 'abcdefghi'],
  ['accents stacked to the next line', `e${'\u0301'.repeat(40)}h`, 'é\u0301\u0301\u0301h'],
  ['what takes room and shows nothing', ' \u3164\u200b\u2800\u115f\u0301\ufe0f ', ''],
  ['ten thousand characters', '测'.repeat(10_000), '测'.repeat(80)],
  ['markup, which is no markup here', '<color=#ff0000>x</c>', '<color=#ff0000>x</c>'],
])('%s', (_, written, read) => {
  // The rows that end in 80 repeats lean on the limit in the chat table. It counts code points, so
  // a rocket of two UTF-16 units counts once.
  expect(EmojTool.decodeJson(chatText(EmojTool.encodeJson(written)))).toBe(read);
});
