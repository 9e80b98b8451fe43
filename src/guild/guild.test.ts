/*
 * Plays the guild's screens, store and rules through one test client that all tests share. The
 * order matters at first: the guild founded in the first test is the one that donates and uses the
 * lab, until a later test dissolves it. From there on, tests that need a guild put a made-up
 * record into the store, and most call `forget` at the end so that it doesn't reach the next one.
 * Requests are either answered by the test server or replaced by spies whose arguments and
 * callbacks the test then uses itself.
 */
import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { REFORM_SERUM, WAR_BADGE } from '../../content/itemIds';
import { captainId } from '../../server/captains/Captain';
import { startTestClient } from '../app/startTestClient';
import { BATTLE_SCENE } from '../battle/BattleGNS';
import { BattleMgr } from '../battle/BattleMgr';
import { game } from '../engine/Game';
import type { Node } from '../engine/node/Node';
import { AppMain } from '../foundation/AppMain';
import { asToastPrefab } from '../foundation/dialogs/asToastPrefab';
import { TooltipText } from '../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';
import { serverListHelper } from '../net/serverListHelper';
import { accountGroups } from '../units/reform/reforms';
import { damageMarks } from './boss/bossState';
import type { GuildLogEntry, GuildRecord } from './GuildRecord';
import { showNotices } from './hall/notices';
import type { guildReformLabResetPrefab } from './lab/guildReformLabResetPrefab';
import { paramsOfLog, rowsOfLog } from './members/guildDailyPrefab';
import { GuildRight, hasRight, positionsFor } from './rights';
import { enterWar } from './war/gate';
import { guildWarHelper } from './war/guildWarHelper';
import type { GuildWarState } from './war/WarRecord';
import { spanOf } from './war/warRows';
import { currentSeason, holds } from './war/warState';

const folder = 'mainScene/prefabs/guildPrefab/';
let client: Awaited<ReturnType<typeof startTestClient>>;
/**
 * Stands in for the toasts in the whole run, so nothing is shown and the last call tells which
 * language key a refusal used. Clear it before an action whose toast matters.
 */
let toast: ReturnType<typeof vi.spyOn>;

beforeAll(async () => {
  client = await startTestClient();
  toast = vi.spyOn(TooltipText, 'i18nShow').mockImplementation(() => {});
  await client.request('game.userHandler.modifyUserData', { nickname: 'Ilsa' });
  await client.request('game.testHandler.setPlayer', { level: 30 });
  // Item 2 is what the donation test counts as gold; there must be at least 30,000 of it by then.
  await client.give({ id: 3, num: 1000 }, { id: 2, num: 500_000 });
});
// Screens left at the top would otherwise be found by `isOpen` in the next test.
afterEach(() => AppMain.Invoke.Loader.nodeTopRemoveAllChildren());
afterAll(() => client.stop());

const tap = (screen: Node, name: string) => game.touch.tap(screen.find(name)!);
/**
 * Gives the node itself, not a boolean, so a test can wait for a screen and then work with it. A
 * closed one gives null.
 */
const isOpen = (name: string) => AppMain.Invoke.Loader.findPrefabNode(folder + name);
const store = () => AppMain.Invoke.guildData;

/** A guild in the middle of a war, on the map or not. */
function guildWarFor(data: ReturnType<typeof store>, bUnlock: boolean): GuildWarState {
  // Entries for `Object.fromEntries`: index 0 becomes user 1, index 9 user 10. All hold position
  // 4, so this guild has no leader.
  const members = Array.from({ length: 10 }, (_, index) => [index + 1, { userId: index + 1, position: 4 }]);
  // `bUnlock` decides where `enterWar` leads: true to the map, false to the lander.
  const guildGVGData = { bUnlock, tier: 1, points: 0, commanders: [], asking: [] };
  const guild = { guildId: 7, name: 'Tea', level: 5, userMap: Object.fromEntries(members), guildGVGData };
  data.setData(guild as unknown as GuildRecord);
  // Side 0 is guild 7, the player's own; sides 1 to 3 are the guilds 8 to 10.
  const sides = [0, 1, 2, 3].map((side) => [
    side,
    { guildId: 7 + side, gameId: 1, name: 'Tea', flag: '1-1', points: 0 },
  ]);
  // The holds are dealt out by their id: 1, 2 and 3 go to the sides of the same number, 4 goes to
  // side 0, 5 to side 1 again.
  const places = holds().map(({ id }) => [id, { owner: id % 4, machines: 0 }]);
  const mapDataMap = { tier: 1, level: 20, sides: Object.fromEntries(sides), holds: Object.fromEntries(places) };
  const war = {
    status: 31,
    season: 3,
    season_time1: 5,
    mapDataMap: { ...mapDataMap, teams: {}, personal: {} },
  } as const;
  // The copy is shallow: fields replaced at the top of the store's war don't show in the returned
  // one, but both share the same `mapDataMap`.
  data.setGuildWarData({ ...war });
  return war;
}

