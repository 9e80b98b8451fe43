import { randomBytes } from 'node:crypto';
import { compact, mean, sumBy, union } from 'es-toolkit';
import { enemyGroup } from '../../../content/enemies';
import { BATTLE_MODE, BATTLE_SCENE } from '../../../src/battle/BattleGNS';
import { mostLosses, repairTime } from '../../../src/guild/war/season';
import type { WarTeam } from '../../../src/guild/war/WarRecord';
import type { BattleInfo } from '../../../src/net/protocol/battleRecord';
import type { Lineup } from '../../battle/Lineup';
import { ownLineup } from '../../battle/ownLineup';
import { simulate } from '../../battle/simulate';
import { npcLineup } from '../../battle/teams';
import type { Hand } from '../../Hand';
import type { Player } from '../../players/Player';
import { teamsOf } from '../../rules/battles';
import { calculatorFor } from '../../units/calculator';
import { holdRow, type KeptMap, teamsAt } from './warMap';

const maxRound = 15;
const longestReport = 100;

/** A team as it stands saved, with its power. */
export interface Fielded {
  lineup: Lineup;
  power: number;
  /** Unit types. */
  units: number[];
}

type Owner = Pick<Player, 'user' | 'bag'> & Partial<Pick<Player, 'own'>>;

/** Nothing where nobody has set it up. */
export function fieldedTeam(owner: Owner, now: number, queue: number): Fielded | undefined {
  const saved = teamsOf(owner, BATTLE_SCENE.GUILD_WAR, BATTLE_MODE.ATTACK)[queue - 1];
  const units = compact((saved?.heroIdAliasList ?? []).map((idAlias) => (idAlias ? owner.bag.heroMap[idAlias] : null)));
  if (!saved || !units.length) return undefined;
  const calculator = calculatorFor({ ...owner, now });
  const power = Math.round(sumBy(units, (unit) => calculator.update({ ...unit }).combat ?? 0));
  return { lineup: ownLineup({ ...owner, now }, [saved]), power, units: units.map(({ id }) => id) };
}

/** Captains take long to draw up, and change but once a day. */
const drawnUp = new WeakMap<object, Map<string, Fielded | undefined>>();
const mostDrawnUp = 1000;

export async function teamByKey(
  { game, calendar, now }: Pick<Hand, 'game' | 'calendar' | 'now'>,
  key: string,
): Promise<Fielded | undefined> {
  const [userId, queue] = key.split('-').map(Number);
  const name = game.captains.find(userId) ? `${key} ${calendar.startOf('day', now)}` : '';
  const known = drawnUp.get(game) ?? new Map<string, Fielded | undefined>();
  drawnUp.set(game, known);
  if (known.has(name)) return known.get(name);
  const owner = await game.recordOf(userId);
  const fielded = owner && fieldedTeam(owner as Owner, now, queue);
  if (known.size >= mostDrawnUp) known.clear();
  if (name) known.set(name, fielded);
  return fielded;
}

/** What is left of it after earlier fights comes into the next one. */
const wounded = (lineup: Lineup, left: Record<string, number> = {}): Lineup => ({
  ...lineup,
  teams: lineup.teams.map((team) => ({
    ...team,
    units: team.units.map((unit) => unit && { ...unit, hpRate: left[unit.key ?? ''] ?? 1 }),
  })),
});

function leftOf({ result: [fight] }: BattleInfo, lineup: Lineup, data: 'heroDataArr1' | 'heroDataArr2') {
  const units = compact(lineup.teams[0].units);
  const fought = units.filter(({ hpRate }) => hpRate !== 0);
  const left = Object.fromEntries(units.map(({ key }) => [key ?? '', 0]));
  for (const [index, { hpLeft = 0, hpMax }] of compact(fight[data]).entries()) {
    left[fought[index]?.key ?? ''] = hpLeft / hpMax;
  }
  return left;
}

