/*
 * Plays guild membership through a running server, from founding and applying to removal,
 * dissolving and the replacement of an absent leader. Players act by requests and then compare the
 * answer code with their own view of the guild; after somebody else's change, `hears` brings that
 * view up to date. The tests share one game, so guilds and passed hours stay behind for the tests
 * that follow. The first one counts exactly twelve guilds and therefore has to run before another
 * founds one.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { DIAMOND } from '../../content/itemIds';
import { Code } from '../codes';
import { type GuildPlayer, startGuildTest } from './startGuildTest';

let game: Awaited<ReturnType<typeof startGuildTest>>;
beforeAll(async () => {
  game = await startGuildTest();
});
afterAll(() => game.server.close());

/**
 * The diamonds come first because the server takes the price before it looks for a guild of the
 * same name. Without them a clash of names could not be told from a lack of diamonds.
 */
const found = async (player: GuildPlayer, name: string, automaticJoin: 0 | 1 = 1) => {
  await player.request('game.testHandler.giveItems', { items: [{ id: DIAMOND, num: 500 }] });
  const message = { name, flag: '2-3', guildNotice: 'Tea at five', automaticJoin, limitLevel: 1 };
  return (await player.request('game.guildHandler.create', message)).code;
};
const apply = async (player: GuildPlayer, guildId: number) =>
  (await player.request('game.guildHandler.apply', { guildId })).code;
const list = async (player: GuildPlayer, name = '') =>
  (await player.request('game.guildHandler.getList', { name })).result!.list;
/** What others have done to a player comes before the answer to the next request. */
const hears = (player: GuildPlayer) => player.request('game.guildHandler.getMyGuild', {});
const membersOf = ({ guild }: GuildPlayer) => Object.keys(guild().userMap).length;

test('a lone captain finds twelve guilds, joins one at once, applies to another, and sees its captains at work', async () => {
  const ann = await game.player('Ann');
  const all = await list(ann);
  expect(all).toHaveLength(12);
  // A guild where somebody decides is needed here: the 200 then says no more than that the
  // application is stored, and the player's `guildId` stays 0 until a captain has answered.
  const guarded = all.find(({ automaticJoin }) => !automaticJoin)!;
  expect(await apply(ann, Number(guarded['guildId']))).toBe(200);
  expect(ann.user.guildId).toBe(0);
  await game.pass(ann, 24);
  await hears(ann);
  expect(ann.user.guildId).toBe(guarded['guildId']);
  const { userMap, exp } = ann.guild();
  expect(userMap[ann.id]).toMatchObject({ position: 4, userData: { nickname: 'Ann' } });
  expect([Object.keys(userMap).length, exp > 0]).toEqual([21, true]);
  const active = Object.values(userMap).filter(({ userActive }) => userActive).length;
  expect(active).toBeGreaterThan(10);
  expect(await apply(ann, Number(all[0]['guildId']))).toBe(Code.inGuildAlready);
  // The target has to be a real member, because kicking looks for `memberGone` before it looks at
  // the right. With a made-up id the test would see the wrong refusal.
  expect((await ann.request('game.guildHandler.kick', { userId: Object.keys(userMap)[0] })).code).toBe(
    Code.rightMissing,
  );
  expect((await ann.request('game.guildHandler.leave', {})).code).toBe(200);
  expect([ann.user.guildId, ann.guild().guildId]).toEqual([0, 0]);
  // The same request was refused with `inGuildAlready` above. Membership is checked before the
  // waiting time, so this code shows up only after leaving.
  expect(await apply(ann, Number(all[0]['guildId']))).toBe(Code.leftLately);
});

