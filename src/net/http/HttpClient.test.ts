/*
 * Runs HttpClient against a mocked device.fetch and fake timers, so no network or real waiting is
 * involved. The tests check what the callback receives and what fetch was given; afterEach then
 * demands that no wait mask and no address in flight remain.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { device } from '../../engine/device';
import { Wait } from '../../foundation/dialogs/Wait';
import { HttpClient, RequestMethod } from './HttpClient';
import { HttpHelper } from './HttpHelper';

const fetched = vi.spyOn(device, 'fetch');

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'error').mockImplementation(() => {});
});

afterEach(() => {
  vi.useRealTimers();
  expect([Wait.isShown, HttpClient.requestUrl]).toEqual([false, []]);
});

test.each([
  ['{"code":200,"name":"&#x1f916;"}', { code: 200, name: '🤖' }],
  ['<html>Bad Gateway</html>', ''],
  ['', ''],
])('the answer %j reaches the caller as %j', async (text, expected) => {
  // The status is 502 in every row, yet the first still yields its JSON: the text decides, not the
  // status.
  fetched.mockResolvedValueOnce(new Response(text, { status: 502 }));
  const cb = vi.fn();
  await HttpClient.httpRequest('http://host/a', RequestMethod.Post, { empty: '', kind: 'x' }, { name: '🤖' }, cb);
  expect(cb.mock.calls).toEqual([[expected]]);
  // Arrays must match in length here, so the empty header was dropped, not sent blank.
  expect(fetched.mock.lastCall?.[1]).toMatchObject({ body: '{"name":"&#x1f916;"}', headers: [['kind', 'x']] });
});

test('a host that never answers is given up after 30 s, once; a GET carries its parameters in the address', async () => {
  fetched.mockImplementationOnce(
    (_url, init) =>
      new Promise((_, reject) => init?.signal?.addEventListener('abort', () => reject(init.signal?.reason))),
  );
  const cb = vi.fn();
  new HttpHelper().getRequest('http://host/a', { uid: '🤖&b' }, cb);
  await vi.advanceTimersByTimeAsync(29_900);
  expect([cb.mock.calls.length, Wait.isShown]).toEqual([0, true]);
  // Only 100 ms were left to the limit; the rest would expose a second callback.
  await vi.advanceTimersByTimeAsync(60_000);
  expect(cb.mock.calls).toEqual([[undefined]]);
  // `🤖` first becomes `&#x1f916;` and is then percent-encoded; the plain `&` just becomes `%26`.
  expect(fetched.mock.lastCall).toMatchObject([
    'http://host/a?uid=%26%23x1f916%3B%26b',
    { method: 'GET', body: undefined },
  ]);
});
