/*
 * Answers questions about the guild war from data held elsewhere: the guild and war data, the
 * player's heroes, the config tables and the server time. Nothing is cached, so each call reflects
 * the data at that moment. Most answers build on ownSide() and warMap(), and both have a value for
 * a missing map, so screens can ask before war data is there. Teams come in one shape, OwnTeam,
 * whether they are the player's own or entrusted by others.
 */
import { orderBy, sumBy } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { TimeTool } from '../../foundation/tools/TimeTool';
import type { RankEntry } from '../../rank/records';
import { doneToday } from '../GuildWork';
import { ownWork } from '../ownWork';
import { seasonAt, sortiesADay, sweepsADay, teamsOfPlayer, WarStatus } from './season';
import { teamKey, type WarMap, type WarSide, type WarTeam } from './WarRecord';

const now = () => AppMain.Invoke.userData.getServerTime();
const ownId = () => AppMain.Invoke.userData.getUserInfo().userId ?? 0;
const guild = () => AppMain.Invoke.guildData.getData();

export const warState = () => AppMain.Invoke.guildData.getGuildWarData();
export const warMap = (): WarMap | undefined => warState()?.mapDataMap;
export const warPart = () => guild()?.guildGVGData;
export const currentSeason = () => seasonAt(TimeTool.calendar, now());

// ---- the four guilds

/** The own guild is always cyan. */
const colors = ['#4fd1e8', '#ff7a52', '#b07cf0', '#8fd05a'];
/**
 * Used for negative side numbers, which belong to no guild.
 */
const nobody = '#9a8a78';

/**
 * Gives -1 when there is no map or the own guild isn't on it. Object keys are strings, so the side
 * found is turned back into a number.
 */
export const ownSide = (): number => {
  const { sides = {} } = warMap() ?? {};
  return Number(Object.keys(sides).find((side) => sides[side].guildId === guild()?.guildId) ?? -1);
};

/**
 * Colour 0 is kept for the own guild, so sides below the own one move up by an index and sides
 * above it keep theirs. With own side 2, sides 0, 1 and 3 take colours 1, 2 and 3.
 */
export function colorOf(side: number): string {
  if (side < 0) return nobody;
  const own = ownSide();
  if (side === own) return colors[0];
  return colors[own < 0 || side > own ? Math.max(1, side) : side + 1] ?? colors[3];
}

export interface Standing extends WarSide {
  side: number;
  /** Points an hour. */
  income: number;
}

/** The own guild first. */
export function standings(): Standing[] {
  const map = warMap();
  if (!map) return [];
  const own = ownSide();
  // Income isn't stored but summed from the config points of the strongholds whose owner is this
  // side; a side that owns none gets 0.
  const all = Object.entries(map.sides).map(([key, side]): Standing => {
    const held = holds().filter(({ id }) => map.holds[id].owner === Number(key));
    return { ...side, side: Number(key), income: sumBy(held, ({ points }) => points) };
  });
  // False sorts before true, which puts the own guild first; the rest follow by side number. With
  // own side 2 the order is 2, 0, 1, 3.
  return orderBy(all, [(one) => one.side !== own, 'side'], ['asc', 'asc']);
}

/**
 * Counts from 1, and gives 0 when the own guild isn't on the map. The sort is stable and
 * standings() puts the own guild first, so it wins a tie: with 50 points against 70, 50 and 20 it
 * is second.
 */
export const ownPlace = (): number => {
  const own = ownSide();
  return orderBy(standings(), ['points'], ['desc']).findIndex(({ side }) => side === own) + 1;
};

/**
 * Uses the same order as ownPlace(), so the two agree. Guilds with equal points still get
 * different ranks.
 */
export const warRanks = (): RankEntry[] =>
  orderBy(standings(), ['points'], ['desc']).map(({ guildId, gameId, name, flag, points }, index) => ({
    rank: index + 1,
    userId: guildId,
    gameId,
    guildName: name,
    guildFlag: flag,
    integral: points,
  }));

