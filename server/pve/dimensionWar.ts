/*
 * Handles the requests of a run over a map of stops: fights, repair and revival bays, lent units
 * and shops. The run lives in user.planeData, is read through runOf and replaced through
 * changeRun, so a run object held from earlier does not see later changes. A request that goes to
 * a stop passes reach first, which checks the way, and then moveTo, which takes the step without
 * checking. Wounds, lent units and supplies gather in the run and are worked into the player's
 * lineup when the next battle starts.
 */
import { mapValues } from 'es-toolkit';
import {
  dimensionWar_config,
  dimensionWar_difficulty,
  dimensionWar_star,
  dimensionWar_supply,
} from '../../content/tables/dimensionWar';
import { BATTLE_SCENE } from '../../src/battle/BattleGNS';
import type { ItemEntry } from '../../src/net/protocol';
import {
  beforeGate,
  canMove,
  type DimensionWarState,
  nameOf,
  paidAt,
  repaired,
  revivedAt,
  Stop,
  standsAt,
} from '../../src/pve/dimensionWar/runRules';
import { bare, powerAt, strengthened, unitAt } from '../battle/combatants';
import type { Lineup } from '../battle/Lineup';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { type Outcome, placeIn, settleBattle, startBattle, teamsOf } from '../rules/battles';
import { atNewDay } from '../rules/gameDay';
import { give, take } from '../rules/inventory';
import { configTables } from '../rules/tables';
import { bestLevel } from '../units/ownedUnits';
import { bestPowerOf } from '../units/power';
import { changeRun, gate, newMap, runOf, spoilsOf, starsFor, typeAt } from './dimensionRun';
import { keepOffers, offerOf, offersAt } from './stopOffers';

const scene = BATTLE_SCENE.PVE_RIFT;
/**
 * The items that powerUp takes as its price. A missing config row would throw while the module
 * loads.
 */
const anchor = dimensionWar_config.find(({ name }) => name === 'planes_forever_rock_itemid')!.value as ItemEntry[];
/**
 * Strengthens one battle: powerUp sets the flag, and equipped clears it as it builds the lineup.
 */
const poweredUp = { atk_per: 3000, hp_max_per: 3000 };
/** Supplies to choose from after a victory. */
const offered = 3;

/** Invaders wear nothing, so their levels make up for it: they show none that the player's units don't have. */
const shownLevel = (player: Player, level: number) => Math.min(level, bestLevel(player));