test('a name is refused for its length, its letters or its words before anything is asked; then the hall opens', async () => {
  await client.open(`${folder}guildListPrefab`);
  const form = await client.open(`${folder}guildCreatePrefab`, 'Canvas');
  // Gives the key of the toast that the tap raised at once, or undefined when the name passed.
  // Without the clearing, an accepted name would seem refused for the reason of the one before.
  const tryName = (name: string) => {
    form.find('_editName')!.$EditBox.string = name;
    toast.mockClear();
    tap(form, '_btnCreate');
    return toast.mock.lastCall?.[0];
  };
  // Three Latin letters are too short while five Chinese characters pass. The accepted name comes
  // third on purpose: its request is under way when the last one is refused, and the guild must
  // still get the accepted name.
  expect(['', 'abc', '五个汉字呀', 'Tea_Break'].map(tryName)).toEqual([
    '4_guild34',
    '4_guild97',
    undefined,
    '6_creatorole_10002',
  ]);
  await client.pass(() => isOpen('guildPrefab'));
  // The founder holds position 1, and the form has closed itself.
  expect([store().getData()?.name, store().getOwnPosition(), form.isValid]).toEqual(['五个汉字呀', 1, false]);
});

test('a donation is paid once for two taps, and the guild grows by it before the rewards show', async () => {
  const council = await client.open(`${folder}guildBuildPrefab`, 'Canvas');
  const before = store().getData()!.exp;
  const gold = AppMain.Invoke.Bag.getPropertyCount(2);
  // The wait for the popup starts before the taps, so its opening can't be missed.
  const rewards = client.popup('getItems');
  tap(council, '_btnDonate');
  tap(council, '_btnDonate');
  (await rewards).destroy();
  // Exactly 30,000 must be gone, the price of one donation, although the button was tapped twice.
  expect([store().getData()!.exp - before >= 60, gold - AppMain.Invoke.Bag.getPropertyCount(2)]).toEqual([
    true,
    30_000,
  ]);
});

test('a dot follows the bag: what has just come can be used in the lab that is open', async () => {
  const lab = await client.open(`${folder}guildReformLabPrefab`);
  const hasDot = () => lab.find('_tab1')!.getChildByName('ReminderBadge')!.active;
  // The lab is open and has no dot yet, so the dot that is awaited below can only come from the
  // new items.
  expect(hasDot()).toBe(false);
  await client.give({ id: REFORM_SERUM, num: 10 });
  await client.pass(hasDot);
});

test('a reform that is reset gives its material back; the others stay as they are', async () => {
  const [first, second] = [101, 102];
  await client.give({ id: REFORM_SERUM, num: 100 });
  // One request after the other takes group 101 to level 2 and group 102 to level 1.
  for (const groupId of [first, first, second]) await client.request('game.reformHandler.upGroupLevel', { groupId });
  // Counted after the upgrades were paid, so the difference at the end is the refund alone.
  const before = AppMain.Invoke.Bag.getPropertyCount(REFORM_SERUM);
  const popup = await client.open(`${folder}guildReformLabResetPrefab`, 'Canvas');
  // The popup has to be told which group it resets before its button is tapped.
  popup.getComponent<guildReformLabResetPrefab>('Thor')!.setData(first);
  const rewards = client.popup('getItems');
  tap(popup, '_btnReset');
  (await rewards).destroy();
  expect(accountGroups()).toMatchObject({ [first]: { level: 0 }, [second]: { level: 1 } });
  // The two levels of group 101 give back 15 together; nothing comes from group 102, which keeps
  // its level.
  expect(AppMain.Invoke.Bag.getPropertyCount(REFORM_SERUM) - before).toBe(5 + 10);
});

