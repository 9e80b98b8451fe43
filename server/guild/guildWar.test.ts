/*
 * Plays a guild war from signing up to the pay and on into a later one. Ann is a plain member of a
 * guild led by a captain, while Dan leads a small guild of his own, so both sides of the rights
 * can be tried. It is one long test because the steps build on each other: what happens depends on
 * the weekday the clock has reached and on teams placed earlier. The state of the war is put
 * together from the pushes Ann has received.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { DIAMOND, WAR_BADGE } from '../../content/itemIds';
import { letterOf } from '../../content/letters';
import { guildWarHold } from '../../content/tables/guild';
import { mergeData } from '../../src/data/mergeData';
import type { GuildWarState } from '../../src/guild/war/WarRecord';
import { Code } from '../codes';
import { type GuildPlayer, startGuildTest } from './startGuildTest';

let game: Awaited<ReturnType<typeof startGuildTest>>;
/**
 * The empty list gives both their type and leaves them undefined; `beforeAll` fills them before
 * the test starts.
 */
let [ann, dan]: GuildPlayer[] = [];

beforeAll(async () => {
  // A Monday at noon, when the world is old enough.
  game = await startGuildTest('2026-03-02T12:00:00Z');
  [ann, dan] = [await game.player('Ann'), await game.player('Dan')];
  await dan.request('game.testHandler.giveItems', { items: [{ id: DIAMOND, num: 200 }] });
  const founding = { name: 'ShortStory', flag: '1-1', guildNotice: '', automaticJoin: 1, limitLevel: 1 } as const;
  await dan.request('game.guildHandler.create', founding);
  // Exactly four weeks, so it is Monday noon again. Dan's guild stands open all that time and can
  // gather members.
  await pass(24 * 28);
  // Picks the open guild with the highest level, which takes Ann to captains who have had weeks to
  // work and not to Dan's young guild.
  await ann.request('game.guildHandler.quickJoin', {});
  await hears();
});
afterAll(() => game.server.close());

const pass = (hours: number) => game.pass(ann, hours);
const hears = () => ann.request('game.guildHandler.getMyGuild', {});
/**
 * Starts from nothing at each call and merges the frames in the order they came: `on_gvg_data`
 * brings its state under `gvgData`, `on_gvg_change` is itself the piece that changed. What a later
 * frame doesn't mention keeps its earlier value, so an answer is as fresh as the last push.
 */
function war(): GuildWarState {
  const state = {};
  for (const frame of ann.frames) {
    if (frame.t !== 'push') continue;
    if (frame.name === 'on_gvg_data') mergeData(state, (frame.msg as { gvgData: object }).gvgData);
    if (frame.name === 'on_gvg_change') mergeData(state, frame.msg as object);
  }
  return state as GuildWarState;
}

