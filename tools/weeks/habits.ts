import { compact, range, uniq } from 'es-toolkit';
import { baseStarOf, campOf, cast } from '../../content/cast';
import { boxes, FEATURED_UNIT } from '../../content/dropGroups';
import { tables } from '../../content/index';
import * as id from '../../content/itemIds';
import type { GoodsRow } from '../../content/tables/shops';
import { activitiesAt } from '../../server/activities/schedule';
import { dispatchOf } from '../../server/rules/dispatch';
import { weekdayOf } from '../../server/rules/gameDay';
import { isTaskDue, tasksOf } from '../../server/rules/tasks';
import { TaskFamily } from '../../src/activity/tasks/TaskFamily';
import { grow, lookAfter } from './growth';
import { idsOf, plays } from './plays';
import type { Regular } from './Regular';

/** Seconds that it takes to collect, claim, buy and raise all that one visit allows. */
const upkeep = 240;
const roomToDraw = 12;

/** What somebody does who has come for so many seconds. The last visit of a day gathers what the day has brought. */
export async function visit(one: Regular, seconds: number, isLast: boolean): Promise<void> {
  await one.game.request(one, 'connector.entryHandler.login', { uid: one.name, gameId: 101 }, () => {});
  one.record = (await one.game.recordOf(one.userId!))!;
  one.secondsLeft = seconds - upkeep;
  if (!one.record.user.nickname) await one.ask('game.userHandler.modifyUserData', { nickname: one.name });
  await collect(one);
  await draw(one);
  await grow(one);
  for (const play of plays) await play(one);
  if (isLast) {
    await claim(one);
    await shop(one);
    await draw(one);
    await grow(one);
    if (one.isThorough || weekdayOf(one.player) > 5) await lookAfter(one);
  }
  await one.ask('game.attrHandler.updateUserCombat', { heroAliasArr: [], combat: 0 });
  one.game.leave(one);
}

/** What has become ready meanwhile. */
async function collect(one: Regular): Promise<void> {
  await one.ask('game.workShopHandler.getList', {}, 0);
  await one.ask('game.workShopHandler.receive', {});
  await one.repeat('game.workShopHandler.upStation', {});
  await one.each('game.workShopHandler.upFacility', idsOf(tables.station_facility));
  // The first time is free, the next one cheap.
  for (const _ of range(one.isThorough ? 2 : 1)) await one.ask('game.workShopHandler.quicken', {});
  await dispatch(one);
}

/** Everything that only has to be taken. */
async function claim(one: Regular): Promise<void> {
  await one.ask('game.userHandler.sign', {});
  await one.each('game.userHandler.signCumulative', idsOf(tables.SignupCumulative));
  await one.each(
    'game.activityHandler.getServerSignReward',
    range(1, 9).map((day) => ({ day })),
  );
  const { player } = one;
  const ofWeekOne = tables.task.filter((row) => row.sys_type === TaskFamily.sevenDays).map((row) => row.id);
  const due = tasksOf(player).filter((task) => !task.isReceive && isTaskDue(player, task.id));
  const taskIds = due.map((task) => task.id).filter((taskId) => !ofWeekOne.includes(taskId));
  if (taskIds.length) await one.ask('game.taskHandler.receive', { taskIds });
  for (const { info } of activitiesAt(player, one.game.now())) {
    const type = info.type;
    const claims = type === 1 ? ofWeekOne.flatMap((taskId) => [1, 2, 3].map((mode) => ({ taskId, mode }))) : [];
    const goals = [202, 204, 504].includes(type) ? range(1, 9).map((goal) => ({ id: goal })) : [];
    await one.each(
      'game.activityHandler.activitySendMsg',
      [...claims, ...goals].map((args) => ({ type, args })),
    );
  }
  const mails = (one.record.own.mails ?? []).filter((mail) => !mail.receive && mail.reward.length);
  if (mails.length) await one.ask('game.mailHandler.getReward', { ids: mails.map((mail) => mail._id) });
  await one.each(
    'game.atlasHandler.receive',
    cast.map((unit) => ({ heroId: unit.id })),
  );
}

