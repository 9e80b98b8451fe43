import { difference, orderBy, range, sortBy } from 'es-toolkit';
import { baseStarOf, campOf, cast } from '../../content/cast';
import { FEATURED_UNIT } from '../../content/dropGroups';
import { tables } from '../../content/index';
import * as id from '../../content/itemIds';
import type { GoodsRow } from '../../content/tables/shops';
import { isTaskDue, tasksOf } from '../../server/activity/taskProgress';
import { weekdayOf } from '../../server/rules/gameDay';
import { configTables } from '../../server/rules/tables';
import { TaskFamily } from '../../src/activity/tasks/TaskFamily';
import { crewUnit, pickCrew } from '../../src/port/dispatch/crew';
import type { DispatchData } from '../../src/port/dispatch/DispatchRules';
import { lookAfter } from './care';
import { grow } from './growth';
import { plays } from './plays';
import { idsOf, type Regular } from './Regular';

/** Seconds that it takes to collect, claim, buy and raise all that one visit allows. */
const upkeep = 240;
const roomToDraw = 12;
/** What shops are for; the rest comes after it. */
const wanted = [id.ALLOY, id.FINE_ALLOY, id.DATA_PACK, id.CAMP_TICKET, id.BUILD_TICKET, id.ACE_FRAGMENT_CHOOSER];
/** Who wastes nothing buys no more of the rest when so much of it lies there. */
const plenty = 50;

/** What somebody does who has come for so many seconds. The last visit of a day gathers what the day has brought. */
export async function visit(one: Regular, seconds: number, isLast: boolean): Promise<void> {
  await one.game.request(one, 'connector.entryHandler.login', { uid: one.name, gameId: 101 }, () => {});
  one.record = (await one.game.recordOf(one.userId!))!;
  one.secondsLeft = seconds - upkeep;
  if (!one.record.user.nickname) await one.ask('game.userHandler.modifyUserData', { nickname: one.name });
  for (const habit of [collect, sendOut, draw, grow, ...plays]) await habit(one);
  if (isLast) for (const habit of [claim, shop, draw, grow]) await habit(one);
  if (isLast && (one.isThorough || weekdayOf(one.player) > 5)) await lookAfter(one);
  one.game.leave(one);
}

/** What has become ready meanwhile. */
async function collect(one: Regular): Promise<void> {
  await one.ask('game.workShopHandler.getList', {}, 0);
  await one.ask('game.workShopHandler.receive', {});
  await one.repeat('game.workShopHandler.upStation', {});
  await one.repeat('game.workShopHandler.upFacility', ...idsOf(tables.station_facility));
  // The first time is free, the next one cheap.
  for (const _ of range(one.isThorough ? 2 : 1)) await one.ask('game.workShopHandler.quicken', {});
}

/** Those who are back from their missions bring something; others leave for the best ones. */
async function sendOut(one: Regular): Promise<void> {
  await one.ask('game.dispatchHandler.eventEnd', {});
  await one.ask('game.dispatchHandler.upLevel', {});
  const { eventList = [], processingList = [] } = (one.record.user.dispatchData ?? {}) as Partial<DispatchData>;
  const missions = tables.dispatch_event.filter(({ id: mission }) => eventList.includes(mission));
  const out = processingList.flatMap(({ heroIds = [] }) => heroIds);
  const units = Object.values(one.record.bag.heroMap).map((unit) => crewUnit(configTables, unit));
  for (const mission of orderBy(missions, ['quality'], ['desc'])) {
    const crew = pickCrew(
      mission,
      units.filter(({ idAlias }) => !out.includes(idAlias)),
    );
    const heroIds = crew.map(({ idAlias }) => idAlias);
    if (crew.length && (await one.ask('game.dispatchHandler.start', { eventId: mission.id, heroIds }))) {
      out.push(...heroIds);
    }
  }
}

