import { maxBy, minBy, range } from 'es-toolkit';
import { tables } from '../../content/index';
import { type OfferedEvent, offeredEvents } from '../../server/campaign/offer';
import { wayOf } from '../../server/campaign/progress';
import { guildWith } from '../../server/guild/guilds';
import { weekdayOf } from '../../server/rules/gameDay';
import { tradeRules } from '../../server/rules/trade';
import { EventKind, placeholderEvent } from '../../src/campaign/tables/storyEvents';
import { Stop, standsAt, waysFrom } from '../../src/pve/dimensionWar/runRules';
import { floorReached, openToAll } from '../../src/pve/drill/drills';
import { floorFor } from '../../src/pve/mobileFortress/bossRecord';
import type { Regular } from './Regular';

/** Reading what is said at a stop of the story. */
const reads = 120;

export const idsOf = (rows: readonly { id: number }[]) => rows.map(({ id: one }) => ({ id: one }));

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

/** What somebody does as long as there is time, in this order. */
export const plays = [story, drill, arena, guild, sorties, dimensionWar, trade];
