/*
 * Checks masking and detection together on the same small set of blocked words.
 */
import { expect, test } from 'vitest';
import { SensitiveWordFilter } from './SensitiveWordFilter';

// The longest word wins: "BadWord" gets seven stars, not three. An emoji counts as one character
// and gets one star.
test.each([
  ['a plain text 你好', 'a plain text 你好'],
  ['BadWord, badge', '*******, ***ge'],
  ['xx坏蛋yy', 'xx**yy'],
  ['ｂａＤ', '***'],
  ['ba😈d', 'ba*d'],
  ['ba', 'ba'],
])('%s', (text, masked) => {
  const filter = new SensitiveWordFilter();
  for (const word of ['bad', 'badword', '坏蛋', '😈', '']) filter.addWord(word);
  expect(filter.replaceSensitiveWord(text)).toBe(masked);
  expect(filter.containsBadWords(text)).toBe(text !== masked);
});