/** Everything that only has to be taken. */
async function claim(one: Regular): Promise<void> {
  const { player } = one;
  await one.repeat('game.userHandler.sign', {});
  await one.repeat('game.userHandler.signCumulative', ...idsOf(tables.SignupCumulative));
  await one.repeat('game.activityHandler.getServerSignReward', ...range(1, 9).map((day) => ({ day })));
  const ofWeekOne = tables.task.filter((row) => row.sys_type === TaskFamily.sevenDays).map((row) => row.id);
  const due = tasksOf(player).flatMap((task) => (!task.isReceive && isTaskDue(player, task.id) ? task.id : []));
  await one.ask('game.taskHandler.receive', { taskIds: difference(due, ofWeekOne) });
  const tasks = ofWeekOne.flatMap((taskId) => [1, 2, 3].map((mode) => ({ type: 1, args: { taskId, mode } })));
  const goals = [202, 204, 504].flatMap((type) => range(1, 9).map((goal) => ({ type, args: { id: goal } })));
  await one.repeat('game.activityHandler.activitySendMsg', ...tasks, ...goals);
  const mails = one.record.own.mails.filter((mail) => !mail.receive && mail.reward.length);
  await one.ask('game.mailHandler.getReward', { ids: mails.map((mail) => mail._id) });
  await one.repeat('game.atlasHandler.receive', ...cast.map((unit) => ({ heroId: unit.id })));
}

/** Opens boxes, makes room and builds: ten units at a time, for diamonds too. */
async function draw(one: Regular): Promise<void> {
  const build = 'game.luckyDrawHandler.operation';
  const mates = one.team.map((alias) => one.record.bag.heroMap[alias].id);
  const fragment = (star: number, other: number) =>
    id.fragmentOf(mates.find((unit) => baseStarOf(unit) === star) ?? other);
  const metal = one.has(id.ALLOY) < 500 ? id.ALLOY : id.FINE_ALLOY;
  for (const { id: item, num } of Object.values(one.record.bag.propMap)) {
    const parts = tables.itemPiece.find((row) => row.id === item)?.heroCostNum || 1;
    const uses = { id: item, num: num - (num % parts) };
    // Boxes that let one choose take only what is in them.
    for (const choice of [metal, fragment(4, 24401), fragment(5, FEATURED_UNIT)]) {
      if (num >= parts && (await one.ask('game.bagHandler.use', { useList: [{ ...uses, choice }] }))) break;
    }
  }
  for (const { id: pool, ten_costitem } of tables.summon) {
    const [{ id: ticket, num }] = ten_costitem;
    do await makeRoom(one);
    while ((pool === 1 || one.has(ticket) >= num) && (await one.ask(build, { id: pool, num: 10 }, 8)));
  }
  await one.ask(build, { id: 1, num: 1 });
}

/** Units of two and three stars are taken apart. */
async function makeRoom(one: Regular): Promise<void> {
  const { heroMap, heroBagNum } = one.record.bag;
  const units = Object.values(heroMap);
  const plain = units.filter((unit) => unit.star <= 3 && unit.level === 1 && !one.team.includes(unit.idAlias));
  const heroIds = plain.map((unit) => unit.idAlias);
  if (heroIds.length) await one.ask('game.assemblyCenterHandler.resolveHero', { heroIds });
  if (heroBagNum - units.length + heroIds.length < roomToDraw) await one.ask('game.bagHandler.addHeroBag', {});
}

/** For every currency but gold and diamonds; what camps want besides goes to that of the best unit. */
async function shop(one: Regular): Promise<void> {
  const goods = tables.comShopConfig.flatMap(({ id: shopId, name }) =>
    ((tables as unknown as Record<string, GoodsRow[]>)[name] ?? [])
      .filter(({ price }) => price.length && ![id.DIAMOND, id.GOLD].includes(price[0].id))
      .map(({ id: goodsId, goods: [{ id: item }] }) => ({ shopId, goodsId, num: 1, rank: wanted.indexOf(item), item }))
      .filter(({ rank, item }) => rank >= 0 || !one.isThorough || one.has(item) <= plenty),
  );
  const first = sortBy(goods, [({ rank }) => (rank < 0 ? wanted.length : rank)]);
  await one.repeat('game.shopHandler.buy', ...first.map(({ shopId, goodsId, num }) => ({ shopId, goodsId, num })));
  await one.repeat('game.threadHandler.addCamp', { id: campOf(one.record.bag.heroMap[one.team[0]].id), num: 1 });
}
