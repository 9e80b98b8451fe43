/*
 * Checks which address a request is counted under, and how many new accounts one address may
 * begin. The second test poses as another computer through the forwarded header, which counts
 * because the connection itself comes from this one.
 */
import type { IncomingMessage } from 'node:http';
import { expect, test } from 'vitest';
import { visitorOf } from '../http/visitorOf';
import { startTestServer } from '../startTestServer';
import { TestPlayer } from '../TestPlayer';

// Of an IPv6 address the first 56 bits remain, so `2ff` in the fourth group becomes `200`.
test.each([
  ['203.0.113.7', undefined, '203.0.113.7'],
  ['::1', undefined, '::1'],
  // Only the proxy's own word counts, which it adds last.
  ['127.0.0.1', '1.1.1.1, 203.0.113.7', '203.0.113.7'],
  ['203.0.113.7', '1.1.1.1', '203.0.113.7'],
  ['2001:db8:1:2ff:3:4:5:6', undefined, '2001:db8:1:200'],
  ['127.0.0.1', '2001:DB8::6', '2001:db8:0:0'],
])('who asks from %s (%s) comes from %s', (remoteAddress, forwarded, visitor) => {
  const headers = { 'x-forwarded-for': forwarded };
  expect(visitorOf({ socket: { remoteAddress }, headers } as unknown as IncomingMessage)).toBe(visitor);
});

test('from another computer come only so many new accounts, and those who are known', async () => {
  const server = await startTestServer();
  const player = await TestPlayer.connect(server.port, { 'X-Forwarded-For': '203.0.113.7' });
  const login = async (uid: string, by = player) =>
    (await by.request('connector.entryHandler.login', { uid, gameId: 1 })).code;
  const codes = new Set<number>();
  for (let i = 0; i < 60; i++) codes.add(await login(`visitor ${i}`));
  // Sixty accounts may begin at once and one more each minute, so the 61st gets 429, while
  // `visitor 5` already exists.
  expect([[...codes], await login('one more'), await login('visitor 5')]).toEqual([[200], 429, 200]);
  // Without the header this is the server's own computer, which has no limit.
  const owner = await TestPlayer.connect(server.port);
  for (let i = 0; i < 61; i++) expect(await login(`tester ${i}`, owner)).toBe(200);
  await server.close();
});
