import { compact, maxBy, minBy, range, uniq } from 'es-toolkit';
import { baseStarOf, campOf, cast } from '../../content/cast';
import { boxes, FEATURED_UNIT } from '../../content/dropGroups';
import { tables } from '../../content/index';
import * as id from '../../content/itemIds';
import type { GoodsRow } from '../../content/tables/shops';
import { activitiesAt } from '../../server/activities/schedule';
import { type OfferedEvent, offeredEvents } from '../../server/campaign/offer';
import { wayOf } from '../../server/campaign/progress';
import { guildWith } from '../../server/guild/guilds';
import { dispatchOf } from '../../server/rules/dispatch';
import { weekdayOf } from '../../server/rules/gameDay';
import { isTaskDue, tasksOf } from '../../server/rules/tasks';
import { tradeRules } from '../../server/rules/trade';
import { TaskFamily } from '../../src/activity/tasks/TaskFamily';
import { EventKind, placeholderEvent } from '../../src/campaign/tables/storyEvents';
import { Stop, standsAt, waysFrom } from '../../src/pve/dimensionWar/runRules';
import { floorReached, openToAll } from '../../src/pve/drill/drills';
import { floorFor } from '../../src/pve/mobileFortress/bossRecord';
import { grow, lookAfter } from './growth';
import type { Regular } from './Regular';

/** Reading what is said at a stop of the story; what is to be collected, claimed, bought and raised in one visit. */
const reads = 120;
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
  for (const play of [story, drill, arena, guild, sorties, dimensionWar, trade]) await play(one);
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

const idsOf = (rows: readonly { id: number }[]) => rows.map(({ id: one }) => ({ id: one }));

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

/** On from stop to stop, until one is lost or asks for a higher level. Small games count as won. */
async function story(one: Regular): Promise<void> {
  const finish = 'game.threadHandler.finishEvent';
  const pass = async (threadId: number, [id, { event }]: [number, OfferedEvent]) => {
    const { campaign } = one.record.own;
    if (campaign) {
      campaign.game = { event: event.event_id, began: 0, won: true };
      campaign.torture = { event: event.event_id, feigns: [], answers: [], questions: 0, rate: 100, whether: 1 };
    }
    const message = { id, mapId: `1_${threadId}_${id}_0` };
    const join = event.event_type === EventKind.mirror ? 'joinDimensionalMirror' : 'joinThreadBattle';
    return (await one.fight(`game.threadHandler.${join}`, finish, message)) ?? one.ask(finish, { id });
  };
  for (let isOn = true; isOn && one.secondsLeft > reads; ) {
    const way = wayOf(one.player, false)!;
    const offered = [...offeredEvents(one.player, way)];
    isOn = !offered.length && Boolean(await one.ask(finish, { id: placeholderEvent, jump: 1 }));
    for (const offer of offered) isOn ||= Boolean(await pass(way.threadId, offer));
    if (isOn) one.secondsLeft -= reads;
  }
}

/** Against whoever has most points of those who are weaker, or else against the weakest. */
async function duel(one: Regular, bRefresh: boolean): Promise<boolean | undefined> {
  const rivals = (await one.ask('game.pvpIngHandler.matching', { bRefresh }, 0))?.list ?? [];
  const weaker = rivals.findLastIndex(({ combat }) => combat < (one.record.user.combat ?? 0) * 0.95);
  const weakest = rivals.indexOf(minBy(rivals, ({ combat }) => combat)!);
  const message = { mapId: '3', defIndex: weaker < 0 ? weakest : weaker, bSkip: false };
  return one.fight('game.pvpIngHandler.challenge', 'game.pvpIngHandler.challengeSettlement', message);
}

/** After a defeat others are looked for. */
async function arena(one: Regular): Promise<void> {
  let isWon: boolean | undefined = true;
  for (let fought = 0; isWon !== undefined && fought < 5; fought++) isWon = await duel(one, !isWon);
}

async function guild(one: Regular): Promise<void> {
  if (!one.record.user.guildId) await one.ask('game.guildHandler.quickJoin', {});
  await one.repeat('game.guildBuildHandler.donate', {});
  const message = { mapId: `17_${guildWith(one.player, one.userId!)?.boss.bossId}` };
  for (const _ of range(2)) {
    await one.fight('game.guildBossHandler.battleStart', 'game.guildBossHandler.battleEnd', message);
  }
  await one.each('game.guildBossHandler.receiveDamageReward', idsOf(tables.guildBossHurt));
  await one.each('game.guildBuildHandler.receiveBox', idsOf(tables.guildActiveBox));
}

async function whileWon(fight: () => Promise<boolean | undefined>): Promise<void> {
  while (await fight());
}

async function drill(one: Regular): Promise<void> {
  await whileWon(() => {
    const floor = floorReached(one.record.user.virtualDrillData?.battleData ?? {}, openToAll);
    const message = { mapId: `11_${openToAll}_${floor}`, pveType: 1, pveSubType: openToAll };
    return one.fight('game.virtualDrillHandler.join', 'game.virtualDrillHandler.exit', message);
  });
  await one.ask('game.virtualDrillHandler.receiveLayerReward', { pveType: openToAll });
}

