/*
 * Runs the real home screen against a test client and checks which buttons show, what they count
 * down, what the chat line accepts and what comes to rest under a full screen. One client and one
 * screen serve all the tests, so player progress and activity lists carry over from one to the
 * next, and the order matters. Most tests change the data or the clock first, then emit the event
 * that the screen listens to, and read the nodes by name. Where the server or a loader has to
 * answer, `client.pass` waits for the condition.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { ActivityHelper } from '../../activity/ActivityHelper';
import { ActivityTag, ActivityType } from '../../activity/activities';
import { netTaskHelper } from '../../activity/tasks/netTaskHelper';
import { taskData } from '../../activity/tasks/taskData';
import { hooks } from '../../app/services';
import { startTestClient } from '../../app/startTestClient';
import { Reminder } from '../../data/reminders/Reminder';
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { assets } from '../../engine/assets/assets';
import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { Skeleton } from '../../engine/skeleton/Skeleton';
import { tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { Wait } from '../../foundation/dialogs/Wait';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { day, minute } from '../../foundation/tools/Calendar';
import type { ActivityInfo } from '../../net/protocol';
import { serverListHelper } from '../../net/serverListHelper';
import type { GiftOffer } from '../../shop/offers/specialGiftHelper';
import { areas } from '../navigation/areas';
import { isFirstPayOpen, isLaunchOfferOpen, offerTimeLeft } from './offers';

const hour = 60 * minute;
/**
 * Set once in `beforeAll` and shared by every test.
 */
let client: Awaited<ReturnType<typeof startTestClient>>;
let home: Node;

beforeAll(async () => {
  client = await startTestClient();
  const root = game.root.getChildByName('Canvas');
  // Loaded through the game's own loader under the canvas, so the screen goes through its usual
  // start. The wait below also covers the unit's skeleton, which arrives later than the prefab.
  home = (await AppMain.Invoke.Loader.promiseLoadPrefab('mainScene/prefabs/basePrefab', root)).prefabNode;
  // A newcomer's events come later than the screen.
  await client.pass(() => home.find('_hero3d')!.active && home.find('_btn_seven')!.active);
});
afterAll(() => client.stop());

/**
 * The assertion only quiets the compiler: a misspelt name fails where the result is used.
 */
const at = (name: string) => home.find(name)!;
/**
 * Tests write into the record that this returns, and the rules under test read those writes.
 */
const info = () => AppMain.Invoke.userData.getUserInfo();
/**
 * Base of the made-up activities. Its id 7 returns in the keys of the claimed rewards, `<type>-7`.
 */
const running = { activityId: 7, name: '', limitTime: 0, btnSort: 0, createTime: 0, dataList: {} };
/**
 * `timeLeft` is in milliseconds from the current server time, as an offer stores its end and not
 * its duration.
 */
const offer = (timeLeft: number, buyCount = 0): GiftOffer => ({
  giftid: 1,
  time: AppMain.Invoke.userData.getServerTime() + timeLeft,
  buyCount,
});

test('a newcomer has the button of the seven days; those of the other running events come as the story goes on', async () => {
  const shown = ['_btn_seven', '_btn_jingcaihuodong', '_btn_xsjt', '_btn_xianshihuodong', '_btnLimitTimeOpenServer'];
  // Only the first name is active at this point; the four others are the control group for the
  // step in the story below.
  expect(shown.map((name) => at(name).active)).toEqual([true, false, false, false, false]);
  await client.request('game.testHandler.setPlayer', { threadId: 10_010 });
  // The new state comes from the server, hence a wait instead of an immediate check.
  await client.pass(() => shown.every((name) => at(name).active));
});

test('a new day brings its events, and counts the dots anew', async () => {
  // The list is emptied by hand, so that the button can come back only with a fresh list.
  ActivityHelper.ChangeActivityList({ activityList: [] });
  // This event makes the screen redraw at once, without a word from the server.
  Event.emit(EventKeyEnum.unlock_cfgids, []);
  expect(at('_btn_seven').active).toBe(false);
  // Moves the server's clock on by a day; the wait below passes once its new list has brought the
  // button back.
  AppMain.Invoke.Net.request('game.testHandler.passTime', { hours: 24 }, () => {});
  await client.pass(() => at('_btn_seven').active);

  hooks.showNewDay(() => {});
  await client.pass(() => game.root.find('_btnR'));
  // The spy comes after the dialog has opened, so it counts just the recount that the tap causes.
  const recount = vi.spyOn(ReminderProxy, 'changeAllReminder');
  game.touch.tap(game.root.find('_btnR')!);
  expect(recount).toHaveBeenCalledOnce();
});