/** Ten floors against those on the other side; wounds stay until somebody mends them. */
export const dimensionWar = feature({
  'game.planeHandler.getList': (player) => {
    // Called for its effect: it opens a run if there is none, and closes and pays one from an
    // earlier season.
    runOf(player);
    return {};
  },

  'game.planeHandler.getBattleGeneral': (player, { floor, index }) => {
    const invader = runOf(player).invaders?.[nameOf(floor, index)];
    if (!invader) throw refuse(Code.noSuchThing);
    const { nickname, combat, gender, flag, headFrame, units, level } = invader;
    const shown = shownLevel(player, level);
    // The level is the capped one, but the stars follow the real level: an invader of level 120
    // against a best unit of 80 shows 80 with the stars of 120.
    const heroDataArr = units.map((id) => ({ heroId: id, level: shown, syncLevel: 0, star: bare(id, level).star }));
    return { enemyUserData: { userData: { nickname, combat, gender, flag, headFrame, formationId: 1 }, heroDataArr } };
  },

  'game.planeHandler.battle': async (player, { mapId }) => {
    const { id, floorId, index } = placeIn(scene, mapId).riftInfo!;
    const run = runOf(player);
    const running = player.own.battles.running[scene];
    if (running && running.mapId !== mapId) throw refuse(Code.stillFighting);
    // A request for the battle already running skips this check, since reach refuses while any
    // battle of this scene is open.
    if (!running) reach(player, floorId, index, Stop.fight);
    const invader = run.invaders?.[nameOf(floorId, index)];
    // The stop named in the map id has to be the one drawn at that place, because another season
    // or difficulty draws another map.
    if (!invader || run.mapData?.[floorId]?.[index] !== id) throw refuse(Code.noSuchThing);
    const { userId, nickname, gender, flag, headFrame, units, level } = invader;
    const shown = shownLevel(player, level);
    await startBattle(player, scene, {
      mapId,
      enemy: {
        player: { userId, nickname, gender: `${gender}`, flag: `${flag}`, headFrame },
        teams: [{ formationId: 1, units: units.map((id) => ({ ...unitAt(id, level), shownLevel: shown })) }],
      },
      own: (lineup) => equipped(player, lineup, run),
    });
    return {};
  },

  /** The end of a battle, or with the map "0" whatever a repair or revival bay does. */
  'game.planeHandler.finish': (player, { mapId, index }) => {
    // A bay has no battle to settle, so the request is answered before the map id is taken apart.
    if (mapId === '0') return mend(player, index);
    const { floorId, index: at } = placeIn(scene, mapId).riftInfo!;
    return settleBattle(player, scene, mapId, (battle) => {
      const { winTeamId } = battle;
      // An older server may have left the last fight of a run open: it still pays, but leads nowhere.
      const run = runOf(player);
      const isOfRun = battle.beginTimestamp >= run.season! && canMove(run, floorId, at);
      // Done before the winner is looked at, so a defeat leaves its wounds as well.
      if (isOfRun) keepWounds(player, battle);
      if (winTeamId !== 1) return { winTeamId, rewards: [] };
      const { difficulty, starNum = 0, buffArr = [] } = runOf(player);
      if (isOfRun) {
        moveTo(player, floorId, at);
        const supplies = dimensionWar_supply.filter(({ id }) => !buffArr.includes(id));
        const randomBuff = player.random.some(supplies, offered).map(({ id }) => id);
        // A victory adds 2 stars, or 1 if somebody fell: 5 stars become 7 or 6. While supplies
        // wait in randomBuff, reach lets the player go nowhere.
        changeRun(player, { starNum: starNum + starsFor(battle), randomBuff });
      }
      return { winTeamId, rewards: give(player, spoilsOf(floorId, difficulty)) };
    });
  },

  'game.planeHandler.selectSupply': (player, { id }) => {
    const { randomBuff = [], buffArr = [] } = runOf(player);
    if (!randomBuff.includes(id)) throw refuse(Code.noSuchThing);
    // Emptying the choice is what opens the way again.
    changeRun(player, { randomBuff: [], buffArr: [...buffArr, id] });
    return {};
  },

  'game.planeHandler.getSupportList': (player, { floor, index }) => {
    // Looking asks only for the right kind of stop, not that the player can reach it now. Taking
    // something does.
    checkKind(player, floor, index, Stop.support);
    return { list: offersAt(player, floor, index).support! };
  },

  'game.planeHandler.selectSupport': (player, { index, idAlias }) => {
    const { floor } = standsAt(runOf(player));
    reach(player, floor + 1, index, Stop.support);
    const unit = offersAt(player, floor + 1, index).support!.find((one) => one.idAlias === idAlias);
    if (!unit) throw refuse(Code.noSuchThing);
    const { from: _, ...lent } = unit;
    // The id kept in this entry marks the unit as lent. The player's own units have an entry with
    // hpRate alone, and newMap carries over those with an id.
    changeRun(player, { heroMap: { ...runOf(player).heroMap, [idAlias]: lent } });
    // Choosing moves the player on, so a stop lends one unit.
    moveTo(player, floor + 1, index);
    return {};
  },

  'game.planeHandler.getShopList': (player, { floor, index }) => {
    checkKind(player, floor, index, Stop.shop);
    return { list: offersAt(player, floor, index).goods!.map(({ id, isSold }) => ({ ...offerOf(id), isSold })) };
  },

  'game.planeHandler.buy': (player, { index, goodsId }) => {
    const floor = standsAt(runOf(player)).floor + 1;
    reach(player, floor, index, Stop.shop);
    const { goods = [] } = offersAt(player, floor, index);
    const wanted = goods.find(({ id }) => id === goodsId);
    if (!wanted) throw refuse(Code.noSuchThing);
    if (wanted.isSold) throw refuse(Code.soldOut);
    const offer = offerOf(goodsId);
    take(player, offer.price);
    // Buying does not move the player, so more can be bought here until passShop. The mark comes
    // after the payment, which may refuse.
    keepOffers(player, floor, index, { goods: goods.map((one) => (one === wanted ? { ...one, isSold: true } : one)) });
    return { rewards: give(player, offer.goods) };
  },

  'game.planeHandler.passShop': (player, { index }) => {
    const floor = standsAt(runOf(player)).floor + 1;
    reach(player, floor, index, Stop.shop);
    moveTo(player, floor, index);
    return {};
  },

  'game.planeHandler.powerUp': (player) => {
    const { heroMap = {} } = runOf(player);
    take(player, anchor);
    // Everybody with an entry is whole again, the fallen included, and the price has been taken
    // before that.
    changeRun(player, { isPoweredUp: true, heroMap: mapValues(heroMap, (unit) => ({ ...unit, hpRate: 1 })) });
    return {};
  },

  'game.planeHandler.receiveStarReward': (player, { star }) => {
    const { starNum = 0, starRewards = [] } = runOf(player);
    const box = dimensionWar_star.find((row) => row.star === star);
    if (!box) throw refuse(Code.noSuchThing);
    // Stars are counted over the whole season, as a new difficulty does not reset them. With 12
    // stars a box at 10 opens and one at 15 does not, and boxes may be taken in any order.
    if (starNum < star) throw refuse(Code.notActive);
    if (starRewards.includes(star)) throw refuse(Code.alreadyTaken);
    changeRun(player, { starRewards: [...starRewards, star] });
    return { rewards: give(player, box.reward) };
  },

  'game.planeHandler.receiveBigReward': (player) => {
    const run = runOf(player);
    const { bigRewards = [], difficulty = 1 } = run;
    // The gate is not fought: standing on the floor before it is enough to be paid, once for each
    // difficulty.
    if (standsAt(run).floor !== beforeGate) throw refuse(Code.notActive);
    if (bigRewards.includes(difficulty)) throw refuse(Code.alreadyTaken);
    changeRun(player, { bigRewards: [...bigRewards, difficulty] });
    return { rewards: give(player, paidAt(configTables, gate.reward_list, difficulty)) };
  },

  /** The next one, once the gate of this one has paid. */
  'game.planeHandler.selectDifficulty': (player, { difficulty }) => {
    const { bigRewards = [], difficulty: now = 1 } = runOf(player);
    const row = dimensionWar_difficulty.find((one) => one.difficulty === difficulty);
    // Difficulties can't be skipped: from 1 only 2 is accepted, and only after the gate has paid
    // for 1.
    if (!row || difficulty !== now + 1 || !bigRewards.includes(now)) throw refuse(Code.notActive);
    if (bestPowerOf(player) < row.power) throw refuse(Code.powerTooLow);
    // Offers are looked up by floor and index, which the new map uses again, so those of the old
    // map must go before it is drawn.
    delete player.own.planeOffers;
    changeRun(player, newMap(player, difficulty));
    return {};
  },
});

