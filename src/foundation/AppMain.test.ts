/*
 * Exercises the application's own behaviour: return from the background, the new-day dialog, the
 * error log and the fields on the page. All tests share one `AppMain` instance and one player,
 * with fresh services put in before each test. Time moves only by fake timers and by setting the
 * server's clock, and the hooks are mocks whose calls show what the application decided.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { userData } from '../data/userData';
import { application, NodeDevice, setDevice } from '../engine/device';
import { AppMain } from './AppMain';
import { ConfigManager } from './config/ConfigManager';
import { Event } from './EventManager';
import { AppConst } from './settings/AppConst';
import { logger } from './tools/logger';

// In place before the first `Invoke`, so that the timers started there are moved by hand too.
vi.useFakeTimers();
vi.spyOn(console, 'log').mockImplementation(() => {});
vi.spyOn(console, 'error').mockImplementation(() => {});

const player = new userData();
const config = new ConfigManager();
// The game day starts at 5:00 in these tests.
config.take({ tables: { public: [{ name: 'refreshTimeDelay', value: [5] }] } });
const request = vi.fn();
const postRequest = vi.fn();
const hooks = {
  isLoggedIn: vi.fn(() => true),
  reconnect: vi.fn(),
  restart: vi.fn(),
  isInBattle: vi.fn(() => false),
  showNewDay: vi.fn(),
  globals: { TimeTool: 'tool' } as never,
};

beforeEach(() => {
  vi.clearAllMocks();
  setDevice(new NodeDevice());
  player.setUserInfo({ userId: 7, uid: 'ann' });
  player.setServerUtcOffset(0);
  // Set before the first `Invoke`, since `Init` reads it once to decide whether entries are sent.
  // `addError` reads it at every call.
  AppConst.CLIENT_ERROR_LOG_URL = 'http://log.example/api/add_client_log';
  AppMain.use(
    {
      Config: () => config,
      Event: () => Event,
      userData: () => player,
      friendData: () => ({ cleanFriendInfo: vi.fn() }) as never,
      Net: () => ({ request }) as never,
      Http: () => ({ postRequest }) as never,
    },
    hooks,
  );
  // Emptied in place, because the sender was handed this very array.
  AppMain.Invoke.errLogList.length = 0;
});

const away = (seconds: number) => {
  application.emit('hide');
  vi.advanceTimersByTime(seconds * 1000);
  application.emit('show');
};

test('a short absence checks the session, a long one restarts', () => {
  // The limit is 180 seconds: 179 still lead to a check of the session, 181 to a restart.
  away(179);
  expect(hooks.restart).not.toHaveBeenCalled();
  expect(request).toHaveBeenCalledWith(
    'game.userHandler.getClientData',
    { key: ['checkNet'] },
    expect.anything(),
    true,
  );
  // Argument 2 is the reply callback. A code of 200 stops the timer of five seconds, so six more
  // seconds bring no reconnect.
  request.mock.lastCall![2]({ code: 200 });
  vi.advanceTimersByTime(6000);
  expect(hooks.reconnect).not.toHaveBeenCalled();

  away(181);
  expect(hooks.restart).toHaveBeenCalledOnce();
  // Still the one request of the short absence: a restart sends no check.
  expect(request).toHaveBeenCalledOnce();
});

test.each([
  ['a refusal', () => request.mock.lastCall![2]({ code: 500 })],
  ['no answer', () => vi.advanceTimersByTime(5000)],
])('%s to the check reconnects', (_, answer) => {
  away(1);
  answer();
  expect(hooks.reconnect).toHaveBeenCalledOnce();
});

test('a new day is told once, when its player is here and in no battle', () => {
  // Two seconds before the game day of 1 May 2024 starts; the month counts from 0.
  const start = Date.UTC(2024, 4, 1, 4, 59, 58);
  // Lets the watch look once and gives the number of dialogs shown so far, so the expected counts
  // below add up.
  const offered = () => {
    vi.advanceTimersByTime(1000);
    return hooks.showNewDay.mock.calls.length;
  };
  // Presses the button of the latest dialog, which is what permits another one.
  const answer = () => hooks.showNewDay.mock.lastCall![0]();
  player.setServerTime(start);
  AppMain.Invoke.setDayRefreshTimer();
  expect(offered()).toBe(0);

  hooks.isInBattle.mockReturnValue(true);
  // Passes 5:00 during the battle: the day is noticed, but its dialog has to wait.
  vi.advanceTimersByTime(60_000);
  expect(offered()).toBe(0);
  hooks.isInBattle.mockReturnValue(false);
  expect(offered()).toBe(1);
  AppMain.Invoke.setDayRefreshTimer();
  expect(offered()).toBe(1);

  const home = vi.fn();
  Event.on('switch_main', home);
  answer();
  expect(home).toHaveBeenCalledWith('home');

  // The next day at 5:02:58, just past the two minutes in which the watch notices a new day by
  // itself.
  player.setServerTime(start + 86_400_000 + 3 * 60_000);
  expect(offered()).toBe(1);

  player.setServerTime(start + 2 * 86_400_000 + 5000);
  AppMain.Invoke.setDayRefreshTimer();
  expect(offered()).toBe(2);
  // Nobody is here for a day.
  player.setServerTime(start + 3 * 86_400_000 + 5000);
  // The dialog of the day before is still open, so no second one is laid over it.
  expect(offered()).toBe(2);
  answer();

  // Whoever was away then is told later.
  player.setServerTime(start + 3 * 86_400_000 + 3_600_000);
  expect(offered()).toBe(2);
  AppMain.Invoke.hearOfNewDay();
  expect([offered(), offered()]).toEqual([3, 3]);
  answer();

  // Told between midnight and 5:00, the same calendar day still has its new day.
  player.setServerTime(start + 4 * 86_400_000 - 3 * 3_600_000);
  // This leaves `lastRefreshDay` alone, so at 5:00 the watch still takes the same weekday for a
  // new one.
  AppMain.Invoke.hearOfNewDay();
  const late = offered();
  answer();
  player.setServerTime(start + 4 * 86_400_000 + 5000);
  expect([late, offered()]).toEqual([4, 5]);
  answer();
  // Whoever was in a long battle then, too.
  player.setServerTime(start + 5 * 86_400_000);
  hooks.isInBattle.mockReturnValue(true);
  AppMain.Invoke.hearOfNewDay();
  // From 4:59:58 to 5:04:58. The watch notes the day during the battle, and the dialog follows
  // although its two minutes are over.
  vi.advanceTimersByTime(300_000);
  hooks.isInBattle.mockReturnValue(false);
  expect([offered(), offered()]).toEqual([6, 6]);
});

test('errors are queued short and without secrets, at most fifty', () => {
  const { errLogList } = AppMain.Invoke;
  logger.error(`login {"uid":"ann","token":"s3cret","channelArgs":{"args":{"sign":"s3cret"}}}`);
  logger.error({ msg: { loginToken: 's3cret', id: 1 } });
  logger.error(new TypeError('no such unit'));
  logger.error('x'.repeat(2000));
  expect(JSON.stringify(errLogList)).not.toContain('s3cret');
  expect(errLogList[1].logger).toEqual({ msg: { loginToken: '***', id: 1 } });
  expect(errLogList[2]).toMatchObject({ uid: 'ann', userId: 7, logger: 'TypeError|no such unit' });
  expect(errLogList[3].logger).toHaveLength(1300);

  // With the four entries from above this makes 54, so the four oldest drop out and `error 0`
  // comes first.
  for (let i = 0; i < 50; i++) AppMain.Invoke.addError(`error ${i}`);
  expect(errLogList).toHaveLength(50);
  expect(errLogList[0].logger).toBe('error 0');
});

test('without an endpoint nothing is queued', () => {
  AppConst.CLIENT_ERROR_LOG_URL = '';
  logger.error('lost');
  expect(AppMain.Invoke.errLogList).toEqual([]);
});

test('one entry leaves every two seconds', () => {
  vi.advanceTimersByTime(2000);
  postRequest.mockClear();
  AppMain.Invoke.addError('a');
  AppMain.Invoke.addError('b');
  vi.advanceTimersByTime(2000);
  // The second entry stays in the queue for the next turn.
  expect(postRequest).toHaveBeenCalledOnce();
  expect(postRequest.mock.lastCall!.slice(0, 2)).toEqual([
    'http://log.example/api/add_client_log',
    { uid: '7', log: expect.objectContaining({ logger: 'a' }) },
  ]);
});

test('code outside the client finds the services on the page, whatever became of them there', () => {
  const page = globalThis as { AppMain?: unknown; TimeTool?: unknown };
  // Spoils both fields on purpose: reading `Invoke` writes them anew each time.
  delete page.TimeTool;
  page.AppMain = null;
  const app = AppMain.Invoke;
  expect([page.AppMain, page.TimeTool]).toEqual([app, 'tool']);
});
