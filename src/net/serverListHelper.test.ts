/*
 * Checks how the server list of an account is read, chosen from and grouped. The Http used here
 * calls back at once, so the static lists of serverListHelper are filled, or the failure reported,
 * before requestServerList returns. Those lists outlive a test, and a successful answer replaces
 * both.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { userData } from '../data/userData';
import { AppMain } from '../foundation/AppMain';
import { ConfigManager } from '../foundation/config/ConfigManager';
import { type ServerRow, ServerStatus } from './protocol/http';
import { serverListHelper } from './serverListHelper';

const now = Date.UTC(2030, 0, 10, 12);
/**
 * Open for a second, running and untagged, so that a case names only what sets its server apart.
 */
const server = (gameId: number, row: Partial<ServerRow> = {}): ServerRow => ({
  gameId,
  aliasName: '',
  status: ServerStatus.FLUENT,
  openServerTime: now - 1000,
  recommendTag: 0,
  newServerTag: 0,
  ...row,
});

function answerWith(serverList: ServerRow[], accountList: { gameId: number; lastLoginTime: number }[] = []) {
  const answer = { code: 200, utcOffset: 0, nowServerTime: now, serverList, accountList };
  AppMain.use({
    Http: () => ({ getRequest: (_url: string, _params: object, cb: (a: object) => void) => cb(answer) }) as never,
  });
  serverListHelper.requestServerList('me', () => {});
}

beforeEach(() => AppMain.use({ userData: () => userData.getInstance(), Config: () => ConfigManager.getInstance() }));

// Under 'recommended', server 3 has the tag but is in maintenance, which leaves 2. Under 'any
// open' nothing runs, so the one in maintenance is taken after all.
test.each<[string, ServerRow[], { gameId: number; lastLoginTime: number }[], number[]]>([
  [
    'last played',
    [server(3), server(7)],
    [
      { gameId: 3, lastLoginTime: 100 },
      { gameId: 7, lastLoginTime: 200 },
    ],
    [7],
  ],
  [
    'recommended',
    [server(1), server(2, { recommendTag: 1 }), server(3, { recommendTag: 1, status: ServerStatus.MAINTAIN })],
    [],
    [2],
  ],
  ['new', [server(1), server(2, { newServerTag: 1 })], [], [2]],
  ['any that runs', [server(1), server(2, { status: ServerStatus.MAINTAIN }), server(3)], [], [1, 3]],
  ['any open', [server(1, { status: ServerStatus.MAINTAIN })], [], [1]],
  [
    'none open yet',
    [server(1, { openServerTime: now + 60_000 }), server(2, { status: ServerStatus.NOT_OPEN })],
    [],
    [0],
  ],
])('automatic choice: %s', (_case, servers, accounts, expected) => {
  answerWith(servers, accounts);
  // Among equals chance decides, so a case lists the ids that may come.
  expect(expected).toContain(serverListHelper.getAutoSelectGameId());
});

test('the dialog groups open servers: played, recommended, then by area', () => {
  const untagged = server(150);
  delete (untagged as Partial<ServerRow>).recommendTag;
  answerWith([server(100), untagged, server(99, { recommendTag: 1 }), server(2)], [{ gameId: 2, lastLoginTime: 1 }]);
  const groups = serverListHelper
    .getServerListGroup()
    .map(({ area, serverList }) => [area, serverList.map((one) => one.gameId)]);
  // Server 150 has no recommendTag: Number(undefined) is NaN, not 0, so it counts as recommended,
  // while 100 with its 0 doesn't. Area 1 ends at 99, since floor(99 / 100) + 1 is 1.
  expect(groups).toEqual([
    ['role', [2]],
    ['recommend', [150, 99]],
    [1, [2, 99]],
    [2, [100, 150]],
  ]);
});

test('an answer without code 200, and no answer, fail', () => {
  for (const answer of [{ code: 500 }, '', undefined]) {
    AppMain.use({
      Http: () => ({ getRequest: (_u: string, _p: object, cb: (a: unknown) => void) => cb(answer) }) as never,
    });
    const [ok, fail] = [vi.fn(), vi.fn()];
    serverListHelper.requestServerList('me', ok, fail);
    expect([ok.mock.calls.length, fail.mock.calls.length]).toEqual([0, 1]);
  }
});