test('whoever is no longer in the guild is told so, and the units lose what it gave them', async () => {
  const { heroData } = AppMain.Invoke;
  // This spy and the next only count; the real methods still run.
  const recompute = vi.spyOn(heroData, 'upateAllHeroAttr');
  const notice = vi.spyOn(asToastPrefab, 'show');
  await client.open(`${folder}guildPrefab`);
  await client.open(`${folder}guildManagePrefab`, 'Canvas');
  expect(store().getGuildLevel()).toBeGreaterThan(0);
  // A fight isn't disturbed by that.
  BattleMgr.setPlayingBattleScene(BATTLE_SCENE.GUILD_BOSS);
  await client.request('game.guildHandler.dissolve', {});
  // `setChangeData` turns the change to 2 when a record with `guildId` 0 arrives. The notice has
  // to wait all the same, since a battle scene is still set.
  await client.pass(() => store().getChange());
  expect(notice).not.toHaveBeenCalled();
  const told = client.popup('asToastPrefab');
  BattleMgr.setPlayingBattleScene(null);
  const news = await told;
  // `setChangeData` drops the record but leaves the level alone, so the 0 shows that a later step
  // took the level away, with a single recomputation of the units. The change stays 2, as
  // `clearUserGuildLevel` hasn't run yet.
  expect([store().getChange(), store().getGuildLevel(), store().getData(), recompute.mock.calls.length]).toEqual([
    2,
    0,
    null,
    1,
  ]);
  // Whatever else changes meanwhile, one notice is enough.
  Event.emit(EventKeyEnum.change_userData, {});
  expect(notice).toHaveBeenCalledTimes(1);
  tap(news, '_btnR');
  // Both screens were opened at the start to show that confirming the notice closes them together.
  expect(['guildPrefab', 'guildManagePrefab'].map(isOpen)).toEqual([null, null]);
});

test('a hit by anybody gets everybody on with the boss, and marks pay what they promise', async () => {
  const guildId = 7;
  const boss = {
    bossId: 2,
    life: 1000,
    hurt: 250,
    fight: 100,
    damageMap: { 5: 250 },
    supporters: [5],
    weekDamage: 250,
  };
  const userMap = { 5: { userId: 5, position: 1, userData: { userId: 5, nickname: 'Marek' } } };
  store().setData({ guildId, name: 'Tea', level: 3, userMap, boss } as unknown as GuildRecord);
  const screen = await client.open(`${folder}guildBossPrefab`);
  const label = (name: string) => screen.find(name)!.$Label.string;
  // 250 of 1000 is 25%, and the one supporter stands for the +5%.
  expect([label('_labLife'), label('_labStronger'), screen.find('_btnSweep')!.active]).toEqual(['25%', '+5%', false]);
  // Merging changes the live record and the reminders only; the event that follows is what has the
  // open screen draw 600 of 1000 as 60%.
  store().setChangeData({ guildId, boss: { hurt: 600, damageMap: { 5: 600 } } } as unknown as GuildRecord);
  Event.emit(EventKeyEnum.GUILD_REFRESH_MEMBER);
  expect(label('_labLife')).toBe('60%');
  expect(damageMarks().map(({ goal, state }) => [goal, state])).toEqual(
    [40, 120, 240, 400].map((goal) => [goal, 'open']),
  );
  store().forget();
});