/** Whoever comes home mends there first: the worse the wounds, the longer. */
export function callHome(map: KeptMap, key: string, now: number, health = map.teams[key].health): void {
  const team = map.teams[key];
  const mendedAt = health < 1 ? now + Math.round((1 - health) * repairTime) : 0;
  Object.assign(team, { hold: 0, health: 1, backAt: Math.max(team.backAt, mendedAt) });
  delete map.wounds[key];
}

/** Beaten teams mend what they had brought into the fight, so that nobody loses to be whole; a few losses cost more. */
function driveHome(map: KeptMap, key: string, now: number, health?: number): void {
  callHome(map, key, now, health);
  const team = map.teams[key];
  team.losses++;
  if (team.losses < mostLosses) return;
  Object.assign(team, { losses: 0, backAt: now + repairTime });
}

export interface Assault {
  /** How many teams or machines fell, one after the other, and whose those teams were. */
  beaten: number;
  losers: number[];
  taken: boolean;
  /** The fight that decided it; nobody may have been there. */
  last?: BattleInfo;
}

/** A team against everybody who keeps a stronghold, one after the other: whoever wins keeps the wounds. */
export function assault(
  { now, random, game }: Pick<Hand, 'now' | 'random' | 'game'>,
  map: KeptMap,
  key: string,
  hold: number,
  fielded: Record<string, Fielded | undefined>,
): Assault {
  const team: WarTeam = map.teams[key];
  const place = map.holds[hold];
  const against = place.owner;
  const { lineup } = fielded[key]!;
  const { health } = team;
  let beaten = 0;
  const losers: number[] = [];
  let stands = true;
  let last: BattleInfo | undefined;
  const fight = (enemy: Lineup, isPvp: boolean) => {
    const own = wounded(lineup, map.wounds[key]);
    const seed = Math.floor(random.next() * 2 ** 32);
    const name = randomBytes(12).toString('hex');
    const battle = simulate(own, enemy, { seed, name, mapId: '18', beginTimestamp: now, maxRound, isPvp });
    last = battle;
    stands = battle.winTeamId === 1;
    if (stands) {
      map.wounds[key] = leftOf(battle, own, 'heroDataArr1');
      team.health = mean(Object.values(map.wounds[key]));
      beaten++;
    }
    return battle;
  };
  for (const other of teamsAt(map, hold)) {
    const defender = fielded[other];
    if (!stands) break;
    if (defender) {
      const enemy = wounded(defender.lineup, map.wounds[other]);
      const battle = fight(enemy, true);
      if (!stands) {
        map.wounds[other] = leftOf(battle, enemy, 'heroDataArr2');
        map.teams[other].health = mean(Object.values(map.wounds[other]));
        break;
      }
      losers.push(map.teams[other].userId);
    }
    driveHome(map, other, now);
  }
  while (stands && place.machines > 0) {
    fight(npcLineup(enemyGroup(map.level)), false);
    if (stands) place.machines--;
  }
  if (stands) {
    Object.assign(place, { owner: team.side, machines: 0 });
    team.hold = hold;
  } else driveHome(map, key, now, health);
  earn(map, team, beaten * pointsAWin);
  const { nickname = '' } = game.briefs.get(team.userId) ?? {};
  const report = { time: now, nickname, side: team.side, hold: holdRow(hold).id, against, beaten, taken: stands };
  map.reports = [report, ...map.reports].slice(0, longestReport);
  return { beaten, losers, taken: stands, last };
}

const pointsAWin = 5;

/** Points of the player's own. The map notes for which guild they were. */
export function earn(map: KeptMap, { userId, side }: WarTeam, points: number): void {
  map.personal[userId] = (map.personal[userId] ?? 0) + points;
  map.foughtFor ??= {};
  map.foughtFor[userId] = union(map.foughtFor[userId] ?? [], [map.sides[side].guildId]);
}

/** A new entry for a team that was never sent out. */
export function enlist(map: KeptMap, key: string, side: number, { power, units }: Fielded): WarTeam {
  const userId = Number(key.split('-')[0]);
  map.teams[key] ??= { userId, side, hold: 0, power, health: 1, losses: 0, backAt: 0, entrusted: false };
  return Object.assign(map.teams[key], { power, units });
}