test('features come in whole rows: what is open, then what opens next; without its screen nothing is open', () => {
  // Every feature seems to have its screen, which leaves the level to decide what is open.
  const hasScreen = vi.spyOn(assets, 'hasPrefab').mockReturnValue(true);
  const level = vi.spyOn(AppMain.Invoke.userData, 'getLevel');
  // Counts the visible feature buttons, open and locked together, after a redraw at the given
  // level.
  const shown = (now: number) => {
    level.mockReturnValue(now);
    Event.emit(EventKeyEnum.unlock_cfgids, []);
    return at('_features').children.filter(({ active }) => active).length;
  };
  // The count is rounded up to rows of three: 6 stands for four to six open features, 9 for seven
  // to nine, 12 for ten to twelve.
  expect([1, 5, 8, 60].map(shown)).toEqual([6, 6, 9, 12]);
  // From here the bag alone has a screen.
  hasScreen.mockImplementation((path) => path.endsWith('/bagPrefab'));
  // One open feature needs two locked ones to fill its row: the first two in the layout's order,
  // one of which is the task button checked below.
  expect(shown(60)).toBe(3);
  expect(['_btnWarehouse', '_btnTask'].map((name) => at(name).$Unlock.isLocked)).toEqual([false, true]);
  hasScreen.mockRestore();
  level.mockRestore();
});

test('the top-up and offer buttons show while something is left', () => {
  const firstPay = (first: number, second: number) => {
    // Only the lengths of the arrays count here: how many rewards of each of the two steps are
    // taken.
    info().fristRechargeData = { 1: { exchargeArr: Array(first) }, 2: { exchargeArr: Array(second) } };
    return isFirstPayOpen();
  };
  // The button goes only when the first step has its one claim and the second all three. Three
  // claims of the second don't make up for a missing first.
  expect([firstPay(0, 0), firstPay(1, 2), firstPay(0, 3), firstPay(1, 3)]).toEqual([true, true, true, false]);
  const launch = (...bought: number[]) => isLaunchOfferOpen(bought.map((count) => offer(hour, count)));
  // Only the pair with one purchase left is open. A single offer, or a third one after two bought,
  // doesn't open the button although something is unbought.
  expect([launch(0), launch(0, 1), launch(1, 1), launch(1, 1, 0)]).toEqual([false, true, false, false]);

  // The id comes from the table, so the test doesn't depend on a particular one.
  const dayReward = AppMain.Invoke.Config.get('DailyRecharge')!.getRow(0).id;
  const isShownWith = (claimed: number) => {
    const change = { dailyRechargeMap: { [dayReward]: claimed } };
    AppMain.Invoke.userData.setUserInfo(change);
    // The screen redraws this button only when the changed part names the daily map, so the same
    // object goes along with the event.
    Event.emit(EventKeyEnum.change_userData, change);
    return at('_btn_mrcz').active;
  };
  expect([isShownWith(0), isShownWith(1)]).toEqual([true, false]);
});

test('an offer counts down to the first end, without whole days', () => {
  // Only the next reading of the clock gives 0, and the first call below uses it up.
  vi.spyOn(AppMain.Invoke.userData, 'getServerTime').mockReturnValueOnce(0);
  const first = { giftid: 1, time: day + 2 * hour + 3 * minute + 4000, buyCount: 0 };
  // The end lies 1 day, 2 hours, 3 minutes and 4 seconds ahead; the day is dropped and 02:03:04
  // remains.
  expect(offerTimeLeft([{ ...first, time: first.time + 5 }, first])).toBe('02:03:04');
  expect(offerTimeLeft([])).toBe('');
});

