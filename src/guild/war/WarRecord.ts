import type { HeadOptions } from '../../home/items/heads/headPrefab';
import type { WarPeriod } from './season';

/** A team that has been sent out once. */
export interface WarTeam {
  userId: number;
  /** Which of the four guilds on the map. */
  side: number;
  /** The stronghold where it stands; 0 at home. */
  hold: number;
  power: number;
  /** Unit types. */
  units?: number[];
  /** The share of its HP that is left. */
  health: number;
  losses: number;
  /** When it is repaired. */
  backAt: number;
  /** Commanders may send it. */
  entrusted: boolean;
}

export interface WarSide {
  guildId: number;
  gameId: number;
  name: string;
  flag: string;
  points: number;
}

/** The map that four guilds share, as all of them see it: "mapDataMap" of the state of the war. */
export interface WarMap {
  tier: number;
  /** The level of the machines that keep what is nobody's. */
  level: number;
  sides: Record<string, WarSide>;
  /** `owner` -1: machines. */
  holds: Record<string, { owner: number; machines: number }>;
  /** By "user id-team". */
  teams: Record<string, WarTeam>;
  /** Points of their own, by member. */
  personal: Record<string, number>;
}

export interface GuildWarState {
  status: WarPeriod;
  /** Its number. */
  season: number;
  season_time1: number;
  mapDataMap?: WarMap;
}

/** What a guild keeps from season to season: "guildGVGData" of its record. */
export interface GuildWarData {
  /** It takes part in this season. */
  bUnlock: boolean;
  tier: number;
  points: number;
  commanders: number[];
  /** Who would like to command. */
  asking: number[];
}

/** Somebody's team in a stronghold. */
export interface Defender extends HeadOptions {
  nickname?: string;
  power: number;
  health: number;
}

/** An attack, as the reports tell it. */
export interface WarReport {
  time: number;
  nickname: string;
  side: number;
  hold: number;
  /** Whose it was; -1 machines. */
  against: number;
  beaten: number;
  taken: boolean;
  /** The record of the fight that decided it. Those between captains have none. */
  uuid?: string;
}

export const teamKey = (userId: number, queue: number) => `${userId}-${queue}`;
