/*
 * Plays the leaderboards through from outside: players log in to a server started for each test,
 * and the answers and refusal codes to their requests are checked. Time is the variable `now`,
 * which the server reads through a callback, so a test moves the clock by adding to it. The tables
 * are shared with the handlers in the same process, which is why a changed row of `rankReward`
 * counts for them too. The last test sends no requests and walks the declared boards instead.
 */
import { sumBy } from 'es-toolkit';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { boardLetter } from '../../content/boardLetters';
import { range } from '../../content/rows';
import { rankReward } from '../../content/tables/arena';
import { mail } from '../../content/tables/social';
import { day } from '../../src/foundation/tools/Calendar';
import { RankListType } from '../../src/rank/RankListType';
import { Code } from '../codes';
import type { RunningServer } from '../start';
import { startTestServer } from '../startTestServer';
import { TestPlayer } from '../TestPlayer';
import { trainTeam } from '../testTeam';
import { boards } from './Board';

const [ofCampThree] = rankReward.filter(({ rank_id }) => rank_id === RankListType.growth3);
const unitOfCampThree = 23501;
// Further than any captain is on the day on which a server opens.
ofCampThree.param = 1500;

let now: number;
let server: RunningServer;

beforeEach(async () => {
  // Set anew before each test, because some of them move it; a fixed start keeps the results
  // independent of the day they run on.
  now = Date.parse('2026-03-10T10:00:00Z');
  server = await startTestServer({ clock: () => now, developer: true });
});
afterEach(() => server.close());

/**
 * The nickname is set because a later test looks for it beside the mark, and the `userId` comes
 * from the login push, as likes are addressed by it.
 */
async function captain(uid: string): Promise<TestPlayer & { userId: number }> {
  const player = await TestPlayer.login(server.port, uid, 101);
  await player.request('game.userHandler.modifyUserData', { nickname: uid });
  return Object.assign(player, { userId: player.pushes('on_login_data')[0].userData!.userId! });
}
/**
 * Has to bring the team to the 1500 set above, or the mark would stay unreached and nobody could
 * claim it.
 */
const grow = (player: TestPlayer) =>
  trainTeam(
    player,
    1,
    70,
    range(1, 6).map(() => unitOfCampThree),
  );
const boardOf = async (player: TestPlayer, type: RankListType) =>
  (await player.request('game.rankHandler.getRankList', { type })).result!;

test('five likes a day pay and count for good, whoever gets them; a card takes one a day from everybody', async () => {
  const [ada, ben] = [await captain('ada'), await captain('ben')];
  const like = async (type: RankListType, userId = ben.userId) =>
    (await ada.request('game.rankHandler.rankClick', { type, userId })).code;
  await grow(ben);
  // Sent together without waiting in between, so the limit has to hold for requests in flight as
  // well. Which of the seven are refused doesn't matter, hence the sorting.
  const hasty = await Promise.all(Array.from({ length: 7 }, () => like(RankListType.growth3)));
  expect(hasty.sort()).toEqual([200, 200, 200, 200, 200, Code.atItsLimit, Code.atItsLimit]);
  // The five likes are used up by now, yet these codes differ from `atItsLimit`, because the board
  // and the player are checked before the limit.
  expect(await like(RankListType.trade), 'nobody is liked for money').toBe(Code.notActive);
  expect(await like(RankListType.growth1, 4), 'a stranger').toBe(Code.noSuchThing);
  // A card isn't counted among the five likes of the boards, so the first one still goes through.
  expect([await like(RankListType.profile), await like(RankListType.profile)]).toEqual([200, Code.alreadyLiked]);
  await ben.request('game.mailHandler.getMail', { type: 0 });
  // Seven were sent and `click` is 5: the two refused likes have left nothing behind.
  expect(await boardOf(ada, RankListType.growth3)).toMatchObject({
    todayClickNum: 5,
    clickNumLimit: 5,
    rankList: expect.arrayContaining([
      expect.objectContaining({ userId: ben.userId, rank: 1, click: 5, heroId: expect.any(Number) }),
    ]),
  });
  now += day;
  expect(await boardOf(ada, RankListType.growth3)).toMatchObject({ todayClickNum: 0 });
  expect(await like(RankListType.profile)).toBe(200);
});

