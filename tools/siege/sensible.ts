/*
 * Draws request messages out of a player's record and the content tables, so that they mostly name
 * what the player owns or what exists. Six tables map a route to a function that builds its
 * message; they are merged into one, and each call wraps the record and the draw in a new Asker
 * for the function that fits. Nothing is kept between calls: what varies comes from the `pick`
 * handed in, so the same record and the same draws give the same message. Several lists carry one
 * extra value, which keeps them from being empty and lets some requests miss.
 */
import { tables } from '../../content/index';
import type { PlayerRecord } from '../../server/players/PlayerRecord';
import type { RouteName } from '../../src/net/protocol';

/**
 * Columns other than `id` have the type `never`, which fits wherever a message needs a value. So
 * the compiler notices neither a misspelt column nor a wrong type.
 */
type Row = Record<string, never> & { id: number };
/** One of a list, drawn. */
type Pick = <T>(list: readonly T[]) => T;

/** Somebody who asks for what could be granted, and what they have to ask with. */
class Asker {
  /**
   * `pick` is a field and needs no `this`, so the functions below may take it out of the asker by
   * destructuring. The methods need their `this` and have to be called on the asker.
   */
  constructor(
    readonly record: PlayerRecord,
    readonly pick: Pick,
  ) {}

  /**
   * From 1 to `last`, both included: `number(3)` draws from [0, 1, 2] and adds 1.
   */
  number(last: number): number {
    return 1 + this.pick([...Array(last).keys()]);
  }

  /**
   * The cast hides the table's name from the compiler, so a wrong one shows only when the draw
   * gets undefined instead of a list.
   */
  row(table: string): Row {
    return this.pick((tables as unknown as Record<string, Row[]>)[table]);
  }

  /**
   * With two keys in the map, one draw in three asks for 'nobody' if `pick` is even; an empty map
   * gives nothing else.
   */
  one(map: object): string {
    return this.pick([...Object.keys(map), 'nobody']);
  }

  /**
   * Each unit is drawn on its own, so the same one can come twice.
   */
  units(count: number): string[] {
    return Array.from({ length: count }, () => this.one(this.record.bag.heroMap));
  }

  /**
   * Up to `count` keys whose entries share an id. Drawing an entry, not an id, favours what is
   * owned in numbers: with ids 7, 7 and 9, the 7 has two chances in four, and a count of 5 then
   * gives just its two keys. The added id 0 serves an empty map and gives an empty list unless an
   * entry has that id.
   */
  alike(map: Record<string, { id: number }>, count: number): string[] {
    const { id } = this.pick(Object.values(map).concat({ id: 0 }));
    return Object.keys(map)
      .filter((key) => map[key].id === id)
      .slice(0, count);
  }

  /** The corridor of the fortress assault in which the player is. */
  get corridor(): number {
    // Without an assault each read draws anew, so a message should read this once, as the
    // destructuring below does.
    return this.record.own.assault?.type ?? this.number(4);
  }
}

type Messages = Record<string, (asker: Asker) => object>;

/**
 * Shared by opening and using a skill. The tech comes from the same row as the skill where the row
 * names one, so that the two belong together.
 */
const shipSkill = (asker: Asker) => {
  const { id, tech, type } = asker.row('mothership_skill');
  return { techId: tech ?? type ?? asker.number(3), skillId: id };
};

const growth: Messages = {
  'equipHandler.strong': (asker) => ({
    equipId: asker.one(asker.record.bag.equipMap),
    cost: [{ id: 1031, num: 200 * asker.number(9) }],
  }),
  'chipHandler.merge': (asker) => ({ chipIds: asker.alike(asker.record.bag.chipMap, 1 + asker.number(4)) }),
  'shipHandler.openTech': (asker) => {
    // The first column that the row has is taken; `??` would keep an id of 0.
    const { id, type } = asker.row('mothership_tech');
    return { techId: id ?? type };
  },
  'shipHandler.openSkill': shipSkill,
  'shipHandler.useSkill': shipSkill,
  'reformHandler.upGroupLevel': (asker) => ({ groupId: asker.row('reform_group').group }),
  'commandKnowledgeHandler.upgradeKnowledge': (asker) => ({ type: asker.number(5) }),
  'commandKnowledgeHandler.upgradeCommand': (asker) => ({ type: asker.number(5) }),
};

const draws: Messages = {
  'wishingHandler.setChoices': (asker) => {
    // All three values come from one row, since a choice drawn apart from its pool and place would
    // seldom fit them.
    const { pool_type: type, pool_pos: pos, id: choicesId } = asker.row('wishingPool');
    return { type, pos, choicesId };
  },
  'wishingHandler.draw': (asker) => ({ type: asker.number(2), num: asker.pick([1, 10]) }),
  'luckyDrawHandler.operation': (asker) => ({ id: asker.number(10), num: asker.pick([1, 10]) }),
  'luckyDrawHandler.lucky': () => ({ id: 1, heroIds: [21501, 22501, 23501] }),
  'luckyDrawHandler.blessing': (asker) => ({ id: 1, heroId: asker.pick([21501, 22501, 23501]) }),
};