// A run whose season is over gets closed and its leftovers sent even if the player never opens
// this mode. Players without a run are not given one here.
atNewDay((player) => {
  if (player.user.planeData) runOf(player);
});

// ---- the way

function checkKind(player: Player, floor: number, index: number, type: number): void {
  // A place that isn't on the map has no type, so it is refused here too.
  if (typeAt(runOf(player), floor, index) !== type) throw refuse(Code.noSuchThing);
}

/** The player can go there now, and it is a stop of that kind. A fight is ended first: it may have left wounds. */
function reach(player: Player, floor: number, index: number, type: number): void {
  const run = runOf(player);
  if (player.own.battles.running[scene]) throw refuse(Code.stillFighting);
  if (!canMove(run, floor, index) || run.randomBuff?.length) throw refuse(Code.notActive);
  checkKind(player, floor, index, type);
}

/**
 * Writes the stop being left into recode, so the position is read before it is replaced. It checks
 * nothing: callers go through reach or canMove first.
 */
function moveTo(player: Player, floorId: number, selectIndex: number): void {
  const run = runOf(player);
  const { floor, index } = standsAt(run);
  changeRun(player, { floorId, selectIndex, recode: [...(run.recode ?? []), { floorId: floor, index }] });
}

// ---- units

/** Those who are lent join, wounds count, and supplies strengthen whom they are for. */
function equipped(
  player: Player,
  lineup: Lineup,
  { heroMap = {}, buffArr = [], isPoweredUp }: DimensionWarState,
): Lineup {
  // Empty teams are dropped so that the index of a queue matches the index of its team in the
  // lineup.
  const queues = teamsOf(player, scene, 1).filter(Boolean);
  const supplies = dimensionWar_supply.filter(({ id }) => buffArr.includes(id));
  // Used up here, but the value taken from the run in the parameters still holds for the units
  // below.
  if (isPoweredUp) changeRun(player, { isPoweredUp: false });
  return {
    ...lineup,
    teams: lineup.teams.map((team, at) => ({
      ...team,
      units: team.units.map((own, place) => {
        const key = queues[at]?.heroIdAliasList?.[place] ?? '';
        const lent = heroMap[key];
        // A place the lineup leaves empty may hold somebody lent, who is built from the entry
        // under the key that stands there.
        const unit = own ?? (lent?.id ? { ...unitAt(lent.id, lent.level!, lent.star), key } : null);
        if (!unit) return null;
        const gifts = supplies
          .filter(({ race, job }) => race === unit.race || job === unit.job)
          .map(({ value }) => value);
        // A supply counts if race or job fits, and once even if both do.
        const attr = strengthened(unit.attr, ...gifts, ...(isPoweredUp ? [poweredUp] : []));
        const hpRate = lent?.hpRate ?? 1;
        // No entry means unhurt. A unit at 0 has fallen and leaves its place empty.
        return hpRate > 0 ? { ...unit, attr, hpRate } : null;
      }),
    })),
  };
}

