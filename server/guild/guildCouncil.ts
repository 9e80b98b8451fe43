/*
 * Handles what members give to their guild and to each other. Donations raise the guild's
 * activity, which opens daily boxes; errands send units away for hours and pay merit; gifts are
 * split into parts for whoever comes first. Daily counts, opened boxes, errands and unsent packs
 * are kept in the player's own work through noteWork, while activity and gifts lie on the guild
 * and change inside changeOwnGuild. When loaded, the module also registers a step for each new day
 * and the sale of paid gifts.
 */
import { guildActiveBox, guildDonation, guildInteriorLevel, guildInteriorTask } from '../../content/tables/guild';
import { DONATIONS } from '../../content/taskTypes';
import { hour } from '../../src/foundation/tools/Calendar';
import { doneToday, type Errand, type GuildWork, partsADay } from '../../src/guild/GuildWork';
import { did } from '../activity/taskProgress';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { atNewDay } from '../rules/gameDay';
import { give, take, times } from '../rules/inventory';
import { sells } from '../shop/purchases';
import { chatText } from '../social/chatText';
import { changeOwnGuild } from './changeGuild';
import { morningMembers, todayOf, workFor } from './Guild';
import { giftRow, handOut, mostGifts } from './gifts';
import { guildWith } from './guilds';
import { countToday, noteWork, workOf } from './work';

const longestWords = 60;
const paidGifts = [1, 2];

/** What members do for each other: donations, boxes, errands and gifts. */
export const guildCouncil = feature({
  'game.guildBuildHandler.donate': async (player) => {
    // The day's count picks the row: after two donations the third row sets cost and reward. Past
    // the last row there is none, and the day is done.
    const row = guildDonation[doneToday(workOf(player), 'donations')];
    if (!row) throw refuse(Code.atItsLimit);
    // Counted before anything is awaited, so requests sent together each find the count already
    // raised.
    countToday(player, 'donations', guildDonation.length);
    take(player, row.cost);
    await changeOwnGuild(player, (guild) => workFor(player, guild, player.user.userId, row));
    did(player, DONATIONS);
    return { rewards: give(player, row.reward) };
  },

  'game.guildBuildHandler.receiveBox': (player, { id }) => {
    const guild = ownGuild(player);
    const box = guildActiveBox.find((row) => row.id === id);
    const { boxes = [] } = workOf(player);
    // A box with active 30 and two members in the morning needs 60 from the whole guild.
    if (!box || todayOf(player, guild) < box.active * morningMembers(player, guild)) throw refuse(Code.notActive);
    if (boxes.includes(id)) throw refuse(Code.alreadyTaken);
    noteWork(player, { boxes: [...boxes, id] });
    return { rewards: give(player, box.reward) };
  },

  // ---- errands

  'game.guildInteriorHandler.enter': (player) => {
    ownGuild(player);
    // Entering again changes nothing, so errands under way are kept.
    if (!workOf(player).interior) noteWork(player, { interior: { level: 1, errands: offers(player, 1) } });
    return {};
  },

  'game.guildInteriorHandler.dispatch': (player, { key, heroIds }) => {
    const { level, errands } = interiorOf(player);
    const errand = errands.find((one) => one.key === key);
    const row = guildInteriorTask.find(({ id }) => id === errand?.id);
    // endTime is 0 until units are sent, so any other value means that the errand is already
    // taken.
    if (!errand || !row || errand.endTime) throw refuse(Code.notActive);
    const busy = errands.flatMap((one) => one.heroIds);
    // Repeated, unknown and busy units drop out before counting. For an errand of two, the same
    // unit named twice counts as one and is refused.
    const chosen = [...new Set(heroIds)].filter((one) => Object.hasOwn(player.bag.heroMap, one) && !busy.includes(one));
    if (chosen.length !== row.units) throw refuse(Code.notUsable);
    const sent = { ...errand, heroIds: chosen, endTime: player.now + row.hours * hour };
    noteWork(player, { interior: { level, errands: errands.map((one) => (one === errand ? sent : one)) } });
    return {};
  },

  /** Whoever is back is paid, all at once. */
  'game.guildInteriorHandler.receive': (player) => {
    const { level, errands } = interiorOf(player);
    const isBack = ({ endTime }: Errand) => endTime > 0 && endTime <= player.now;
    const back = errands.filter(isBack);
    if (!back.length) throw refuse(Code.notActive);
    // Finished errands leave the list as they are paid, so they can't be paid again; the others
    // stay.
    noteWork(player, { interior: { level, errands: errands.filter((one) => !isBack(one)) } });
    const merits = back.map(({ id }) => guildInteriorTask.find((row) => row.id === id)?.merit ?? 0);
    // Each errand is rounded by itself, at the level held now and not when it was sent: two of 20
    // at level 1 give 22 + 22 = 44.
    const sum = merits.reduce((whole, merit) => whole + Math.round(merit * (1 + level / 10)), 0);
    return { rewards: give(player, times(merit, sum)) };
  },

  'game.guildInteriorHandler.upLevel': (player) => {
    const { level, errands } = interiorOf(player);
    const { cost } = guildInteriorLevel[level - 1];
    // The last level is the one whose row has no cost.
    if (!cost.length) throw refuse(Code.atItsLimit);
    take(player, cost);
    // Errands already offered stay as they are; those of the new level come with the next day.
    noteWork(player, { interior: { level: level + 1, errands } });
    return {};
  },

  // ---- gifts

  'game.guildGiftHandler.handOut': async (player, { id, words }) => {
    const row = giftRow(id);
    if (!row) throw refuse(Code.noSuchThing);
    const text = chatText(words, longestWords);
    const { userId, nickname = '' } = player.user;
    // Taken before the guild has agreed. A refusal further down has to leave the pack with its
    // owner.
    if (row.pay) takePack(player, id);
    else countToday(player, 'luckyGifts', 1);
    await changeOwnGuild(player, (guild) => {
      const { day } = guild.members[userId];
      // The member's number may be left from an earlier day, and then counts as 0.
      const isOfToday = day.since === player.calendar.startOf('day', player.now);
      if (row.active > (isOfToday ? day.num : 0)) throw refuse(Code.notActive);
      const isTaken = handOut(player, guild, row, { userId, nickname, words: text }, player.now);
      if (!isTaken) throw refuse(Code.giftsLieHere);
    });
    return {};
  },

  /** The next part, whoever comes first. */
  'game.guildGiftHandler.receive': async (player, { number }) => {
    countToday(player, 'giftParts', partsADay);
    const { userId, nickname = '' } = player.user;
    const found = await changeOwnGuild(player, ({ gifts }) => {
      const gift = gifts[number];
      if (!gift || gift.endTime <= player.now) throw refuse(Code.notActive);
      if (gift.taken.some((one) => one.userId === userId)) throw refuse(Code.alreadyTaken);
      // The number of takers so far is the index of the next part: after three takers it is
      // parts[3]. Once all are gone there is nothing at that index.
      const num = gift.parts[gift.taken.length];
      if (num === undefined) throw refuse(Code.tooLate);
      gift.taken.push({ userId, nickname });
      return { id: giftRow(gift.id)!.content.id, num };
    });
    return { rewards: give(player, [found]) };
  },
});

