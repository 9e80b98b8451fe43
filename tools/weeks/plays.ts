/*
 * Plays a simulated player's activities by sending the game's own handler messages through a
 * Regular and reading the outcome back from that player's record. A play builds its message from
 * what the record says at that moment, so that a repeated call takes up the progress of the one
 * before. Its result tells whileWon whether to go again, and the plays without a result run once.
 * The list at the end fixes the order in which they draw on the time of the visit, which they
 * share as secondsLeft.
 */
import { maxBy, minBy, range } from 'es-toolkit';
import { tables } from '../../content/index';
import { offeredEvents } from '../../server/campaign/offer';
import { wayOf } from '../../server/campaign/progress';
import { guildWith } from '../../server/guild/guilds';
import { tradeRules } from '../../server/port/tradeRecord';
import { weekdayOf } from '../../server/rules/gameDay';
import { bestLevel } from '../../server/units/ownedUnits';
import { EventKind, placeholderEvent } from '../../src/campaign/tables/storyEvents';
import { Stop, standsAt, waysFrom } from '../../src/pve/dimensionWar/runRules';
import { floorReached, openToAll } from '../../src/pve/drill/drills';
import { floorFor } from '../../src/pve/mobileFortress/bossRecord';
import { idsOf, type Regular } from './Regular';

/** Reading what is said at a stop of the story, and the way to the next one. */
const reads = 40;

type Play = (one: Regular) => Promise<unknown>;

/**
 * Runs the play at least once and stops at the first falsy result, be it a lost fight (false) or
 * none at all (undefined). There is no limit on the rounds here: a play wrapped in this must come
 * to a falsy result by itself.
 */
const whileWon =
  (play: Play): Play =>
  async (one) => {
    while (await play(one));
  };

/** The next stop, unless it is lost or asks for a higher level. Small games count as won. */
async function story(one: Regular): Promise<boolean> {
  // With 100 seconds left, two stops are read at most: 100, 60, then 20, which is too little.
  if (one.secondsLeft < reads) return false;
  const finish = 'game.threadHandler.finishEvent';
  const way = wayOf(one.player, false)!;
  const offered = [...offeredEvents(one.player, way)];
  // A stop that offers nothing is passed with the placeholder event; otherwise this starts as
  // false and the loop below decides.
  let isOn = !offered.length && Boolean(await one.ask(finish, { id: placeholderEvent, jump: 1 }));
  for (const [id, { event }] of offered) {
    const { own } = one.record;
    const game = { event: event.event_id, began: 0, won: true };
    const torture = { event: event.event_id, feigns: [], answers: [], questions: 0, rate: 100, whether: 1 };
    // Written straight into the record, and before the messages of this event are sent. The spread
    // keeps whatever else the campaign holds.
    own.campaign = { ...own.campaign, game, torture };
    const join = event.event_type === EventKind.mirror ? 'joinDimensionalMirror' : 'joinThreadBattle';
    const message = { id, mapId: `1_${way.threadId}_${id}_0` };
    // Once one event has succeeded, the right side is skipped and the other offers get no message.
    // A lost fight stays false; the plain finish is asked for when the fight gives neither true
    // nor false.
    isOn ||= Boolean(
      (await one.fight(`game.threadHandler.${join}`, finish, message)) ?? (await one.ask(finish, { id })),
    );
  }
  if (isOn) one.secondsLeft -= reads;
  return isOn;
}

/** Against whoever has most points of those who are weaker, or else against the weakest; after a defeat among others. */
async function arena(one: Regular): Promise<void> {
  let bRefresh = false as boolean;
  for (const _ of range(5)) {
    const rivals = (await one.ask('game.pvpIngHandler.matching', { bRefresh }, 0))?.list ?? [];
    // The last match counts, so the order of the list matters. With a power of 1000 the bound is
    // 950: of rivals with 900, 980 and 940 the third is taken. Without a match this is -1 and the
    // weakest steps in.
    const weaker = rivals.findLastIndex(({ combat }) => combat < (one.record.user.combat ?? 0) * 0.95);
    const weakest = rivals.indexOf(minBy(rivals, ({ combat }) => combat)!);
    const message = { mapId: '3', defIndex: weaker < 0 ? weakest : weaker, bSkip: false };
    // Anything but a win asks for a refreshed list in the next round; after a win the next request
    // goes without.
    bRefresh = !(await one.fight('game.pvpIngHandler.challenge', 'game.pvpIngHandler.challengeSettlement', message));
  }
}