function keepWounds(player: Player, { left }: Outcome): void {
  const { heroMap = {} } = runOf(player);
  // The old entry is spread first so that somebody lent keeps id, level and stars. Units the
  // battle does not report keep the wounds they had.
  const hurt = mapValues(left, (hpRate, key) => ({ ...heroMap[key], hpRate }));
  changeRun(player, { heroMap: { ...heroMap, ...hurt } });
}

function mend(player: Player, index: number) {
  const run = runOf(player);
  const floor = standsAt(run).floor + 1;
  const type = typeAt(run, floor, index);
  if (type !== Stop.repair && type !== Stop.revive) throw refuse(Code.noSuchThing);
  reach(player, floor, index, type);
  const { heroMap = {} } = run;
  const first = type === Stop.revive ? strongestFallen(player, heroMap) : undefined;
  // Repair mends each entry, while revival changes just the strongest of the fallen. If nobody has
  // fallen, first is undefined and matches no key, yet the player still moves on.
  changeRun(player, {
    heroMap: mapValues(heroMap, (unit, key) => {
      const { hpRate = 1 } = unit;
      return { ...unit, hpRate: type === Stop.repair ? repaired(hpRate) : key === first ? revivedAt : hpRate };
    }),
  });
  moveTo(player, floor, index);
  return { winTeamId: 1, rewards: [] };
}

function strongestFallen({ bag }: Player, heroMap: NonNullable<DimensionWarState['heroMap']>): string | undefined {
  const power = (key: string) => {
    const { id, level } = bag.heroMap[key] ?? heroMap[key];
    // Without a known id and level a unit counts as 0 and comes last.
    return id && level ? powerAt(id, level) : 0;
  };
  // An entry without hpRate is unhurt, so only an exact 0 counts as fallen.
  const fallen = Object.keys(heroMap).filter((key) => heroMap[key].hpRate === 0);
  return fallen.sort((a, b) => power(b) - power(a))[0];
}