/**
 * One piece of what the first donation pays, to be multiplied by the sum an errand earns.
 */
const merit = guildDonation[0].reward.map(({ id }) => ({ id, num: 1 }));

function ownGuild(player: Player) {
  const guild = guildWith(player, player.user.userId);
  if (!guild) throw refuse(Code.notInGuild);
  return guild;
}

/**
 * Needs both a guild and an earlier enter request; without either the errand handlers refuse.
 */
function interiorOf(player: Player): NonNullable<GuildWork['interior']> {
  ownGuild(player);
  const { interior } = workOf(player);
  if (!interior) throw refuse(Code.notActive);
  return interior;
}

// ---- errands of a day

function offers(player: Player, level: number): Errand[] {
  const { tasks } = guildInteriorLevel[level - 1];
  const today = player.calendar.startOf('day', player.now);
  return player.random
    .some(guildInteriorTask, tasks)
    .map(({ id }, index) => ({ key: today + index, id, endTime: 0, heroIds: [] }));
}

/** Whoever is out comes back to be paid; what nobody did is forgotten. */
atNewDay((player) => {
  // Players who have never entered have no errands to renew. For the rest, one errand out and two
  // unsent become that one plus a full set of new offers.
  const { interior } = workOf(player);
  if (!interior) return;
  const { level, errands } = interior;
  noteWork(player, {
    interior: { level, errands: [...errands.filter(({ endTime }) => endTime), ...offers(player, level)] },
  });
});

// ---- gifts that were paid for

/** They pay their buyer at once, in a guild or not, and wait to be handed out. */
for (const id of paidGifts) {
  const row = giftRow(id)!;
  sells([row.pay], (player) => {
    const { packs = [] } = workOf(player);
    // More than a guild takes would only pile up.
    if (packs.length >= mostGifts) throw refuse(Code.atItsLimit);
    // The same id may be stored several times, one entry for each purchase.
    noteWork(player, { packs: [...packs, id] });
    return row.reward;
  });
}

function takePack(player: Player, id: number): void {
  const packs = [...(workOf(player).packs ?? [])];
  if (!packs.includes(id)) throw refuse(Code.notOwned);
  // Removes a single entry, so further packs of the same kind stay: [1, 2, 1] without 1 is [2, 1].
  // It works on a copy, and noteWork stores the result.
  packs.splice(packs.indexOf(id), 1);
  noteWork(player, { packs });
}