// ---- strongholds

export const holds = () =>
  rowsOf(AppMain.Invoke.Config, 'guildWarHold').map((row) => ({
    id: row.id,
    name: row.name,
    x: row.x,
    z: row.z,
    size: row.size,
    points: row.points,
    room: row.room,
  }));
export type Hold = ReturnType<typeof holds>[number];

export const teamsAt = (hold: number): WarTeam[] =>
  Object.values(warMap()?.teams ?? {}).filter((one) => one.hold === hold);

// ---- teams

export interface OwnTeam {
  queue: number;
  /** Somebody else's, for commanders. */
  userId?: number;
  /** Unit types. */
  units: number[];
  power: number;
  state: 'none' | 'ready' | 'holds' | 'repairs';
  hold: number;
  backAt: number;
  isEntrusted: boolean;
}

/**
 * A team the map doesn't know is ready. One without a stronghold is in repairs until backAt: with
 * backAt 500 it is in repairs at 499 and ready at 500.
 */
const stateOf = (team: WarTeam | undefined): OwnTeam['state'] => {
  if (!team || (!team.hold && team.backAt <= now())) return 'ready';
  return team.hold ? 'holds' : 'repairs';
};

const placeOf = (team: WarTeam | undefined) => ({
  hold: team?.hold ?? 0,
  backAt: team?.backAt ?? 0,
  isEntrusted: team?.entrusted ?? false,
});

/** The player's three teams; one that was never set up has no units. */
export function ownTeams(): OwnTeam[] {
  const saved = AppMain.Invoke.userData.getUserInfo().commonCountData?.atkAndDefMap?.['18-1'] ?? [];
  const all = AppMain.Invoke.bagData.getBagData().heroMap;
  return Array.from({ length: teamsOfPlayer }, (_, index): OwnTeam => {
    // Empty slots and heroes no longer in the bag drop out, so a team can have fewer units than
    // were saved.
    const units = (saved[index]?.heroIdAliasList ?? []).flatMap((idAlias) => (idAlias && all[idAlias]) || []);
    // Queues count from 1 and the saved list from 0.
    const team = warMap()?.teams[teamKey(ownId(), index + 1)];
    const state = stateOf(team);
    return {
      queue: index + 1,
      units: units.map(({ id }) => id),
      power: Math.round(sumBy(units, (one) => one.combat ?? 0)),
      // One whose units were used up while it was out has to come home first.
      state: !units.length && state === 'ready' ? 'none' : state,
      ...placeOf(team),
    };
  });
}

/**
 * Guild position 1 commands without being in the commanders list.
 */
export const isCommander = (): boolean =>
  AppMain.Invoke.guildData.getOwnPosition() === 1 || (warPart()?.commanders.includes(ownId()) ?? false);

/** What others have entrusted to the commanders. */
export function commandedTeams(): OwnTeam[] {
  if (!isCommander()) return [];
  const own = ownSide();
  return Object.entries(warMap()?.teams ?? {})
    .filter(([, team]) => team.entrusted && team.side === own && team.userId !== ownId())
    .map(([key, team]) => ({
      queue: Number(key.split('-')[1]),
      userId: team.userId,
      units: team.units ?? [],
      power: team.power,
      state: stateOf(team),
      ...placeOf(team),
    }));
}

export const sortiesLeft = (): number => sortiesADay - doneToday(ownWork, 'sorties');
export const sweepsLeft = (): number => sweepsADay - doneToday(ownWork, 'clears');

// ---- what waits

const isPart = () => warPart()?.bUnlock === true && warMap() !== undefined;

/** A team could take its place. */
export const canPlace = (): boolean =>
  isPart() &&
  warState()?.status === WarStatus.garrison &&
  ownTeams().some(({ state }) => state === 'ready' || state === 'none');
/**
 * Also false during the war once the day's sorties are used up.
 */
export const isAtWar = (): boolean => isPart() && warState()?.status === WarStatus.war && sortiesLeft() > 0;
