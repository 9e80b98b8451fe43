/*
 * Stores the teams a player sets up for each scene and mode, and shows them to others. Saved teams
 * lie in commonCountData.atkAndDefMap under keys of scene and mode, such as 1-1. A save is merged,
 * checked as a whole, cut down to known fields and only then written. Some modes share the
 * campaign's team: as long as theirs is absent or equal to it, they change with it. The requests
 * about other players read their records and build answers from them.
 */
import { compact, isEqual, pick } from 'es-toolkit';
import { extractLimitConfig } from '../../content/tables/growth';
import { BATTLE_MODE, BATTLE_SCENE } from '../../src/battle/BattleGNS';
import { modeRules } from '../../src/battle/modeRules';
import { layoutCount, robotPlaces, teamSize, unitsOf } from '../../src/formation/lineups';
import type { EmbattleQueueData, EnemyQueueData } from '../../src/net/protocol';
import { tacticOf } from '../battle/ownLineup';
import { Code, feature, refuse } from '../feature';
import { isBound } from '../guild/war/warMap';
import type { Player } from '../players/Player';
import type { PlayerRecord } from '../players/PlayerRecord';
import { fighterQueue } from '../pvp/duel';
import { defenceOf, teamsOf } from '../rules/battles';
import { calculatorFor } from '../units/calculator';
import { leaveLineups, ownedUnit } from '../units/ownedUnits';

const mostTeams = 5;
/**
 * Only these fields of a sent team are stored; whatever else a client adds is dropped.
 */
const ownFields = ['heroIdAliasList', 'formationId', 'techId', 'tacticsType', 'reinforceIdList'] as const;
/** The units that a player shows on the own card are a lineup too. */
const SHOWCASE = 999;
const scenes = new Set<number>([...Object.values(BATTLE_SCENE), SHOWCASE]);
const modes = new Set<number>(Object.values(BATTLE_MODE));

export const campaignTeam = `${BATTLE_SCENE.MAIN}-${BATTLE_MODE.ATTACK}`;
/** Here the campaign's team fights, too, until the player sets up another one. */
export const campaignFollowers = Object.entries(modeRules)
  .filter(([, { firstTeam }]) => firstTeam === 'campaign')
  .map(([scene]) => `${scene}-${BATTLE_MODE.ATTACK}`);

const protectedLineups = extractLimitConfig.filter(({ extract_lock }) => extract_lock).map(({ id }) => id);

/** The lineups that change with the campaign's. */
function followersOf({ user }: Player): string[] {
  const known = user.commonCountData?.atkAndDefMap ?? {};
  // That a mode follows isn't stored but seen from the teams themselves, by deep comparison. This
  // must therefore run before the campaign's team is replaced.
  return campaignFollowers.filter((one) => !known[one] || isEqual(known[one], known[campaignTeam]));
}

/** The teams that a player keeps for each mode, and those of others. */
export const lineups = feature({
  'game.currencyHandler.setBattleData': (player, { scene, mode, list }) => {
    if (!scenes.has(scene) || !modes.has(mode)) throw refuse(Code.noSuchThing);
    // In a guild war each team is sent by itself: the others stay.
    const stored = scene === BATTLE_SCENE.GUILD_WAR ? teamsOf(player, scene, mode) : [];
    // A null takes over the stored team at its index. In scenes other than the guild war nothing
    // is looked up, so there a null remains an empty team.
    const lineup = list.map((queue, index) => queue ?? stored[index] ?? null);
    // The merged list is checked, so a unit can't join one team while it stands in another that
    // wasn't sent.
    checkLineup(player, lineup, scene);
    const data = player.user.commonCountData ?? {};
    const saved = lineup.map((queue) => queue && pick(queue, ownFields));
    if (
      mode === BATTLE_MODE.ATTACK &&
      stored.some((team, at) => !isEqual(team, saved[at]) && isBound(player, at + 1))
    ) {
      throw refuse(Code.inUse);
    }
    const known = data.atkAndDefMap ?? {};
    const key = `${scene}-${mode}`;
    // The followers are picked while the old teams are still in place. If the campaign goes from A
    // to B, a mode with A or without a team gets B too, while a mode with C keeps C.
    const changed = [key, ...(key === campaignTeam ? followersOf(player) : [])];
    const atkAndDefMap = { ...known, ...Object.fromEntries(changed.map((one) => [one, saved])) };
    player.user.commonCountData = { ...data, atkAndDefMap };
    return {};
  },

  /** The player lets go of a unit that the saved teams hold back. */
  'game.currencyHandler.unlockBattleData': (player, { idAlias }) => {
    const unit = ownedUnit(player, idAlias).idAlias;
    const warTeams = teamsOf(player, BATTLE_SCENE.GUILD_WAR, BATTLE_MODE.ATTACK);
    // A unit in a guild war team that is bound can't be released; one in a team that isn't bound
    // can.
    if (warTeams.some((team, at) => unitsOf(team).includes(unit) && isBound(player, at + 1))) {
      throw refuse(Code.teamIsOut);
    }
    // The following modes lose the unit as well. If only the campaign's team lost it, theirs would
    // differ and no longer follow.
    leaveLineups(player, [unit], [...protectedLineups, ...followersOf(player)]);
    return {};
  },

  /** For whoever is about to fight that player. */
  'game.currencyHandler.getOtherBattleData': async ({ game }, { userId, scene, mode }) => {
    const record = await game.recordOf(Number(userId));
    if (!record) throw refuse(Code.noSuchThing);
    const shipData = record.user.shipData ?? {};
    // Defences are looked up by a function of their own; the other modes read the saved teams.
    const teams = mode === BATTLE_MODE.DEFENSE ? defenceOf(record, scene) : teamsOf(record, scene, mode);
    // A missing team stays null, so the others keep their numbers.
    const list = teams.map((queue) => queue && shownTo(record, queue));
    return { list, shipData: { techMap: shipData.techMap ?? {} }, battleLineup: shipData.battleLineup ?? {} };
  },

  /** What the units of a team are made of. */
  'game.currencyHandler.getBattleDataHeroDetail': async ({ game, now }, { userId, scene, mode }) => {
    const record = await game.recordOf(Number(userId));
    if (!record) throw refuse(Code.noSuchThing);
    const { heroMap, equipMap, chipMap } = record.bag;
    // The other player's values are worked out for the time of the player who asks.
    const calculator = calculatorFor({ ...record, now });
    const heroDataArr = unitsOf(fighterQueue(record, scene, mode)).flatMap((idAlias) => {
      const unit = heroMap[idAlias];
      // A unit that no longer exists is left out without a gap, unlike in shownTo, where its place
      // becomes null.
      if (!unit) return [];
      // The calculator gets a shallow copy, so fields set directly on it don't reach the other
      // player's record.
      const { attr = {}, combat = 0 } = calculator.update({ ...unit });
      // Each entry pairs a chip's alias with its place. The answer has two chips at fixed places,
      // 0 and 1, with null where none is worn.
      const chips = Object.entries(unit.wearChipMap);
      return {
        heroId: unit.id,
        attr,
        combat,
        equipArr: compact(Object.keys(unit.wearEquipMap).map((key) => equipMap[key])),
        chipArr: [0, 1].map((place) => chipMap[chips.find(([, { pos }]) => pos === place)?.[0] ?? ''] ?? null),
      };
    });
    return { userBattleData: { heroDataArr } };
  },
});

