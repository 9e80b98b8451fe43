/*
 * Builds, once while the module loads, an index from an item's id to the places where a player can
 * get it, and answers lookups from it. The reward tables are first flattened into pairs of a place
 * and its lists of items; four passes then feed them into one shared map through a single helper.
 * The order of the passes matters: fixed entries come first, then the tables, then what boxes
 * hold, and last the paid packs. Since a lookup returns only the first few places, whatever is
 * noted earlier pushes later places out of the answer.
 */
import { TaskFamily } from '../src/activity/tasks/TaskFamily';
import * as to from '../src/data/jumps/jumpIds';
import { cast, robots } from './cast';
import { boxes } from './dropGroups';
import { packs } from './gifts';
import * as id from './itemIds';
import { type ItemEntry, range } from './rows';
import * as arena from './tables/arena';
import { wishingPool } from './tables/building';
import { prcipal_event, principal_chapter, principal_renown_chapter } from './tables/campaign';
import { dimensionWar_data, dimensionWar_star } from './tables/dimensionWar';
import { dispatch_event } from './tables/dispatch';
import { activity1, SignupCumulative, serverSignGift, signup } from './tables/events';
import { guild_adv_enemy } from './tables/guild';
import { passRewardConfig } from './tables/recharge';
import { research_grade } from './tables/research';
import { fb_cracks_chapter, fb_cracks_lev } from './tables/rifts';
import { shopArena, shopGuild, shopPrincipal, shopScrap, shopSystem, shopTrade } from './tables/shops';
import * as sorties from './tables/sorties';
import { task } from './tables/tasks';
import { inv_team } from './tables/workshop';

/**
 * One list of items for each shop row, left nested because `places` takes lists of lists; the
 * flattening waits until the pass that notes them.
 */
const goods = (shop: { goods: ItemEntry[] }[]) => shop.map((row) => row.goods);
/**
 * Takes several tables at once and joins their rows in the order of the arguments, then picks one
 * reward list from each row. Amounts stay in the entries, but the index later reads nothing but
 * the ids.
 */
const rewards = (...tables: { reward: ItemEntry[] }[][]) => tables.flat().map((row) => row.reward);

/** Tasks are claimed where their list stands; those of the first week's event are no lasting source. */
const tasksOf = (...families: number[]) => rewards(task.filter((row) => families.includes(row.sys_type)));

/** What each place hands out, the places that can be visited again and again first. */
const places: [jumpId: number, gives: ItemEntry[][]][] = [
  [to.CAMPAIGN, prcipal_event.flatMap((event) => [event.win_reward, event.first_reward])],
  [to.DRILL, rewards(sorties.Virtual_drill_floor, sorties.Virtual_drill_floor_reward)],
  [to.DAILY_BATTLE, sorties.fb_battle_lev.map((row) => row.show_drop_items)],
  [to.WORKSHOP, inv_team.map((row) => row.reward_show)],
  [to.DISPATCH, rewards(dispatch_event)],
  [to.RESEARCH, rewards(research_grade)],
  [to.ANNIHILATION, rewards(sorties.fb_madestroy_lev)],
  [to.MOBILE_FORTRESS, sorties.fb_world_damage.map((row) => row.show_items)],
  [to.MOBILE_FORTRESS, rewards(sorties.fb_worldboss_rank)],
  [to.FORTRESS_ASSAULT, sorties.fb_fort_floor.flatMap((row) => [row.hook_items, row.pass_item])],
  [to.RIFTS, fb_cracks_lev.flatMap((row) => [row.sweep_reward, row.first_reward])],
  [to.RIFTS, fb_cracks_chapter.map((row) => row.star_reward)],
  [to.DIMENSION_WAR, dimensionWar_data.map((row) => row.reward_list)],
  [to.DIMENSION_WAR, rewards(dimensionWar_star)],
  [to.GUILD_ADVENTURE, rewards(guild_adv_enemy)],
  [
    to.POINTS_RACE,
    [...rewards(arena.pvp_sport_challenge_award), ...arena.pvp_sports_darank.map((row) => row.daily_items)],
  ],
  [to.QUALIFYING, rewards(arena.pvp_qualifying_challenge)],
  [to.SHOP, goods(shopSystem)],
  [to.SCRAP_SHOP, goods(shopScrap)],
  [to.CAMPAIGN_SHOP, goods(shopPrincipal)],
  [to.GUILD_SHOP, goods(shopGuild)],
  [to.ARENA_SHOP, goods(shopArena)],
  [to.SPACE_PORT, goods(shopTrade)],
  [to.TASKS, tasksOf(TaskFamily.daily, TaskFamily.weekly, TaskFamily.achievement)],
  [to.CAMPAIGN, tasksOf(TaskFamily.campaign, TaskFamily.chapterGoal)],
  [to.GROWTH_ROAD, tasksOf(TaskFamily.growthRoad)],
  [to.RESEARCH, tasksOf(TaskFamily.experiment)],
  [to.SPACE_PORT, tasksOf(TaskFamily.facility)],
  [to.DISPATCH, tasksOf(TaskFamily.dispatchRank)],
  [to.GUILD, tasksOf(TaskFamily.guildWar)],
  [to.CAMPAIGN, rewards(principal_chapter)],
  [to.CAMPAIGN, principal_renown_chapter.map((row) => row.repeat_challenge_reward)],
  [to.SURVEY, wishingPool.map((row) => row.pool_item)],
  [to.LIMITED_EVENTS, activity1.flatMap(({ data }) => data.sevenDay ?? []).map((gift) => gift.reward)],
  [
    to.EVENTS,
    [...signup.map((row) => row.signup1), ...SignupCumulative.map((row) => row.drop), ...rewards(serverSignGift)],
  ],
  [to.SEASON_PASS, passRewardConfig.flatMap((row) => [row.reward_0, row.reward_1])],
];