/** Every mode from the first floor that isn't won yet, until a fight is lost. */
async function sorties(one: Regular): Promise<void> {
  const highest = Math.max(...Object.values(one.record.bag.heroMap).map(({ level }) => level));
  await whileWon(() => {
    const open = tables.fb_battle_lev.filter(({ hero_lev }) => hero_lev <= highest).length;
    const lev = Math.min(open, (one.record.own.everydayBattle?.cleared ?? 0) + 1);
    const message = { mapId: `16_${lev}`, lev };
    return one.fight('game.everydayBattleHandler.battleStart', 'game.everydayBattleHandler.battleEnd', message);
  });
  await whileWon(async () => {
    const weekday = weekdayOf(one.player);
    const { type } = tables.fb_madestroy_lev.find(({ open_day }) => open_day.includes(weekday))!;
    const floor = Math.min(10, (one.record.user.annihilationData?.floorMap?.[type] ?? 0) + 1);
    const message = { mapId: `12_${type}_${floor}`, type };
    const isWon = await one.fight(
      'game.annihilationHandler.battleStart',
      'game.annihilationHandler.battleEnd',
      message,
    );
    if (isWon)
      await one.each(
        'game.annihilationHandler.turnCard',
        range(1, 5).map((place) => ({ place })),
      );
    return isWon;
  });
  const rift = (chapterId = 1, lev = 1) => {
    const message = { mapId: `13_${chapterId}_${lev}`, chapterId, lev };
    return one.fight('game.spaceTimeHandler.battleStart', 'game.spaceTimeHandler.battleEnd', message);
  };
  await whileWon(() => rift(one.record.user.pveRiftData?.chapterId, one.record.user.pveRiftData?.lev));
  const stars = one.record.user.pveRiftData?.dunStarMap ?? {};
  const poorest = tables.fb_cracks_lev.find(({ dun_id }) => stars[dun_id] < 3);
  if (poorest) await rift(poorest.chapter_id, poorest.lev);
  await corridor(one);
  await whileWon(() => {
    const floor = floorFor(highest, tables.fb_worldboss_lev.length);
    const message = { mapId: `15_1_${floor}`, type: 1 };
    return one.fight('game.mobileFortressHandler.battleStart', 'game.mobileFortressHandler.battleEnd', message);
  });
}

/** Wave after wave, with the first supply that is offered. */
async function corridor(one: Regular): Promise<void> {
  const pveType = (await one.ask('game.pveHandler.getList', {}, 0))?.FORT?.openType;
  if (!pveType || !(await one.ask('game.pveFortHandler.beforeChallenge', { pveType }))) return;
  await whileWon(async () => {
    await one.ask('game.pveFortHandler.getSkills', { pveType }, 0);
    await one.ask('game.pveFortHandler.selectSkill', { pveType, skillId: -1 });
    const message = { mapId: '10', pveType };
    return one.fight('game.pveFortHandler.challenge', 'game.pveFortHandler.getSkills', message);
  });
  await one.ask('game.pveFortHandler.endChallenge', { pveType, giveUp: false });
  await one.repeat('game.pveFortHandler.sweep', { pveType });
}

/** Along the first way that can be taken, and from the gate on to the next difficulty. */
async function dimensionWar(one: Regular): Promise<void> {
  await one.ask('game.planeHandler.getList', {});
  for (let isOn = one.may('dimensionWar'); isOn; ) {
    const run = one.record.user.planeData!;
    const { floor, index: at } = standsAt(run);
    const [supply] = run.randomBuff ?? [];
    if (supply) await one.ask('game.planeHandler.selectSupply', { id: supply });
    const [index] = waysFrom(floor, at);
    const type = tables.dimensionWar_data.find((stop) => stop.id === run.mapData?.[floor + 1]?.[index])?.type;
    const message = { mapId: `14_${run.mapData?.[floor + 1]?.[index]}_${floor + 1}_${index}`, index };
    if (type === Stop.fight) {
      isOn = Boolean(await one.fight('game.planeHandler.battle', 'game.planeHandler.finish', message));
    } else if (type === Stop.support) {
      const lent = (await one.ask('game.planeHandler.getSupportList', { floor: floor + 1, index }))?.list[0];
      isOn = Boolean(lent && (await one.ask('game.planeHandler.selectSupport', { index, idAlias: lent.idAlias })));
    } else {
      const pass = type === Stop.shop ? 'game.planeHandler.passShop' : 'game.planeHandler.finish';
      isOn = Boolean(await one.ask(pass, { index, mapId: '0' }));
    }
  }
  const difficulty = (one.record.user.planeData?.difficulty ?? 1) + 1;
  const isThrough = await one.ask('game.planeHandler.receiveBigReward', {});
  if (isThrough && (await one.ask('game.planeHandler.selectDifficulty', { difficulty }))) await dimensionWar(one);
}

/** From port to port, with the goods that sell best in the next one. */
async function trade(one: Regular): Promise<void> {
  await one.ask('game.tradeHandler.start', {}, 0);
  const capacity = tradeRules.setting('capacity');
  while (one.may('trade') && one.secondsLeft > 0 && (await one.ask('game.tradeHandler.roll', {}))) {
    const { city, market, money } = one.record.user.tradeData!;
    const { makes, ways } = tables.tradeCity.find((port) => port.id === city)!;
    const cargoes = ways.flatMap((port) =>
      makes.map((good) => {
        const num = Math.min(capacity, Math.floor(money / market[city][good]));
        return { port, good, num, gain: num * (market[port][good] - market[city][good]) };
      }),
    );
    const { port, good, num } = maxBy(cargoes, ({ gain }) => gain)!;
    await one.ask('game.tradeHandler.buy', { good, num });
    await one.ask('game.tradeHandler.travel', { city: port }, 8);
    await one.ask('game.tradeHandler.sell', { good, num });
  }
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
