import { tables } from '../../content/index';
import type { PlayerRecord } from '../../server/players/PlayerRecord';
import type { RouteName } from '../../src/net/protocol';

type Row = Record<string, never> & { id: number };
/** One of a list, drawn. */
export type Pick = <T>(list: readonly T[]) => T;

/** What a client would send in this situation, for routes that mere luck hardly gets through. */
export function sensibleMessage(route: RouteName, record: PlayerRecord, pick: Pick): object | undefined {
  const { user, bag, own } = record;
  const row = (table: string) => pick((tables as unknown as Record<string, Row[]>)[table]);
  const one = (map: object) => pick([...Object.keys(map), 'nobody']);
  const number = (last: number) => 1 + pick([...Array(last).keys()]);
  const units = (count: number) => Array.from({ length: count }, () => one(bag.heroMap));
  const alike = (map: Record<string, { id: number }>, count: number) => {
    const { id } = pick(Object.values(map).concat({ id: 0 }));
    return Object.keys(map)
      .filter((key) => map[key].id === id)
      .slice(0, count);
  };
  const drill = number(4);
  const drills = (user.virtualDrillData?.battleData ?? {}) as Record<number, { floor?: number }>;
  const corridor = own.assault?.type ?? number(4);
  const {
    floorId = 1,
    randomBuff = [],
    mapData = {},
  } = (user.planeData ?? {}) as unknown as {
    floorId?: number;
    randomBuff?: number[];
    mapData?: Record<number, number[]>;
  };
  const stop = number(3) - 1;
  const wish = row('wishingPool');
  const skill = row('mothership_skill');
  const tech = row('mothership_tech');
  const messages: Partial<Record<string, () => object>> = {
    'equipHandler.strong': () => ({ equipId: one(bag.equipMap), cost: [{ id: 1031, num: 200 * number(9) }] }),
    'chipHandler.merge': () => ({ chipIds: alike(bag.chipMap, 1 + number(4)) }),
    'wishingHandler.setChoices': () => ({ type: wish.pool_type, pos: wish.pool_pos, choicesId: wish.id }),
    'wishingHandler.draw': () => ({ type: number(2), num: pick([1, 10]) }),
    'luckyDrawHandler.operation': () => ({ id: number(10), num: pick([1, 10]) }),
    'luckyDrawHandler.lucky': () => ({ id: 1, heroIds: [21501, 22501, 23501] }),
    'luckyDrawHandler.blessing': () => ({ id: 1, heroId: pick([21501, 22501, 23501]) }),
    'shipHandler.openTech': () => ({ techId: tech.id ?? tech.type }),
    'shipHandler.openSkill': () => ({ techId: skill.tech ?? skill.type ?? number(3), skillId: skill.id }),
    'shipHandler.useSkill': () => ({ techId: skill.tech ?? skill.type ?? number(3), skillId: skill.id }),
    'reformHandler.upGroupLevel': () => ({ groupId: row('reform_group').group }),
    'guildHandler.create': () => ({
      name: `Guild${pick([...'abcdefgh'])}${pick([...'abcdefgh'])}`,
      flag: '1-1',
      guildNotice: 'Tea',
      automaticJoin: pick([0, 1]),
      limitLevel: 1,
    }),
    'guildHandler.setGuild': () => ({ params: [{ cmd: pick([2, 3, 7]), param: { text: 'Tea', outo: 1 } }] }),
    'guildInteriorHandler.dispatch': () => {
      const errands =
        user.guildWork && (user.guildWork as { interior?: { errands: { key: number }[] } }).interior?.errands;
      return { key: pick([...(errands ?? []), { key: 0 }]).key, heroIds: units(number(3)) };
    },
    'guildWarHandler.place': () => ({ queue: number(3), id: row('guildWarHold').id }),
    'guildWarHandler.attack': () => ({ queue: number(3), id: row('guildWarHold').id }),
    'pvpQualifyingHandler.enterGroup': () => ({ group: 1 }),
    'pvpQualifyingHandler.challenge': () => ({
      mapId: '4_1_9',
      enemyUserId: pick([...(own.climber?.offered ?? []), 1]),
    }),
    'virtualDrillHandler.join': () => {
      const floor = drills[drill]?.floor ?? 1;
      return { mapId: `11_${drill}_${floor}`, pveType: drill, pveSubType: drill };
    },
    'virtualDrillHandler.receiveLayerReward': () => ({ pveType: drill }),
    'annihilationHandler.battleStart': () => ({ mapId: `12_${number(3)}_${number(2)}`, type: 1 }),
    'spaceTimeHandler.battleStart': () => ({ mapId: `13_${number(2)}_${number(5)}`, chapterId: 1, lev: 1 }),
    'spaceTimeHandler.sweep': () => ({ level: row('fb_cracks_lev').dun_id }),
    'spaceTimeHandler.receiveChapterStarReward': () => {
      const { chapter_id: chapterId, star: starCount } = row('fb_cracks_chapter');
      return { chapterId, starCount };
    },
    'pveFortHandler.beforeChallenge': () => ({ pveType: number(4) }),
    'pveFortHandler.getSkills': () => ({ pveType: corridor }),
    'pveFortHandler.selectSkill': () => ({ pveType: corridor, skillId: -1 }),
    'pveFortHandler.challenge': () => ({ pveType: corridor }),
    'pveFortHandler.endChallenge': () => ({ pveType: corridor, giveUp: pick([false, false, true]) }),
    'pveFortHandler.sweep': () => ({ pveType: number(4) }),
    'planeHandler.battle': () => ({
      mapId: `14_${mapData[floorId + 1]?.[stop] ?? 1}_${floorId + 1}_${stop}`,
      index: stop,
    }),
    'planeHandler.selectSupply': () => ({ id: pick([...randomBuff, 0]) }),
    'threadHandler.finishEvent': () => ({ id: number(3) }),
    'userHandler.useGiftCode': () => ({ code: pick(['HANGAR', 'hangar ', 'FIRSTLIGHT']) }),
    'commandKnowledgeHandler.upgradeKnowledge': () => ({ type: number(5) }),
    'commandKnowledgeHandler.upgradeCommand': () => ({ type: number(5) }),
    'dispatchHandler.start': () => ({
      eventId: pick([...(user.dispatchData?.eventList ?? []), 0]),
      heroIds: units(number(5)),
    }),
    'pveEliteHandler.chat': () => ({ content: 'Go' }),
  };
  return messages[route.slice('game.'.length)]?.();
}