/** What no table of rewards tells. */
const others: [jumpId: number, ...itemIds: number[]][] = [
  [to.CAMPAIGN, id.CHRONO_COIN, id.CAMPAIGN_RIBBON, id.REQUISITION],
  [to.STORY_CARDS, id.CHRONO_COIN, id.CAMPAIGN_RIBBON, id.REQUISITION],
  [to.WORKSHOP, id.GOLD, id.COMBAT_DATA, id.EVENT_TOKEN],
  [to.RECHARGE, id.DIAMOND, id.VIP_EXP],
  [to.GUILD_BOSS, id.GUILD_MERIT, id.REFORM_SERUM],
  [to.GUILD, id.GUILD_GIFT],
  [to.FRIENDS, id.FRIEND_TOKEN],
  [to.RECYCLING, id.SCRAP],
  [to.ANNIHILATION, id.HUNT_MARK],
  [to.SPACE_PORT, id.TRADE_NOTE],
  [to.BUILD, ...cast.map((unit) => unit.id), ...range(7001, 7008)],
  [to.SYNC_CENTRE, id.LINK_CRYSTAL],
  [to.SEASON_PASS, id.PASS_EXP],
  [to.ROBOTS, ...robots.map((robot) => robot.id)],
];

/**
 * The cut falls on the order of noting. CHRONO_COIN already gets CAMPAIGN and STORY_CARDS from
 * `others`, so just one more place, the first different one in `places`, can still be shown for
 * it.
 */
const mostShown = 3;
/**
 * Item id to jump ids. A Set rather than an array, because one place stands in several rows:
 * CAMPAIGN, for instance, comes with its events, its tasks and its chapters, yet may take only one
 * of the few slots. Sets keep the order of first insertion, which is the order of display.
 */
const sources = new Map<number, Set<number>>();
/**
 * Starts a set on an item's first place and adds to it afterwards. Noting the same place again
 * changes nothing, and the place keeps its earlier position.
 */
const note = (itemId: number, jumpId: number) => sources.set(itemId, (sources.get(itemId) ?? new Set()).add(jumpId));

// These run before the tables, so a place named in `others` stands ahead of every place that the
// tables add for the same item.
for (const [jumpId, ...itemIds] of others) for (const itemId of itemIds) note(itemId, jumpId);
// An empty reward list adds nothing, but a missing one would stop the module from loading, as the
// destructuring fails on undefined; hence the `?? []` where `sevenDay` is read in `places`.
for (const [jumpId, gives] of places) for (const { id: itemId } of gives.flat()) note(itemId, jumpId);
// What comes in boxes comes from where the boxes are.
for (const { id: box, draws } of boxes) {
  // Needs the places of the boxes themselves, so it follows both passes above. A box without a
  // known place passes nothing on. There is one pass in the order of `boxes`: a box inside another
  // hands on the outer one's places only if the outer one stands earlier in the list.
  for (const jumpId of sources.get(box) ?? []) {
    // Each choice of each draw counts, however the draw turns out; the second element of a choice
    // is the item. Places inherited this way come after the item's own: with two of its own, an
    // item shows at most one that it owes to a box.
    for (const [, itemId] of draws.flatMap(({ choices }) => choices)) note(itemId, jumpId);
  }
}

// Money is the way to something only where there is no other.
for (const { id: itemId } of packs.flatMap((pack) => pack.contents)) {
  // Has to stay the last pass: run earlier, it would find items still without a place and put
  // RECHARGE ahead of the places they get later. DIAMOND and VIP_EXP have RECHARGE already from
  // `others`, so they don't depend on this check.
  if (!sources.has(itemId)) note(itemId, to.RECHARGE);
}

/** Jump ids of the places that give an item. */
export const sourcesOf = (itemId: number): number[] => [...(sources.get(itemId) ?? [])].slice(0, mostShown);
