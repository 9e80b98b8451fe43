import { baseStarOf, campOf, cast } from './cast';
import { diamondPacks, packs } from './gifts';
import * as id from './itemIds';
import { type ItemEntry, items, range } from './rows';

/** One choice of a draw: its weight among the others, and what it gives. */
type Choice = [weight: number, itemId: number, num: number];

/** A draw happens with `chance` (in ten-thousandths) and gives one of its choices. */
interface Draw {
  chance: number;
  choices: Choice[];
}

export interface Group {
  id: number;
  draws: Draw[];
}

const sure = (...choices: Choice[]): Draw => ({ chance: 10_000, choices });
const maybe = (chance: number, ...choices: Choice[]): Draw => ({ chance, choices });
const group = (groupId: number, ...draws: Draw[]): Group => ({ id: groupId, draws });
/** Everything in the list, every time. */
const all = (groupId: number, entries: ItemEntry[]): Group =>
  group(groupId, ...entries.map(({ id: itemId, num }) => sure([1, itemId, num])));

const unitsOf = (star: number, camp = 0) =>
  cast
    .map((unit) => unit.id)
    .filter((unitId) => baseStarOf(unitId) === star && (camp === 0 || campOf(unitId) === camp));

const unitChoices = (weight: number, star: number, camp = 0): Choice[] =>
  unitsOf(star, camp).map((unitId) => [weight, unitId, 1]);
const fragmentChoices = (weight: number, star: number, num: number): Choice[] =>
  unitsOf(star).map((unitId) => [weight, id.fragmentOf(unitId), num]);
const equipmentChoices = (weight: number, star: number): Choice[] =>
  range(1, 5).flatMap((job) => range(1, 6).map((pos): Choice => [weight, id.equipmentId(job, pos, star), 1]));
const chipChoices = (weight: number, level: number): Choice[] =>
  range(1, 5).map((family) => [weight, id.chipId(family, level), 1]);

/** What boxes and choosers give; a group has the number of its item. */
export const boxes: Group[] = [
  all(
    id.STARTER_CRATE,
    items(
      [id.BUILD_TICKET, 10],
      [id.DIAMOND, 500],
      [id.GOLD, 100_000],
      [id.COMBAT_DATA, 10_000],
      // enough for the fifth level, where the first features open
      [id.PLAYER_EXP, 1800],
      [id.fragmentOf(23501), 20],
    ),
  ),
  group(
    id.DAILY_CRATE,
    sure([40, id.FINE_ALLOY, 2], [30, id.ALLOY, 15], [20, id.OIL, 10], [10, id.DIAMOND, 30]),
    maybe(1500, [1, id.PILOT_TICKET, 1]),
  ),
  group(id.GOLD_POUCH, sure([80, id.GOLD, 40_000], [18, id.GOLD, 80_000], [2, id.GOLD, 400_000])),
  group(id.DATA_PACK, sure([80, id.COMBAT_DATA, 2000], [18, id.COMBAT_DATA, 5000], [2, id.COMBAT_DATA, 20_000])),
  group(
    id.MYSTERY_CRATE,
    sure(
      [30, id.DIAMOND, 200],
      [20, id.BUILD_TICKET, 3],
      [20, id.ACE_FRAGMENT_CRATE, 5],
      [15, id.STAR_CORE, 10],
      [10, id.ACE_EQUIP_CRATE, 1],
      [4, id.FINE_CHIP_BOX, 2],
      [1, 26501, 1],
    ),
    maybe(2500, [1, id.MYSTERY_CRATE, 1]),
  ),
  group(id.GUILD_GIFT, sure([60, id.GUILD_MERIT, 100], [30, id.GOLD, 15_000], [10, id.DIAMOND, 30])),
  group(
    id.LUCKY_BAG,
    sure([40, id.FRIEND_TOKEN, 20], [30, id.GOLD, 30_000], [25, id.DIAMOND, 66], [5, id.DIAMOND, 888]),
  ),
  group(id.EQUIP_CRATE, sure(...equipmentChoices(8, 1), ...equipmentChoices(3, 2))),
  group(id.FINE_EQUIP_CRATE, sure(...equipmentChoices(8, 3), ...equipmentChoices(2, 4))),
  group(id.ACE_EQUIP_CRATE, sure(...equipmentChoices(9, 4), ...equipmentChoices(1, 5))),
  all(id.STAR_CORE_BOX, items([id.STAR_CORE, 5])),
  group(
    id.UNIT_DATA_CHEST,
    sure([5, id.UNIT_DATA[0], 2], [4, id.UNIT_DATA[1], 2], [3, id.UNIT_DATA[2], 2], [1, id.EVOLVED_SAMPLE, 1]),
  ),
  group(id.CHIP_BOX, sure(...chipChoices(7, 1), ...chipChoices(3, 2))),
  group(id.FINE_CHIP_BOX, sure(...chipChoices(8, 3), ...chipChoices(2, 4))),
  group(
    id.PILOT_LETTER,
    sure(...range(7001, 7008).map((pilotId): Choice => [pilotId < 7007 ? 4 : 1, id.dossierOf(pilotId), 5])),
  ),
  group(id.FRAGMENT_CRATE, sure(...fragmentChoices(6, 3, 5), ...fragmentChoices(3, 4, 3), ...fragmentChoices(1, 5, 1))),
  group(id.ACE_FRAGMENT_CRATE, sure(...fragmentChoices(5, 4, 5), ...fragmentChoices(2, 5, 3))),
  group(id.FRAGMENT_CHOOSER, sure(...fragmentChoices(1, 4, 1))),
  group(id.ACE_FRAGMENT_CHOOSER, sure(...fragmentChoices(1, 5, 1))),
  group(
    id.MATERIAL_CHOOSER,
    sure([1, id.ALLOY, 50], [1, id.FINE_ALLOY, 10], [1, id.OIL, 40], [1, id.RATION, 40], [1, id.ROBOT_PART, 40]),
  ),
  ...range(1, 6).map((camp) => group(id.sealedFrameOf(camp), sure(...unitChoices(1, 5, camp)))),
];