test('a founded guild fills up; two who promote, accept and remove at once each count once, and all see it', async () => {
  const [ben, cat, dan] = [await game.player('Ben'), await game.player('Cat'), await game.player('Dan')];
  expect(await found(ben, 'x')).toBe(Code.nameNotAllowed);
  expect(await found(ben, 'Second Shift')).toBe(Code.nameNotAllowed);
  expect(await found(ben, 'SecondShift', 0)).toBe(200);
  expect([ben.guild().userMap[ben.id].position, ben.guild().exp]).toEqual([1, 500]);
  expect(await found(cat, 'SecondShift')).toBe(Code.guildNameTaken);
  const guildId = ben.guild().guildId;
  await apply(cat, guildId);
  expect(ben.guild().applyMap).toHaveProperty(String(cat.id));
  const accept = (userId: number) => ben.request('game.guildHandler.answerApply', { userId, accept: 1 });
  // Neither request waits for the other. The first to get through deletes the application, so the
  // second finds none and must not add Cat again. Sorting makes the result independent of which
  // answer belongs to which request.
  const codes = await Promise.all([accept(cat.id), accept(cat.id)]);
  expect(codes.map(({ code }) => code).sort()).toEqual([200, Code.tooLate]);
  await hears(cat);
  expect(cat.user.guildId).toBe(guildId);

  await ben.request('game.guildHandler.setPosition', { userId: cat.id, position: 2 });
  await apply(dan, guildId);
  await cat.request('game.guildHandler.answerApply', { userId: dan.id, accept: 1 });
  await hears(dan);
  expect(ben.guild().userMap[dan.id].userData?.nickname).toBe('Dan');
  // An empty list would change nothing, yet it is refused, since the right is checked before the
  // first command is looked at.
  expect((await dan.request('game.guildHandler.setGuild', { params: [] })).code).toBe(Code.rightMissing);
  const kicks = await Promise.all([ben, cat].map((one) => one.request('game.guildHandler.kick', { userId: dan.id })));
  expect(kicks.map(({ code }) => code).sort()).toEqual([200, Code.memberGone]);
  await hears(dan);
  expect([dan.user.guildId, membersOf(cat)]).toEqual([0, 2]);

  // The notice carries a mark that reverses the writing direction and a control character. Both
  // have to vanish while the space between them stays, which leaves "New notice".
  const params = [
    { cmd: 2, param: { text: 'New\u202e \u0007notice' } },
    { cmd: 7, param: { outo: 1 } },
    { cmd: 5, param: { flag: '3-7' } },
  ];
  await cat.request('game.guildHandler.setGuild', { params });
  expect(ben.guild()).toMatchObject({ guildNotice: 'New notice', automaticJoin: 1, flag: '3-7' });

  // The guild has just been opened by command 7, so captains may walk in without an answer. Three
  // days take it from two members to nine or more.
  await game.pass(ben, 24 * 3);
  expect(membersOf(ben)).toBeGreaterThanOrEqual(9);
  const { result } = await ben.request('game.guildHandler.getLog', {});
  // Captains have joined since, yet Ben stands in the last entry: the log begins with the newest
  // and ends with the founding.
  expect(result!.guildLog.at(-1)).toMatchObject({ type: 3, data: { nickname: 'Ben' } });

  expect((await ben.request('game.guildHandler.leave', {})).code).toBe(Code.leaderStays);
  expect((await cat.request('game.guildHandler.dissolve', {})).code).toBe(Code.rightMissing);
  await ben.request('game.guildHandler.dissolve', {});
  expect([ben.user.guildId, (await list(cat, 'SecondShift')).length]).toEqual([0, 0]);
  // Dissolving starts the same waiting time as leaving, for founding as well as for joining.
  expect(await found(ben, 'ThirdShift')).toBe(Code.leftLately);
});

test('captains who have found a guild no longer ask another one to take them', async () => {
  const [jon, kim] = [await game.player('Jon'), await game.player('Kim')];
  expect([await found(jon, 'ByLetter', 0), await found(kim, 'OpenHouse')]).toEqual([200, 200]);
  // All come at once, as after nights when the server was off.
  await game.pass(jon, 24 * 5);
  for (const one of [jon, kim]) await hears(one);
  const asking = Object.keys(jon.guild().applyMap);
  // An empty `applyMap` would let the next line pass without proving anything, so somebody must
  // still be asking.
  expect(asking.length).toBeGreaterThan(0);
  expect(asking.filter((userId) => kim.guild().userMap[userId])).toEqual([]);
});

