/*
 * Checks that wanted letters are gathered into one request, asked for again after a failure and
 * handed to the page as faces, and that a range finds its letters in a text. A false clock,
 * `fetch`, `FontFace` and `document` take the place of browser and network.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { device } from '../../device';
import { LaterFace, lettersIn } from './LaterFace';

afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('the letters of a turn come together and once, and again until the network brings them', async () => {
  vi.useFakeTimers();
  const asked: string[] = [];
  const arrived = vi.fn();
  let isOffline = true;
  vi.spyOn(device, 'fetch').mockImplementation(async (url) => {
    asked.push(url);
    if (isOffline) throw new Error('lost');
    // The answer holds its own address, so the file of a face tells which request brought it.
    return new Response(url);
  });
  class FontFace {
    constructor(
      _family: string,
      readonly file: ArrayBuffer,
      readonly look: { unicodeRange: string },
    ) {}
    load = async () => this;
  }
  const fonts = new Set<FontFace>();
  vi.stubGlobal('FontFace', FontFace);
  vi.stubGlobal('document', { fonts });
  const address = (weight: number, letters: string) => `${weight}?${letters}`;
  const letters = { family: 'Noto', range: 'U+4E00-9FFF', weights: [700] as const, address };
  const face = new LaterFace(letters, 700, arrived);

  for (const letter of '机库机') face.want(letter);
  await vi.advanceTimersByTimeAsync(1000);
  isOffline = false;
  // The first try fails at once and the next comes 5000 ms later; 1000 + 6000 ms lie beyond that.
  await vi.advanceTimersByTimeAsync(6000);
  expect(arrived).toHaveBeenCalledOnce();
  for (const letter of '机甲') face.want(letter);
  await vi.advanceTimersByTimeAsync(1);
  // The codes are sorted, so 库 (5e93) stands before 机 (673a). 机 was asked for already, so the last
  // request has only 甲 (7532).
  expect(asked).toEqual(['700?5e93,673a', '700?5e93,673a', '700?7532']);
  expect([...fonts].map(({ file, look }) => [new TextDecoder().decode(file), look.unicodeRange])).toEqual([
    ['700?5e93,673a', 'U+5e93,U+673a'],
    ['700?7532', 'U+7532'],
  ]);
});

test('a range tells its letters', () => {
  const letters = lettersIn('U+25C6,U+1EA0-1EF9');
  expect([...'◆ếa机'].map((letter) => letters.test(letter))).toEqual([true, true, false, false]);
});
