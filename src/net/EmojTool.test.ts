/*
 * Checks that message texts survive encoding and decoding unchanged, that messages are copied no
 * more than needed, and that emoji can be stripped from a text.
 */
import { expect, test } from 'vitest';
import { EmojTool } from './EmojTool';

// Texts that already look coded are the hard cases: "&#x26;#x41;" travels as "&#x26;#x26;#x41;"
// and must lose just one layer on its return.
test.each([
  'plain text, 中文 & more',
  'mech 🤖 and family 👨‍👩‍👧',
  'already coded: &#x1f916; &#x; &#xzz; &amp;#x1f916;',
  '&#x26;#x41; 🤖&#x',
  'half a pair \ud83e and \udd16',
])('%j comes back as it was', (text) => {
  const coded = EmojTool.encodeJson({ list: [{ text }] });
  expect(coded.list[0].text).not.toMatch(/[\u{10000}-\u{10ffff}\ud800-\udfff]/u);
  expect(EmojTool.decodeJson(coded)).toEqual({ list: [{ text }] });
});

test('a message without such texts is not copied, and the original never changes', () => {
  const plain = { id: 1, rows: [{ name: 'a' }] };
  // `toBe` compares identity, so an equal copy would fail.
  expect(EmojTool.encodeJson(plain)).toBe(plain);
  const withEmoji = { rows: [{ name: '🤖' }] };
  EmojTool.encodeJson(withEmoji);
  expect(withEmoji.rows[0].name).toBe('🤖');
});

test('emoji go, letters, digits and signs stay', () => {
  // The spaces on both sides of a removed emoji stay, hence the two before "#1".
  expect(EmojTool.deleteEmoticon('Steel🤖 Wolves 👨‍👩‍👧 #1 🇫🇷👍🏽™ 狼')).toBe('Steel Wolves  #1 ™ 狼');
});