test('a war week: signed up, drawn, garrisoned, fought over and paid', async () => {
  const { level, userMap, guildGVGData } = ann.guild();
  const { tier } = guildGVGData;
  expect(tier).toBeGreaterThan(1);
  expect([level >= 5, Object.keys(userMap).length >= 10, guildGVGData.bUnlock]).toEqual([true, true, false]);
  // Only the leader and the deputy sign up; this guild's captain does in time.
  expect((await ann.request('game.guildWarHandler.signUp', {})).code).toBe(Code.rightMissing);
  // Four weeks after its server opened.
  expect([war().season, war().status, war().mapDataMap]).toEqual([5, 11, undefined]);
  expect((await ann.request('game.guildWarHandler.getRankList', {})).result).toEqual({ rankList: [] });

  // Dan founded his guild and so leads it; the same request was refused to Ann for her rank.
  expect((await dan.request('game.guildWarHandler.signUp', {})).code).toBe(200);

  // 57 hours after Monday noon it is Wednesday, 21:00 UTC. Signing up is over and the map has been
  // drawn.
  await pass(24 * 2 + 9);
  await hears();
  expect([war().status, ann.guild().guildGVGData]).toMatchObject([21, { bUnlock: true, tier }]);
  const { sides, holds } = war().mapDataMap!;
  expect(Object.keys(sides)).toHaveLength(4);
  // Keys of an object are text, while `owner` of a hold is compared as a number, hence the
  // conversion.
  const side = Number(Object.keys(sides).find((one) => sides[one].guildId === ann.guild().guildId));
  const own = guildWarHold.find(({ id, size }) => holds[id].owner === side && size === 'small')!;
  const team = { heroIdAliasList: ['unit_1', 'unit_2'], formationId: 1 };
  // No team has been saved for this scene yet, so there is nothing to place. The next line saves
  // one, and the same request passes.
  expect((await ann.request('game.guildWarHandler.place', { queue: 1, id: own.id })).code).toBe(Code.notUsable);
  // The list holds one entry for each queue: queue 1 sends the first team, queue 3 the third.
  await ann.request('game.currencyHandler.setBattleData', { scene: 18, mode: 1, list: [team, null, null] });
  expect((await ann.request('game.guildWarHandler.place', { queue: 1, id: own.id })).code).toBe(200);
  await hears();
  expect(war().mapDataMap!.teams[`${ann.id}-1`]).toMatchObject({ hold: own.id, side, health: 1 });
  // What keeps a place stays together, and its units stay out of the other teams.
  const save = (list: (typeof team | null)[]) =>
    ann.request('game.currencyHandler.setBattleData', { scene: 18, mode: 1, list }).then(({ code }) => code);
  const others = { heroIdAliasList: ['unit_3'], formationId: 1 };
  // Queue 1 is out at this point. Replacing its team or sending a list without it is refused, but
  // null leaves it as it stands, so the third list may fill queue 2. The team can still attack
  // with queue 1 later on.
  expect([await save([others, team, null]), await save([]), await save([null, others, null])]).toEqual([
    ...[Code.inUse, Code.inUse, 200],
  ]);
  // Nor are they used up before it has come home.
  const recruit = { heroIdAliasList: ['unit_7'], formationId: 1 };
  expect(await save([null, null, recruit])).toBe(200);
  // The second team goes to the same hold, so `unit_7` is now out as well and the two refusals
  // below have a reason.
  expect((await ann.request('game.guildWarHandler.place', { queue: 3, id: own.id })).code).toBe(200);
  const release = () => ann.request('game.currencyHandler.unlockBattleData', { idAlias: 'unit_7' });
  const dismantle = () => ann.request('game.assemblyCenterHandler.resolveHero', { heroIds: ['unit_7'] });
  expect([(await dismantle()).code, (await release()).code]).toEqual([Code.inUse, Code.teamIsOut]);
  // Hold 0 calls the team home. The same two requests that were just refused then succeed.
  expect((await ann.request('game.guildWarHandler.place', { queue: 3, id: 0 })).code).toBe(200);
  expect([(await release()).code, (await dismantle()).code]).toEqual([200, 200]);
  expect(await save([null, null, null])).toBe(200);
  const { result } = await ann.request('game.guildWarHandler.getStronghold', { id: own.id });
  expect(result!.defenders.map(({ userId }) => userId)).toContain(ann.id);
  // Ann is the only player in this guild so far, so another defender must be a captain. The power
  // shown at the hold has to agree with the one on that captain's card.
  const captain = result!.defenders.find(({ userId }) => userId !== ann.id)!;
  const { result: card } = await ann.request('game.currencyHandler.getUserInfo', { userId: captain.userId! });
  expect(captain.power).toBe(card!.combat);

  // Where a captain leads, whoever asks first commands.
  expect((await ann.request('game.guildWarHandler.askCommander', {})).code).toBe(200);
  // Another 50 hours lead to Friday, 23:00 UTC, when attacks are allowed.
  await pass(24 * 2 + 2);
  await hears();
  expect([war().status, ann.guild().guildGVGData.commanders]).toEqual([31, [ann.id]]);
  const { result: fought, code } = await ann.request('game.guildWarHandler.attack', { queue: 1, id: 1 });
  expect([code, fought!.taken]).toEqual([200, false]);
  const { result: reports } = await ann.request('game.guildWarHandler.getReports', {});
  expect(reports!.list[0]).toMatchObject({ nickname: 'Ann', hold: 1, taken: false, uuid: fought!.uuid });
  // Everybody on the map can watch it.
  expect((await fetch(`http://127.0.0.1:${game.server.port}/battle/${fought!.uuid}.bin`)).status).toBe(200);

  // Whoever has fought for a guild is paid by it, also after leaving, and not by the next one on the map.
  const cat = await game.player('Cat');
  const join = (guildId: number) => cat.request('game.guildHandler.apply', { guildId }).then(({ code }) => code);
  expect(await join(ann.guild().guildId)).toBe(200);
  // Saved teams belong to a player, not to a guild, so Cat needs one of her own even though she
  // has the same units as Ann.
  await cat.request('game.currencyHandler.setBattleData', { scene: 18, mode: 1, list: [team, null, null] });
  expect((await cat.request('game.guildWarHandler.attack', { queue: 1, id: 1 })).code).toBe(200);
  await dan.request('game.currencyHandler.setBattleData', { scene: 18, mode: 1, list: [team, null, null] });
  // Dan has to fight before he dissolves: the pay checked further down is for a guild that no
  // longer exists by then.
  expect((await dan.request('game.guildWarHandler.attack', { queue: 1, id: 1 })).code).toBe(200);
  expect((await dan.request('game.guildHandler.dissolve', {})).code).toBe(200);
  expect((await cat.request('game.guildHandler.leave', {})).code).toBe(200);
  // Cat has just left and would be refused with `leftLately`. After twelve hours she may join
  // again.
  await pass(12);
  // Guilds of captains fill the map: whoever joins one takes part with it.
  const { result: known } = await cat.request('game.guildHandler.getList', {});
  // The guilds of the other sides; the empty array drops Ann's own. Dan's is still among them, but
  // being dissolved it isn't in the list that is searched next.
  const foes = Object.values(sides).flatMap(({ guildId }) => (guildId === ann.guild().guildId ? [] : guildId));
  const open = known!.list.find(({ guildId, automaticJoin }) => automaticJoin && foes.includes(guildId))!;
  expect(await join(open.guildId)).toBe(200);
  expect(cat.guild().guildGVGData.bUnlock).toBe(true);
  // Cat leaves again without having fought for this guild, so what she is paid later has to come
  // from Ann's.
  expect((await cat.request('game.guildHandler.leave', {})).code).toBe(200);

  // Somebody comes just in time to be paid.
  const ben = await game.player('Ben');
  expect((await ben.request('game.guildHandler.apply', { guildId: ann.guild().guildId })).code).toBe(200);
  // 36 hours further it is Sunday, 23:00 UTC. The fighting is over and the points are final.
  await pass(24 + 12);
  await hears();
  expect(war().status).toBe(41);
  const points = Object.values(war().mapDataMap!.sides).map((one) => one.points);
  expect(Math.min(...points)).toBeGreaterThan(0);
  expect(points.reduce((a, b) => a + b, 0)).toBeGreaterThan(48 * 150);
  // Finds the pay by the format of its letter. If none has come the result is undefined, and the
  // lines that read from it fail.
  const payOf = async (player: GuildPlayer) =>
    (await player.request('game.mailHandler.getMail', { type: 0 })).result!.list.find(({ format }) => format === 28)!;
  const pay = await payOf(ann);
  // Exactly one entry with badges: the pay has come, and it hasn't been added up twice.
  expect(pay.reward.filter(({ id }) => id === WAR_BADGE)).toHaveLength(1);
  // Cat left the guild before the end, yet her letter says the same as Ann's, because she fought
  // for it.
  expect((await payOf(cat)).params).toEqual(pay.params);
  expect((await payOf(dan)).params).toEqual([4]);
  await pass(24);
  await hears();
  // A day later signing up is open again. The guild keeps its place in the war, but commanders are
  // chosen anew for each one.
  expect([war().status, ann.guild().guildGVGData]).toMatchObject([11, { bUnlock: true, commanders: [] }]);
  const formats = async (player: GuildPlayer) =>
    (await player.request('game.mailHandler.getMail', { type: 0 })).result!.list.map(({ format }) => format);
  const [ofWar, ofWeek] = [letterOf('guild_war'), letterOf('guild_week')];
  for (const player of [ann, cat]) expect(await formats(player)).toContain(ofWar);
  // Ben was a member when the pay went out but never fought, so he may have neither of the two
  // letters.
  const paidToBen = (await formats(ben)).filter((format) => format === ofWar || format === ofWeek);
  expect(paidToBen).toEqual([]);

  // The server sleeps into the next war, and whoever is online hears of its map.
  await pass(24 * 9 + 16);
  // Read before `hears` asks for anything, so this frame must have come by itself. The clock now
  // stands at Thursday, 15:00 UTC, in the week after next.
  const news = ann.frames.findLast((frame) => frame.t === 'push' && frame.name === 'on_gvg_data');
  expect(news).toMatchObject({ msg: { gvgData: { status: 21, mapDataMap: { sides: { 3: {} } } } } });
  await hears();

  // Whoever leaves takes the teams along.
  const { id } = guildWarHold.find((hold) => war().mapDataMap!.holds[hold.id].owner === side && hold.size === 'large')!;
  // No team is saved again here: the one from the first war is still there for queue 1.
  expect((await ann.request('game.guildWarHandler.place', { queue: 1, id })).code).toBe(200);
  // Taken before Ann leaves. It shows her team beside one of a comrade at the same hold, so she
  // really has something to take along.
  const { mapDataMap } = war();
  const comrade = Object.values(mapDataMap!.teams).find((one) => one.hold === id && one.userId !== ann.id);
  expect([Boolean(mapDataMap!.teams[`${ann.id}-1`]), comrade?.side]).toEqual([true, side]);
  expect((await ann.request('game.guildHandler.leave', {})).code).toBe(200);
  // Without a guild the hold can't even be looked at, although Ann's own team stood there a moment
  // ago.
  expect((await ann.request('game.guildWarHandler.getStronghold', { id })).code).toBe(Code.notInGuild);
}, 60_000);