test('a captain who was given a guild of players hands it on to one who has been there for a week', async () => {
  const [gil, hana] = [await game.player('Gil'), await game.player('Hana')];
  expect(await found(gil, 'NightWatch')).toBe(200);
  await apply(hana, gil.guild().guildId);
  await game.pass(gil, 2);
  // Two hours are enough for captains to join an open guild. Gil and Hana are the only players in
  // it, so whoever else is found must be a captain.
  const captain = Object.values(gil.guild().userMap).find(({ userId }) => userId !== gil.id && userId !== hana.id)!;
  // Handing over puts Gil down to position 2; as leader of a guild with others in it he could not
  // leave.
  await gil.request('game.guildHandler.setPosition', { userId: captain.userId, position: 1 });
  expect((await gil.request('game.guildHandler.leave', {})).code).toBe(200);
  await game.pass(hana, 24 * 8);
  await hears(hana);
  const { userMap } = hana.guild();
  expect([userMap[hana.id].position, userMap[captain.userId].position]).toEqual([1, 4]);
});

test('a leader who stays away for a week is replaced once somebody begins', async () => {
  const [eve, fay] = [await game.player('Eve'), await game.player('Fay')];
  // Some keyboards write accents apart.
  expect(await found(eve, 'ĐộiTràChiều'.normalize('NFD'))).toBe(200);
  expect(eve.guild().name).toBe('ĐộiTràChiều');
  await apply(fay, eve.guild().guildId);
  await game.pass(fay, 24);
  eve.cut();
  // Who was here for a day has left just now, not a day ago.
  const awayFor = async () => {
    await hears(fay);
    const { [eve.id]: away, [fay.id]: here } = fay.guild().userMap;
    // While Eve still counts as online the result is -1, which makes the poll below ask again
    // until the server has noticed the cut. After that both times have to agree, which gives 0.
    return away.userData!.online ? -1 : here.userData!.loginTime! - away.userData!.loginTime!;
  };
  await expect.poll(awayFor).toBe(0);
  expect((await fay.request('game.guildHandler.kickPresident', {})).code).toBe(Code.notActive);
  await game.pass(fay, 24 * 8);
  // One day of absence was refused with `notActive`. Past a week the guild carries a
  // `kickWaitTime`, and the same request goes through.
  expect(fay.guild().kickWaitTime).toBeGreaterThan(0);
  expect((await fay.request('game.guildHandler.kickPresident', {})).code).toBe(200);
  const { userMap } = fay.guild();
  // Captains, who work more, don't get a guild of players.
  const leaders = Object.values(userMap).filter(({ position }) => position === 1);
  expect([userMap[eve.id].position, leaders.map(({ userId }) => userId)]).toEqual([4, [fay.id]]);
});

test('a guild whose players are all away falls to no stranger, and stays with a leader who comes back', async () => {
  const [gus, hal, ida] = [await game.player('Gus'), await game.player('Hal'), await game.player('Ida')];
  await found(gus, 'HolidayCrew');
  const { guildId } = gus.guild();
  await apply(hal, guildId);
  // With both gone nobody of the guild is there to begin a replacement; Ida, who moves the clock,
  // is still a stranger to it.
  for (const one of [gus, hal]) one.cut();
  await game.pass(ida, 24 * 9);
  await apply(ida, guildId);
  expect(ida.guild().kickWaitTime).toBe(0);
  expect((await ida.request('game.guildHandler.kickPresident', {})).code).toBe(Code.notActive);
  // The leader has to return before Hal does. The other way round, Hal would meet a leader who has
  // been away for nine days, and a replacement could begin.
  await game.player('Gus');
  const back = await game.player('Hal');
  await hears(back);
  expect(back.guild().kickWaitTime).toBe(0);
  expect((await back.request('game.guildHandler.kickPresident', {})).code).toBe(Code.notActive);
});