/** The best missions first, with whoever fits. */
async function dispatch(one: Regular): Promise<void> {
  await one.ask('game.dispatchHandler.eventEnd', {});
  await one.ask('game.dispatchHandler.upLevel', {});
  const { eventList, processingList } = dispatchOf(one.player);
  const busy = new Set(processingList.flatMap((mission) => mission.heroIds ?? []));
  const missions = tables.dispatch_event.filter((mission) => eventList.includes(mission.id)).reverse();
  for (const mission of missions) {
    const free = Object.values(one.record.bag.heroMap).filter((unit) => !busy.has(unit.idAlias));
    const best = free.find((unit) => unit.star >= mission.star);
    const kin = mission.races.map((race) => free.find((unit) => campOf(unit.id) === race && unit !== best));
    const crew = uniq(compact([best, ...kin, ...free])).slice(0, mission.heroes);
    const heroIds = crew.map((unit) => unit.idAlias);
    if (!(await one.ask('game.dispatchHandler.start', { eventId: mission.id, heroIds }))) continue;
    for (const heroId of heroIds) busy.add(heroId);
  }
}

/** Opens boxes, makes room and builds: ten units at a time, for diamonds too. */
async function draw(one: Regular): Promise<void> {
  const mates = one.team.map((alias) => one.record.bag.heroMap[alias].id);
  const favourite = (star: number) => mates.find((unit) => baseStarOf(unit) === star);
  for (const { id: item, num } of Object.values(one.record.bag.propMap)) {
    const piece = tables.itemPiece.find((row) => row.id === item);
    const uses = Math.floor(num / (piece?.heroCostNum || 1)) * (piece?.heroCostNum || 1);
    const fragment = id.fragmentOf(
      item === id.FRAGMENT_CHOOSER ? (favourite(4) ?? 24401) : (favourite(5) ?? FEATURED_UNIT),
    );
    const metal = one.has(id.ALLOY) < 500 ? id.ALLOY : id.FINE_ALLOY;
    const choice = item === id.MATERIAL_CHOOSER ? metal : fragment;
    const isBox = piece || boxes.some((box) => box.id === item);
    if (isBox && uses) await one.ask('game.bagHandler.use', { useList: [{ id: item, num: uses, choice }] });
  }
  const pools = [
    [1, id.BUILD_TICKET, 10],
    [2, id.FRIEND_TOKEN, 100],
    [3, id.CAMP_TICKET, 10],
    [9, id.PILOT_TICKET, 10],
    [10, id.ACE_TICKET, 10],
    [1, id.DIAMOND, 3000],
  ];
  for (const [pool, price, num] of pools) {
    while (one.has(price) >= num) {
      await makeRoom(one);
      if (!(await one.ask('game.luckyDrawHandler.operation', { id: pool, num: 10 }, 8))) break;
    }
  }
  await one.ask('game.luckyDrawHandler.operation', { id: 1, num: 1 });
  await makeRoom(one);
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

/** What shops are for, the best first. */
const wanted: number[] = [
  id.FINE_ALLOY,
  id.CAMP_TICKET,
  id.BUILD_TICKET,
  id.ACE_EQUIP_CRATE,
  id.FINE_EQUIP_CRATE,
  id.ACE_FRAGMENT_CHOOSER,
  id.REFORM_SERUM,
  id.DATA_PACK,
  id.ALLOY,
  id.FRAGMENT_CHOOSER,
  id.FRAGMENT_CRATE,
  id.ROBOT_PART,
  id.FINE_OIL,
  id.INSIGNIA,
  id.TACTICS_MANUAL,
  id.ACE_TICKET,
  id.STAR_CHART,
  id.STAR_CORE,
  ...id.UNIT_DATA,
];

/** For every currency but gold and diamonds; what camps want besides goes to that of the best unit. */
async function shop(one: Regular): Promise<void> {
  const goods = tables.comShopConfig.flatMap(({ id: shopId, name }) =>
    ((tables as unknown as Record<string, GoodsRow[]>)[name] ?? []).map((row) => ({ shopId, row })),
  );
  for (const item of wanted) {
    for (const { shopId, row } of goods.filter((each) => each.row.goods[0].id === item)) {
      const isDear = [id.DIAMOND, id.GOLD].includes(row.price[0]?.id);
      if (isDear) continue;
      const buy = { shopId, goodsId: row.id };
      await one.ask('game.shopHandler.buy', { ...buy, num: row.limit_num || 10 });
      await one.repeat('game.shopHandler.buy', { ...buy, num: 1 });
    }
  }
  const camp = campOf(one.record.bag.heroMap[one.team[0]].id);
  await one.repeat('game.threadHandler.addCamp', { id: camp, num: 1 });
}