const guild: Messages = {
  'guildHandler.create': ({ pick }) => ({
    name: `Guild${pick([...'abcdefgh'])}${pick([...'abcdefgh'])}`,
    flag: '1-1',
    guildNotice: 'Tea',
    automaticJoin: pick([0, 1]),
    limitLevel: 1,
  }),
  'guildHandler.setGuild': ({ pick }) => ({ params: [{ cmd: pick([2, 3, 7]), param: { text: 'Tea', outo: 1 } }] }),
  'guildInteriorHandler.dispatch': (asker) => {
    // A player without guild work has no errands, and the key is then 0.
    const errands = asker.record.user.guildWork?.interior?.errands ?? [];
    return { key: asker.pick([...errands, { key: 0 }]).key, heroIds: asker.units(asker.number(3)) };
  },
  'guildWarHandler.place': (asker) => ({ queue: asker.number(3), id: asker.row('guildWarHold').id }),
  'guildWarHandler.attack': (asker) => ({ queue: asker.number(3), id: asker.row('guildWarHold').id }),
};

const arena: Messages = {
  'pvpQualifyingHandler.enterGroup': () => ({ group: 1 }),
  'pvpQualifyingHandler.challenge': ({ record, pick }) => ({
    mapId: '4_1_9',
    enemyUserId: pick([...(record.own.climber?.offered ?? []), 1]),
  }),
  'pveEliteHandler.chat': () => ({ content: 'Go' }),
};

const sorties: Messages = {
  'virtualDrillHandler.join': (asker) => {
    // The number is drawn once and used for the map and both types, which have to agree. Drill 3
    // with floor 12 on record gives `11_3_12`; a drill without a record begins at floor 1.
    const drill = asker.number(4);
    const drills = asker.record.user.virtualDrillData?.battleData ?? {};
    return { mapId: `11_${drill}_${drills[drill]?.floor ?? 1}`, pveType: drill, pveSubType: drill };
  },
  'virtualDrillHandler.receiveLayerReward': (asker) => ({ pveType: asker.number(4) }),
  'annihilationHandler.battleStart': (asker) => ({ mapId: `12_${asker.number(3)}_${asker.number(2)}`, type: 1 }),
  'spaceTimeHandler.battleStart': (asker) => ({
    mapId: `13_${asker.number(2)}_${asker.number(5)}`,
    chapterId: 1,
    lev: 1,
  }),
  'spaceTimeHandler.sweep': (asker) => ({ level: asker.row('fb_cracks_lev').dun_id }),
  'spaceTimeHandler.receiveChapterStarReward': (asker) => {
    const { chapter_id: chapterId, star: starCount } = asker.row('fb_cracks_chapter');
    return { chapterId, starCount };
  },
  'pveFortHandler.beforeChallenge': (asker) => ({ pveType: asker.number(4) }),
  'pveFortHandler.getSkills': ({ corridor }) => ({ pveType: corridor }),
  'pveFortHandler.selectSkill': ({ corridor }) => ({ pveType: corridor, skillId: -1 }),
  'pveFortHandler.challenge': ({ corridor }) => ({ pveType: corridor }),
  'pveFortHandler.endChallenge': ({ corridor, pick }) => ({ pveType: corridor, giveUp: pick([false, false, true]) }),
  'pveFortHandler.sweep': (asker) => ({ pveType: asker.number(4) }),
  'planeHandler.battle': (asker) => {
    // The battle is for the floor after the one on record. With floorId 1, index 2 and 7 at
    // `mapData[2][2]`, the map is `14_7_2_2`; where the data lacks that entry, 1 stands in its
    // place.
    const { floorId = 1, mapData = {} } = asker.record.user.planeData ?? {};
    const index = asker.number(3) - 1;
    return { mapId: `14_${mapData[floorId + 1]?.[index] ?? 1}_${floorId + 1}_${index}`, index };
  },
  'planeHandler.selectSupply': ({ record, pick }) => ({ id: pick([...(record.user.planeData?.randomBuff ?? []), 0]) }),
};

const others: Messages = {
  'threadHandler.finishEvent': (asker) => ({ id: asker.number(3) }),
  'userHandler.useGiftCode': ({ pick }) => ({ code: pick(['HANGAR', 'hangar ', 'FIRSTLIGHT']) }),
  'dispatchHandler.start': (asker) => ({
    eventId: asker.pick([...(asker.record.user.dispatchData?.eventList ?? []), 0]),
    heroIds: asker.units(asker.number(5)),
  }),
};

/**
 * If two groups had the same route, the later one would win. Partial makes the lookup of other
 * routes count as possibly undefined.
 */
const messages: Partial<Messages> = { ...growth, ...draws, ...guild, ...arena, ...sorties, ...others };

/** What a client would send in this situation, for routes that mere luck hardly gets through. */
export function sensibleMessage(route: RouteName, record: PlayerRecord, pick: Pick): object | undefined {
  // Five characters are cut off unchecked: `game.planeHandler.battle` becomes
  // `planeHandler.battle`, while a route with another beginning is cut in the wrong place and
  // finds no entry.
  return messages[route.slice('game.'.length)]?.(new Asker(record, pick));
}