test('what threatens the guild is told until somebody has read it', () => {
  const notice = vi.spyOn(asToastPrefab, 'show').mockImplementation(() => {});
  // The same method was spied on in an earlier test without being restored, so its calls have to
  // be dropped before counting.
  notice.mockClear();
  const kickWaitTime = AppMain.Invoke.userData.getServerTime() + 3_600_000;
  const guild = { dissolutionTime: 0, kickWaitTime, kickMap: {} } as GuildRecord;
  // Each visit has a `told` set of its own and calls twice with it, as when the record changes
  // during a visit. The second call must add nothing, so a visit counts one notice at most.
  const visit = () => {
    const told = new Set<string>();
    for (let change = 0; change < 2; change++) showNotices(guild, told);
    return notice.mock.calls.length;
  };
  // The new day has closed the first one.
  expect([visit(), visit()]).toEqual([1, 2]);
  // The fifth argument of `show` is the callback for having read the notice. Once it has run, a
  // third visit leaves the count at 2.
  notice.mock.lastCall![4]!();
  expect(visit()).toBe(2);
  notice.mockRestore();
});

test('the map offers whom the members can reach, and goods for each hit of the way that is chosen', async () => {
  const hours = 3_600_000;
  // The adventure began an hour ago and lasts 100 hours, so 99 are left.
  const startTime = AppMain.Invoke.userData.getServerTime() - hours;
  const adventure = {
    startTime,
    endTime: startTime + 100 * hours,
    level: 20,
    powers: [1, 2, 3],
    hits: { 1: 3, 4: 1 },
    last: {},
    marks: {},
    clearedAt: 0,
    contribution: {},
    boxes: {},
    finds: [],
  };
  store().setData({ guildId: 7, name: 'Tea', level: 3, userMap: {}, adventure } as unknown as GuildRecord);
  const screen = await client.open(`${folder}guildAdventure/guildAdventureMapPrefab`);
  const label = (name: string) => screen.find(name)!.$Label.string;
  expect([label('_labGuards'), label('_labMorale'), label('_labProgress')]).toEqual(['0/3', '+1%', '0/3']);
  const goods = () => screen.find('_rewards')!.getComponentsInChildren('itemIconPrefab').length;
  tap(screen, '_btnWay3');
  // The third way shows three goods, one for each of its hits.
  expect([goods(), store().getAdventureChallengeRed(), store().getAdventureBoxRed()]).toEqual([3, true, 0]);
  // The week ends while somebody looks at it, whatever time the server tells meanwhile.
  await client.pass(() => {
    AppMain.Invoke.userData.setServerTime(adventure.endTime);
    return label('_labLeft') === 'guild_raidOver';
  });
  // One hour after the start is the time at which the test began, so the following tests get a
  // fitting clock again.
  AppMain.Invoke.userData.setServerTime(startTime + hours);
  store().forget();
});

test('a gift that was bought is the one that is given, whenever the page opens', async () => {
  const userMap = { 5: { userId: 5, position: 1, userData: { userId: 5, nickname: 'Marek' } } };
  store().setData({ guildId: 7, name: 'Tea', level: 3, userMap, gifts: {} } as unknown as GuildRecord);
  // Pack 1 is the one that was bought, and the request below must carry its id.
  AppMain.Invoke.userData.setUserInfo({ guildWork: { packs: [1] } });
  const screen = await client.open(`${folder}guildWelfarePrefab`);
  // The spy comes after the page has opened, so the first recorded call is the one from the
  // button. Nothing is sent; only the message, its second argument, is looked at.
  const ask = vi.spyOn(AppMain.Invoke.Net, 'request').mockImplementation(() => undefined as never);
  tap(screen, '_btnGive');
  expect(ask.mock.calls[0][1]).toMatchObject({ id: 1 });
  ask.mockRestore();
  store().forget();
});