/** All units of a star share a chance, given in percent: however many there are, the star comes as often as told. */
const ofStar = (percent: number, star: number, camp = 0): Choice[] => {
  const units = unitsOf(star, camp);
  return units.map((unitId) => [Math.round((percent * 10_000) / units.length), unitId, 1]);
};

/** The unit in front of the limited build, and its share. */
export const FEATURED_UNIT = 23501;
const featured: Choice = [25_000, FEATURED_UNIT, 1];

/** The pools of the camp builds, in the order of their tabs. */
const campPools = [2, 3, 1, 6];
export const sureOfCamp = (poolId: number) => 3100 + campPools[poolId - 3];

/** What a long row of draws is sure to bring. */
export const SURE = { bestUnit: 222, featuredUnit: 223, limitedUnit: 224, pilot: 229, acePilot: 230 };

/** Draw pools, by the id of their row in "summon". */
const pools: Group[] = [
  group(201, sure(...ofStar(47.6, 3), ...ofStar(47.6, 4), ...ofStar(4.8, 5))),
  group(202, sure(...ofStar(69.8, 2), ...ofStar(27.9, 3), ...ofStar(2.3, 4))),
  ...campPools.flatMap((camp, index) => [
    group(203 + index, sure(...ofStar(90, 4, camp), ...ofStar(10, 5, camp))),
    group(3100 + camp, sure(...unitChoices(1, 5, camp))),
  ]),
  group(207, sure(featured, ...ofStar(50, 3), ...ofStar(45, 4), ...ofStar(2.5, 5))),
  group(208, sure(...ofStar(50, 3), ...ofStar(45, 4), ...ofStar(5, 5))),
  group(
    209,
    sure(...range(7001, 7004).map((pilotId): Choice => [3, pilotId, 1]), [70, id.RATION, 10], [20, id.INSIGNIA, 2]),
  ),
  group(
    210,
    sure(
      ...range(7003, 7006).map((pilotId): Choice => [6, pilotId, 1]),
      [2, 7007, 1],
      [2, 7008, 1],
      [60, id.INSIGNIA, 5],
    ),
  ),
  group(SURE.bestUnit, sure(...unitChoices(1, 5))),
  group(SURE.featuredUnit, sure(featured)),
  group(SURE.limitedUnit, sure(featured, ...ofStar(2.5, 5))),
  group(SURE.pilot, sure([1, 7003, 1], [1, 7004, 1])),
  group(SURE.acePilot, sure(...range(7005, 7008).map((pilotId): Choice => [1, pilotId, 1]))),
];

/** Monthly cards: at once, then every day, more with every VIP level. */
const cards: Group[] = [
  all(401, items([id.DIAMOND, 300], [id.BUILD_TICKET, 2])),
  all(402, items([id.DIAMOND, 980], [id.LIMITED_TICKET, 3], [id.STAR_CORE, 10])),
  ...range(0, 15).flatMap((vip) => [
    all(410 + vip, items([id.DIAMOND, 100 + vip * 5], [id.GOLD, 10_000 + vip * 2000])),
    all(430 + vip, items([id.DIAMOND, 200 + vip * 10], [id.BUILD_TICKET, 1], [id.COMBAT_DATA, 5000 + vip * 1000])),
  ]),
];

/** Ways in which a place of an enemy table, a rank or a mission pays out. */
const payouts: Group[] = [
  all(500, items([id.DIAMOND, 120], [id.BUILD_TICKET, 2], [id.GOLD, 50_000])),
  all(501, items([id.GOLD, 20_000], [id.DIAMOND, 50])),
  all(502, items([id.DIAMOND, 500], [id.BOSS_WARRANT, 5])),
  // the guild boss and its week, from the first place down: a place is paid all that one drop lists
  ...range(1, 5).map((band) =>
    group(520 + band, sure([1, id.GUILD_MERIT, 600 - band * 100], [1, id.REFORM_SERUM, 12 - band * 2])),
  ),
];

export const groups: Group[] = [
  ...boxes,
  ...pools,
  ...cards,
  ...payouts,
  ...packs.map((pack) => all(pack.id, pack.contents)),
  ...diamondPacks.map((pack) => all(pack.id, items([id.DIAMOND, pack.diamonds]))),
];

/** What a unit is worth when it is taken apart, by its star from 2 to 15: rows of the table "drop". */
export const dismantling = range(2, 15).map((star) => {
  const worth = star < 5 ? 3 ** (star - 2) : 27 * (star - 4);
  return { id: 510 + star, drop: [1, id.SCRAP, 5 * worth, 1, id.COMBAT_DATA, 400 * (worth + 1)] };
});
