import { randomBytes } from 'node:crypto';
import { compact, orderBy, uniqBy } from 'es-toolkit';
import { BATTLE_MODE } from '../../src/battle/BattleGNS';
import { teamSize, unitsOf } from '../../src/formation/lineups';
import type { BattleInfo, EmbattleQueueData, PvpBattleRecord } from '../../src/net/protocol';
import type { Lineup } from '../battle/Lineup';
import { ownLineup } from '../battle/ownLineup';
import type { Random } from '../battle/Random';
import { simulate } from '../battle/simulate';
import { type Brief, publicPart } from '../players/brief';
import type { PlayerRecord } from '../players/PlayerRecord';
import { defenceOf, teamsOf } from '../rules/battles';

/** What the arenas have in common: one team against another, each as its owner has set it up. */

type Fighter = Readonly<Pick<PlayerRecord, 'user' | 'bag' | 'own'>>;

/** Nobody comes without a team: who has saved none for the scene sends the defence, or the most grown units. */
export function fighterQueue(record: Fighter, scene: number, mode: number = BATTLE_MODE.DEFENSE): EmbattleQueueData {
  const saved = [...teamsOf(record, scene, mode), ...defenceOf(record, scene)];
  return saved.find((queue) => unitsOf(queue).length) ?? best(record);
}

export const fighterLineup = (record: Fighter, now: number, scene: number, mode?: number): Lineup =>
  ownLineup({ ...record, now }, [fighterQueue(record, scene, mode)]);

function best({ bag }: Fighter): EmbattleQueueData {
  const grown = orderBy(Object.values(bag.heroMap), [({ level, star }) => level * star], ['desc']);
  const units = uniqBy(grown, ({ id }) => id).slice(0, teamSize);
  return { heroIdAliasList: units.map(({ idAlias }) => idAlias), formationId: 1 };
}

export const isEmpty = ({ teams }: Lineup) => !teams.some(({ units }) => compact(units).length);

interface DuelOptions {
  mapId: string;
  at: number;
  random: Random;
}

/** A fight that nobody has to watch; its record is for the caller to save. */
export const duel = (attacker: Lineup, defender: Lineup, { mapId, at, random }: DuelOptions): BattleInfo =>
  simulate(attacker, defender, {
    mapId,
    beginTimestamp: at,
    isPvp: true,
    seed: Math.floor(random.next() * 2 ** 32),
    name: randomBytes(12).toString('hex'),
  });

export const uuidOf = ({ result }: BattleInfo): string => result.at(-1)!.uuid;

const mostReports = 30;

export const withReport = (reports: PvpBattleRecord[] = [], report: PvpBattleRecord): PvpBattleRecord[] =>
  [report, ...reports].slice(0, mostReports);

type Side = PvpBattleRecord['atkUserInfo'];

/** How a report shows one of the two. */
export const sideOf = (brief: Brief, more: Pick<Side, 'rank' | 'changeIntegral'>): Side => ({
  ...publicPart(brief),
  combatArr: [brief.combat],
  ...more,
});