test('whoever takes no part in the war lands in the lander, never on the map', async () => {
  // Fixes the age of the server, so that the gate doesn't depend on when the test server was set
  // up.
  const age = vi.spyOn(serverListHelper, 'getOpenServerDay').mockReturnValue(30);
  const war = guildWarFor(store(), false);
  expect(enterWar()).toBe(true);
  await client.pass(() => isOpen('guildWar/guildWarPrefab'));
  expect(isOpen('guildWar/guildWarMapPrefab')).toBeFalsy();
  const lander = isOpen('guildWar/guildWarPrefab')!;
  // The next period begins while the page is open, though the server has told of it a moment too early.
  const [{ from, to }] = currentSeason().periods;
  // The event draws the page while the clock still stands at the start of the first period. Then
  // the clock jumps to its end and just over a second of game time runs, so the page must notice
  // the new period without another event.
  const time = vi.spyOn(AppMain.Invoke.userData, 'getServerTime').mockReturnValue(from);
  Event.emit(EventKeyEnum.GUILD_WAR_UPDATE);
  time.mockReturnValue(to);
  game.run(1.1);
  expect(lander.find('_labPeriod')!.$i18nLabel.string).toBe('7_guild60');
  time.mockRestore();
  lander.destroy();
  guildWarFor(store(), true);
  expect(enterWar()).toBe(true);
  // An open map isn't enough: its holds must have been built too, hence the wait for one of them.
  await client.pass(() => isOpen('guildWar/guildWarMapPrefab')?.find('hold2'));
  const map = isOpen('guildWar/guildWarMapPrefab')!;
  // Only the points of side 0 are sent; the merge has to keep all else that the map draws.
  store().mergeGuildWarData({ mapDataMap: { sides: { 0: { points: 1234 } } } });
  Event.emit(EventKeyEnum.GUILD_WAR_UPDATE);
  expect(map.find('_labSum')!.$Label.string).toBe('1,234');
  // The same guild one level lower, 4 instead of 5, is turned away with a toast.
  store().setData({ ...store().getData()!, level: 4 });
  toast.mockClear();
  expect([enterWar(), toast.mock.lastCall?.[0]]).toEqual([false, 'gvg_unlock_lv&sum']);
  expect(war.status).toBe(31);
  age.mockRestore();
  store().forget();
});

test('the periods of a war stand in the server’s time, wherever the device is', () => {
  const { userData } = AppMain.Invoke;
  const before = userData.getServerUtcOffset();
  // 345 minutes are 5:45 hours, an offset that also shows whether minutes are kept.
  userData.setServerUtcOffset(345);
  // 23:15 on the 4th plus 5:45 is 05:00 on the 5th, so the day changes too; 12:00 on the 7th
  // becomes 17:45.
  const [from, to] = [Date.UTC(2026, 0, 4, 23, 15), Date.UTC(2026, 0, 7, 12)];
  expect(spanOf({ status: 11, from, to }).slice(1)).toEqual([1, 5, '05:00', 1, 7, '17:45']);
  userData.setServerUtcOffset(before);
});

test('an attack is told fight by fight; until it is over the map and the badges stay as they were', async () => {
  guildWarFor(store(), true);
  const [target] = holds();
  // Does what a push from the server does: merges the change, then tells the screens.
  const change = (hold: object) => {
    store().mergeGuildWarData({ mapDataMap: { holds: { [target.id]: hold } } });
    Event.emit(EventKeyEnum.GUILD_WAR_UPDATE);
  };
  change({ machines: 2 });
  const [{ idAlias }] = AppMain.Invoke.heroData.getDatas();
  // Three teams, of which only the first is set up, with a single unit.
  const list = [{ heroIdAliasList: [idAlias], formationId: 1 }, null, null];
  await client.request('game.currencyHandler.setBattleData', { scene: 18, mode: 1, list });
  // The attack is never sent. The test gets both callbacks from the recorded call and decides
  // itself when the answer comes.
  const attack = vi.spyOn(guildWarHelper, 'attack').mockImplementation(() => {});
  const map = await client.open(`${folder}guildWar/guildWarMapPrefab`);
  const owner = () => map.find('_labOwner')!.$Label.color;
  const badges = () => map.find('_badges')!.find('_labNum')!.$Label.string;
  const before = owner();

  tap(map, '_btnGo');
  const [, granted, refused] = attack.mock.lastCall!;
  // The line broke, and nothing is known of the war until the player is back.
  const known = store().getGuildWarData();
  store().setGuildWarData(null);
  refused();
  expect(map.isValid).toBe(true);
  store().setGuildWarData(known);
  tap(map, '_btnGo');
  tap(map, '_btnGo');
  // One call is from the attack that was refused, one from the two taps after it. A refusal must
  // free the button again, or the second would be missing.
  expect(attack, 'a second tap in haste pays for no other attack').toHaveBeenCalledTimes(2);
  // The new owner and the badges reach the stores before the fights have been told, so the map
  // must hold back what it already could show.
  change({ owner: 0, machines: 0 });
  await client.give({ id: WAR_BADGE, num: 20 });
  granted({ beaten: 2, taken: true, rewards: [] });
  expect([owner(), badges()]).toEqual([before, '0']);
  // Once the telling is over the map catches up: the owner's colour, the 20 badges and a toast
  // with the 2 beaten teams.
  await client.pass(() => owner() !== before);
  expect(badges()).toBe('20');
  expect(toast.mock.lastCall).toEqual(['guild_warTaken', [2]]);
  attack.mockRestore();

  // Any team sweeps whichever target was chosen; on a sortie it is the one that the map commands.
  const sweep = vi.spyOn(guildWarHelper, 'sweep').mockImplementation(() => {});
  tap(map, '_btnSweep');
  await client.pass(() => isOpen('guildWar/guildWarClearPrefab'));
  const popup = isOpen('guildWar/guildWarClearPrefab')!;
  game.touch.tap(popup.getComponentsInChildren('guildWarClearItemPrefab')[2].node);
  tap(popup, '_btnSweep');
  // The third item in the list was tapped, and 3 is the target that is passed on.
  expect(sweep.mock.lastCall?.slice(0, 2)).toEqual([1, 3]);
  tap(popup, '_btnSend');
  expect(popup.isValid).toBe(false);
  sweep.mockRestore();
  store().forget();
});