test('the button of a limited-time unit tells the time left and goes with it', () => {
  // An activity's end is a list down to the minute. Rounding now to a whole minute keeps the end,
  // 25 hours on, exact.
  const now = Math.floor(AppMain.Invoke.userData.getServerTime() / minute) * minute;
  const clock = vi.spyOn(AppMain.Invoke.userData, 'getServerTime').mockReturnValue(now);
  // Taken as a calendar moment because the activity wants year, month, day, hour and minute. The
  // moment counts months from 0, hence the + 1 below.
  const end = AppMain.Invoke.userData.getServerMomentBy(now + 25 * hour);
  const activity: ActivityInfo = {
    ...running,
    type: ActivityType.limitTimeHero,
    tag: ActivityTag.limitTimeHero,
    endTime: [end.year(), end.month() + 1, end.date(), end.hour(), end.minute()],
  };
  vi.spyOn(serverListHelper, 'getOpenServerDay').mockReturnValue(1);
  ActivityHelper.ChangeActivityList({ activityList: [activity] });
  // Sets the clock so that `left` milliseconds remain and runs a little over a second, enough for
  // the screen's one-second tick. It gives the text, or false once the button is gone.
  const shown = (left: number) => {
    clock.mockReturnValue(now + 25 * hour - left);
    game.run(1.1);
    // Long times come as a translation key and short ones as plain text, so either label may hold
    // the answer.
    return at('_btn_xsjt').active && (at('_xsjtTime').$i18nLabel.string || at('_xsjtTime').$Label.string);
  };
  Event.emit(EventKeyEnum.unlock_cfgids, []);
  // With 25 hours left a key shows, with one hour the clock text, and at zero the button itself
  // has gone.
  expect([shown(25 * hour), shown(hour), shown(0)]).toEqual(['3_time7', '01:00:00', false]);
  clock.mockRestore();
  // An activity without an end keeps its button but shows no time.
  ActivityHelper.ChangeActivityList({ activityList: [{ ...activity, endTime: undefined }] });
  Event.emit(EventKeyEnum.unlock_cfgids, []);
  expect([at('_btn_xsjt').active, at('_xsjtTime').active]).toEqual([true, false]);
  // Four claims are as many as the screen allows this unit, so the button goes though time never
  // runs out.
  info().activityData = { [`${activity.type}-7`]: { exchangeArr: [1, 2, 3, 4] } };
  Event.emit(EventKeyEnum.unlock_cfgids, []);
  expect(at('_btn_xsjt').active).toBe(false);
});

test('a login gift leaves the limited-time events with its last reward', () => {
  const type = ActivityType.sevenActivity;
  // A gift of two days, which makes the second claim the last.
  const gift = {
    ...running,
    type,
    tag: ActivityTag.limitTimeActivity,
    dataList: { sevenDay: [1, 2].map((id) => ({ id, reward: [] })) },
  };
  ActivityHelper.ChangeActivityList({ activityList: [gift] });
  const isListed = (claimed: number[]) => {
    info().activityData = { [`${type}-7`]: { exchangeArr: claimed } };
    return ActivityHelper.getLimitTimeActivityList().length > 0;
  };
  // One claim of two keeps it in the list; both take it out.
  expect([isListed([1]), isListed([1, 2])]).toEqual([true, false]);
});

test('the chat line shows what others write, as they wrote it', () => {
  // Watches for the dot of private chats, which a message in an ordinary channel must not touch.
  const mark = vi.spyOn(ReminderProxy, 'changeValue');
  const say = (type: number, userId: number, content: string) =>
    Event.emit(EventKeyEnum.MAINPAGECHATNEWS, { id: 9, type, content, senderInfo: { userId, nickname: 'Marek' } });
  // A captain of the server may have said something already.
  at('_chatLine').active = false;
  // A message of type 6 and one of the player's own must both leave the line hidden.
  say(6, 5, 'system');
  say(2, info().userId!, 'mine');
  expect(at('_chatLine').active).toBe(false);
  AppMain.Invoke.chatData.setChatType(0);
  // The content looks like a tag and a placeholder at once; neither may take effect when the line
  // is put together.
  say(1, 5, '<b>{0}');
  // U+2060 is an invisible joiner. Without it the parameters must match what was written,
  // character for character.
  expect(at('_txt_chat').$i18nLabel.params.join('|').replaceAll('\u2060', '')).toBe(
    '<LAN>6_chatBase_10004</LAN>|Marek|<b>{0}',
  );
  // The unread mark is kept by channel, then by sender: channel 1, user 5, message 9.
  expect(AppMain.Invoke.serverRedData.getServerRedData().chatRedMap?.[1]).toEqual({ 5: 9 });
  expect(mark).not.toHaveBeenCalledWith(ReminderProfessionType.CHATSINGLECHATREDPOINT);
  // Until whoever wrote it is blocked.
  const showsAfterBlock = (userId: number) => {
    Event.emit(EventKeyEnum.CHATTYPEDATA_UPDATE, 'friendAddBlack', [userId]);
    return at('_chatLine').active;
  };
  // Blocking user 4, who said nothing, keeps the line; blocking user 5, its speaker, hides it.
  expect([showsAfterBlock(4), showsAfterBlock(5)]).toEqual([true, false]);
});