/**
 * Joining comes first, since the boss is looked up in the guild the player is in by then. The
 * rewards for damage are asked for after both fights, so that these count towards them.
 */
async function guild(one: Regular): Promise<void> {
  await one.repeat('game.guildHandler.quickJoin', {});
  await one.repeat('game.guildBuildHandler.donate', {});
  const message = { mapId: `17_${guildWith(one.player, one.userId!)?.boss.bossId}` };
  for (const _ of range(2)) {
    await one.fight('game.guildBossHandler.battleStart', 'game.guildBossHandler.battleEnd', message);
  }
  await one.repeat('game.guildBossHandler.receiveDamageReward', ...idsOf(tables.guildBossHurt));
  await one.repeat('game.guildBuildHandler.receiveBox', ...idsOf(tables.guildActiveBox));
}

async function drill(one: Regular): Promise<boolean | undefined> {
  // This is the floor to fight next, one more than the number that the drill column of the weekly
  // table shows.
  const floor = floorReached(one.record.user.virtualDrillData?.battleData ?? {}, openToAll);
  const message = { mapId: `11_${openToAll}_${floor}`, pveType: 1, pveSubType: openToAll };
  const isWon = await one.fight('game.virtualDrillHandler.join', 'game.virtualDrillHandler.exit', message);
  await one.repeat('game.virtualDrillHandler.receiveLayerReward', { pveType: openToAll });
  return isWon;
}

async function everyday(one: Regular): Promise<boolean | undefined> {
  const { cleared } = one.record.own.everydayBattle;
  const [start, end] = ['game.everydayBattleHandler.battleStart', 'game.everydayBattleHandler.battleEnd'] as const;
  const fight = (lev: number) => one.fight(start, end, { mapId: `16_${lev}`, lev });
  // With 7 cleared, level 8 is tried and, unless that is won, level 7. Under whileWon a win at 7
  // leads to another try at 8, until neither is won.
  return (await fight(cleared + 1)) || fight(cleared);
}

async function hunt(one: Regular): Promise<boolean | undefined> {
  const { type } = tables.fb_madestroy_lev.find(({ open_day }) => open_day.includes(weekdayOf(one.player)))!;
  const beaten = one.record.user.annihilationData?.floorMap?.[type] ?? 0;
  const [start, end] = ['game.annihilationHandler.battleStart', 'game.annihilationHandler.battleEnd'] as const;
  const fight = (floor: number) => one.fight(start, end, { mapId: `12_${type}_${floor}`, type });
  // Floors end at 10: with 10 beaten, both tries go to floor 10. With none beaten the first try is
  // floor 1.
  const isWon = (await fight(Math.min(10, beaten + 1))) || (await fight(beaten));
  if (isWon) await one.ask('game.annihilationHandler.turnCard', {});
  return isWon;
}

/** The next level; where it asks for more stars, one a visit of those that lack some. */
async function rift(one: Regular): Promise<boolean | undefined> {
  const { chapterId: at = 1, lev: next = 1, dunStarMap = {} } = one.record.user.pveRiftData ?? {};
  const [start, end] = ['game.spaceTimeHandler.battleStart', 'game.spaceTimeHandler.battleEnd'] as const;
  const fight = (chapterId: number, lev: number) =>
    one.fight(start, end, { mapId: `13_${chapterId}_${lev}`, chapterId, lev });
  const isWon = await fight(at, next);
  // One or two stars mean won but incomplete. Levels without an entry count as 0 and are left out.
  const lacking = tables.fb_cracks_lev.filter(({ dun_id }) => [1, 2].includes(dunStarMap[dun_id] ?? 0));
  // A win or a defeat at the next level settles the call; a replay for stars happens just when
  // that fight gave no result.
  if (isWon !== undefined || !lacking.length) return isWon;
  // The list of powers grows by one a day, so the choice moves on from day to day: with 3 levels
  // lacking and 7 days recorded, it is index 1.
  const { chapter_id, lev } = lacking[one.powers.length % lacking.length];
  await fight(chapter_id, lev);
  // Whatever the replay brought, this ends whileWon, which keeps it to one replay a visit.
  return undefined;
}

function fortress(one: Regular): Promise<boolean | undefined> {
  const message = { mapId: `15_1_${floorFor(bestLevel(one.record), tables.fb_worldboss_lev.length)}`, type: 1 };
  return one.fight('game.mobileFortressHandler.battleStart', 'game.mobileFortressHandler.battleEnd', message);
}