test('the server’s own captains keep the likes that they get', async () => {
  const ada = await captain('ada');
  // Ada has reached nothing in the drill, so whoever stands fourth there is a captain of the
  // server.
  const liked = async () => (await boardOf(ada, RankListType.drill)).rankList[3] as { userId: number; click: number };
  const { userId, click } = await liked();
  expect((await ada.request('game.rankHandler.rankClick', { type: RankListType.drill, userId })).code).toBe(200);
  expect(await liked()).toMatchObject({ userId, click: click + 1 });
});

test('what one captain reaches first pays everybody once, also when two claims are in flight', async () => {
  const [ada, ben] = [await captain('ada'), await captain('ben')];
  const claim = async (player: TestPlayer) =>
    (await player.request('game.rankHandler.rankReward', { id: ofCampThree.id })).code;
  const reached = async () => {
    const { data, record } = (await ben.request('game.rankHandler.getRankRewardList', {})).result!;
    return {
      data: (data as { rankRewardId: number }[]).filter(({ rankRewardId }) => rankRewardId === ofCampThree.id),
      record,
    };
  };
  expect([await reached(), await claim(ben)]).toEqual([{ data: [], record: [] }, Code.notActive]);
  await grow(ada);
  // A server is looked through again only once 5000 ms have passed; a millisecond less and ben
  // would get the earlier, empty answer.
  now += 5000;
  // `createTime` is the time of this look, not that of the training 5000 ms before.
  expect((await reached()).data).toMatchObject([{ rankRewardId: ofCampThree.id, nickname: 'ada', createTime: now }]);
  expect((await Promise.all([claim(ben), claim(ben)])).sort()).toEqual([200, Code.alreadyTaken]);
  expect((await reached()).record).toEqual([ofCampThree.id]);
  expect(await claim(ada)).toBe(200);
});

test('a server that slept as its star race ended pays for it when it wakes', async () => {
  const ada = await captain('ada');
  await ada.request('game.testHandler.setPlayer', { level: 40, threadId: 10_030 });
  await trainTeam(ada, 13, 40);
  // A score above 0 is needed here: without one ada has no place, and no letter would come.
  await ada.request('game.spaceTimeHandler.battleStart', { mapId: '13_1_1', chapterId: 1, lev: 1 });
  await ada.request('game.spaceTimeHandler.battleEnd', { mapId: '13_1_1' });
  const prizes = async (days: number) => {
    await ada.request('game.testHandler.passTime', { hours: days * 24 });
    const { list } = (await ada.request('game.mailHandler.getMail', { type: 0 })).result!;
    return list.filter(({ format }) => format === boardLetter(RankListType.riftStars, 'season').format).length;
  };
  // The days add up to 5, 20 and 21. The race still runs at the first, has ended during the long
  // sleep before the second, and the third shows that it isn't paid again.
  expect([await prizes(5), await prizes(15), await prizes(1)]).toEqual([0, 1, 1]);
});

test('each letter of a board is a row of the mails, and the first place gets more than the last', () => {
  for (const { type, rules } of boards.values()) {
    for (const prize of [rules.prize, rules.dailyPrize]) {
      if (!prize) continue;
      expect(
        mail.some(({ id }) => id === prize.format),
        `board ${type}`,
      ).toBe(true);
      // A place behind the last band brings an empty list, which sums to 0, so the first place has
      // to bring something in any case.
      const [best, last] = [1, 450].map((place) => sumBy(prize.rewardOf(place), ({ num }) => num));
      expect(best).toBeGreaterThan(last);
    }
  }
});