test('the total combat power is reported once, when a task waits for it', () => {
  // Stubbed, so that the calls are counted and nothing goes to the server.
  const report = vi.spyOn(netTaskHelper, 'updateUserCombat').mockImplementation(() => {});
  vi.spyOn(AppMain.Invoke.userData, 'getPlayerTotalCombat').mockReturnValue(12_000);
  const progress = (counted: number) => {
    taskData
      .getInstance()
      .setTaskList([{ id: 1, type: 1003, progress: counted, totalProgress: 20_000, isReceive: false }]);
    // Two events with the same total show that the second doesn't report again.
    for (let change = 0; change < 2; change++) Event.emit(EventKeyEnum.UPDATEPLAYERTOTALCOMBAT);
    return report.mock.calls.length;
  };
  // The count adds up over both calls. Progress of 12,000 already covers the total, so nothing is
  // sent; 9,000 lags behind it, which gives one report for two events.
  expect([progress(12_000), progress(9000)]).toEqual([0, 1]);
});

test('under a full screen nothing of the home screen moves', async () => {
  // The waiting sign may still be up from earlier requests, and its own movement would spoil the
  // count of tweens.
  await client.pass(() => !Wait.isShown);
  // Outlasts the entrance of 0.6 seconds.
  game.run(1);
  Event.emit(EventKeyEnum.hero3d_active, false);
  game.run(1);
  // Counts the tweens of the whole game, not just those of this screen.
  expect(tweens.count).toBe(0);
  expect(home.getComponentsInChildren(Skeleton).some(({ running }) => running)).toBe(false);
  // An entrance asked for just before the screen returns must still end with everything in place.
  Event.emit(EventKeyEnum.basePrefab_playAnim);
  Event.emit(EventKeyEnum.hero3d_active, true);
  game.run(1);
  // After a second the fade is complete and both the bar and the unit have reached their resting
  // places.
  expect([at('_rootWidget').opacity, at('_rootWidgetB').y, at('_hero3d').x]).toEqual([255, 0, 0]);
});

test('whatever lights the toggle that leads home lights a button there, too', async () => {
  // Everything has to be open first, since the check needs the buttons that come late in the
  // story.
  await client.request('game.testHandler.setPlayer', { level: 60, threadId: 10_030 });
  await client.pass(() => !at('_btnQiyuan').$Unlock.isLocked);
  let waiting: unknown;
  for (const kind of Object.values(ReminderProfessionType)) {
    // Replaces the rule of every kind by one that is true for `waiting` alone. A numeric enum also
    // lists its names among its values, hence the check for numbers. The real rules don't come
    // back here, so a test that needs them belongs before this one.
    if (typeof kind === 'number') ReminderProxy.registerCommand(kind, () => kind === waiting);
  }
  const isLit = (kind: ReminderProfessionType) => {
    waiting = kind;
    ReminderProxy.changeAllReminder();
    // Looks at every reminder under the root, as it doesn't matter which button lights up.
    return at('_rootWidget')
      .getComponentsInChildren(Reminder)
      .some(({ reminderNode }) => reminderNode?.active);
  };
  const dark = areas._btnHall.kinds.filter((kind) => !isLit(kind));
  // Comparing names with an empty list makes a failure say which kinds have no button.
  expect(dark.map((kind) => ReminderProfessionType[kind])).toEqual([]);
});