/** A saved team as others see it. */
export function shownTo({ user, bag }: Readonly<PlayerRecord>, queue: EmbattleQueueData): EnemyQueueData {
  const tactic = tacticOf(user.shipData ?? {}, queue.tacticsType);
  const heroList = (queue.heroIdAliasList ?? []).map((idAlias) => {
    const unit = idAlias ? bag.heroMap[idAlias] : undefined;
    // Null keeps the place, so a unit's index still tells where it stands.
    if (!unit) return null;
    const { id: heroId, level, syncLevel, star } = unit;
    return { heroId, idAlias: unit.idAlias, level, syncLevel, star };
  });
  return { ...queue, tacticsLevel: tactic?.level ?? 0, heroList };
}

/** Each kind of unit stands once in a lineup, and so do ships, tactics and robots; all of them are the player's own. */
function checkLineup(player: Player, list: (EmbattleQueueData | null)[], scene: number): void {
  if (list.length > mostTeams) throw refuse(Code.notUsable);
  const { techMap = {}, tacticsList = [] } = player.user.shipData ?? {};
  const owned = {
    tech: Object.keys(techMap),
    tactic: tacticsList.map(({ id }) => `${id}`),
    robot: Object.values(player.bag.reinforceMap).map(({ id }) => `${id}`),
  };
  // One set serves all teams of the list, so a repetition across teams is found as well. The kind
  // is part of the key: unit 5 and ship 5 don't clash.
  const taken = new Set<string>();
  const take = (kind: 'unit' | keyof typeof owned, value?: string | number | null) => {
    // Empty places and unset choices take nothing, so they may repeat.
    if (!value) return;
    // Ids are compared as text, whether they were sent as numbers or strings. Units are left out
    // here, because their ownership is settled where their id is looked up.
    if (kind !== 'unit' && !owned[kind].includes(`${value}`)) throw refuse(Code.notOwned);
    const key = `${kind} ${value}`;
    if (taken.has(key)) throw refuse(Code.inUse);
    taken.add(key);
  };
  for (const queue of list) {
    if (!queue) continue;
    // A team without a formation counts as having formation 1; absent lists count as empty.
    const { heroIdAliasList = [], formationId = 1, techId, tacticsType, reinforceIdList = [] } = queue;
    if (heroIdAliasList.length > teamSize || reinforceIdList.length > robotPlaces) throw refuse(Code.notUsable);
    if (formationId < 1 || formationId > layoutCount) throw refuse(Code.notUsable);
    for (const idAlias of heroIdAliasList) {
      // Taken by the id of the kind, not by the alias: two units of the same kind are refused even
      // though their aliases differ. A lent unit is looked for first, as it needn't be among the
      // player's own.
      if (idAlias) take('unit', lentUnit(player, scene, idAlias) ?? ownedUnit(player, idAlias).id);
    }
    take('tech', techId);
    take('tactic', tacticsType);
    for (const robot of reinforceIdList) take('robot', robot);
  }
}

/** In the dimension war others may have lent a unit. */
const lentUnit = ({ user }: Player, scene: number, idAlias: string): number | undefined =>
  scene === BATTLE_SCENE.PVE_RIFT ? user.planeData?.heroMap?.[idAlias]?.id : undefined;
