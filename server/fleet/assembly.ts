import { dismantled } from '../../src/fleet/assembly/dismantling';
import { settingsOf } from '../../src/foundation/config/Tables';
import type { HeroData, ItemEntry } from '../../src/net/protocol';
import { paidFor } from '../../src/units/growth/paid';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { give, take } from '../rules/inventory';
import { configTables } from '../rules/tables';
import { count, countOf } from '../rules/tallies';
import { dismiss, growthRulesFor, ownedUnit } from '../units/ownedUnits';
import { layDownTooHigh } from './syncRecord';

const settings = settingsOf(configTables, 'massProduceConfig');
const [mostAtOnce]: number[] = settings.extract_limit;
const [freeResets]: number[] = settings.reset_free_chance;
const [freeBelow]: number[] = settings.reset_free_limit;
const resetPrice: ItemEntry[] = settings.reset_cost;
/** How the free ones are counted, by the day. */
const freeReset = 'levelReset';
const starPrice: ItemEntry[] = settings.initialize_cost;

/** Whoever takes a star apart has another unit of that type as high. */
const highStar = 6;
/** What "commonViewHandler.back" is asked about. */
const LEVELS = 1;
const STARS = 3;

/** Taking units apart, and putting them back to where they began. */
export const assembly = feature({
  'game.assemblyCenterHandler.getList': (player) => ({ data: { freeNum: freeLeft(player) } }),

  'game.assemblyCenterHandler.resolveHero': (player, { heroIds }) => {
    if (heroIds.length > mostAtOnce) throw refuse(Code.notUsable);
    const growth = growthRulesFor(player);
    const units = [...new Set(heroIds)].map((idAlias) => ownedUnit(player, idAlias));
    if (!growth.breachStandsWithout(...units)) throw refuse(Code.carriesSync);
    if (!units.every((unit) => growth.isFree(unit))) throw refuse(Code.inUse);
    const { yields, all } = dismantled(configTables, player.bag, units);
    dismiss(player, heroIds);
    give(player, yields);
    return { rewards: all };
  },

  'game.assemblyCenterHandler.resetLevel': (player, { heroId, isFree }) => {
    const unit = idleUnit(player, heroId);
    const returned = levelReset(unit);
    if (isFree && !isFreeFor(player, unit)) throw refuse(Code.notActive);
    if (isFreeFor(player, unit)) count(player, freeReset);
    else take(player, resetPrice);
    return { rewards: apply(player, unit, returned) };
  },

  'game.assemblyCenterHandler.initHero': (player, { heroId }) => {
    const unit = idleUnit(player, heroId);
    const returned = starReset(player, unit);
    take(player, starPrice);
    unit.star = firstStar(unit);
    delete unit.paid;
    return { rewards: apply(player, unit, returned) };
  },

  /** What a reset would give back; nothing changes. */
  'game.commonViewHandler.back': (player, { type, params: [heroId] }) => {
    const unit = idleUnit(player, heroId);
    if (type === LEVELS) return { rewards: asMap(levelReset(unit)), star: unit.star };
    if (type === STARS) return { rewards: asMap(starReset(player, unit)), star: firstStar(unit) };
    throw refuse(Code.noSuchThing);
  },
});

const freeLeft = (player: Player) => Math.max(0, freeResets - countOf(player, freeReset));

const isFreeFor = (player: Player, { level }: HeroData) => level < freeBelow && freeLeft(player) > 0;

/** A synced unit has the level of its slot: it leaves that first. Others carry the sync centre. */
function idleUnit(player: Player, idAlias: string): HeroData {
  const unit = ownedUnit(player, idAlias);
  if (unit.syncLevel) throw refuse(Code.inUse);
  if (!growthRulesFor(player).breachStandsWithout(unit)) throw refuse(Code.carriesSync);
  return unit;
}

function levelReset(unit: HeroData): ItemEntry[] {
  if (unit.level <= 1) throw refuse(Code.nothingToReset);
  return paidFor(unit, 'levels');
}

/** Every star that the unit has gained here, and with them its levels. */
function starReset(player: Player, unit: HeroData): ItemEntry[] {
  const alike = Object.values(player.bag.heroMap).filter(({ id, star }) => id === unit.id && star >= highStar);
  if (unit.star === firstStar(unit)) throw refuse(Code.nothingToReset);
  if (unit.star < highStar || alike.length < 2) throw refuse(Code.notUsable);
  return paidFor(unit, 'levels', 'stars', 'units');
}

/** The one with which the unit came. */
const firstStar = ({ star, paid }: HeroData) => paid?.firstStar ?? star;

/** The unit begins anew, and lets go of whoever and whatever needs a higher one. Who comes back isn't recruited again. */
function apply(player: Player, unit: HeroData, returned: ItemEntry[]): Record<string, number> {
  const recruited = { ...player.bag.heroCountMap };
  Object.assign(unit, { level: 1, steps: 0 });
  delete unit.paid?.levels;
  layDownTooHigh(player, unit);
  const given = give(player, returned);
  player.bag.heroCountMap = recruited;
  return asMap(given);
}

const asMap = (items: ItemEntry[]) => Object.fromEntries(items.map(({ id, num }) => [id, num]));