test('only the leader hands over; nobody reaches above themselves', () => {
  // The first number is who acts, the second whom it concerns. A leader may give a deputy 1, 3 or
  // 4, all but the position already held; a deputy can only turn a 3 into a 4, and equals can't
  // touch each other.
  expect([positionsFor(1, 2), positionsFor(2, 3), positionsFor(2, 2), positionsFor(3, 4)]).toEqual([
    [1, 3, 4],
    [4],
    [],
    [],
  ]);
  expect([3, 4].map((position) => hasRight(position as 3, GuildRight.warPreview))).toEqual([true, false]);
});

test('the log has each day once, and names positions in the language of the reader', () => {
  // A date with a time but no zone is read as local time, so the entries fall on the same days
  // wherever the test runs.
  const entry = (date: string, type = 1): GuildLogEntry => ({ type, createTime: +new Date(date), data: {} });
  // Three entries on two days make five rows, since a heading goes before the first entry of each
  // day.
  const rows = rowsOfLog([entry('2026-01-01T09:00'), entry('2025-12-31T20:00'), entry('2025-12-31T19:00')]);
  expect(rows.map((row) => ('day' in row ? row.day : ''))).toEqual(['2026/01/01', '', '2025/12/31', '', '']);
  const data = { nickname: '<b>', changeNickname: 'Ben', nowPosition: 3, position: 4 } as const;
  // An invisible character stands between "<" and "b" so that a nickname can't act as markup; keep
  // it when editing the snapshot. Positions stay language tags, to be put into words only when
  // shown.
  expect(paramsOfLog({ type: 5, createTime: 0, data })).toMatchInlineSnapshot(`
    [
      "<⁠b>",
      "Ben",
      "<LAN>guild_position_offical</LAN>",
      "<LAN>guild_position_member</LAN>",
    ]
  `);
  expect(paramsOfLog(entry('2026-01-01', 9))).toEqual([]);
});

test('a guild record from the server fills all that the store tells of it', () => {
  // The leader is found by position, not by key or place in the map.
  const members = { 1: { userId: 1, position: 1 }, 2: { userId: captainId(1, 2), position: 4 } };
  store().setData({ guildId: 7, name: 'Tea', level: 3, userMap: members } as unknown as GuildRecord);
  // `setData` takes the level from the record and sets the change back to 0, whatever an earlier
  // test left.
  expect([store().getLeader()?.userId, store().getGuildLevel(), store().getChange()]).toEqual([1, 3, 0]);
  store().forget();
});