/** Wave after wave to the end of a floor, with the first supply that is offered. */
async function corridor(one: Regular): Promise<void> {
  const pveType = (await one.ask('game.pveHandler.getList', {}, 0))?.FORT?.openType;
  if (!pveType) return;
  await one.ask('game.pveFortHandler.beforeChallenge', { pveType });
  // Reads the record anew at each call, so that it shows where the last fight has led.
  const nextFloor = () => {
    const next = one.record.user.pveFortData?.progressMap?.[pveType]?.unfinishFbId;
    return tables.fb_fort_floor.find(({ fb_id }) => fb_id === next)?.floor;
  };
  const floor = nextFloor();
  await whileWon(async () => {
    await one.ask('game.pveFortHandler.getSkills', { pveType }, 0);
    await one.ask('game.pveFortHandler.selectSkill', { pveType, skillId: -1 });
    const message = { mapId: '10', pveType };
    const isWon = await one.fight('game.pveFortHandler.challenge', 'game.pveFortHandler.getSkills', message);
    // A win that opens the next floor ends the loop too, because the floor then differs from the
    // one noted at the start.
    return isWon && nextFloor() === floor;
  })(one);
  await one.ask('game.pveFortHandler.endChallenge', { pveType, giveUp: false });
  await one.repeat('game.pveFortHandler.sweep', { pveType });
}

/** Along the first way that can be taken, and from the gate on to the next difficulty. */
async function dimensionWar(one: Regular): Promise<unknown> {
  await one.ask('game.planeHandler.getList', {});
  const run = one.record.user.planeData;
  if (!run) return;
  const { floor, index: at } = standsAt(run);
  // A supply still waiting to be chosen is settled before the next step.
  if (run.randomBuff?.length) await one.ask('game.planeHandler.selectSupply', { id: run.randomBuff[0] });
  const [index] = waysFrom(floor, at);
  const stop = run.mapData?.[floor + 1]?.[index];
  const mapId = `14_${stop}_${floor + 1}_${index}`;
  const type = tables.dimensionWar_data.find(({ id }) => id === stop)?.type;
  if (type === Stop.fight) {
    const isWon = await one.fight('game.planeHandler.battle', 'game.planeHandler.finish', { mapId, index });
    // After a defeat the result of the power-up counts: if it is granted, whileWon comes back to
    // fight again.
    return isWon === false ? one.ask('game.planeHandler.powerUp', {}) : isWon;
  }
  if (type === Stop.support) {
    const lent = (await one.ask('game.planeHandler.getSupportList', { floor: floor + 1, index }))?.list[0];
    return lent && one.ask('game.planeHandler.selectSupport', { index, idAlias: lent.idAlias });
  }
  const pass = type === Stop.shop ? 'game.planeHandler.passShop' : 'game.planeHandler.finish';
  // When no way leads on, index is undefined and this request goes out without a stop. If it is
  // refused, the reward is collected and the next difficulty chosen, 2 after a first run.
  if (await one.ask(pass, { index, mapId: '0' })) return true;
  await one.ask('game.planeHandler.receiveBigReward', {});
  return one.ask('game.planeHandler.selectDifficulty', { difficulty: (run.difficulty ?? 1) + 1 });
}

/** To the next port, with the goods that sell best there. */
async function trade(one: Regular): Promise<unknown> {
  await one.ask('game.tradeHandler.start', {}, 0);
  if (one.secondsLeft < 0 || !(await one.ask('game.tradeHandler.roll', {}))) return;
  const { city, market, money } = one.record.user.tradeData!;
  const { makes, ways } = tables.tradeCity.find((port) => port.id === city)!;
  // Gain is a ratio, not a sum: a good bought at 50 and sold at 80 counts 1.6 and beats one bought
  // at 500 and sold at 600, which counts 1.2.
  const cargoes = ways.flatMap((port) =>
    makes.map((good) => ({ port, good, gain: market[port][good] / market[city][good] })),
  );
  const { port, good } = maxBy(cargoes, ({ gain }) => gain)!;
  // As many as the money pays for, up to the capacity: 1000 at a price of 300 buys 3.
  const num = Math.min(tradeRules.setting('capacity'), Math.floor(money / market[city][good]));
  await one.ask('game.tradeHandler.buy', { good, num });
  await one.ask('game.tradeHandler.travel', { city: port }, 8);
  return one.ask('game.tradeHandler.sell', { good, num });
}

/** What somebody does as long as there is time, in this order. */
export const plays: Play[] = [
  ...[whileWon(story), whileWon(drill), arena, guild, whileWon(everyday), whileWon(hunt), whileWon(rift), corridor],
  ...[whileWon(fortress), whileWon(dimensionWar), whileWon(trade)],
];
