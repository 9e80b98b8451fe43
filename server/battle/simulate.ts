import { compact } from 'es-toolkit';
import { tactics_lev, tactics_skill } from '../../content/tables/fleet';
import { combat_halo_show } from '../../content/tables/monsters';
import { getHaloByRaceArr } from '../../src/battle/halo';
import type { BattleInfo, BattleSide } from '../../src/net/protocol/battleRecord';
import { configTables } from '../rules/tables';
import { strengthened } from './combatants';
import { Fight, type FightRecord } from './Fight';
import type { Lineup, Team } from './Lineup';

const DEFAULT_ROUNDS = 15;
/** A boss takes longer. */
const BOSS_ROUNDS = 20;

export interface BattleOptions {
  /** The same seed gives the same battle. */
  seed: number;
  /** Names the battle among all others; its fights are numbered behind it. */
  name: string;
  mapId: string;
  beginTimestamp: number;
  maxRound?: number;
  /** Player against player: attributes that count there alone. */
  isPvp?: boolean;
}

/**
 * A whole battle of two lineups, as the client plays it: team against team, until the attacker loses a fight. It knows
 * nothing of the mode that asks for it.
 */
export function simulate(attacker: Lineup, defender: Lineup, options: BattleOptions): BattleInfo {
  const { seed, name, mapId, beginTimestamp, maxRound = roundsAgainst(defender), isPvp = false } = options;
  const result: BattleInfo['result'] = [];
  for (const [index, team] of attacker.teams.entries()) {
    const teams = { 1: prepared(team), 2: prepared(defender.teams[Math.min(index, defender.teams.length - 1)]) };
    const fight: FightRecord = new Fight({ teams, seed: seed + index, maxRound, isPvp }).run();
    result.push({ uuid: `${name}-${index + 1}`, userData1: attacker.player, userData2: defender.player, ...fight });
    if (fight.winTeamId === 2) break;
  }
  const winTeamId: BattleSide = result.at(-1)?.winTeamId ?? 2;
  return { mapId, beginTimestamp, winTeamId, result };
}

const roundsAgainst = ({ teams }: Lineup) =>
  teams.some(({ units }) => units.some((unit) => unit?.isBoss)) ? BOSS_ROUNDS : DEFAULT_ROUNDS;

const haloValues = new Map(combat_halo_show.map(({ id, value }) => [id, value]));
const tacticsSkills = new Map(tactics_skill.map(({ id, value }) => [id, value]));

/** With what the team has in common: the halo of its camps, for which the fallen don't count, and its tactics. */
function prepared(team: Team): Team {
  const units = compact(team.units).filter(({ hpRate }) => hpRate !== 0);
  const halo = haloValues.get(
    getHaloByRaceArr(
      configTables,
      units.map(({ race }) => race),
    ),
  );
  const { type, level } = team.tactics ?? {};
  const tactics = tactics_lev.find((row) => row.type === type && row.lev === level);
  const effects = (tactics?.skill_id ?? []).map((id) => tacticsSkills.get(id));
  const shared = [halo, tactics?.atr, ...effects, ...(team.gifts ?? [])];
  const gifts = shared.filter((gift) => gift !== undefined);
  return {
    ...team,
    units: team.units.map((unit) => unit && { ...unit, attr: strengthened(unit.attr, ...gifts) }),
  };
}
